import { StyleSheet, View } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';

interface ProgressBarProps {
  /** Percent. */
  value: number;
  /** What it measures, for screen readers. */
  label: string;
}

export function ProgressBar({ value, label }: ProgressBarProps) {
  return (
    <View
      aria-label={label}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={value}
      role="progressbar"
      style={styles.track}
    >
      <View style={[styles.fill, { width: `${Math.min(100, Math.max(0, value))}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 6,
    borderRadius: 3,
    backgroundColor: firstLevelTheme.surfaceMuted,
    overflow: 'hidden',
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: firstLevelTheme.accent },
});
