import type { Ref } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { MessageModel } from '@/platform/im';

interface MessageContentProps {
  message: MessageModel;
  isJoinedMessage?: boolean;
  /** Laid over the bubble's own look. */
  messageContentStyle?: StyleProp<ViewStyle>;
  /** A copy over the real one: nothing in it can be played or pressed. */
  isCopy?: boolean;
  ref?: Ref<View>;
}

export function MessageContent({ message, messageContentStyle, ref }: MessageContentProps) {
  return (
    <View ref={ref} style={[styles.bubble, messageContentStyle]}>
      <Text>{message.type === 'text' ? message.payload.text : message.type}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { marginBottom: 16, borderRadius: 16, padding: 12, backgroundColor: '#F2F7FF' },
});
