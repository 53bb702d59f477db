import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commerce } from '@/ui/commerce';
import {
  PaginatedFlatList,
  type PaginatedListState,
  toPaginatedFlatListProps,
} from '@/ui/paged-list';
import { spacing } from '@/ui/theme';
import { ORDER_LIST_REFRESH_PROPS } from './order-list-refresh-props';

interface OrderListProps<Item> {
  list: PaginatedListState<Item>;
  /** The chosen tab: the list begins at its top whenever this changes. */
  filter: string;
  /** Stays the same function, or every card would be drawn anew. */
  renderItem: ListRenderItem<Item>;
  emptyProps: ComponentProps<typeof PaginatedFlatList>['emptyProps'];
}

/** Orders of one kind, below their tabs. */
export function OrderList<Item extends { orderId: string }>({
  list,
  filter,
  ...props
}: OrderListProps<Item>) {
  const { bottom } = useSafeAreaInsets();

  const view = useRef<FlatList<Item>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see the property.
  useLayoutEffect(() => {
    view.current?.scrollToOffset({ offset: 0, animated: false });
  }, [filter]);

  return (
    <PaginatedFlatList
      {...toPaginatedFlatListProps(list)}
      {...props}
      boundedRefreshProps={ORDER_LIST_REFRESH_PROPS}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, spacing.md) }]}
      ItemSeparatorComponent={Gap}
      keyExtractor={({ orderId }) => orderId}
      pullToRefreshMode="bounded"
      ref={view}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingTop: spacing.sm, paddingHorizontal: commerce.pagePadding },
  gap: { height: commerce.cardGap },
});
