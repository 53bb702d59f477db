/*
 * Shows the day of a message as a centred line; whether one is due is decided by the entry that
 * draws it.
 */
import { StyleSheet, Text } from 'react-native';
import type { MessageModel } from '@/platform/im';
import { formatTime } from '../../core/format-time';

/** Stands above the first message of a day. */
export function Timeline({ message }: { message: MessageModel }) {
  // The message's time is in seconds, while `formatTime` gets milliseconds.
  return <Text style={styles.day}>{formatTime(message.time * 1000, 'TIMELINE')}</Text>;
}

const styles = StyleSheet.create({
  day: {
    marginVertical: 16,
    color: '#999999',
    fontSize: 14,
    fontWeight: '600',
    textAlign: 'center',
  },
});
