/*
 * Stacks an optional heading and the given children on a padded surface. The gap applies between
 * direct children too, so a caller that passes several needs no margins to keep them apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface ProductBlockProps {
  title?: string;
  children: ReactNode;
}

/** One of the parts of a product's page, from edge to edge. */
export function ProductBlock({ title, children }: ProductBlockProps) {
  return (
    <View style={styles.block}>
      {title && <Heading title={title} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: spacing.sm,
    padding: layout.pagePadding,
    backgroundColor: firstLevelTheme.surface,
  },
});
