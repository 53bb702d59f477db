/*
 * Loads the spare part named in the route and shows it, or else a state view for loading, failure
 * or a missing part. `useRecord` does the loading, and loads anew when the id changes.
 */
import { toIdString } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { fetchProduct } from '@/features/mall/fetch-product';
import { useRecord } from '@/hooks/use-record';
import { fetchSparePartDetail } from '@/services/api/spare-part';
import { ListEmptyState } from '@/ui/list-empty-state';
import { BarPage } from '@/ui/page-frame/bar-page';
import { SparePartContent } from './spare-part-content';

export function SparePartDetailPage() {
  const productId = toIdString(useRouteParams<'/mall/spare-part-detail'>().productId);
  const part = useRecord(() => fetchProduct(fetchSparePartDetail, productId), [productId], {
    // Orders take from the stock.
    about: 'mall-orders',
    failureText: '商品详情加载失败',
    refreshFailure: '刷新失败',
  });
  // Looks for an id instead of just data, so a record without one reads 商品不存在. The part is checked
  // before `error`, so as long as data is there a failed pull doesn't replace it.
  return (
    <BarPage title="商品详情">
      {part.data?.productId ? (
        <SparePartContent part={part.data} refresh={part.refresh} />
      ) : (
        <ListEmptyState
          emptyText="商品不存在"
          error={part.error}
          loading={part.loading}
          loadingText="商品详情加载中..."
          onRetry={part.reload}
        />
      )}
    </BarPage>
  );
}
