import { ScrollView, type ScrollViewProps } from 'react-native';

interface KeyboardScrollProps extends ScrollViewProps {
  /** Space to keep free between the focused field and a phone's keyboard. */
  bottomOffset?: number;
}

/** The browser moves a focused field into view by itself. */
export function KeyboardScroll({ bottomOffset: _, ...props }: KeyboardScrollProps) {
  return <ScrollView {...props} />;
}
