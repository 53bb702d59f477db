/*
 * Draws one line with the sender and the words of the quoted message, and a cross that clears the
 * quote. It keeps no state of its own: the cross changes the store, and the composer, which
 * follows the store, then stops drawing the panel.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import {
  getTypeName,
  type MessageModel,
  TYPES,
  transformTextWithKeysToEmojiNames,
} from '@/platform/im';
import { IconButton } from '@/ui/icon-button';
import { pageText } from '@/ui/text-styles';
import { lightTheme, spacing } from '@/ui/theme';
import { clearQuote } from './quoted-message';

/** Tells what the next text answers. */
export function MessageQuotePanel({ message }: { message: MessageModel }) {
  return (
    <View style={styles.panel}>
      <Text numberOfLines={1} style={styles.text}>
        {message.nick || message.from}: {summarize(message)}
      </Text>
      <IconButton
        color={lightTheme.textSecondary}
        icon={X}
        label="取消引用"
        onPress={clearQuote}
        size={16}
      />
    </View>
  );
}

/**
 * Only for a text is the payload read. Other messages show the name of their type instead.
 */
const summarize = ({ type, payload }: MessageModel) =>
  type === TYPES.MSG_TEXT ? transformTextWithKeysToEmojiNames(payload.text) : getTypeName(type);

const styles = StyleSheet.create({
  panel: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: lightTheme.border,
  },
  text: { ...pageText.secondary, flex: 1 },
});
