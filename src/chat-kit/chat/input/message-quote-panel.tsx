import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import {
  type MessageModel,
  TUITranslateService,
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

const summarize = ({ type, payload }: MessageModel) =>
  type === TYPES.MSG_TEXT
    ? transformTextWithKeysToEmojiNames(payload.text)
    : TUITranslateService.t(SUMMARIES[type]);

const SUMMARIES = {
  [TYPES.MSG_IMAGE]: 'Chat.IMAGE',
  [TYPES.MSG_AUDIO]: 'Chat.VOICE',
  [TYPES.MSG_VIDEO]: 'Chat.VIDEO',
  [TYPES.MSG_FILE]: 'Chat.FILE',
  [TYPES.MSG_CUSTOM]: 'Chat.CUSTOM_MESSAGE',
  [TYPES.MSG_FACE]: 'Chat.STICKERS',
  [TYPES.MSG_MERGER]: 'Chat.CHAT_HISTORY',
  [TYPES.MSG_LOCATION]: 'Chat.LOCATION',
  [TYPES.MSG_GRP_TIP]: 'Chat.GROUP_NOTIFICATION',
} as const;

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
