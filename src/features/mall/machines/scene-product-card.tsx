import { memo } from 'react';
import { MallProductCard } from '@/features/mall/grid/mall-product-card';
import type { SceneProductItem } from './items';

interface SceneProductCardProps {
  item: SceneProductItem;
  onPress: (item: SceneProductItem) => void;
  width: number;
}

export const SceneProductCard = memo(function SceneProductCard({
  item,
  onPress,
  width,
}: SceneProductCardProps) {
  const uses = item.scenarioNames.slice(0, 2).join(' / ') || item.type;
  return (
    <MallProductCard
      imageUrl={item.image}
      merchantLogoUrl={item.storeLogo}
      merchantName={item.store}
      onPress={() => onPress(item)}
      priceText={wordPrice(item)}
      stock={item.stock}
      supportingText={[item.brandName, uses].filter(Boolean).join(' · ')}
      title={item.name}
      width={width}
    />
  );
});

function wordPrice({ price, priceText }: SceneProductItem) {
  if (priceText && priceText !== '面议') return priceText;
  return priceText || price === undefined ? '价格面议' : `¥${price.toLocaleString()}`;
}
