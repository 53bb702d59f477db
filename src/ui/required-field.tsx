/*
 * Stacks a label over the form control passed as children. The danger-coloured asterisk is always
 * drawn, so this suits questions that must be answered; it checks nothing itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pageText } from './text-styles';
import { firstLevelTheme, spacing } from './theme';

interface RequiredFieldProps {
  label: string;
  children: ReactNode;
}

/** One question of a form, below its name. */
export function RequiredField({ label, children }: RequiredFieldProps) {
  return (
    <View style={styles.field}>
      <Text style={styles.label}>
        <Text style={styles.mark}>* </Text>
        {label}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.xs },
  label: { ...pageText.label, fontWeight: '600' },
  mark: { color: firstLevelTheme.danger },
});
