/*
 * Shows a number in large accent-coloured digits inside a titled demo card; the digits are equally
 * wide, so the number doesn't jitter while it changes.
 */
import { StyleSheet, Text } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';
import { DemoCard } from './demo-card';

export function CounterCard({ title, count }: { title: string; count: number }) {
  return (
    <DemoCard title={title}>
      <Text style={styles.count}>{count}</Text>
    </DemoCard>
  );
}

const styles = StyleSheet.create({
  count: {
    color: firstLevelTheme.accent,
    fontSize: 28,
    fontVariant: ['tabular-nums'],
    fontWeight: '700',
  },
});
