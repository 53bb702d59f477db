import type { ReactElement } from 'react';

interface TouchPoint {
  x: number;
  y: number;
}

/** What a touch does from its first contact to its last. Each step is a worklet. */
export interface PullSteps {
  /** Whether the touch may become a pull. */
  touchDown(point: TouchPoint): boolean;
  /** Until it is a pull. `leave` gives the touch to the scroll view. */
  touchMove(point: TouchPoint): 'wait' | 'pull' | 'leave';
  /** `travel`, here and below: way down since some point of the touch, always the same one. */
  start(travel: number): void;
  /** Whether anything is pulled now. */
  update(travel: number): boolean;
  /** Of a pull, also of a cancelled one. */
  end(): void;
  /** Of every touch, last of all. `pulled` is false if it was no pull or was cancelled. */
  finish(pulled: boolean): void;
}

export interface PullGestureProps {
  enabled: boolean;
  steps: PullSteps;
  /** The scroll view. */
  children: ReactElement;
}
