/*
 * Gives the bar of a product's page its four actions: call, share, chat, and reserve or buy. Each
 * one returned is wrapped in a shared navigation guard. Calling and sharing also go through a
 * single run of their own, as they wait for something outside the page. Calls and chats lacking
 * the data they need end in an alert, before anything is tracked.
 */
import { openPage } from '@/core/navigation/open-page';
import { personalChatRoute } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/opener';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { shareProduct } from '@/services/share-links';

export interface ProductContact {
  merchantImUserId?: string;
  phone?: string;
  productId: string;
  productName: string;
}

/** What the bar of a product's page does. */
export function useProductContact({
  merchantImUserId,
  phone,
  productId,
  productName,
}: ProductContact) {
  const guard = useNavigationGuard();
  const { run: callOnce } = useSingleRun();
  const { run: shareOnce } = useSingleRun();

  // Ties each action to the same product, so that callers pass just the action's name.
  const track = (action: string) =>
    trackEventData(AnalyticsEvent.ProductDetailInteraction, {
      action,
      product_id: productId,
      title: productName,
    });

  function call() {
    if (!phone) return showAlert('提示', '暂无联系电话');
    callOnce(async () => {
      track('call');
      // Failure is handled here, so the run ends normally and the user still gets a message.
      await openUrl(`tel:${phone}`).catch(() => toast.error('无法拨打电话'));
    });
  }

  function share() {
    shareOnce(async () => {
      track('share');
      // The system's sheet has said what there was to say.
      await shareProduct(productId, productName).catch(() => {});
    });
  }

  function chat() {
    if (!merchantImUserId) return showAlert('提示', '暂无客服信息');
    // Built before tracking, because the conversation id it carries is also what the chat event
    // reports.
    const page = personalChatRoute(merchantImUserId);
    track('chat');
    trackEventData(AnalyticsEvent.ChatOpen, {
      biz_id: page.params.conversationID,
      scene: '商品详情',
    });
    openPage(page);
  }

  // The name is both the button's text and the switch for tracking: 预约 counts as reserve, any
  // other name as buy_now. Without an action an alert with that name as title appears.
  function act(name: string, action = () => showAlert(name, '确认继续操作？')) {
    track(name === '预约' ? 'reserve' : 'buy_now');
    action();
  }

  return {
    call: () => guard(call),
    // Android ends a sharing as soon as its sheet opens.
    share: () => guard(share),
    chat: () => guard(chat),
    act: (...press: Parameters<typeof act>) => guard(() => act(...press)),
  };
}
