import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from './button';
import { lightTheme, spacing } from './theme';

type DialogButton = Pick<ComponentProps<typeof Button>, 'busy' | 'icon' | 'onPress' | 'title'>;

interface DialogButtonsProps {
  secondary: DialogButton;
  primary: DialogButton;
  primaryColor?: string;
  /** Gives the secondary answer a dark border in place of its grey. */
  outlined?: boolean;
}

/** The two answers at the foot of a dialog, side by side. */
export function DialogButtons({ secondary, primary, primaryColor, outlined }: DialogButtonsProps) {
  return (
    <View style={styles.row}>
      <Button
        {...secondary}
        color={outlined ? lightTheme.surface : lightTheme.surfaceMuted}
        style={[styles.half, outlined && styles.outlined]}
        titleColor={outlined ? lightTheme.text : lightTheme.textSecondary}
      />
      {/* The same border, so that both are equally wide. */}
      <Button
        {...primary}
        color={primaryColor}
        style={[styles.half, outlined && styles.outlined]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.lg },
  half: { flex: 1, paddingHorizontal: 0 },
  outlined: { borderWidth: 1, borderColor: lightTheme.primary },
});
