import { useState } from 'react';

/** A text that is checked once its field is left or sent, and while it has a fault at each letter. */
export function useCheckedText(findFault: (text: string) => string) {
  const [text, setText] = useState('');
  const [fault, setFault] = useState('');

  function change(next: string) {
    setText(next);
    if (fault) setFault(findFault(next));
  }

  /** Tells whether the text will do. */
  function check(): boolean {
    const found = findFault(text);
    setFault(found);
    return !found;
  }

  return { text, fault, change, check };
}
