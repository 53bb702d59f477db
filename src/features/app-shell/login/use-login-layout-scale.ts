import { useMemo } from 'react';
import { useAppHeight, useAppWidth } from '@/platform/app-frame';
import { type DesignRect, LOGIN_FRAME } from './login-frame';

/** Turns places on the design frame into places on this screen. Text sizes don't scale. */
export function useLoginLayoutScale() {
  const scale = useAppWidth() / LOGIN_FRAME.width;
  const windowHeight = useAppHeight();

  return useMemo(
    () => ({
      scale,
      windowHeight,
      rect: ({ left, top, width, height }: DesignRect) =>
        ({
          position: 'absolute',
          left: left * scale,
          top: top * scale,
          width: width * scale,
          height: height * scale,
        }) as const,
      /** A box as wide as the screen, for a centred line of text. */
      topCenter: (top: number) =>
        ({ position: 'absolute', left: 0, right: 0, top: top * scale }) as const,
    }),
    [scale, windowHeight],
  );
}
