/*
 * A titled block of the homepage, which brings the padding at the sides and the gap below for its
 * children. `center` moves the title only.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '../homepage-theme';
import { SectionTitle } from './section-title';

interface SectionProps {
  title: string;
  center?: boolean;
  children: ReactNode;
}

export function Section({ title, center, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <SectionTitle center={center} title={title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: spacing.xl, paddingHorizontal: spacing.lg },
});
