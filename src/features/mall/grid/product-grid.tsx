import { type ComponentProps, type ComponentType, useCallback } from 'react';
import { type ListRenderItemInfo, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PaginatedFlatList, RowGap } from '@/ui/paged-list';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { useCardWidth } from './product-card-frame';

export interface ProductCardProps<Item> {
  item: Item;
  onPress: (item: Item) => void;
  width: number;
}

interface ProductGridProps<Item>
  extends Omit<ComponentProps<typeof PaginatedFlatList<Item>>, 'renderItem'> {
  /** Made with `memo`, so that the cards that show aren't drawn anew when others come. */
  CardComponent: ComponentType<ProductCardProps<Item>>;
  /** Stays the same function, for the same reason. */
  onPressItem: (item: Item) => void;
}

/** The two columns in which every list of the mall shows its products. */
export function ProductGrid<Item>({
  CardComponent,
  onPressItem,
  contentContainerStyle,
  ...list
}: ProductGridProps<Item>) {
  const width = useCardWidth();
  const { bottom } = useSafeAreaInsets();
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<Item>) => (
      <CardComponent item={item} onPress={onPressItem} width={width} />
    ),
    [CardComponent, onPressItem, width],
  );
  return (
    <PaginatedFlatList
      boundedRefreshProps={REFRESH_PROPS}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[
        styles.content,
        { paddingBottom: bottom + spacing.lg },
        contentContainerStyle,
      ]}
      ItemSeparatorComponent={RowGap}
      initialNumToRender={FIRST_ROWS}
      maxToRenderPerBatch={FIRST_ROWS}
      numColumns={2}
      pullToRefreshMode="bounded"
      {...list}
      renderItem={renderItem}
    />
  );
}

/** Enough for a tall phone. They stay mounted wherever the list is. */
const FIRST_ROWS = 4;

const REFRESH_PROPS = { refreshBackgroundColor: firstLevelTheme.content, refreshTopInset: 0 };

const styles = StyleSheet.create({
  content: { paddingTop: spacing.sm, paddingHorizontal: layout.pagePadding },
  row: { alignItems: 'flex-start', gap: spacing.sm },
});
