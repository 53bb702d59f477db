/*
 * A pressable card with the role of a radio button, shared by the pilots' cards and the one for no
 * particular pilot. It keeps no state: the caller says whether it is selected and hears of
 * presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardOutline } from '@/ui/card-outline';
import { SelectionMark } from '@/ui/form/selection-mark';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface ChoiceCardProps {
  /** What screen readers say of it. */
  label: string;
  /**
   * Sets the checked state for screen readers, the card's colours and the mark together.
   */
  selected: boolean;
  onPress: () => void;
  /** Stands in the first line, before the mark. */
  children: ReactNode;
  /**
   * Stands below the first line; `false` from a condition draws nothing.
   */
  details?: ReactNode;
}

/** One of the answers to the page's question. */
export function ChoiceCard({ label, selected, onPress, children, details }: ChoiceCardProps) {
  return (
    <PressArea
      aria-checked={selected}
      aria-label={label}
      onPress={onPress}
      pressedOpacity={0.72}
      role="radio"
      style={[styles.card, selected && styles.selected]}
    >
      <View style={styles.line}>
        {children}
        <SelectionMark selected={selected} />
      </View>
      {details}
    </PressArea>
  );
}

/**
 * `selected` follows `card` in the style list, so its border and background colours win.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    padding: spacing.sm,
    ...cardOutline,
    backgroundColor: firstLevelTheme.surface,
  },
  selected: { borderColor: firstLevelTheme.text, backgroundColor: firstLevelTheme.content },
  line: { flexDirection: 'row', gap: spacing.sm, alignItems: 'center' },
});
