/*
 * Draws a centred line that says who took a message back. For an own text it adds a link that puts
 * the message into the chat state under "recall", from where the composer can pick it up.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type MessageModel, TUITranslateService, TYPES } from '@/platform/im';
import { PressArea } from '@/ui/press-area';
import { CHAT_BLUE } from '../../core/chat-blue';
import { useChatContext } from '../chat-context';
import { getSenderName } from '../message/sender-name';

/** Stands in the place of a message that was taken back. */
export function MessageRecall({ message }: { message: MessageModel }) {
  // Only a text can be edited again, and only by whoever wrote it.
  const isOwnText = message.flow === 'out' && message.type === TYPES.MSG_TEXT;
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {getSenderName(message)}
      </Text>
      <Text style={styles.text}>{TUITranslateService.t('Chat.REVOKED_MESSAGE')}</Text>
      {isOwnText ? <EditAgain message={message} /> : null}
    </View>
  );
}

/** Hands the text back to the composer. */
function EditAgain({ message }: { message: MessageModel }) {
  const setActionsMessageModel = useChatContext((chat) => chat.setActionsMessageModel);
  return (
    <PressArea
      onPress={() => setActionsMessageModel({ recall: message })}
      pressedOpacity={1}
      style={styles.link}
    >
      <Text style={[styles.text, styles.blue]}>{TUITranslateService.t('Chat.RE_EDIT')}</Text>
    </PressArea>
  );
}

/** Makes the small link easy to hit without moving what stands around it. */
const REACH = 12;

/**
 * Padding and negative margin cancel out: the link is 18 + 2 × 12 = 42 high to a finger, but takes
 * up only 18 in the row. On the left the padding is 5 without a negative margin, which leaves a
 * gap after the words. A long name shrinks before the rest does.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 16,
  },
  text: { color: '#999999', fontSize: 12, lineHeight: 18 },
  name: { flexShrink: 1 },
  link: { marginVertical: -REACH, marginRight: -REACH, padding: REACH, paddingLeft: 5 },
  blue: { color: CHAT_BLUE },
});
