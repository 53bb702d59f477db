import { openPage } from '@/core/navigation/open-page';
import { commonRoutes } from '@/core/navigation/routes';
import type { ConversationModel } from '@/platform/im';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

/** A conversation of the list opens as a page of its own. The list holds off a second press. */
export function openFromList({ conversationID }: ConversationModel) {
  if (!conversationID) return;
  trackEventData(AnalyticsEvent.ChatOpen, { biz_id: conversationID, scene: 'list' });
  openPage({ pathname: commonRoutes.chatDemo, params: { conversationID } });
}
