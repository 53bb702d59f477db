import type { ReactNode } from 'react';

/** What a touch does once it is told apart. Each step is a worklet. */
export interface SwipeSteps {
  start(): void;
  /** `way` to the right since the last move. */
  move(way: number): void;
  /** `velocity` to the right, in points per second; 0 if something else took the touch. */
  end(velocity: number): void;
  /** The touch has ended, or scrolls, without having been a swipe. */
  leave(): void;
}

export interface SwipeGestureProps {
  steps: SwipeSteps;
  /** Of every touch, whatever becomes of it. */
  onTouchStart: () => void;
  children: ReactNode;
}

/** Way of the finger before it is told whether it swipes: less is a tap. */
export const SWIPE_SLOP = 8;
