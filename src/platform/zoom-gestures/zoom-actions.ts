import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { MotionValue } from '@/platform/motion';

export interface Point {
  x: number;
  y: number;
}

interface Pinch {
  /** How far the fingers have spread since the start. */
  factor: number;
  /** The middle between them at the start and now. */
  from: Point;
  to: Point;
}

/** What the gestures do. All functions are worklets; points are counted from the area's top left. */
export interface ZoomActions {
  /** Whether one finger moves the picture. If not, its moves are left to the list around the area. */
  canPan: MotionValue<boolean>;
  /** Comes only when no second tap has followed. */
  tap(): void;
  doubleTap(at: Point): void;
  longPress(): void;
  startPinch(): void;
  pinch(pinch: Pinch): void;
  endPinch(): void;
  startPan(): void;
  /** Gets the way since the start. */
  pan(moved: Point): void;
  /** Gets the velocity in points per second. */
  endPan(velocity: Point): void;
}

export interface ZoomGestureAreaProps {
  /** Has to be one object for as long as the area shows. */
  actions: ZoomActions;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
