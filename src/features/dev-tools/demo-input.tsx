import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '@/ui/form/text-field';
import { spacing } from '@/ui/theme';
import { DemoField } from './demo-field';

interface DemoInputProps extends ComponentProps<typeof TextField> {
  /** Where the page says it already; screen readers hear it all the same. */
  hideLabel?: boolean;
  /** Stands beside the input. */
  action?: ReactNode;
}

export function DemoInput({ hideLabel, action, ...field }: DemoInputProps) {
  const input = (
    <View style={styles.row}>
      <TextField {...field} style={styles.input} />
      {action}
    </View>
  );
  return hideLabel ? input : <DemoField label={field.label}>{input}</DemoField>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs },
  input: { flex: 1 },
});
