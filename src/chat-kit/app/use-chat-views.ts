import { type NativeStackNavigationProp, useNavigation } from 'expo-router';
import { useState } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';

export type ChatView = 'conversation-list' | 'chat' | 'chat-setting';

export interface ChatNavigation {
  navigateBack: () => void;
  navigateTo: (view: ChatView) => void;
}

/** What lies on top of each other within one screen. A chat that was opened by its id leaves the screen. */
export function useChatViews(
  conversationID: string | undefined,
): ChatNavigation & { view: ChatView } {
  const [views, setViews] = useState<ChatView[]>([conversationID ? 'chat' : 'conversation-list']);
  const view = views[views.length - 1];
  const guard = useNavigationGuard();
  const page =
    useNavigation<NativeStackNavigationProp<Record<string, { conversationID?: string }>>>();

  return {
    view,
    navigateTo(next: ChatView) {
      const show = () => setViews((last) => [...last, next]);
      if (next !== 'conversation-list') return guard(show);
      // No press comes here but the end of a group. A reload must not open that again.
      show();
      page.setParams({ conversationID: undefined });
    },
    navigateBack: () =>
      guard(() => {
        if (conversationID && view === 'chat') goBack();
        else if (views.length > 1) setViews(views.slice(0, -1));
      }),
  };
}
