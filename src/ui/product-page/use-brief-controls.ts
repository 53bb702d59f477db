import { useCallback, useEffect, useRef, useState } from 'react';

const SHOWN_MS = 1000;

/** Controls of a video that go a moment after it has begun to play, and come back with a touch and its end. */
export function useBriefControls(isPlaying: boolean) {
  const [areShown, setAreShown] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const show = useCallback(() => {
    clearTimeout(timer.current);
    setAreShown(true);
    timer.current = setTimeout(() => setAreShown(false), SHOWN_MS);
  }, []);

  useEffect(() => {
    if (isPlaying) show();
    else setAreShown(true);
    return () => clearTimeout(timer.current);
  }, [isPlaying, show]);

  return { areShown, show };
}
