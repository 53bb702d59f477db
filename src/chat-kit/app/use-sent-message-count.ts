import { useEffect } from 'react';
import { StoreName, TUIStore } from '@/platform/im';
import { AnalyticsEvent, trackEvent } from '@/services/analytics';

/** Reports own messages that join those of the open conversation. */
export function useSentMessageCount() {
  useEffect(() => {
    let counted: Set<string> | undefined;

    const chat = {
      messageList(messages: unknown) {
        if (!Array.isArray(messages)) return;
        const own = messages.filter(({ ID, flow }) => ID && flow === 'out').map(({ ID }) => ID);
        const known = counted;
        counted = new Set(own);
        if (known && own.some((id) => !known.has(id))) trackEvent(AnalyticsEvent.ChatMessageSend);
      },
    };
    // The conversation's record changes with each message, its id only with another conversation.
    const conversation = {
      currentConversationID() {
        counted = undefined;
      },
    };

    // Each calls at once: the other way round, the messages that are there would be forgotten.
    TUIStore.watch(StoreName.CONV, conversation);
    TUIStore.watch(StoreName.CHAT, chat);
    return () => {
      TUIStore.unwatch(StoreName.CHAT, chat);
      TUIStore.unwatch(StoreName.CONV, conversation);
    };
  }, []);
}
