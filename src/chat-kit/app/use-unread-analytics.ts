import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { countUnread } from '@/chat-kit/conversation/use-total-unread-count';
import { type ConversationModel, StoreName, TUIStore } from '@/platform/im';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

/** Reports how much is unread whenever the screen comes to the front, and each change while it is there. */
export function useUnreadAnalytics() {
  const isInFront = useIsFocused();

  // Not a value of the screen: it would draw a conversation anew that is just being opened.
  useEffect(() => {
    if (!isInFront) return;
    let reported: number | undefined;
    const handlers = {
      conversationList(list?: ConversationModel[]) {
        const unread = countUnread(list);
        if (unread === reported) return;
        reported = unread;
        trackEventData(AnalyticsEvent.HomeNotificationInteraction, {
          action: 'click',
          unread_count: String(unread),
          notification_type: 'message',
        });
      },
    };
    TUIStore.watch(StoreName.CONV, handlers);
    return () => TUIStore.unwatch(StoreName.CONV, handlers);
  }, [isInFront]);
}
