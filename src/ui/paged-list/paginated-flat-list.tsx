/*
 * Draws paged rows in a `FlatList` and connects its refresh, empty state, footer and loading of
 * further pages to a few props. The rows pass through `useKeptPlace` first, and everything after
 * that, from the empty check to the asking for a next page, works on what it gives back.
 * `useNextPage` gets the caller's remaining props so that its scroll handlers can call the
 * caller's own ones. The refresh part is chosen last, as a native control or as a scroll view of
 * its own.
 */
import type { ComponentProps, Ref } from 'react';
import { FlatList, type FlatListProps, type ScrollViewProps } from 'react-native';
import { hastenListUpdates, ListCell } from '@/platform/list-updates';
import { BoundedRefreshScrollView, type BoundedRefreshScrollViewProps } from '@/ui/bounded-refresh';
import { ListEmptyState, listEmptyContentStyle } from '@/ui/list-empty-state';
import { ListRefreshControl, type ListRefreshControlProps } from '@/ui/list-refresh-control';
import { KeptRow } from './kept-row';
import { ListLoadMoreFooter, type ListLoadMoreFooterProps } from './list-load-more-footer';
import { useKeptPlace } from './use-kept-place';
import { useNextPage } from './use-next-page';

/**
 * The props left out are set here or replaced by `useNextPage`, which measures heights and
 * vertical offsets and so can't serve a horizontal list.
 */
type ListProps<Item> = Omit<
  FlatListProps<Item>,
  'data' | 'horizontal' | 'onEndReached' | 'onRefresh' | 'refreshControl' | 'refreshing'
>;

interface PaginatedFlatListProps<Item> extends ListProps<Item> {
  data: readonly Item[];
  initialLoading?: boolean;
  refreshing?: boolean;
  loadingMore?: boolean;
  hasMore?: boolean;
  error?: string | null;
  onRefresh?: () => unknown;
  onLoadMore?: () => unknown;
  onRetry?: () => unknown;
  pullToRefreshEnabled?: boolean;
  pullToRefreshMode?: 'native' | 'bounded';
  refreshProps?: Partial<ListRefreshControlProps>;
  boundedRefreshProps?: Omit<
    BoundedRefreshScrollViewProps,
    keyof ScrollViewProps | 'onRefresh' | 'ref'
  >;
  loadMoreEnabled?: boolean;
  /** In visible lengths of the list. */
  onEndReachedThreshold?: number;
  emptyProps?: ComponentProps<typeof ListEmptyState>;
  footerProps?: ListLoadMoreFooterProps;
  emptyContentStyle?: ScrollViewProps['contentContainerStyle'];
  ref?: Ref<FlatList<Item>>;
}

hastenListUpdates();

export function PaginatedFlatList<Item>({
  data: rows,
  initialLoading = false,
  refreshing = false,
  loadingMore = false,
  hasMore = true,
  error = null,
  onRefresh,
  onLoadMore,
  onRetry,
  pullToRefreshEnabled = true,
  pullToRefreshMode = 'native',
  refreshProps,
  boundedRefreshProps,
  loadMoreEnabled = true,
  onEndReachedThreshold = 0.3,
  emptyProps,
  footerProps,
  ListEmptyComponent,
  ListFooterComponent,
  emptyContentStyle = listEmptyContentStyle,
  contentContainerStyle,
  renderItem,
  extraData,
  ...list
}: PaginatedFlatListProps<Item>) {
  const data = useKeptPlace(rows);
  const isEmpty = data.length === 0;
  // Any load in progress holds back the next page, a refresh or first load included.
  const isBusy = initialLoading || refreshing || loadingMore;
  // With the default threshold of 0.3 and a visible height of 800, a move down asks once 241 or
  // less is left: 0.3 * 800, plus 1 for fractions.
  const events = useNextPage(
    {
      data,
      ready: loadMoreEnabled && hasMore && !isBusy,
      threshold: onEndReachedThreshold,
      onLoadMore,
    },
    list,
  );

  const emptyState = (
    <ListEmptyState error={error} loading={initialLoading} onRetry={onRetry} {...emptyProps} />
  );
  const footer = (
    <ListLoadMoreFooter
      hasItems={!isEmpty}
      hasMore={hasMore}
      loadingMore={loadingMore}
      {...footerProps}
    />
  );
  const refresh: Partial<FlatListProps<Item>> = !pullToRefreshEnabled
    ? {}
    : pullToRefreshMode === 'native'
      ? {
          refreshControl: (
            <ListRefreshControl onRefresh={onRefresh} refreshing={refreshing} {...refreshProps} />
          ),
        }
      : {
          // The caller may change density and variant, but not `onRefresh`, which comes last.
          renderScrollComponent: (scroll) => (
            <BoundedRefreshScrollView
              {...scroll}
              refreshDensity="compact"
              refreshVariant="light"
              {...boundedRefreshProps}
              onRefresh={onRefresh}
            />
          ),
        };

  // The order of the spreads matters: `list` may override the three defaults above it, while
  // `events` must follow it, or the caller's `onScroll` would replace the one that asks for pages.
  // An empty or footer component of null shows nothing, as only undefined brings the default.
  return (
    <FlatList
      CellRendererComponent={ListCell}
      showsVerticalScrollIndicator={false}
      windowSize={3.5}
      {...list}
      {...events}
      {...refresh}
      contentContainerStyle={[contentContainerStyle, isEmpty && emptyContentStyle]}
      data={data}
      extraData={extraData}
      ListEmptyComponent={ListEmptyComponent === undefined ? emptyState : ListEmptyComponent}
      ListFooterComponent={ListFooterComponent === undefined ? footer : ListFooterComponent}
      renderItem={
        renderItem &&
        ((info) => <KeptRow {...info} extraData={extraData} renderItem={renderItem} />)
      }
    />
  );
}
