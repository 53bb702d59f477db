/*
 * Turns a press on one of a shop's rows into a visit to the page that fits the item's kind. The
 * hook joins the shop's id with the pressed item, lets toPage choose the path and its params, and
 * hands the result to openOnce.
 */
import { useCallback } from 'react';
import type { Page } from '@/core/navigation/route-params';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { SCENE_SOURCE, SECONDHAND_SOURCE } from '@/features/mall/product-source';
import { isStoreItemType } from '@/features/stores/item-kinds';
import type { StoreCatalogItem } from '@/services/api/store';

/** Opens the page of something that the shop sells. */
export function useOpenItem(merchantId: string) {
  const openOnce = useOpenOnce();
  // Keeps its identity while openOnce and the shop stay the same; the list's renderRow depends on
  // it.
  return useCallback(
    (item: StoreCatalogItem) => openOnce(toPage(item, merchantId)),
    [openOnce, merchantId],
  );
}

function toPage({ itemId, itemType }: StoreCatalogItem, merchantId: string): Page {
  // These kinds take the shop's id along, because their page refuses to load without a valid one.
  if (isStoreItemType(itemType)) {
    const params = { itemId, itemType, merchantId };
    return { pathname: MALL_ROUTES.storeItemDetail.path, params };
  }
  if (itemType === 'spare_part') {
    return { pathname: MALL_ROUTES.sparePartDetail.path, params: { productId: itemId } };
  }
  // Whatever kind is left opens as a product: 'second_hand' with SECONDHAND_SOURCE, any other with
  // SCENE_SOURCE.
  const source = itemType === 'second_hand' ? SECONDHAND_SOURCE : SCENE_SOURCE;
  return { pathname: MALL_ROUTES.productDetail.path, params: { productId: itemId, source } };
}
