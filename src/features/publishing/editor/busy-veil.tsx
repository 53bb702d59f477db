import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { palette, radii, spacing, typography } from '@/ui/theme';

/** Lies over a whole page and keeps every touch from it. */
export function BusyVeil({ text }: { text: string }) {
  return (
    <View style={styles.veil}>
      <View style={styles.card}>
        <ActivityIndicator color={palette.white} size="large" />
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  // The page's own texts would shine through.
  card: {
    minWidth: 132,
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.lg,
    backgroundColor: 'rgba(0,0,0,0.75)',
  },
  text: { color: palette.white, fontSize: typography.body },
});
