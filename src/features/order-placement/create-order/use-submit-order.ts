import { useNavigation } from 'expo-router';
import { getErrorText } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { type CreateOrderParams, createOrder } from '@/services/api/drone-order';
import { refreshUserInfo, userModel } from '@/session';
import { useSingleRun } from '@/ui/use-single-run';

/** Places the order and opens it; a press while one is on its way is dropped. */
export function useSubmitOrder(build: () => CreateOrderParams | string, reset: () => void) {
  const navigation = useNavigation();
  const profileNav = useProfileNav();
  const { busy, run } = useSingleRun();

  async function submit() {
    if (!userModel.realPerson) {
      // Who was sent to the verification before may be back from it.
      await refreshUserInfo().catch(() => undefined);
      // Whoever has left the form meanwhile no longer wants to order.
      if (!navigation.isFocused()) return;
    }
    if (!userModel.realPerson) return askForRealName();
    const params = build();
    if (typeof params === 'string') return toast.error(params);
    let orderId: string;
    try {
      ({ orderId } = await createOrder(params));
    } catch (error) {
      toast.error('下单失败', getErrorText(error, '请稍后重试'));
      return;
    }
    toast.success('下单成功', `订单号: ${orderId}`);
    profileNav.pushWithParams('orderDetail', { orderId });
    reset();
  }

  return { submitting: busy, handleSubmit: () => run(submit) };
}

function askForRealName() {
  showAlert('提示', '请先完成实名认证后再下单', [
    { text: '取消', style: 'cancel' },
    { text: '去认证', onPress: () => openPage(PROFILE_ROUTES.realNameAuth.path) },
  ]);
}
