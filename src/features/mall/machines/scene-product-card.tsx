/*
 * Fits a machine of the list to the shared product card, with its brand and up to two uses in one
 * line.
 */
import { memo } from 'react';
import { MallProductCard } from '@/features/mall/grid/mall-product-card';
import type { ProductCardProps } from '@/features/mall/grid/product-grid';
import type { SceneProductItem } from './items';

/**
 * `memo` compares props by reference, so a new `onPress` function on each render of the parent
 * would draw every card again.
 */
export const SceneProductCard = memo(function SceneProductCard({
  item,
  onPress,
  width,
}: ProductCardProps<SceneProductItem>) {
  // Three names a, b, c give "a / b"; none give an empty string, which `filter(Boolean)` drops
  // along with its dot.
  const uses = item.scenarioNames.slice(0, 2).join(' / ');
  return (
    <MallProductCard
      imageUrl={item.image}
      merchantLogoUrl={item.storeLogo}
      merchantName={item.store}
      onPress={() => onPress(item)}
      // The record's own word for an open price is shorter.
      priceText={item.priceText === '面议' ? '价格面议' : item.priceText}
      stock={item.stock}
      supportingText={[item.brandName, uses].filter(Boolean).join(' · ')}
      title={item.name}
      width={width}
    />
  );
});
