/*
 * Shows a chat under this app's own header and with Chinese texts. The language is chosen during
 * the render itself, before the provider and the chat below it render.
 */
import { Chat } from '@/chat-kit/chat/chat';
import { selectChinese } from '@/chat-kit/core/select-chinese';
import { UIKitProvider } from '@/chat-kit/core/ui-kit-provider';
import { HyChatHeader } from './hy-chat-header';
import type { ChatNavigation } from './use-chat-views';

export function ChatScreen({ navigateBack, navigateTo }: ChatNavigation) {
  selectChinese();
  return (
    <UIKitProvider>
      <Chat
        Header={HyChatHeader}
        navigateBack={navigateBack}
        navigateToChatSetting={() => navigateTo('chat-setting')}
      />
    </UIKitProvider>
  );
}
