/*
 * Opens the chat with a shop and records that this came from an order; without a shop's id it only
 * shows a toast.
 */
import { openPage } from '@/core/navigation/open-page';
import { personalChatRoute } from '@/core/navigation/routes';
import { toast } from '@/core/toast';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

/** Writes to the shop of an order. */
export function contactShop(merchantId: string): void {
  if (!merchantId) {
    toast.info('暂无客服信息');
    return;
  }
  const page = personalChatRoute(merchantId);
  trackEventData(AnalyticsEvent.ChatOpen, {
    biz_id: page.params.conversationID,
    scene: 'order',
  });
  openPage(page);
}
