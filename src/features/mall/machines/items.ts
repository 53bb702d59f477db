/*
 * Maps products, brands and shops to flat objects with resolved image addresses. New and used
 * machines share `toMachineItem` and differ mainly in what fills `type`. The item types are read
 * off the mappers, so a changed mapper changes its type as well.
 */
import type { MallBrand } from '@/services/api/brand';
import type { SceneProduct } from '@/services/api/scene-product';
import type { SecondHandProduct } from '@/services/api/second-hand';
import type { NearbyServiceItem } from '@/services/api/store';
import { resolveImageUrl } from '@/ui/image-url';

// What the cards and result rows of the mall show of the backend's records.

export type SceneProductItem = ReturnType<typeof toSceneProductItem>;
export type SecondhandProductItem = ReturnType<typeof toSecondhandProductItem>;
export type SceneBrandItem = ReturnType<typeof toSceneBrandItem>;
export type SceneStoreItem = ReturnType<typeof toSceneStoreItem>;

/** `index` is its place in the whole list. */
export const toSceneProductItem = (product: SceneProduct, index = 0) => ({
  ...toMachineItem(product, index),
  brandName: product.brandName,
  scenarioNames: product.scenarioNames,
  type: product.scenarioNames.at(0) ?? '',
});

/**
 * Without tags the join gives an empty string, which `||` replaces with the brand.
 */
export const toSecondhandProductItem = (product: SecondHandProduct, index = 0) => ({
  ...toMachineItem(product, index),
  type: product.conditionTags.join(' / ') || product.brandName,
});

/**
 * The place makes `id` unique where a product comes twice: product 7 at places 0 and 4 gives '7-0'
 * and '7-4'. Whatever asks for the product itself needs `productId`.
 */
const toMachineItem = (product: SceneProduct | SecondHandProduct, index: number) => ({
  id: `${product.productId}-${index}`,
  productId: product.productId,
  name: product.productTitle,
  image: resolveImageUrl(product.mainImage),
  /** Yuan; none where it is open. */
  price: product.priceOnNegotiation === 1 ? undefined : product.price,
  priceText: product.priceText,
  stock: product.stock,
  canBuy: product.canBuy,
  storeId: product.merchantId,
  store: product.shopName,
  storeLogo: resolveImageUrl(product.shopLogoUrl),
});

export const toSceneBrandItem = ({ brandId, name, icon, initial }: MallBrand) => ({
  id: brandId,
  name,
  icon: resolveImageUrl(icon),
  initial,
});

/**
 * 1.25 km become 1250. A missing distance becomes 0, so 0 can also mean that it isn't known.
 */
export const toSceneStoreItem = (store: NearbyServiceItem) => ({
  id: store.merchantId,
  name: store.shopName,
  logo: resolveImageUrl(store.shopLogoUrl),
  address: store.contactAddress,
  /** Metres. */
  distance: (store.distanceKm ?? 0) * 1000,
});
