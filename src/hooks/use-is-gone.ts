import { useCallback, useEffect, useRef } from 'react';

/** Gives a function that tells whether the component was removed, for work that may outlast it. */
export function useIsGone(): () => boolean {
  const gone = useRef(false);
  useEffect(() => {
    // In development React also runs the end of this on what stays, and then the effect once more.
    gone.current = false;
    return () => {
      gone.current = true;
    };
  }, []);
  return useCallback(() => gone.current, []);
}
