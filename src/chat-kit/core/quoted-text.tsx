import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type MessageModel, TYPES, transformTextWithKeysToEmojiNames } from '@/platform/im';

interface QuotedTextProps {
  /** Missing where it hasn't been loaded. */
  originalMessage: MessageModel | undefined;
  /** What the reply says of it. */
  quotedContent: { messageText: string };
  quotedTextStyle: StyleProp<TextStyle>;
}

export function QuotedText({ originalMessage, quotedContent, quotedTextStyle }: QuotedTextProps) {
  const text =
    originalMessage?.type === TYPES.MSG_TEXT
      ? originalMessage.payload.text
      : quotedContent.messageText;
  return (
    <Text numberOfLines={MOST_LINES} style={quotedTextStyle}>
      {transformTextWithKeysToEmojiNames(text)}
    </Text>
  );
}

/** Enough to know it again; a press leads to the whole text. */
const MOST_LINES = 3;
