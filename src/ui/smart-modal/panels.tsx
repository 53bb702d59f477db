/*
 * Places a modal's content in one of three ways, all driven by the same `progress` from outside.
 * The centred one fades in and grows, the sheet slides up by its own height, and the page slides
 * up by the window's height. The panels only derive styles from `progress`; they neither start nor
 * stop a movement.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWidth } from '@/platform/app-frame';
import { palette } from '@/ui/theme';

interface PanelProps {
  /** 0 hidden, 1 in place. */
  progress: Animated.Value;
  children: ReactNode;
}

/**
 * Used for the slide until the sheet's first layout. It is never seen, since the sheet has no
 * opacity until then.
 */
const UNMEASURED_HEIGHT = 300;

export function CenterPanel({ progress, children }: PanelProps) {
  const width = useAppWidth();
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.85, 1] });
  return (
    <View style={[styles.panel, styles.center, { width }]}>
      <Animated.View
        style={[styles.passing, styles.fitting, { opacity: progress, transform: [{ scale }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

export function BottomPanel({ progress, children }: PanelProps) {
  const width = useAppWidth();
  // Padding around the sheet, so that one as tall as the screen ends below the status bar.
  const { top } = useSafeAreaInsets();
  // Keeps the first height that isn't 0, so content that grows or shrinks later doesn't change the
  // slide halfway.
  const [height, setHeight] = useState(0);
  return (
    <View style={[styles.panel, styles.bottom, { width, paddingTop: top }]}>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight((known) => known || nativeEvent.layout.height)}
        style={[
          styles.passing,
          styles.bottom,
          styles.fitting,
          { transform: [{ translateY: slideFrom(height || UNMEASURED_HEIGHT, progress) }] },
          // A taller sheet would flash up before its height is known.
          height === 0 && styles.unseen,
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

export function FullscreenPanel({ progress, children }: PanelProps) {
  const width = useAppWidth();
  // Known without measuring, so the page needs no unseen first drawing as the sheet does.
  const { height } = useWindowDimensions();
  return (
    <Animated.View
      style={[
        styles.panel,
        styles.page,
        { width, transform: [{ translateY: slideFrom(height, progress) }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}

/**
 * With a distance of 400, a progress of 0.25 leaves the panel 300 below its place.
 */
function slideFrom(distance: number, progress: Animated.Value) {
  return progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'center' },
  // Touches beside the content reach the mask.
  center: { justifyContent: 'center', pointerEvents: 'box-none' },
  bottom: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  passing: { pointerEvents: 'box-none' },
  // Content that is taller than the screen can shrink to it.
  fitting: { flexShrink: 1 },
  page: { backgroundColor: palette.white },
  unseen: { opacity: 0 },
});
