import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { getRoleRoutes } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { getCurrentRole } from '@/core/storage';

export type ChatView = 'conversation-list' | 'chat' | 'chat-setting';

export interface ChatNavigation {
  navigateBack: () => void;
  navigateTo: (view: Exclude<ChatView, 'chat'>) => void;
}

/** A screen shows the list, or one chat with its settings on top. */
export function useChatViews(
  conversationID: string | undefined,
): ChatNavigation & { view: ChatView } {
  /** The chat whose settings are open. A link can give the screen another one. */
  const [setUpID, setSetUpID] = useState<string>();
  const isInSettings = conversationID !== undefined && setUpID === conversationID;
  const chatView = isInSettings ? 'chat-setting' : 'chat';
  const guard = useNavigationGuard();
  const page = useNavigation();

  return {
    view: conversationID ? chatView : 'conversation-list',
    navigateTo(next) {
      if (next === 'chat-setting') guard(() => setSetUpID(conversationID));
      // The end of a group can come late. Nothing of its chat may stay behind the list.
      else if (page.isFocused()) router.dismissTo(getRoleRoutes(getCurrentRole()).messages);
    },
    navigateBack: () => guard(() => (isInSettings ? setSetUpID(undefined) : goBack())),
  };
}
