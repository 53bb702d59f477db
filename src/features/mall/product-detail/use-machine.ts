import { getErrorText } from '@/core/http';
import { fetchProduct } from '@/features/mall/fetch-product';
import { useRecord } from '@/hooks/use-record';
import type { SceneProductDetail } from '@/services/api/scene-product';
import type { SecondHandProductDetail } from '@/services/api/second-hand';

export type Machine = SceneProductDetail | SecondHandProductDetail;

interface Found<Shown> {
  machine?: Shown;
  failure?: string;
}

/** Loads a new or a used machine. A pull that fails takes it away: its price may be an old one. */
export function useMachine<Shown extends Machine>(
  fetchDetail: (query: { productId: string }) => Promise<Shown>,
  productId: string,
) {
  const { data, ...record } = useRecord(async (): Promise<Found<Shown>> => {
    try {
      const machine = await fetchProduct(fetchDetail, productId);
      return machine.productId ? { machine } : {};
    } catch (error) {
      return { failure: getErrorText(error, '获取商品详情失败') };
    }
  }, [fetchDetail, productId]);
  return { ...record, ...data };
}
