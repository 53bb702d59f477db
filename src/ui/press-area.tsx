import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { spokenHint } from '@/platform/spoken-hint';

export interface PressAreaProps
  extends Omit<ComponentProps<typeof Pressable>, 'onPress' | 'style'> {
  onPress?: () => void;
  pressedOpacity?: number;
  /** The background while it is pressed, in place of dimming. */
  pressedColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Whatever can be pressed: it dims under the finger. */
export function PressArea({
  onPress,
  pressedOpacity = 0.7,
  pressedColor,
  style,
  ...props
}: PressAreaProps) {
  const pressedStyle = pressedColor
    ? { backgroundColor: pressedColor }
    : { opacity: pressedOpacity };
  return (
    <Pressable
      role="button"
      {...spokenHint(props.accessibilityHint)}
      {...props}
      // Without the event, which the caller's function could take for an argument of its own.
      onPress={() => onPress?.()}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    />
  );
}
