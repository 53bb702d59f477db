/*
 * Draws a ring and its title as one press area, so that a press on either chooses. It keeps no
 * state: the ring changes only when the caller passes a new `checked`.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { RadioMark } from './radio-mark';

interface RadioOptionProps {
  title: string;
  checked: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One of a few answers that stand side by side. */
export function RadioOption({ title, checked, onPress, style }: RadioOptionProps) {
  return (
    <PressArea aria-checked={checked} onPress={onPress} role="radio" style={[styles.option, style]}>
      <RadioMark checked={checked} />
      <Text style={pageText.body}>{title}</Text>
    </PressArea>
  );
}

/**
 * The ring is only 20 high; the minimum height makes the row large enough to touch.
 */
const styles = StyleSheet.create({
  option: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
  },
});
