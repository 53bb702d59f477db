import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';

interface DemoFieldProps {
  label: string;
  children: ReactNode;
}

/** What a form asks for, above the place of the answer. */
export function DemoField({ label, children }: DemoFieldProps) {
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.xxs },
  label: { color: firstLevelTheme.textSecondary, fontSize: typography.caption, lineHeight: 20 },
});
