/*
 * Shows the found machines of one source as a grid of cards, with a link to the feedback page
 * below. A press on a card opens the machine, a press on its store button opens the store, and
 * both pass on the source the products came from. With no products only an empty state is drawn,
 * without the link.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { useCardWidth } from '@/features/mall/grid/product-card-frame';
import { useOpenProduct } from '@/features/mall/grid/use-open-product';
import type { SceneProductItem, SecondhandProductItem } from '@/features/mall/machines/items';
import type { ProductSource } from '@/features/mall/product-source';
import { ListEmptyState } from '@/ui/list-empty-state';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { ProductCard } from './product-card';

interface DroneContentProps {
  /**
   * memo compares by identity, so the parent has to pass the same array while the results stay the
   * same; a new one with equal items draws the grid again.
   */
  products: (SceneProductItem | SecondhandProductItem)[];
  source: ProductSource;
}

/** Isn't drawn anew with every letter in the search field. */
export const DroneContent = memo(function DroneContent({ products, source }: DroneContentProps) {
  const openOnce = useOpenOnce();
  const openProduct = useOpenProduct(source);
  const width = useCardWidth();
  // Stands below the hooks, which must run in the same order at each render.
  if (products.length === 0) return <ListEmptyState emptyText="暂无商品数据" />;
  return (
    <>
      <View style={styles.grid}>
        {products.map((item) => (
          <ProductCard
            item={item}
            key={item.id}
            onEnterStore={() => {
              const { storeId } = item;
              // The card shows its button by the store's name, not by this id, so a press without
              // an id does nothing.
              if (!storeId) return;
              openOnce({ pathname: MALL_ROUTES.storeDetail.path, params: { storeId, source } });
            }}
            onPress={() => openProduct(item)}
            width={width}
          />
        ))}
      </View>
      <PressArea onPress={() => openOnce(MALL_ROUTES.feedback.path)} style={styles.feedback}>
        <Text style={styles.feedbackText}>没有想要的品牌/机型？</Text>
      </PressArea>
    </>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  feedback: { minHeight: layout.minTouchTarget, alignSelf: 'center', justifyContent: 'center' },
  feedbackText: { ...pageText.secondary, color: firstLevelTheme.info },
});
