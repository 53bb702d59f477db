import type { ViewStyle } from 'react-native';

/** What may move: all of it is drawn without laying anything out anew, except the two sizes. */
export interface MotionStyle {
  transform?: Extract<ViewStyle['transform'], readonly unknown[]>;
  opacity?: number;
  width?: number;
  height?: number;
}

export interface Spring {
  damping: number;
  mass: number;
  stiffness: number;
  overshootClamping?: boolean;
}

export interface Glide {
  /** Points per second. */
  velocity: number;
  /** Share of the velocity that is left after a millisecond. */
  deceleration: number;
  /** Least and greatest value: the glide ends there. */
  bounds: [number, number];
}
