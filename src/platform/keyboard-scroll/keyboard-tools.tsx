import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { KEYBOARD_BORDER_RADIUS, KeyboardToolbar } from 'react-native-keyboard-controller';

/** That of the library's bar, which floats 11 points above the round keyboard of iOS 26. */
export const KEYBOARD_TOOLS_HEIGHT = KEYBOARD_BORDER_RADIUS > 0 ? 53 : 42;

export function KeyboardTools() {
  return (
    <KeyboardToolbar>
      <KeyboardToolbar.Prev button={ToolButton} />
      <KeyboardToolbar.Next button={ToolButton} />
      <KeyboardToolbar.Done button={ToolButton} text="完成" />
    </KeyboardToolbar>
  );
}

/** What the library calls its buttons. */
const LABELS: Record<string, string> = { Previous: '上一项', Next: '下一项', Done: '完成' };

type ToolButtonProps = ComponentProps<
  NonNullable<ComponentProps<typeof KeyboardToolbar.Done>['button']>
>;

/** The library's own one speaks English to screen readers. */
function ToolButton(props: ToolButtonProps) {
  const { accessibilityLabel, children, disabled, onPress, style } = props;
  return (
    <Pressable
      aria-label={LABELS[accessibilityLabel]}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    >
      {children}
    </Pressable>
  );
}
