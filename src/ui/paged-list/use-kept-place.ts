import { useEffect, useState } from 'react';
import { useScreenAround } from '@/core/navigation/screen-around';
import { useNewest } from '@/hooks/use-newest';
import { keepsPlaceCovered } from '@/platform/list-updates';

/**
 * Gives the rows to draw. Where a covered list would lose its place with the rows that come or go, it
 * keeps those of before until it has been laid out again.
 */
export function useKeptPlace<Item>(rows: readonly Item[]): readonly Item[] {
  const screen = useScreenAround();
  const newest = useNewest(rows);
  const [kept, setKept] = useState<readonly Item[]>();

  useEffect(() => {
    if (keepsPlaceCovered || !screen) return;
    let frame = 0;
    let timer: ReturnType<typeof setTimeout>;
    function callOff() {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    }
    const stops = [
      screen.addListener('blur', () => {
        callOff();
        setKept((last) => last ?? newest.current);
      }),
      screen.addListener('focus', () => {
        callOff();
        // The browser lays the rows out at the end of the frame.
        frame = requestAnimationFrame(() => {
          timer = setTimeout(() => setKept(undefined));
        });
      }),
    ];
    return () => {
      callOff();
      for (const stop of stops) stop();
    };
  }, [screen]);

  return kept ?? rows;
}
