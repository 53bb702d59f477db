import { StyleSheet, Text } from 'react-native';
import { type MessageModel, TYPES } from '@/platform/im';

/** Whether the other one has read an own message. */
export function MessageStatus({ message }: { message: MessageModel }) {
  const { conversationType, flow, isPeerRead, status } = message;
  if (flow !== 'out' || status !== 'success' || conversationType !== TYPES.CONV_C2C) return null;
  return (
    <Text style={[styles.status, isPeerRead && styles.read]}>{isPeerRead ? '已读' : '未读'}</Text>
  );
}

const styles = StyleSheet.create({
  status: { marginTop: 4, color: '#999999', fontSize: 12, lineHeight: 16 },
  read: { color: '#147AFF' },
});
