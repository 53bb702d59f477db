import { toIdString } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { ListEmptyState } from '@/ui/list-empty-state';
import { BarPage } from '@/ui/page-frame/bar-page';
import { SparePart } from './spare-part';
import { useSparePart } from './use-spare-part';

export function SparePartDetailPage() {
  const productId = toIdString(useRouteParams<'/mall/spare-part-detail'>().productId);
  const { part, loading, error, refresh, reload } = useSparePart(productId);
  return (
    <BarPage title="商品详情">
      {part?.productId ? (
        <SparePart part={part} refresh={refresh} />
      ) : (
        <ListEmptyState
          emptyText="商品不存在"
          error={error}
          loading={loading}
          loadingText="商品详情加载中..."
          onRetry={reload}
        />
      )}
    </BarPage>
  );
}
