import { StyleSheet, Text } from 'react-native';
import { type MessageModel, TYPES } from '@/platform/im';
import { CHAT_BLUE } from '../../core/chat-blue';

/** Whether the other one has read an own message. */
export function MessageStatus({ message }: { message: MessageModel }) {
  if (!hasStatusLine(message)) return null;
  const { isPeerRead, status } = message;
  const text = status === 'unSend' ? '' : isPeerRead ? '已读' : '未读';
  return <Text style={[styles.status, isPeerRead && styles.read]}>{text}</Text>;
}

/** The line is kept free until the message is sent, or everything below would move then. */
export const hasStatusLine = ({ conversationType, flow, status }: MessageModel) =>
  flow === 'out' && status !== 'fail' && conversationType === TYPES.CONV_C2C;

const styles = StyleSheet.create({
  status: { minHeight: 16, marginTop: 4, color: '#999999', fontSize: 12, lineHeight: 16 },
  read: { color: CHAT_BLUE },
});
