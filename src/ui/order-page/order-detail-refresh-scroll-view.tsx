/*
 * Wraps the bounded scroll view with the refresh settings that the lists of orders use.
 */
import { BoundedRefreshScrollView, type BoundedRefreshScrollViewProps } from '@/ui/bounded-refresh';
import { ORDER_LIST_REFRESH_PROPS } from './order-list-refresh-props';

/**
 * The shared settings can't be passed in, and being spread last they win anyway.
 */
type OrderDetailRefreshScrollViewProps = Omit<
  BoundedRefreshScrollViewProps,
  keyof typeof ORDER_LIST_REFRESH_PROPS
>;

/** What every order's page is pulled down in. */
export const OrderDetailRefreshScrollView = (props: OrderDetailRefreshScrollViewProps) => (
  <BoundedRefreshScrollView {...props} {...ORDER_LIST_REFRESH_PROPS} />
);
