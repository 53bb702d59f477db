import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from './button';
import { lightTheme, spacing } from './theme';

type DialogButton = Pick<ComponentProps<typeof Button>, 'icon' | 'onPress' | 'title'>;

interface DialogButtonsProps {
  secondary: DialogButton;
  primary: DialogButton;
  primaryColor?: string;
}

/** The two answers at the foot of a dialog, side by side. */
export function DialogButtons({ secondary, primary, primaryColor }: DialogButtonsProps) {
  return (
    <View style={styles.row}>
      <Button
        {...secondary}
        color={lightTheme.surfaceMuted}
        style={styles.half}
        titleColor={lightTheme.textSecondary}
      />
      <Button {...primary} color={primaryColor} style={styles.half} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.lg },
  half: { flex: 1, paddingHorizontal: 0 },
});
