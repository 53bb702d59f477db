import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/ui/button';
import { lightTheme, spacing } from '@/ui/theme';

interface DialogButtonsProps {
  secondary?: ButtonProps;
  primary: ButtonProps;
  /** Gives the secondary answer a dark border in place of its grey. */
  outlined?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The one or two answers at the foot of a dialog, side by side. */
export function DialogButtons({ secondary, primary, outlined, style }: DialogButtonsProps) {
  return (
    <View style={[styles.row, style]}>
      {secondary && (
        <Button
          color={outlined ? lightTheme.surface : lightTheme.surfaceMuted}
          titleColor={outlined ? lightTheme.text : lightTheme.textSecondary}
          {...secondary}
          style={[styles.half, outlined && styles.outlined, secondary.style]}
        />
      )}
      {/* Has the other one's border too, so that both are equally wide. */}
      <Button {...primary} style={[styles.half, outlined && styles.outlined, primary.style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.lg },
  half: { flex: 1, paddingHorizontal: 0 },
  outlined: { borderWidth: 1, borderColor: lightTheme.primary },
});
