import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { SelectionMark } from './selection-mark';

interface ChoiceCardProps {
  /** What screen readers say of it. */
  label: string;
  selected: boolean;
  onPress: () => void;
  /** Stands in the first line, before the mark. */
  children: ReactNode;
  details?: ReactNode;
}

/** One of the answers to the page's question. */
export function ChoiceCard({ label, selected, onPress, children, details }: ChoiceCardProps) {
  return (
    <Pressable
      aria-checked={selected}
      aria-label={label}
      onPress={onPress}
      role="radio"
      style={({ pressed }) => [styles.card, selected && styles.selected, pressed && styles.pressed]}
    >
      <View style={styles.line}>
        {children}
        <SelectionMark selected={selected} />
      </View>
      {details}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    padding: spacing.sm,
    borderWidth: 1,
    borderColor: firstLevelTheme.border,
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
  },
  selected: { borderColor: firstLevelTheme.text, backgroundColor: firstLevelTheme.content },
  pressed: { opacity: 0.72 },
  line: { flexDirection: 'row', gap: spacing.sm, alignItems: 'center' },
});
