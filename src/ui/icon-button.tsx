import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from './icon';
import { PressArea } from './press-area';
import { layout } from './theme';

interface IconButtonProps extends IconProps {
  /** What screen readers say in place of the icon. */
  label: string;
  /** What they say of it besides. */
  hint?: string;
  onPress: () => void;
  disabled?: boolean;
  /** How far around it a touch still counts. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
}

export function IconButton({
  label,
  hint,
  onPress,
  disabled,
  hitSlop,
  style,
  ...icon
}: IconButtonProps) {
  return (
    <PressArea
      accessibilityHint={hint}
      aria-label={label}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      pressedOpacity={0.6}
      style={[styles.button, style]}
    >
      <Icon {...icon} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: layout.minTouchTarget,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
