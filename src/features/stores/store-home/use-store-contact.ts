/*
 * Gives a shop's head its four actions: share, call, chat and find the way. Each one passes
 * through the same navigation guard before it starts, then checks that the shop has what it needs.
 * Where a phone number, a chat partner or a location is lacking, a toast says so and nothing
 * opens.
 */
import { openPage } from '@/core/navigation/open-page';
import { personalChatRoute } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import { openUrl } from '@/platform/opener';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { StoreHomeDetail } from '@/services/api/store';
import { shareStore } from '@/services/share-links';
import { openMapNav } from '@/ui/map-navigation';

/** What the buttons of a shop's head do. */
export function useStoreContact(store: StoreHomeDetail) {
  const guard = useNavigationGuard();
  const { run: shareOnce } = useSingleRun();

  function share() {
    // The failure is caught within the run, so a share that fails ends in a toast and not in a
    // rejected promise.
    shareOnce(() =>
      shareStore(store.merchantId, store.shopName).catch(() =>
        toast.error('分享失败', '请稍后重试'),
      ),
    );
  }

  function call() {
    // A number of nothing but blanks counts as none.
    const phone = store.contactPhone.trim();
    if (!phone) return toast.info('暂无联系电话');
    openUrl(`tel:${phone}`).catch(() => toast.error('无法拨打电话', phone));
  }

  function chat() {
    // An empty chat id falls back to the shop's own id, which is why this is || and not ??.
    const peer = store.merchantImUserId || store.merchantId;
    if (!peer) return toast.info('暂无在线客服');
    const page = personalChatRoute(peer);
    trackEventData(AnalyticsEvent.ChatOpen, {
      biz_id: page.params.conversationID,
      scene: '店铺主页',
    });
    openPage(page);
  }

  function navigate() {
    const { hasLocation, latitude: lat, longitude: lng, shopName: name } = store;
    // Compared with null, since 0 is a real latitude or longitude and has to pass.
    if (!hasLocation || lat === null || lng === null) return toast.info('暂无店铺位置信息');
    openMapNav({ lat, lng, name });
  }

  return {
    onShare: () => guard(share),
    onCall: () => guard(call),
    onChat: () => guard(chat),
    onNavigate: () => guard(navigate),
  };
}
