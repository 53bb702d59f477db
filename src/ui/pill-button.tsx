import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';
import { firstLevelTheme, layout, radii, spacing, typography } from './theme';

interface PillButtonProps {
  title: string;
  /** What screen readers say in place of the title. */
  label?: string;
  onPress: () => void;
  disabled?: boolean;
  /** Shows a spinner beside the title. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The dark, round-ended button that ends a form or a choice. */
export function PillButton(props: PillButtonProps) {
  const { title, label, onPress, disabled = false, busy = false, style } = props;
  return (
    <Pressable
      aria-busy={busy}
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [styles.button, (pressed || disabled) && styles.dimmed, style]}
    >
      <Text style={styles.title}>{title}</Text>
      {busy && (
        <ActivityIndicator color={firstLevelTheme.chromeText} size="small" style={styles.spinner} />
      )}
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
  spinner: { position: 'absolute', top: 0, right: spacing.lg, bottom: 0 },
  dimmed: { opacity: 0.85 },
  title: {
    color: firstLevelTheme.chromeText,
    fontSize: typography.title,
    fontWeight: '600',
    textAlign: 'center',
  },
});
