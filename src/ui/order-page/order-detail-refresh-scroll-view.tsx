import { BoundedRefreshScrollView, type BoundedRefreshScrollViewProps } from '@/ui/bounded-refresh';
import { o } from '@/ui/order-tokens';

type OrderDetailRefreshScrollViewProps = Omit<
  BoundedRefreshScrollViewProps,
  | 'refreshBackgroundColor'
  | 'refreshDensity'
  | 'refreshLabels'
  | 'refreshTopInset'
  | 'refreshVariant'
>;

/** What every order's detail page is pulled down in. */
export function OrderDetailRefreshScrollView(props: OrderDetailRefreshScrollViewProps) {
  return (
    <BoundedRefreshScrollView
      {...props}
      refreshBackgroundColor={o.pageBg}
      refreshDensity="compact"
      refreshLabels={LABELS}
      refreshTopInset={0}
      refreshVariant="light"
    />
  );
}

const LABELS = {
  idle: '下拉更新订单',
  armed: '松开同步',
  refreshing: '正在同步订单',
  done: '订单已更新',
};
