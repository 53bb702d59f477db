import { useNavigation } from 'expo-router';
import { useRef } from 'react';
import { getErrorText, isRefusal } from '@/core/http';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { toast } from '@/core/toast';
import { normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import { useRealNameCheck } from '@/features/profile/real-name-auth/use-real-name-check';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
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
  const placeOnce = useOneTimeCall();
  const lastTry = useRef<CreateOrderParams>(undefined);

  async function submit() {
    if (!(await checkRealName())) return;
    const params = build();
    if (typeof params === 'string') return toast.error(params);
    let orderId = '';
    try {
      await placeOnce(
        async () => {
          lastTry.current = params;
          ({ orderId } = await createOrder(params));
        },
        async () => {
          orderId = await findOrder(lastTry.current);
          return orderId !== '';
        },
      );
    } catch (error) {
      if (isRefusal(error)) toast.error('下单失败', getErrorText(error, '请稍后重试'));
      else toast.error('未收到下单结果', LOOK_FIRST, { duration: 6000 });
      return;
    }
    if (JSON.stringify(lastTry.current) === JSON.stringify(params)) {
      toast.success('下单成功', `订单号: ${orderId}`);
    } else {
      toast.info('上次的订单已提交成功', '之后的修改没有提交，请核对订单', { duration: 6000 });
    }
    if (navigation.isFocused()) profileNav.pushWithParams('orderDetail', { orderId });
    reset();
  }

  return { submitting: busy, handleSubmit: () => run(submit) };
}

/**
 * Gives the id of the order that a try has placed, if it has: each form has a signature of its own.
 * Whoever has cancelled that order wants another one.
 */
async function findOrder(placed?: CreateOrderParams): Promise<string> {
  const { list } = await fetchUserOrderList({ status: 'all', pageNum: 1, pageSize: 3 });
  const newest = await Promise.all(list.map(({ orderId }) => fetchUserOrderDetail({ orderId })));
  const found = newest.find(
    ({ hirerSignature, status }) =>
      hirerSignature === placed?.userSignature && normalizeOrderStatus(status) !== 'cancelled',
  );
  return found?.orderId ?? '';
}

/** What was lost may still be on its way. */
const LOOK_FIRST = '订单可能已提交，请先到「我的订单」确认，避免重复下单';
