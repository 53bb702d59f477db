import { type StyleProp, Text, type TextStyle } from 'react-native';
import type { MessageModel } from '@/platform/im';

interface QuotedTextProps {
  /** Missing where it hasn't been loaded. */
  originalMessage: MessageModel | undefined;
  /** What the reply says of it. */
  quotedContent: Readonly<Record<string, unknown>>;
  quotedTextStyle: StyleProp<TextStyle>;
}

export function QuotedText({ quotedTextStyle }: QuotedTextProps) {
  return <Text style={quotedTextStyle} />;
}
