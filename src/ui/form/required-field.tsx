/*
 * Puts a starred name above whatever input it is given. The star is only a sign: checking the
 * answer is left to the form.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { spacing } from '@/ui/theme';
import { fieldLabel } from './field-label';

interface RequiredFieldProps {
  label: string;
  children: ReactNode;
}

/** One question of a form, below its name. */
export function RequiredField({ label, children }: RequiredFieldProps) {
  // Uses the styles and not `FieldLabel`, whose star comes after the title.
  return (
    <View style={styles.field}>
      <Text style={fieldLabel.text}>
        <Text style={fieldLabel.mark}>* </Text>
        {label}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: spacing.xs } });
