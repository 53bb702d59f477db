import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { useTotalUnreadCount } from '@/chat-kit/conversation/use-total-unread-count';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

/** Reports how much is unread whenever the screen comes to the front, and each change while it is there. */
export function useUnreadAnalytics() {
  const isInFront = useIsFocused();
  const unread = useTotalUnreadCount();

  useEffect(() => {
    if (!isInFront) return;
    trackEventData(AnalyticsEvent.HomeNotificationInteraction, {
      action: 'click',
      unread_count: String(unread),
      notification_type: 'message',
    });
  }, [isInFront, unread]);
}
