/*
 * Draws a filled button with a title and an optional icon on top of `PressArea`. `busy` and
 * `disabled` both block it and dim it alike, but `busy` also swaps icon and title for a spinner.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from './icon';
import { PressArea } from './press-area';
import { layout, lightTheme, palette, radii, spacing, typography } from './theme';

export interface ButtonProps {
  title: string;
  /** What screen readers say in place of the title. */
  label?: string;
  icon?: IconProps['icon'];
  onPress: () => void;
  color?: string;
  titleColor?: string;
  /** Shows a spinner in place of the title. */
  busy?: boolean;
  disabled?: boolean;
  pressedOpacity?: number;
  /** While it is busy or disabled. */
  blockedOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * `label` defaults to the title, so the button keeps its name for screen readers while the spinner
 * hides the text.
 */
export function Button({
  title,
  label = title,
  icon,
  onPress,
  color = lightTheme.primary,
  titleColor = palette.white,
  busy = false,
  disabled = false,
  pressedOpacity,
  blockedOpacity = 0.5,
  style,
}: ButtonProps) {
  // A caller that sets `busy` during its action needn't set `disabled` as well.
  const blocked = disabled || busy;
  return (
    <PressArea
      aria-busy={busy}
      aria-label={label}
      disabled={blocked}
      onPress={onPress}
      pressedOpacity={pressedOpacity}
      style={[
        styles.button,
        { backgroundColor: color },
        blocked && { opacity: blockedOpacity },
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
    </PressArea>
  );
}

/**
 * The minimum height keeps the button from shrinking below a touch target around the small
 * spinner, and `flexShrink` lets a long title wrap beside the icon.
 */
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
  title: { flexShrink: 1, fontSize: typography.body, fontWeight: '600', textAlign: 'center' },
});
