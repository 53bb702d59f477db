import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { callScript, springTo, stopMotion, useMotionValue } from '@/platform/motion';

export const BALL_SIZE = 56;
const MARGIN = 14;
/** Of its first place, from the bottom of the screen. */
const START_HEIGHT = 180;
/** A touch drags the ball once it has lasted so long. */
const DRAG_AFTER_MS = 150;
/** A tap is shorter and moves less. */
const TAP_MS = 200;
const TAP_WAY = 6;
const SPRING = { damping: 22, mass: 1, stiffness: 230 };

interface Point {
  x: number;
  y: number;
}

interface BallOptions {
  /** Of the screen. */
  width: number;
  height: number;
  /** How much of the screen belongs to the system's status bar, and how much to the tab bar. */
  covered: { top: number; bottom: number };
  onTap: () => void;
}

/** In the browser the toolkit gives no number for a finger at the very edge, where that is 0. */
const fingerOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): Point => ({
  x: pageX || 0,
  y: pageY || 0,
});

/** A ball that a finger drags about, and that goes to the nearer side when it is let go. */
export function useBall({ width, height, covered, onTap }: BallOptions) {
  const right = Math.max(MARGIN, width - BALL_SIZE - MARGIN);
  const start = { x: right, y: Math.max(MARGIN, height - BALL_SIZE - START_HEIGHT) };
  const x = useMotionValue(start.x);
  const y = useMotionValue(start.y);
  /** Where the ball counts as standing. A way to the side that is cut short leaves it. */
  const place = useRef<Point>(start);
  const touch = useRef({ id: '', from: start, finger: start, startedAt: 0, isDrag: false });

  function put(point: Point) {
    x.value = point.x;
    y.value = point.y;
    place.current = point;
  }

  function snap(from: Point) {
    const isRight = from.x + BALL_SIZE / 2 > width / 2;
    const highest = covered.top + MARGIN;
    const lowest = height - covered.bottom - BALL_SIZE - MARGIN;
    const target = {
      x: isRight ? right : MARGIN,
      y: Math.max(highest, Math.min(lowest, from.y)),
    };
    let moving = 2;
    const arrive = () => {
      moving -= 1;
      if (moving === 0) place.current = target;
    };
    const onEnd = () => {
      'worklet';
      callScript(arrive);
    };
    springTo(x, target.x, SPRING, onEnd);
    springTo(y, target.y, SPRING, onEnd);
  }

  function wayOf(event: GestureResponderEvent): Point {
    const { x, y } = fingerOf(event);
    const { finger } = touch.current;
    return { x: x - finger.x, y: y - finger.y };
  }

  const responder = {
    onStartShouldSetResponder: () => true,
    onResponderGrant(event: GestureResponderEvent) {
      stopMotion(x);
      stopMotion(y);
      touch.current = {
        id: event.nativeEvent.identifier,
        from: place.current,
        finger: fingerOf(event),
        startedAt: Date.now(),
        isDrag: false,
      };
    },
    onResponderMove(event: GestureResponderEvent) {
      const { id, from, startedAt } = touch.current;
      // Another finger may move elsewhere on the screen.
      if (event.nativeEvent.identifier !== id) return;
      if (Date.now() - startedAt < DRAG_AFTER_MS) return;
      touch.current.isDrag = true;
      const way = wayOf(event);
      put({ x: from.x + way.x, y: from.y + way.y });
    },
    onResponderRelease(event: GestureResponderEvent) {
      const { from, startedAt, isDrag } = touch.current;
      if (isDrag) return snap(place.current);
      const way = wayOf(event);
      const isStill = Math.max(Math.abs(way.x), Math.abs(way.y)) < TAP_WAY;
      if (!isStill || Date.now() - startedAt >= TAP_MS) return snap(from);
      put(from);
      onTap();
    },
    onResponderTerminate() {
      const { from, isDrag } = touch.current;
      if (isDrag) snap(place.current);
      else put(from);
    },
  };

  return { x, y, responder };
}
