/*
 * Draws a small labelled button, filled unless the caller asks for an outline. The variant's name
 * is also the key of its style, so a new variant needs a style of the same name.
 */
import { StyleSheet, Text } from 'react-native';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';

interface BillButtonProps {
  label: string;
  variant?: 'outline' | 'solid';
  onPress: () => void;
}

/** What can be done with a bill, in its row. */
export function BillButton({ label, variant = 'solid', onPress }: BillButtonProps) {
  // The button can be as small as 52 by 30. The slop of 6 on each side lets it take touches over
  // 64 by 42 without making the row taller.
  return (
    <PressArea hitSlop={6} onPress={onPress} style={[styles.button, styles[variant]]}>
      <Text style={[styles.label, variant === 'solid' && styles.solidLabel]}>{label}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 52,
    // Large letters need a second line.
    minHeight: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
  },
  outline: { borderColor: o.borderStrong },
  solid: { borderColor: o.control, backgroundColor: o.control },
  label: { ...pageText.caption, color: o.text, textAlign: 'center' },
  solidLabel: { color: o.controlText, fontWeight: '600' },
});
