// Moves things by hand, since the motion library would make the first page a third heavier. Styles go
// to the page's elements directly: React draws nothing anew while something moves.
import { useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import type { Glide, MotionStyle, Spring } from './motion-style';
import { MotionValue } from './motion-value';

export type { MotionValue };

type Motion = () => MotionStyle;

/** Points per second and points: less than that counts as standing still. */
const RESTING = { velocity: 5, distance: 0.1 };

/**
 * A live query: its `matches` is read again at each step, so a change of the setting also ends a
 * spring or slide under way.
 */
const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)');

export function useReducedMotion(): boolean {
  return reducedMotion.matches;
}

export function callScript<Args extends unknown[]>(
  call: (...args: Args) => unknown,
  ...args: Args
) {
  // Runs once the current handler is through, not inside it.
  queueMicrotask(() => call(...args));
}

export function useMotionValue<T>(start: T): MotionValue<T> {
  // The initializer runs on the first render only, so the value keeps its identity and later
  // `start` arguments are ignored.
  const [value] = useState(() => new MotionValue(start));
  return value;
}

export function useMotionStyle(build: () => MotionStyle): Motion {
  // The function itself is the motion: a `build` of new identity makes `MotionView` end its
  // following and begin again.
  return build;
}

export function MotionView({ motion, ...rest }: ViewProps & { motion: Motion }) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (element instanceof HTMLElement) {
      return MotionValue.follow((getPace) => {
        // `motion()` must come before `getPace()`: reading the values is what registers them, and
        // the pace is the greatest among those registered.
        const css = toCss(motion());
        const pace = getPace();
        const transition = pace > 0 ? `transform ${pace}ms linear` : '';
        // An empty transition clears the one that a drift left, else later steps would lag behind.
        Object.assign(element.style, css, { transition });
      });
    }
  }, [motion]);
  return <View {...rest} ref={view} />;
}

function toCss({ transform, opacity, width, height }: MotionStyle) {
  const moves = transform?.map((move) => {
    // Each transform holds one entry: `{ translateX: 12 }` becomes `translateX(12px)`, while a
    // scale or an angle given as text gets no unit.
    const [[name, amount]] = Object.entries(move);
    const unit = typeof amount === 'number' && name.startsWith('translate') ? 'px' : '';
    return `${name}(${amount}${unit})`;
  });
  return {
    ...(moves && { transform: moves.join(' ') }),
    ...(opacity !== undefined && { opacity: String(opacity) }),
    ...(width !== undefined && { width: `${width}px` }),
    ...(height !== undefined && { height: `${height}px` }),
  };
}

export function springTo(
  value: MotionValue<number>,
  target: number,
  { damping, mass, stiffness, overshootClamping }: Spring,
  onEnd?: () => void,
) {
  const start = value.value;
  let position = start;
  let velocity = 0;
  value.animate((elapsed) => {
    // Integrates in steps of one millisecond, so long frames stay accurate. With stiffness 100,
    // mass 1 and 100 points to go from rest, the first step gives velocity 10 and moves 0.01
    // points.
    for (let time = 0; time < elapsed; time++) {
      velocity += (stiffness * (target - position) - damping * velocity) / mass / 1000;
      position += velocity / 1000;
    }
    // The sign flips beyond the target: from 0 to 100, position 103 gives -3 * 100, which is below
    // 0.
    const passed = (target - position) * (target - start) <= 0;
    const stands =
      Math.abs(velocity) < RESTING.velocity && Math.abs(target - position) < RESTING.distance;
    const resting = reducedMotion.matches || stands || (passed && overshootClamping === true);
    return { next: resting ? target : position, resting };
  }, onEnd);
}

export function slideTo(
  value: MotionValue<number>,
  target: number,
  duration: number,
  onEnd?: () => void,
) {
  const start = value.value;
  let time = 0;
  value.animate((elapsed) => {
    time += elapsed;
    const left = reducedMotion.matches ? 0 : Math.max(0, 1 - time / duration);
    // The cube slows the end: halfway from 0 to 100, 0.5 ** 3 leaves 12.5, so the value is 87.5.
    return { next: target + (start - target) * left ** 3, resting: left === 0 };
  }, onEnd);
}

export function driftTo(value: MotionValue<number>, target: number, duration: number) {
  // The value holds the target at once; only the drawing takes the duration.
  value.drift(target, reducedMotion.matches ? 0 : duration);
}

export function glide(value: MotionValue<number>, { velocity, deceleration, bounds }: Glide) {
  let speed = velocity;
  let position = value.value;
  value.animate((elapsed) => {
    position += (speed * elapsed) / 1000;
    // Decay is per millisecond, whatever the frame rate: 0.998 over 16 ms turns 1000 into about
    // 968.
    speed *= deceleration ** elapsed;
    const next = Math.min(bounds[1], Math.max(bounds[0], position));
    // A clamped position differs from `next`, which ends the glide exactly on the bound.
    return { next, resting: next !== position || Math.abs(speed) < RESTING.velocity };
  });
}

export function stopMotion(value: MotionValue<number>) {
  value.stop();
}
