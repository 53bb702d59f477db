/*
 * Draws a share of one hundred as a filled strip, and describes it to screen readers only if it
 * gets a label.
 */
import { StyleSheet, View } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';

interface ProgressBarProps {
  /** Percent. */
  value: number;
  /** What it measures, for screen readers. Without it the texts beside it say enough. */
  label?: string;
  height?: number;
}

export function ProgressBar({ value, label, height = 6 }: ProgressBarProps) {
  // Without a label this is undefined or an empty string, and spreading either adds no props.
  const spoken = label && {
    'aria-label': label,
    'aria-valuemax': 100,
    'aria-valuemin': 0,
    'aria-valuenow': value,
    role: 'progressbar' as const,
  };
  // The width is held between 0 and 100, so 130 fills the track and -5 leaves it empty.
  return (
    <View {...spoken} style={[styles.track, { height }]}>
      <View style={[styles.fill, { width: `${Math.min(100, Math.max(0, value))}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    borderRadius: 3,
    backgroundColor: firstLevelTheme.surfaceMuted,
    overflow: 'hidden',
  },
  fill: { height: '100%', borderRadius: 3, backgroundColor: firstLevelTheme.accent },
});
