/*
 * Draws the two buttons behind a conversation's row: one for more actions, and one that marks the
 * conversation as read or unread, whichever applies. The buttons report a key through `onPress`
 * and change nothing themselves. The key also leads to a button's text, colour and icon in
 * `ACTION_BUTTONS`.
 */
import CheckCheck from 'lucide-react-native/icons/check-check';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import MessageSquareDot from 'lucide-react-native/icons/message-square-dot';
import { StyleSheet, Text, View } from 'react-native';
import { type ConversationModel, TUITranslateService } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { palette, typography } from '@/ui/theme';
import { getUnreadText } from './unread';

/**
 * The values double as the keys of `ACTION_BUTTONS`, so a new action needs an entry in both.
 */
export const ConversationActionsType = {
  MORE: 'more',
  MARK_UNREAD: 'unread',
  MARK_READ: 'read',
} as const;

/**
 * Comes to `'more' | 'unread' | 'read'`.
 */
export type ConversationActionKey =
  (typeof ConversationActionsType)[keyof typeof ConversationActionsType];

interface ConversationActionsProps {
  conversation: ConversationModel;
  onPress: (key: ConversationActionKey) => void;
}

/** What a swipe brings out from behind a row. */
export function ConversationActions({ conversation, onPress }: ConversationActionsProps) {
  return (
    <View style={styles.row}>
      {getActionKeys(conversation).map((key) => (
        <PressArea
          key={key}
          onPress={() => onPress(key)}
          style={[styles.button, { backgroundColor: ACTION_BUTTONS[key].color }]}
        >
          <Icon color={palette.white} icon={ACTION_BUTTONS[key].icon} size={18} />
          <Text style={styles.text}>{TUITranslateService.t(ACTION_BUTTONS[key].text)}</Text>
        </PressArea>
      ))}
    </View>
  );
}

/**
 * Gives two keys, `more` first. It goes by the unread text and not by the count: a conversation
 * with no unread messages but marked as unread gets `read` as well.
 */
export const getActionKeys = (conversation: ConversationModel): ConversationActionKey[] => [
  ConversationActionsType.MORE,
  getUnreadText(conversation)
    ? ConversationActionsType.MARK_READ
    : ConversationActionsType.MARK_UNREAD,
];

/**
 * The texts are translation keys, looked up at drawing so that they follow the language.
 */
export const ACTION_BUTTONS = {
  more: { text: 'Conversation.MORE', color: '#000000', icon: Ellipsis },
  read: { text: 'Conversation.MARK_READ', color: '#0365F9', icon: CheckCheck },
  unread: { text: 'Conversation.MARK_UNREAD', color: '#7A7A7A', icon: MessageSquareDot },
} as const;

/**
 * Both buttons have `flex: 1` and so share the width equally.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { color: palette.white, fontSize: typography.footnote, lineHeight: 18 },
});
