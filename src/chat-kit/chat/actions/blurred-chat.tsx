import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { hasNativeDriver } from '@/platform/native-driver';

/**
 * Puts the chat behind an overlay out of focus; on Android it only grows paler. While the overlay still
 * fades in, nothing on it can blur what lies behind, so this comes after that.
 */
export function BlurredChat() {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const steps = { toValue: 1, delay: 300, duration: 200, useNativeDriver: hasNativeDriver };
    Animated.timing(opacity, steps).start();
  }, [opacity]);
  return <AnimatedBlur intensity={50} style={[StyleSheet.absoluteFill, { opacity }]} />;
}

const AnimatedBlur = Animated.createAnimatedComponent(BlurView);
