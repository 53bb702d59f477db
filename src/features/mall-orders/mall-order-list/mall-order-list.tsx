/*
 * Shows the orders of one status at a time and turns each card press into a page or a question.
 * The chosen tab is the only state kept here: it picks the status sent with each page request and
 * is handed to the paged list as its filter. Its items also feed the question hook, so a dialog is
 * about an order of this list. Card presses go through one navigation guard before they ask, buy
 * again or open a page.
 */
import { useCallback, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { buyAgain } from '@/features/mall-orders/buy-again';
import { useOrderQuestion } from '@/features/mall-orders/dialogs/use-order-question';
import { fetchOrderPage } from '@/features/mall-orders/fetch-orders';
import { MALL_ORDER_STATUS, type MallOrderItem } from '@/services/api/mall-order';
import { HorizontalOrderTabs } from '@/ui/order-page/horizontal-order-tabs';
import { OrderList } from '@/ui/order-page/order-list';
import { usePaginatedList } from '@/ui/paged-list';
import { MallOrderCard } from './mall-order-card';
import { MallOrderDialog, type MallOrderQuestion } from './mall-order-dialog';

const MALL_ORDER_TABS = [
  { key: 'all', label: '全部' },
  { key: 'pending_payment', label: '待付款' },
  { key: 'pending_shipment', label: '待履约' },
  { key: 'shipped', label: '待收货' },
  { key: 'after_sale', label: '售后' },
] as const;

type TabKey = (typeof MALL_ORDER_TABS)[number]['key'];

/**
 * Typed by tab key, so a tab added without a status fails to compile. The zero of the first tab is
 * sent as a status like the others.
 */
const TAB_FILTER_MAP: Record<TabKey, number> = {
  all: 0,
  pending_payment: MALL_ORDER_STATUS.PENDING_PAYMENT,
  pending_shipment: MALL_ORDER_STATUS.PENDING_FULFILLMENT,
  shipped: MALL_ORDER_STATUS.PENDING_RECEIVE,
  after_sale: MALL_ORDER_STATUS.AFTER_SALE,
};

/** What the person has ordered from the mall's shops, but for courses. */
export function MallOrderList() {
  const [tab, setTab] = useState<TabKey>('all');
  const list = usePaginatedList({
    // Reads the tab of the current render, so the same tab goes in as the filter below.
    fetchPage: (pageNum, pageSize) =>
      fetchOrderPage({ pageNum, pageSize, scope: 'shopping', status: TAB_FILTER_MAP[tab] }),
    filter: tab,
    getItemKey: ({ orderId }) => orderId,
    about: 'mall-orders',
  });
  const { question, ask, close } = useOrderQuestion<MallOrderQuestion>(list.items);
  const runOnce = useNavigationGuard();

  const renderItem = useCallback<ListRenderItem<MallOrderItem>>(
    ({ item }) => (
      <MallOrderCard
        item={item}
        onAction={(order, action) =>
          runOnce(() => {
            // Only paying and cancelling are asked about first. An action that is none of the
            // three named here opens the order, so a new one needs its own branch before the last.
            if (action === 'cancel' || action === 'pay') ask({ about: action, order });
            else if (action === 'reorder') buyAgain(order.product.productId, order.productType);
            else openOrder(order);
          })
        }
        onPress={(order) => runOnce(() => openOrder(order))}
        onShopPress={(order) => runOnce(() => openShop(order))}
      />
    ),
    [ask, runOnce],
  );

  return (
    <>
      <HorizontalOrderTabs activeKey={tab} onChange={setTab} tabs={MALL_ORDER_TABS} />
      <OrderList emptyProps={EMPTY_PROPS} filter={tab} list={list} renderItem={renderItem} />
      {question && <MallOrderDialog {...question} onClose={close} />}
    </>
  );
}

/**
 * Declared below the component, which works because it is called only on a press, long after the
 * module has run.
 */
const openOrder = ({ orderId }: MallOrderItem) =>
  openPage({ pathname: MALL_ROUTES.orderDetail.path, params: { orderId } });

const openShop = ({ merchantId }: MallOrderItem) =>
  openPage({ pathname: MALL_ROUTES.storeDetail.path, params: { storeId: merchantId } });

/**
 * Kept outside the component, so that the list gets the same object on each render.
 */
const EMPTY_PROPS = { emptyText: '暂无购物订单', loadingText: '正在加载购物订单...' };
