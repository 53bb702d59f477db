import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';

interface KeyboardScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Space to keep free between the focused field and a phone's keyboard. */
  bottomOffset?: number;
  /** Puts buttons on a phone's keyboard: to the field before, to the next one, and done. */
  tools?: boolean;
}

/** The browser moves a focused field into view by itself, and its keyboards bring their own buttons. */
export function KeyboardScroll({ bottomOffset: _, tools: __, ...props }: KeyboardScrollProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
}

interface KeyboardBarProps extends ViewProps {
  /** Moves the bar down while a phone's keyboard is open. */
  offset?: { opened: number };
}

/** On phones it stands on the keyboard while that is open. */
export function KeyboardBar({ offset: _, ...props }: KeyboardBarProps) {
  return <View {...props} />;
}
