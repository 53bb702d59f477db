import { View } from 'react-native';
import type { MessageModel } from '@/platform/im';
import { MessageContent } from './message-content';

interface MessageProps {
  message: MessageModel;
  nextMessage: MessageModel | undefined;
}

export function Message({ message }: MessageProps) {
  return (
    <View style={{ alignItems: message.flow === 'out' ? 'flex-end' : 'flex-start' }}>
      <MessageContent message={message} />
    </View>
  );
}
