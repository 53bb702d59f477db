/*
 * Renames a paged list's state and actions to list props, dropping those that the list doesn't
 * take.
 */
import type { PaginatedListState } from './use-paginated-list';

export function toPaginatedFlatListProps<Item>({
  items,
  refresh,
  reload,
  catchUp,
  loadMore,
  retry,
  changeItems,
  moreError,
  total,
  ...flags
}: PaginatedListState<Item>) {
  return { ...flags, data: items, onRefresh: refresh, onLoadMore: loadMore, onRetry: retry };
}
