import { Text } from 'react-native';
import { type MessageModel, TUITranslateService } from '@/platform/im';

export function MessageRecall(_props: { message: MessageModel }) {
  return <Text>{TUITranslateService.t('Chat.REVOKED_MESSAGE')}</Text>;
}
