import { useCallback, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { askUnlessPaying } from '@/features/mall-orders/change-order';
import type { MallOrderTabKey } from '@/features/mall-orders/order-status';
import type { MallOrderAction, MallOrderItem } from '@/services/api/mall-order';
import { OrderList } from '@/ui/order-page/order-list';
import { usePaginatedList } from '@/ui/paged-list';
import { fetchShoppingOrderPage } from './fetch-shopping-orders';
import { MallOrderCard } from './mall-order-card';
import { MallOrderTabs } from './mall-order-tabs';
import { type OrderQuestion, OrderQuestionDialog } from './order-question-dialog';

/** What the person has ordered from the mall's shops, but for courses. */
export function MallOrderList() {
  const [tab, setTab] = useState<MallOrderTabKey>('all');
  const list = usePaginatedList({
    fetchPage: (pageNum, pageSize) => fetchShoppingOrderPage(tab, pageNum, pageSize),
    filter: tab,
    getItemKey: ({ orderId }) => orderId,
    about: 'mall-orders',
  });
  const runOnce = useNavigationGuard();

  const [question, setQuestion] = useState<OrderQuestion>();
  // Once the order has gone on, the question doesn't hold any more.
  const isOpen = list.items.some(
    ({ orderId, status }) =>
      orderId === question?.order.orderId && status === question.order.status,
  );

  const renderItem = useCallback<ListRenderItem<MallOrderItem>>(
    ({ item }) => (
      <MallOrderCard
        item={item}
        onAction={(order, key) => runOnce(() => runAction(order, key, setQuestion))}
        onPress={(order) => runOnce(() => openOrder(order))}
        onShopPress={(merchantId) => runOnce(() => openShop(merchantId))}
      />
    ),
    [runOnce],
  );

  return (
    <>
      <MallOrderTabs activeKey={tab} onChange={setTab} />
      <OrderList emptyProps={EMPTY_PROPS} filter={tab} list={list} renderItem={renderItem} />
      {question && isOpen && (
        <OrderQuestionDialog
          {...question}
          // What was asked last may have ended only now, below another question.
          onClose={() => setQuestion((now) => (now === question ? undefined : now))}
        />
      )}
    </>
  );
}

function runAction(
  order: MallOrderItem,
  key: MallOrderAction,
  ask: (question: OrderQuestion) => void,
) {
  const { orderId } = order;
  if (key === 'reorder') buyAgain(order);
  else if (key !== 'cancel' && key !== 'pay') openOrder(order);
  else askUnlessPaying(orderId, () => ask({ about: key, order }));
}

const openOrder = ({ orderId }: MallOrderItem) =>
  openPage({ pathname: MALL_ROUTES.orderDetail.path, params: { orderId } });

const openShop = (merchantId: string) =>
  openPage({ pathname: MALL_ROUTES.storeDetail.path, params: { storeId: merchantId } });

const buyAgain = ({ product: { productId }, productType = '' }: MallOrderItem) =>
  openPage({ pathname: MALL_ROUTES.orderConfirm.path, params: { productId, productType } });

const EMPTY_PROPS = { emptyText: '暂无购物订单', loadingText: '正在加载购物订单...' };
