/*
 * A titled card whose tag, heading and action share one line above the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { SectionCard } from '@/ui/section-card';
import { spacing } from '@/ui/theme';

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
    <SectionCard style={styles.card}>
      <View style={styles.head}>
        {tag}
        <Heading style={styles.title} title={title} />
        {action}
      </View>
      {children}
    </SectionCard>
  );
}

/**
 * The title takes all free width of its line, which pushes the action to the far end. The gap of
 * the card spaces the children, so they need no margins of their own.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flex: 1 },
});
