/*
 * Loads one item of a shop by the ids and kind in the address, and shows either the item or a
 * state for loading and failure. The address is checked inside the loader, so a bad one takes the
 * same path as a failed request. Once there is data it stays on screen, even when a later refresh
 * fails.
 */
import { ApiError, isValidNumericId, toIdString } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { isStoreItemType } from '@/features/stores/item-kinds';
import { useRecord } from '@/hooks/use-record';
import { fetchStoreItemDetail, type StoreItemType } from '@/services/api/store';
import { ListEmptyState } from '@/ui/list-empty-state';
import { BarPage } from '@/ui/page-frame/bar-page';
import { StoreItemContent } from './store-item-content';

interface StoreItemDetailPageProps {
  /** Counts where the address names none. */
  defaultItemType?: StoreItemType;
}

/** A repair, a course or farm goods, as one shop offers it. */
export function StoreItemDetailPage({ defaultItemType }: StoreItemDetailPageProps) {
  const params = useRouteParams<'/mall/store-item-detail'>();
  // Either name of the id will do, and an empty itemId gives way to productId.
  const itemId = toIdString(params.itemId || params.productId);
  const merchantId = toIdString(params.merchantId || params.shopId);
  // Only a missing kind gives way to the default. An empty one stays empty and is refused below.
  const tabType = (params.itemType ?? defaultItemType)?.trim();

  const item = useRecord(
    async () => {
      // Throws before anything is asked of the server, and narrows tabType to a known kind for the
      // call below.
      if (!isValidNumericId(itemId) || !isValidNumericId(merchantId) || !isStoreItemType(tabType)) {
        throw new ApiError(0, '商品信息无效');
      }
      return fetchStoreItemDetail({ itemId, merchantId, tabType });
    },
    [itemId, merchantId, tabType],
    // Orders take from the stock.
    { about: 'mall-orders', failureText: '商品详情加载失败', refreshFailure: '刷新失败' },
  );

  return (
    <BarPage title="商品详情">
      {item.data ? (
        <StoreItemContent item={item.data} refresh={item.refresh} />
      ) : (
        <ListEmptyState
          error={item.error}
          loading={item.loading}
          loadingText="商品详情加载中..."
          onRetry={item.reload}
        />
      )}
    </BarPage>
  );
}
