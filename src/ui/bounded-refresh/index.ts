export {
  BoundedRefreshScrollView,
  type BoundedRefreshScrollViewProps,
} from './bounded-refresh-scroll-view';
export { BOUNDED_REFRESH_HEADER_HEIGHT } from './pull-sizes';
