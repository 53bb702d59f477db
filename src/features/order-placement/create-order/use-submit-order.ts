import { useNavigation } from 'expo-router';
import { getErrorText, isRefusal } from '@/core/http';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { toast } from '@/core/toast';
import { useRealNameCheck } from '@/features/profile/real-name-auth/use-real-name-check';
import { type CreateOrderParams, createOrder } from '@/services/api/drone-order';
import { useSingleRun } from '@/ui/use-single-run';

/**
 * Places the order and opens it, unless the user has gone on to something else by then. A press while
 * one is on its way is dropped.
 */
export function useSubmitOrder(build: () => CreateOrderParams | string, reset: () => void) {
  const checkRealName = useRealNameCheck('下单');
  const navigation = useNavigation();
  const profileNav = useProfileNav();
  const { busy, run } = useSingleRun();

  async function submit() {
    if (!(await checkRealName())) return;
    const params = build();
    if (typeof params === 'string') return toast.error(params);
    let orderId: string;
    try {
      ({ orderId } = await createOrder(params));
    } catch (error) {
      if (isRefusal(error)) toast.error('下单失败', getErrorText(error, '请稍后重试'));
      else toast.error('未收到下单结果', LOOK_FIRST, { duration: 6000 });
      return;
    }
    toast.success('下单成功', `订单号: ${orderId}`);
    if (navigation.isFocused()) profileNav.pushWithParams('orderDetail', { orderId });
    reset();
  }

  return { submitting: busy, handleSubmit: () => run(submit) };
}

/** A second try could place a second order. */
const LOOK_FIRST = '订单可能已经提交，请先到「我的订单」查看，确认没有后再重新下单';
