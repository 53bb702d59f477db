import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

interface DemoFieldProps {
  label: string;
  children: ReactNode;
}

/** What a form asks for, above the place of the answer. */
export function DemoField({ label, children }: DemoFieldProps) {
  return (
    <View style={styles.field}>
      <Text style={pageText.caption}>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.xxs },
});
