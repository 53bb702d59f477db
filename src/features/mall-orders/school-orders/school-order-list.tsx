/*
 * Lists course orders by tab and page, and routes what is pressed on a card. The tab chooses the
 * query and is also the filter that tells the paged list and its view which orders belong
 * together. Presses pass through one shared guard: cancelling and refunding raise a question, and
 * other actions order again, inform or open the order's page. The list follows changes noted for
 * mall-orders, so the dialog needs no onDone here.
 */
import { useCallback, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { toast } from '@/core/toast';
import { buyAgain } from '@/features/mall-orders/buy-again';
import { useOrderQuestion } from '@/features/mall-orders/dialogs/use-order-question';
import type { MallOrderItem } from '@/services/api/mall-order';
import { HorizontalOrderTabs } from '@/ui/order-page/horizontal-order-tabs';
import { OrderList } from '@/ui/order-page/order-list';
import { usePaginatedList } from '@/ui/paged-list';
import {
  fetchSchoolOrderListPage,
  SCHOOL_STATUS_LABEL,
  type SchoolOrderTabKey,
} from './school-order';
import { SchoolOrderCard } from './school-order-card';
import { SchoolOrderDialog, type SchoolOrderQuestion } from './school-order-dialog';

/**
 * Cancelled orders have no tab of their own. The const assertion keeps the keys literal, so that
 * they fit the type of the tab state.
 */
const TABS = [
  { key: 'all', label: '全部' },
  { key: 'pending_payment', label: SCHOOL_STATUS_LABEL.pending_payment },
  { key: 'pending_verification', label: SCHOOL_STATUS_LABEL.pending_verification },
  { key: 'verified', label: SCHOOL_STATUS_LABEL.verified },
] as const;

/** The courses that were ordered from flight schools. */
export function SchoolOrderList() {
  const [tab, setTab] = useState<SchoolOrderTabKey>('all');
  const list = usePaginatedList({
    // Reads the current tab, so filter has to be given the same value. Otherwise orders fetched
    // for one tab could stand under another.
    fetchPage: (pageNum, pageSize) => fetchSchoolOrderListPage(tab, pageNum, pageSize),
    filter: tab,
    getItemKey: ({ orderId }) => orderId,
    about: 'mall-orders',
  });
  // Gets the loaded orders, so that an open question can be held against their present state.
  const { question, ask, close } = useOrderQuestion<SchoolOrderQuestion>(list.items);
  const runOnce = useNavigationGuard();

  // Keeps its identity between renders while ask and runOnce keep theirs. openOrder is a module
  // constant and needs no place among the dependencies.
  const renderItem = useCallback<ListRenderItem<MallOrderItem>>(
    ({ item }) => (
      <SchoolOrderCard
        item={item}
        onAction={(order, action) =>
          runOnce(() => {
            // The comparison also narrows the action to the two names that a question accepts. For
            // instance, viewVoucher matches none of the branches and ends at the order's page, as
            // pay does.
            if (action === 'cancel' || action === 'refund') ask({ about: action, order });
            else if (action === 'reorder') buyAgain(order.product.productId, 'school');
            else if (action === 'evaluate') toast.info('去评价');
            // A course is paid on its own page, which also shows its code.
            else openOrder(order);
          })
        }
        onPress={(order) => runOnce(() => openOrder(order))}
      />
    ),
    [ask, runOnce],
  );

  return (
    <>
      <HorizontalOrderTabs activeKey={tab} onChange={setTab} tabs={TABS} />
      <OrderList emptyProps={EMPTY_PROPS} filter={tab} list={list} renderItem={renderItem} />
      {question && <SchoolOrderDialog {...question} onClose={close} />}
    </>
  );
}

/**
 * Only the id travels with the route, since the page loads the order itself.
 */
const openOrder = ({ orderId }: MallOrderItem) =>
  openPage({ pathname: PROFILE_ROUTES.schoolOrderDetail.path, params: { orderId } });

/**
 * Kept outside the component, so each render passes the same object.
 */
const EMPTY_PROPS = { emptyText: '暂无飞校订单', loadingText: '正在加载飞校订单...' };
