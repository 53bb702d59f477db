import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { firstLevelTheme, layout, radii, spacing, typography } from './theme';

interface PillButtonProps {
  title: string;
  /** What screen readers say in place of the title. */
  label?: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The dark, round-ended button that ends a form or a choice. */
export function PillButton({ title, label, onPress, disabled = false, style }: PillButtonProps) {
  return (
    <Pressable
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [styles.button, (pressed || disabled) && styles.dimmed, style]}
    >
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.chrome,
  },
  dimmed: { opacity: 0.85 },
  title: {
    color: firstLevelTheme.chromeText,
    fontSize: typography.title,
    fontWeight: '600',
    textAlign: 'center',
  },
});
