import { StyleSheet } from 'react-native';
import { Button } from '@/ui/button';
import { firstLevelTheme } from '@/ui/theme';

interface CaacButtonProps {
  label: string;
  onPress: () => void;
  secondary?: boolean;
  disabled?: boolean;
}

export function CaacButton({ label, onPress, secondary, disabled }: CaacButtonProps) {
  return (
    <Button
      blockedOpacity={0.35}
      color={secondary ? firstLevelTheme.surfaceMuted : firstLevelTheme.text}
      disabled={disabled}
      onPress={onPress}
      pressedOpacity={0.72}
      style={[styles.button, secondary && styles.secondary]}
      title={label}
      titleColor={secondary ? firstLevelTheme.text : firstLevelTheme.surface}
    />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 50 },
  // Nearly as light as the page.
  secondary: { borderColor: firstLevelTheme.borderStrong, borderWidth: 1 },
});
