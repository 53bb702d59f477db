import { memo } from 'react';
import { MallProductCard } from '@/features/mall/grid/mall-product-card';
import { type SparePart, wordPartPrice } from '@/services/api/spare-part';

interface SparePartCardProps {
  item: SparePart;
  onPress: (item: SparePart) => void;
  width: number;
}

export const SparePartCard = memo(function SparePartCard({
  item,
  onPress,
  width,
}: SparePartCardProps) {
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
