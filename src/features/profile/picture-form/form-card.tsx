/*
 * Frames one part of a form: a heading, a counter if one is given, and the fields below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

interface FormCardProps {
  title: string;
  /** How much of what fits is used. */
  count?: { used: number; max: number };
  children: ReactNode;
}

/**
 * The counter depends on whether the object is there, not on its numbers, so an empty field still
 * shows its 0, as in 0/4. Nothing here enforces max.
 */
export function FormCard({ title, count, children }: FormCardProps) {
  return (
    <SectionCard style={styles.card}>
      <View style={styles.top}>
        <Heading style={styles.title} title={title} />
        {count && <Text style={pageText.footnote}>{`${count.used}/${count.max}`}</Text>}
      </View>
      {children}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  top: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flex: 1 },
});
