import { useNavigation } from 'expo-router';
import { getErrorText, isRefusal } from '@/core/http';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { toast } from '@/core/toast';
import { useRealNameCheck } from '@/features/profile/real-name-auth/use-real-name-check';
import type { CreateOrderParams } from '@/services/api/drone-order';
import { useSingleRun } from '@/ui/use-single-run';
import { usePlaceOrder } from './use-place-order';

/**
 * Places the order and opens it, unless the user has gone on to something else by then. A press while
 * one is on its way is dropped.
 */
export function useSubmitOrder(build: () => CreateOrderParams | string, reset: () => void) {
  const checkRealName = useRealNameCheck('下单');
  const navigation = useNavigation();
  const profileNav = useProfileNav();
  const { busy, run } = useSingleRun();
  const placeOrder = usePlaceOrder();

  async function submit() {
    if (!(await checkRealName())) return;
    const params = build();
    if (typeof params === 'string') return toast.error(params);
    let placed: Awaited<ReturnType<typeof placeOrder>>;
    try {
      placed = await placeOrder(params);
    } catch (error) {
      if (isRefusal(error)) toast.error('下单失败', getErrorText(error, '请稍后重试'));
      else toast.error('未收到下单结果', LOOK_FIRST, { duration: 6000 });
      return;
    }
    const { orderId, isEarlier } = placed;
    if (isEarlier) return toast.info('上次提交的订单已经送达', NOT_PLACED, { duration: 6000 });
    toast.success('下单成功', `订单号: ${orderId}`);
    if (navigation.isFocused()) profileNav.pushWithParams('orderDetail', { orderId });
    reset();
  }

  return { submitting: busy, handleSubmit: () => run(submit) };
}

/** A second try could place a second order. */
const LOOK_FIRST = '订单可能已经提交，请先到「我的订单」查看，确认没有后再重新下单';

const NOT_PLACED = '修改后的这份还没有提交，请先到「我的订单」查看，确认需要后再下单';
