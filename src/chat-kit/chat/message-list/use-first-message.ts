import { useEffect, useRef } from 'react';
import type { MessageModel } from '@/platform/im';

/** Tells the first message of the list as it was drawn last. */
export function useFirstMessage([first]: readonly MessageModel[]) {
  const drawn = useRef(first);
  useEffect(() => {
    drawn.current = first;
  }, [first]);
  return ({ ID }: MessageModel) => ID === drawn.current?.ID;
}
