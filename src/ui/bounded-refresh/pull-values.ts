import { useState } from 'react';
import { useMotionValue } from '@/platform/motion';

/** What the gesture, the drawing and the script know of a pull. */
export function usePullValues() {
  const [values] = useState({
    /** How far content and header are moved down. */
    pullDistance: useMotionValue(0),
    scrollY: useMotionValue(0),
    /** From the release that refreshes until everything is back in its place. */
    refreshActive: useMotionValue(false),
    /** The touch began at the top and may still become a pull. */
    gestureCanPull: useMotionValue(false),
    gestureStartX: useMotionValue(0),
    gestureStartY: useMotionValue(0),
    /** Where the finger's way counts from: above its start if it caught content on the way back. */
    pullStart: useMotionValue(0),
    armed: useMotionValue(false),
    hapticTriggered: useMotionValue(false),
  });
  return values;
}

export type PullValues = ReturnType<typeof usePullValues>;
