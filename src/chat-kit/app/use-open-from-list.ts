import { useCallback } from 'react';
import { openPage } from '@/core/navigation/open-page';
import { commonRoutes } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import type { ConversationModel } from '@/platform/im';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

/** Gives what a press on a conversation of the list does: its chat opens as a page of its own. */
export function useOpenFromList() {
  const guard = useNavigationGuard();
  // Always the same one, or the list would be drawn again whenever the screen is.
  return useCallback(
    ({ conversationID }: ConversationModel) => {
      if (!conversationID) return;
      guard(() => {
        trackEventData(AnalyticsEvent.ChatOpen, { biz_id: conversationID, scene: 'list' });
        openPage({ pathname: commonRoutes.chatDemo, params: { conversationID } });
      });
    },
    [guard],
  );
}
