import type { ComponentProps } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { KEYBOARD_TOOLS_HEIGHT, KeyboardTools } from './keyboard-tools';

export { KeyboardStickyView as KeyboardBar } from 'react-native-keyboard-controller';

interface KeyboardScrollProps extends ComponentProps<typeof KeyboardAwareScrollView> {
  /** Puts buttons on the keyboard: to the field before, to the next one, and done. */
  tools?: boolean;
}

/** A press beside the fields acts at once, also while the keyboard is open. */
export function KeyboardScroll({ tools = false, bottomOffset = 0, ...props }: KeyboardScrollProps) {
  return (
    <>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        {...props}
        bottomOffset={bottomOffset + (tools ? KEYBOARD_TOOLS_HEIGHT : 0)}
      />
      {tools && <KeyboardTools />}
    </>
  );
}
