/*
 * Shows a sign in the middle of the video by moving one opacity. The effect compares `isPaused`
 * with its value at the last run, so a fade starts at a change and not at mounting. A pause fades
 * the sign in and leaves it; going on fades it in and, after a moment, out.
 */
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasNativeDriver } from '@/platform/native-driver';
import { Icon } from '@/ui/icon';
import { palette } from '@/ui/theme';

interface CentreIconProps {
  isPaused: boolean;
  /** Its video is the one that is watched. */
  active: boolean;
}

/** Stays while the video is paused, and tells for a moment that it goes on. */
export function CentreIcon({ isPaused, active }: CentreIconProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const wasPaused = useRef(isPaused);

  useEffect(() => {
    const hasChanged = isPaused !== wasPaused.current;
    // Noted before the branches, so a change that came while the video wasn't active doesn't flash
    // once it is.
    wasPaused.current = isPaused;
    if (!active) {
      opacity.stopAnimation();
      opacity.setValue(0);
    } else if (hasChanged) {
      fadeTo(opacity, 1, FADE_IN_MS);
      if (isPaused) return;
      const timer = setTimeout(() => fadeTo(opacity, 0, FADE_OUT_MS), SHOWN_MS);
      // Without this, a pause within the 500 ms would be faded out by the timer of the play before
      // it.
      return () => clearTimeout(timer);
    }
  }, [active, isPaused, opacity]);

  return (
    <Animated.View style={[styles.icon, { opacity }]}>
      <View style={styles.disc}>
        <Icon color={palette.white} filled icon={isPaused ? Play : Pause} size={40} />
      </View>
    </Animated.View>
  );
}

function fadeTo(opacity: Animated.Value, toValue: number, duration: number) {
  Animated.timing(opacity, { toValue, duration, useNativeDriver: hasNativeDriver }).start();
}

const FADE_IN_MS = 100;
/**
 * Counted from the start of the fade in: full at 100 ms, fading from 500, gone at 700.
 */
const SHOWN_MS = 500;
const FADE_OUT_MS = 200;

const styles = StyleSheet.create({
  icon: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  disc: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
});
