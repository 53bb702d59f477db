import { StyleSheet } from 'react-native';
import { Button } from '@/ui/button';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { s } from './caac-styles';

interface CaacButtonProps {
  label: string;
  onPress: () => void;
  secondary?: boolean;
  disabled?: boolean;
  /** Takes no presses, but looks the same: for moments in which dimming would only flicker. */
  paused?: boolean;
}

export function CaacButton({ label, onPress, secondary, disabled, paused }: CaacButtonProps) {
  return (
    <Button
      blockedOpacity={disabled ? s.disabled.opacity : 1}
      color={secondary ? firstLevelTheme.surfaceMuted : firstLevelTheme.text}
      disabled={disabled || paused}
      onPress={onPress}
      pressedOpacity={s.pressed.opacity}
      style={[styles.button, secondary && styles.secondary]}
      title={label}
      titleColor={secondary ? firstLevelTheme.text : firstLevelTheme.surface}
    />
  );
}

const styles = StyleSheet.create({
  // Beside another one, grown letters still fit on a line.
  button: { minHeight: 50, paddingHorizontal: spacing.sm },
  // Nearly as light as the page.
  secondary: { borderColor: firstLevelTheme.borderStrong, borderWidth: 1 },
});
