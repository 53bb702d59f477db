import type { RefObject } from 'react';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/** The one that lies on the screen. */
export const isKeyboardOpen = () => Keyboard.isVisible();

/** Space above the field, where its name stands. */
const NAME_HEIGHT = 32;

/** Scrolls to the field that is written in, after the keyboard has taken the room. */
export function showWrittenField(
  scroller: RefObject<ScrollView | null>,
  content: RefObject<View | null>,
): void {
  // Typed as always there, but without any field in focus it gives nothing.
  const field = TextInput.State.currentlyFocusedInput() as View | null | undefined;
  if (!field || !content.current) return;
  field.measureLayout(content.current, (_left, top) =>
    scroller.current?.scrollTo({ y: Math.max(0, top - NAME_HEIGHT) }),
  );
}
