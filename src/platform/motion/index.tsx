// Values that move while the script thread is busy. Whatever reads or sets them on the way runs beside
// that thread: it begins with 'worklet' and reaches the script through `callScript` alone. The compiler
// adds the word to callbacks that stand in the building of a gesture.
import type { ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import type { Glide, MotionStyle, Spring } from './motion-style';

export { useReducedMotion } from 'react-native-reanimated';
export { scheduleOnRN as callScript } from 'react-native-worklets';

export type MotionValue<T> = SharedValue<T>;
type Motion = ReturnType<typeof useMotionStyle>;

export function useMotionValue<T>(start: T): MotionValue<T> {
  return useSharedValue(start);
}

/** `build` is a worklet; the style is drawn anew whenever a value that it read has changed. */
export function useMotionStyle(build: () => MotionStyle) {
  return useAnimatedStyle(build);
}

export function MotionView({ motion, style, ...rest }: ViewProps & { motion: Motion }) {
  return <Animated.View {...rest} style={[style, motion]} />;
}

/** `onEnd` is a worklet, here and below; it isn't called when something else moved the value meanwhile. */
export function springTo(
  value: MotionValue<number>,
  target: number,
  spring: Spring,
  onEnd?: () => void,
) {
  'worklet';
  value.value = withSpring(target, spring, (finished) => {
    'worklet';
    if (finished) onEnd?.();
  });
}

/** Goes there in the given time, slower towards the end. */
export function slideTo(
  value: MotionValue<number>,
  target: number,
  duration: number,
  onEnd?: () => void,
) {
  'worklet';
  value.value = withTiming(target, { duration, easing: Easing.out(Easing.cubic) }, (finished) => {
    'worklet';
    if (finished) onEnd?.();
  });
}

/** Goes there at an even pace. */
export function driftTo(value: MotionValue<number>, target: number, duration: number) {
  'worklet';
  value.value = withTiming(target, { duration, easing: Easing.linear });
}

export function glide(value: MotionValue<number>, { velocity, deceleration, bounds }: Glide) {
  'worklet';
  value.value = withDecay({ velocity, deceleration, clamp: bounds });
}

export function stopMotion(value: MotionValue<number>) {
  'worklet';
  cancelAnimation(value);
}
