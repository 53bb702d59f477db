import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface DemoCardProps {
  title: string;
  /** Stands in front of the title. */
  tag?: ReactNode;
  /** Stands at the end of the title's line. */
  action?: ReactNode;
  children: ReactNode;
}

export function DemoCard({ title, tag, action, children }: DemoCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {tag}
        <Heading style={styles.title} title={title} />
        {action}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.sm,
    padding: layout.cardPadding,
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flex: 1 },
});
