import { useCallback, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { toast } from '@/core/toast';
import { askUnlessPaying } from '@/features/mall-orders/change-order';
import { openUnlessRunning } from '@/hooks/run-once-for';
import { OrderList } from '@/ui/order-page/order-list';
import { usePaginatedList } from '@/ui/paged-list';
import {
  fetchSchoolOrderListPage,
  type SchoolOrderItem,
  type SchoolOrderTabKey,
} from './school-order';
import { reorderCourse } from './school-order-actions';
import { type SchoolOrderAction, SchoolOrderCard } from './school-order-card';
import { SchoolOrderDialog, type SchoolOrderQuestion } from './school-order-dialog';
import { SchoolOrderTabs } from './school-order-tabs';

/** The courses that were ordered from flight schools. */
export function SchoolOrderList() {
  const [tab, setTab] = useState<SchoolOrderTabKey>('all');
  const [question, setQuestion] = useState<SchoolOrderQuestion>();
  const runOnce = useNavigationGuard();
  const list = usePaginatedList({
    fetchPage: (pageNum, pageSize) => fetchSchoolOrderListPage(tab, pageNum, pageSize),
    filter: tab,
    getItemKey: ({ orderId }) => orderId,
    about: 'mall-orders',
  });

  const renderItem = useCallback<ListRenderItem<SchoolOrderItem>>(
    ({ item }) => (
      <SchoolOrderCard
        item={item}
        onAction={(order, key) => runOnce(() => toActions(setQuestion)[key](order))}
        onPress={(order) => runOnce(() => openOrder(order))}
      />
    ),
    [runOnce],
  );

  return (
    <>
      <SchoolOrderTabs activeKey={tab} onChange={setTab} />
      <OrderList emptyProps={EMPTY_PROPS} filter={tab} list={list} renderItem={renderItem} />
      {question && (
        <SchoolOrderDialog
          {...question}
          key={question.orderId}
          onClose={() => setQuestion(undefined)}
          status={list.items.find(({ orderId }) => orderId === question.orderId)?.status}
        />
      )}
    </>
  );
}

const openOrder = ({ orderId }: SchoolOrderItem) =>
  openPage({ pathname: PROFILE_ROUTES.schoolOrderDetail.path, params: { orderId } });

/** What the cards' buttons do. */
const toActions = (
  ask: (question: SchoolOrderQuestion) => void,
): Record<SchoolOrderAction, (item: SchoolOrderItem) => void> => ({
  cancel: ({ orderId }) => askUnlessPaying(orderId, () => ask({ orderId, kind: 'cancel' })),
  refund: ({ orderId }) => openUnlessRunning(orderId, () => ask({ orderId, kind: 'refund' })),
  // It is paid on its own page.
  pay: openOrder,
  view_code: openOrder,
  reorder: ({ productId }) => reorderCourse(productId),
  evaluate: () => toast.info('去评价'),
});

const EMPTY_PROPS = { emptyText: '暂无飞校订单', loadingText: '正在加载飞校订单...' };
