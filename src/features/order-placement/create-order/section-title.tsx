/*
 * Draws the title of a section in bold, within the page's side padding, and gives it the heading
 * role so that screen readers can announce it as one.
 */
import { StyleSheet, Text } from 'react-native';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';

export function SectionTitle({ title }: { title: string }) {
  return (
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingTop: spacing.md,
    paddingBottom: spacing.xxs,
    paddingHorizontal: layout.pagePadding,
    color: firstLevelTheme.text,
    fontSize: typography.title,
    fontWeight: '700',
  },
});
