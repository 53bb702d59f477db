import { type ComponentProps, type ReactElement, useCallback } from 'react';
import { type ListRenderItemInfo, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PaginatedFlatList, RowGap } from '@/ui/paged-list';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { useCardWidth } from './use-card-width';

interface ProductGridProps<Item>
  extends Omit<ComponentProps<typeof PaginatedFlatList<Item>>, 'renderItem'> {
  /** Stays the same function, or every card is drawn anew. */
  renderCard: (item: Item, width: number) => ReactElement;
}

/** The two columns in which every list of the mall shows its products. */
export function ProductGrid<Item>({ renderCard, ...list }: ProductGridProps<Item>) {
  const width = useCardWidth();
  const { bottom } = useSafeAreaInsets();
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<Item>) => renderCard(item, width),
    [renderCard, width],
  );
  return (
    <PaginatedFlatList
      boundedRefreshProps={REFRESH_PROPS}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.lg }]}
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
