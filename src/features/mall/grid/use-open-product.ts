/*
 * Gives a list one press handler for its products. `source` is bound here, so an item only needs a
 * `productId`, and the handler stays the same while `openOnce` and `source` do.
 */
import { useCallback } from 'react';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import type { ProductSource } from '@/features/mall/product-source';

/** Opens a machine's page. */
export function useOpenProduct(source: ProductSource) {
  const openOnce = useOpenOnce();
  return useCallback(
    ({ productId }: { productId: string }) =>
      openOnce({ pathname: MALL_ROUTES.productDetail.path, params: { productId, source } }),
    [openOnce, source],
  );
}
