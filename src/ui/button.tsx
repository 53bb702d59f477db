import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';
import { Icon, type IconProps } from './icon';
import { layout, lightTheme, palette, radii, spacing, typography } from './theme';

interface ButtonProps {
  title: string;
  icon?: IconProps['icon'];
  onPress: () => void;
  color?: string;
  titleColor?: string;
  /** Shows a spinner in place of the title. */
  busy?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Button({
  title,
  icon,
  onPress,
  color = lightTheme.primary,
  titleColor = palette.white,
  busy = false,
  disabled = false,
  style,
}: ButtonProps) {
  const blocked = disabled || busy;
  return (
    <Pressable
      aria-busy={busy}
      aria-label={title}
      disabled={blocked}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: color },
        pressed && styles.pressed,
        blocked && styles.blocked,
        style,
      ]}
    >
      {busy ? (
        <ActivityIndicator color={titleColor} size="small" />
      ) : (
        <>
          {icon && <Icon color={titleColor} icon={icon} size={18} />}
          <Text style={[styles.title, { color: titleColor }]}>{title}</Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    gap: spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
    borderRadius: radii.md,
  },
  pressed: { opacity: 0.7 },
  blocked: { opacity: 0.5 },
  title: { flexShrink: 1, fontSize: typography.body, fontWeight: '600', textAlign: 'center' },
});
