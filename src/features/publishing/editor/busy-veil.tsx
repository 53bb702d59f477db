import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { palette, spacing, typography } from '@/ui/theme';

/** Lies over a whole page and keeps every touch from it. */
export function BusyVeil({ text }: { text: string }) {
  return (
    <View style={styles.veil}>
      <ActivityIndicator color={palette.white} size="large" />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  text: { color: palette.white, fontSize: typography.body },
});
