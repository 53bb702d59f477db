/*
 * Chooses between the settings of a group and those of a chat with one person, by the kind of the
 * current conversation in the store. The choice is made on each render, so the page can change
 * while it is open.
 */
import { ChatSetting } from '@/chat-kit/chat-setting/chat-setting';
import { selectChinese } from '@/chat-kit/core/select-chinese';
import { UIKitProvider } from '@/chat-kit/core/ui-kit-provider';
import { useStoreValue } from '@/chat-kit/core/use-store-value';
import { StoreName } from '@/platform/im';
import { C2CChatSetting } from './c2c-chat-setting';
import { isOneToOne } from './report-person';
import type { ChatNavigation } from './use-chat-views';

/** Opened from a group. A chat that was opened over it can have made another conversation the current one. */
export function ChatSettingScreen({ navigateBack, navigateTo }: ChatNavigation) {
  selectChinese();
  // No conversation counts as not personal, which leads to the group's settings.
  const isPersonal = useStoreValue(
    StoreName.CONV,
    'currentConversation',
    (conversation) => conversation !== undefined && isOneToOne(conversation),
  );
  if (isPersonal) return <C2CChatSetting navigateBack={navigateBack} />;
  // Going to the chat means going back, as the chat lies beneath this page.
  return (
    <UIKitProvider>
      <ChatSetting
        navigateBack={navigateBack}
        navigateToChat={navigateBack}
        navigateToConversationList={() => navigateTo('conversation-list')}
      />
    </UIKitProvider>
  );
}
