import { useNavigation } from 'expo-router';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { toast } from '@/core/toast';
import { normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import { useRealNameCheck } from '@/features/profile/real-name-auth/use-real-name-check';
import { usePlaceOnce } from '@/hooks/use-place-once';
import { useSingleRun } from '@/hooks/use-single-run';
import {
  type CreateOrderParams,
  createOrder,
  fetchUserOrderDetail,
  fetchUserOrderList,
} from '@/services/api/drone-order';

/**
 * Places the order and opens it, unless the user has gone on to something else by then. A press while
 * one is on its way is dropped.
 */
export function useSubmitOrder(build: () => CreateOrderParams | string, reset: () => void) {
  const checkRealName = useRealNameCheck('下单');
  const navigation = useNavigation();
  const profileNav = useProfileNav();
  const { busy, run } = useSingleRun();
  const placeOnce = usePlaceOnce(createOrder, findOrder);

  async function submit() {
    if (!(await checkRealName())) return;
    const params = build();
    if (typeof params === 'string') return toast.error(params);
    const result = await placeOnce(params);
    if (!result) return;
    const { orderId } = result.placed;
    if (!result.isOutdated) toast.success('下单成功', `订单号: ${orderId}`);
    if (navigation.isFocused()) profileNav.pushWithParams('orderDetail', { orderId });
    reset();
  }

  return { submitting: busy, handleSubmit: () => run(submit) };
}

/**
 * Gives the order that a try has placed, if it has: each form has a signature of its own. Whoever has
 * cancelled that order wants another one.
 */
async function findOrder(placed: CreateOrderParams) {
  const { list } = await fetchUserOrderList({ status: 'all', pageNum: 1, pageSize: 3 });
  const newest = await Promise.all(list.map(({ orderId }) => fetchUserOrderDetail({ orderId })));
  const found = newest.find(
    ({ hirerSignature, status }) =>
      hirerSignature === placed.userSignature && normalizeOrderStatus(status) !== 'cancelled',
  );
  return found?.orderId ? { orderId: found.orderId } : undefined;
}
