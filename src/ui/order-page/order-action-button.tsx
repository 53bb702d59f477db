/*
 * Draws a button for something that can be done with an order, filled unless `outlined` is set.
 * The outlined styles lie over the filled ones and change only colours, so both kinds have the
 * same size and line up in one row.
 */
import { StyleSheet, Text } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, radii, typography } from '@/ui/theme';

interface OrderActionButtonProps {
  /**
   * Shown and spoken alike. `OrderCard` also uses it as the key, so the labels on one card must
   * differ.
   */
  label: string;
  /** For what nobody should press in passing. */
  outlined: boolean;
  onPress: () => void;
}

/**
 * The button is at least 40 high, and the slop of 2 on each side makes 44 that can be pressed.
 */
export function OrderActionButton({ label, outlined, onPress }: OrderActionButtonProps) {
  return (
    <PressArea
      aria-label={label}
      hitSlop={2}
      onPress={onPress}
      pressedOpacity={0.68}
      style={[styles.button, outlined && styles.outlined]}
    >
      <Text style={[styles.label, outlined && styles.outlinedLabel]}>{label}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 96,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: firstLevelTheme.chrome,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.chrome,
  },
  outlined: {
    borderColor: firstLevelTheme.borderStrong,
    backgroundColor: firstLevelTheme.surface,
  },
  label: { color: firstLevelTheme.chromeText, fontSize: typography.caption, fontWeight: '600' },
  outlinedLabel: { color: firstLevelTheme.textSecondary },
});
