/*
 * A heading in the homepage's colour and size, with room below it; `center` aligns its text to the
 * middle.
 */
import { StyleSheet } from 'react-native';
import { Heading } from '@/ui/heading';
import { colors, spacing, typography } from '../homepage-theme';

export function SectionTitle({ title, center = false }: { title: string; center?: boolean }) {
  return <Heading style={[styles.title, center && styles.centered]} title={title} />;
}

const styles = StyleSheet.create({
  title: { marginBottom: spacing.md, color: colors.text, fontSize: typography.subtitle },
  centered: { textAlign: 'center' },
});
