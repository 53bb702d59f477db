/*
 * Fits a second-hand machine into the common product card, and is drawn again only when its props
 * change.
 */
import { memo } from 'react';
import { MallProductCard } from '@/features/mall/grid/mall-product-card';
import type { ProductCardProps } from '@/features/mall/grid/product-grid';
import type { SecondHandProduct } from '@/services/api/second-hand';

export const SecondHandProductCard = memo(function SecondHandProductCard({
  item,
  onPress,
  width,
}: ProductCardProps<SecondHandProduct>) {
  // Takes two uses at most, so three of them, a, b and c, give 'a / b'. With none the text is
  // empty, and `filter(Boolean)` below drops it before joining, which leaves no stray dot.
  const uses = item.scenarioNames.slice(0, 2).join(' / ');
  return (
    <MallProductCard
      imageUrl={item.mainImage}
      merchantLogoUrl={item.shopLogoUrl}
      merchantName={item.shopName}
      onPress={() => onPress(item)}
      priceText={item.priceOnNegotiation === 1 ? '价格面议' : item.priceText}
      stock={item.stock}
      supportingText={['二手', item.brandName, uses].filter(Boolean).join(' · ')}
      title={item.productTitle}
      width={width}
    />
  );
});
