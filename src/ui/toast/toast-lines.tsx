import { type StyleProp, Text, type TextStyle } from 'react-native';
import type { ToastMessage } from '@/core/toast';

export type ToastLookProps = Pick<ToastMessage, 'title' | 'message'>;

interface ToastLinesProps extends ToastLookProps {
  styles: { title: StyleProp<TextStyle>; message: StyleProp<TextStyle> };
  /** For a title that stands alone. */
  loneTitleLines?: number;
}

/** The title and the trimmed message, each only when there is one. */
export function ToastLines({ title, message, styles, loneTitleLines = 2 }: ToastLinesProps) {
  const detail = message?.trim();
  return (
    <>
      {title ? (
        <Text numberOfLines={detail ? 2 : loneTitleLines} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {detail ? (
        <Text numberOfLines={2} style={styles.message}>
          {detail}
        </Text>
      ) : null}
    </>
  );
}
