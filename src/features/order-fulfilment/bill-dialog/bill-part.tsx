/*
 * Puts a label above its content, so that the amount and the log are laid out alike whether they
 * are typed or only read.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

export function BillPart({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.part}>
      <Text style={pageText.secondary}>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: spacing.xs } });
