import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';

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
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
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
  title: { flex: 1, color: firstLevelTheme.text, fontSize: typography.body, fontWeight: '700' },
});
