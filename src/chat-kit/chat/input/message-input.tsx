import { useState } from 'react';
import { TextInput } from 'react-native';
import { TUITranslateService } from '@/platform/im';
import { useChatContext } from '../chat-context';
import { Mention } from '../mention/mention';

export function MessageInput() {
  const [text, setText] = useState('');
  const sendTextMessage = useChatContext((chat) => chat.sendTextMessage);
  function submit() {
    if (text) sendTextMessage(text);
    setText('');
  }
  return (
    <>
      <TextInput
        onChangeText={setText}
        onSubmitEditing={submit}
        placeholder={TUITranslateService.t('Chat.INPUT_PLACEHOLDER')}
        style={{ height: 48, padding: 12 }}
        value={text}
      />
      <Mention />
    </>
  );
}
