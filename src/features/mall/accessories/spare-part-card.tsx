/*
 * Fits a spare part to the shared product card, with its price worded by the spare part service.
 */
import { memo } from 'react';
import { MallProductCard } from '@/features/mall/grid/mall-product-card';
import type { ProductCardProps } from '@/features/mall/grid/product-grid';
import { type SparePart, wordPartPrice } from '@/services/api/spare-part';

/**
 * Memoisation helps only while item, onPress and width keep their identity, so callers should pass
 * a stable handler.
 */
export const SparePartCard = memo(function SparePartCard({
  item,
  onPress,
  width,
}: ProductCardProps<SparePart>) {
  return (
    <MallProductCard
      imageUrl={item.previewImg}
      merchantLogoUrl={item.merchant.shopLogoUrl}
      merchantName={item.merchant.shopName}
      onPress={() => onPress(item)}
      priceText={wordPartPrice(item)}
      stock={item.stock}
      title={item.productTitle}
      width={width}
    />
  );
});
