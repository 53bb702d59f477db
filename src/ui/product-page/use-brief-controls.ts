import { useCallback, useEffect, useRef, useState } from 'react';

const SHOWN_MS = 1000;

/** Controls of a video that go a moment after it has begun to play, and come back with a touch and its end. */
export function useBriefControls(isPlaying: boolean) {
  const [areShown, setAreShown] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const keep = useCallback(() => {
    clearTimeout(timer.current);
    setAreShown(true);
  }, []);

  const showBriefly = useCallback(() => {
    keep();
    timer.current = setTimeout(() => setAreShown(false), SHOWN_MS);
  }, [keep]);

  useEffect(() => {
    if (isPlaying) showBriefly();
    else keep();
    return () => clearTimeout(timer.current);
  }, [isPlaying, keep, showBriefly]);

  return { areShown, keep, showBriefly };
}
