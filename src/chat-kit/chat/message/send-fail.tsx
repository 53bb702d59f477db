/*
 * Draws a small red warning icon, centred beside the bubble, for own messages with the status
 * "fail", and nothing for others.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import type { MessageModel } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { palette } from '@/ui/theme';

/** Marks an own message that couldn't be sent. */
export function SendFail({ message }: { message: MessageModel }) {
  if (message.flow !== 'out' || message.status !== 'fail') return null;
  // The label gives the icon its meaning for screen readers, as no text stands beside it.
  return (
    <View aria-label="发送失败" role="img" style={styles.mark}>
      <Icon color={palette.red} icon={CircleAlert} size={14} strokeWidth={2} />
    </View>
  );
}

const styles = StyleSheet.create({ mark: { alignSelf: 'center', marginLeft: 2 } });
