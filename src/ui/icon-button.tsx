import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from './icon';
import { layout } from './theme';

interface IconButtonProps extends IconProps {
  /** What screen readers say in place of the icon. */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** How far around it a touch still counts. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
}

export function IconButton({ label, onPress, disabled, hitSlop, style, ...icon }: IconButtonProps) {
  return (
    <Pressable
      aria-label={label}
      disabled={disabled}
      hitSlop={hitSlop}
      // Without the event, which the caller's function could take for an argument of its own.
      onPress={() => onPress()}
      role="button"
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon {...icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: layout.minTouchTarget,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
