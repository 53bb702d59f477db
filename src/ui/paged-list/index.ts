export type { PageResult } from '@/services/api/paging';
export { ListLoadMoreFooter } from './list-load-more-footer';
export { PaginatedFlatList } from './paginated-flat-list';
export { RowGap } from './row-gap';
export { toPaginatedFlatListProps } from './to-paginated-flat-list-props';
export { useFillWindow } from './use-fill-window';
export { useNextPageAtEnd } from './use-next-page-at-end';
export { type PaginatedListState, usePaginatedList } from './use-paginated-list';
export { useScrollEnd } from './use-scroll-end';
