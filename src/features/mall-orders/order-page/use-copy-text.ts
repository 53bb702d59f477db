/*
 * Puts a text on the clipboard and marks its key as copied for 1.5 seconds, so that one hook can
 * serve several rows. A failed copy leaves the mark as it was.
 */
import { useEffect, useRef, useState } from 'react';
import { setClipboardContent } from '@/features/web-links/clipboard';

const COPIED_MS = 1500;

/** Copies texts, and knows for a moment which one was copied last. */
export function useCopyText() {
  const [copiedKey, setCopiedKey] = useState<string>();
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reset.current), []);

  return {
    async copy(text: string, copyKey = 'default') {
      if (!(await setClipboardContent(text))) return;
      // Otherwise the timer of an earlier copy would end the new mark too soon.
      clearTimeout(reset.current);
      setCopiedKey(copyKey);
      reset.current = setTimeout(() => setCopiedKey(undefined), COPIED_MS);
    },
    isCopied: (copyKey = 'default') => copiedKey === copyKey,
  };
}
