import type { GivenParams } from '@/core/navigation/use-route-params';
import type { MallProductType } from '@/services/api/mall-order';

const PRODUCT_TYPES: MallProductType[] = ['spare_part', 'second_hand', 'school', 'agricultural'];

/** What is bought, by the page's address; `standard` is what the page sells unless it says otherwise. */
export function resolveProductType(
  { productType, source }: Pick<GivenParams<'/mall/order-confirm'>, 'productType' | 'source'>,
  standard?: MallProductType,
): MallProductType {
  const given = PRODUCT_TYPES.find((type) => type === productType);
  return given ?? standard ?? (source === 'secondHand' ? 'second_hand' : 'spare_part');
}

/** A course is bought as a voucher, and served at the store. */
export const isStoreServiceProduct = (type: MallProductType) => type === 'school';
