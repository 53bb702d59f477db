import { useMemo } from 'react';
import { type MotionValue, useMotionValue } from '@/platform/motion';
import { MIN_SCALE, type Pose, REST, type Size } from './zoom-numbers';

/** A page's picture as it lies on the screen, read and set while fingers move. */
export interface Zoom {
  scale: MotionValue<number>;
  translateX: MotionValue<number>;
  translateY: MotionValue<number>;
  zoomed: MotionValue<boolean>;
  /** The picture's size at scale 1. */
  base: MotionValue<Size>;
  viewport: MotionValue<Size>;
  /** Where the picture lay when the fingers took hold of it. */
  start: MotionValue<Pose>;
}

export function useZoom(size: Size): Zoom {
  const scale = useMotionValue(MIN_SCALE);
  const translateX = useMotionValue(0);
  const translateY = useMotionValue(0);
  const zoomed = useMotionValue(false);
  const base = useMotionValue(size);
  const viewport = useMotionValue(size);
  const start = useMotionValue(REST);
  return useMemo(
    () => ({ scale, translateX, translateY, zoomed, base, viewport, start }),
    [scale, translateX, translateY, zoomed, base, viewport, start],
  );
}

/** Without a movement. Setting a value also ends its animation. */
export function resetZoom({ scale, translateX, translateY, zoomed }: Zoom) {
  scale.value = MIN_SCALE;
  translateX.value = 0;
  translateY.value = 0;
  zoomed.value = false;
}
