import { useCallback, useEffect, useRef } from 'react';

/** Where the next press may follow soon, no more than the second one of a double press is dropped. */
export const DOUBLE_PRESS_MS = 350;

/** Gives a function that runs an action and then ignores further ones for a while. */
export function useNavigationGuard(lockMs = 600) {
  const locked = useRef(false);
  const release = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => () => {
      clearTimeout(release.current);
      locked.current = false;
    },
    [],
  );

  return useCallback(
    <Result>(action: () => Result): Result | undefined => {
      if (locked.current) return undefined;
      locked.current = true;
      try {
        return action();
      } finally {
        release.current = setTimeout(() => {
          locked.current = false;
        }, lockMs);
      }
    },
    [lockMs],
  );
}
