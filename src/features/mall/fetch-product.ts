import { ApiError, isValidNumericId } from '@/core/http';

/** Asks for the product that an address names, which may name none. */
export async function fetchProduct<Product>(
  fetchDetail: (query: { productId: string }) => Promise<Product>,
  productId: string,
): Promise<Product> {
  if (!isValidNumericId(productId)) throw new ApiError(0, '商品ID无效');
  return fetchDetail({ productId });
}
