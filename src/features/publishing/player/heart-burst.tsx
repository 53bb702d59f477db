/*
 * Gives a `burst` function and the heart it moves, which the caller must draw. At rest the scale
 * is 0, so the heart is there but can't be seen.
 */
import Heart from 'lucide-react-native/icons/heart';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { hasNativeDriver } from '@/platform/native-driver';
import { Icon } from '@/ui/icon';

/** Of a post that the person has liked or kept. */
export const LIKED_RED = '#FF3B5C';

/** A large heart that jumps up and fades. Gives what starts it, and what draws it. */
export function useHeartBurst() {
  const [scale] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));

  function burst() {
    // Setting the values stops a burst that still runs, so a quick second one starts from the
    // beginning.
    scale.setValue(0);
    opacity.setValue(1);
    const settle = { toValue: 1, duration: 100, useNativeDriver: hasNativeDriver };
    const fade = { toValue: 0, duration: 400, useNativeDriver: hasNativeDriver };
    // The heart springs to 1.3, settles to 1 in 100 ms while the delay holds it for 300, then
    // fades in 400. A burst that was cut short ends with `finished` false and so doesn't hide the
    // one that replaced it.
    Animated.sequence([
      Animated.spring(scale, { toValue: 1.3, bounciness: 12, useNativeDriver: hasNativeDriver }),
      Animated.parallel([Animated.timing(scale, settle), Animated.delay(300)]),
      Animated.timing(opacity, fade),
    ]).start(({ finished }) => finished && scale.setValue(0));
  }

  const heart = (
    <Animated.View style={[styles.heart, { opacity, transform: [{ scale }] }]}>
      <Icon color={LIKED_RED} filled icon={Heart} size={104} />
    </Animated.View>
  );
  return { burst, heart };
}

const styles = StyleSheet.create({
  heart: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
