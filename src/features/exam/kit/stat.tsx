/*
 * Shows one figure with its name below, sized to share a row evenly with others of its kind.
 */
import { StyleSheet, Text, View } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';
import { s } from './caac-styles';

interface StatProps {
  value: number | string;
  label: string;
}

/** A figure above its name. */
export function Stat({ value, label }: StatProps) {
  return (
    <View style={styles.stat}>
      <Text style={styles.value}>{value}</Text>
      <Text style={s.muted}>{label}</Text>
    </View>
  );
}

/**
 * Digits of equal width keep a changing figure from shifting.
 */
const styles = StyleSheet.create({
  stat: { flex: 1, alignItems: 'center' },
  value: {
    color: firstLevelTheme.text,
    fontSize: 25,
    fontVariant: ['tabular-nums'],
    fontWeight: '700',
  },
});
