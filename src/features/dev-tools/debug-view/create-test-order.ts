/*
 * Turns the form's fields into an order at the pay centre and offers to pay it. Login and amount
 * are checked before anything is sent; then the payload goes to the diagnosis and an alert asks
 * how to go on. Paying is left to `payCreatedOrder`, which runs when its button is pressed.
 */
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { createPayCenterOrder } from '@/services/pay';
import { userModel } from '@/session';
import { getFailureText, toJson } from './alert-texts';
import { type PayCenterFields, toOrderRequest } from './pay-center-fields';
import { payCreatedOrder } from './pay-created-order';
import type { Diagnosis } from './use-alipay-diagnosis';

/** Creates a real order, which is paid only if the person then says so. */
export async function createTestOrder(fields: PayCenterFields, diagnosis: Diagnosis) {
  const request = toOrderRequest(fields, userModel.userId);
  if (!request.userId) {
    showAlert('无法支付', '请先登录，userId 不能为空');
    return;
  }
  // The typed amount has been through `Number`: '' becomes 0, '一分' becomes NaN and 'Infinity'
  // stays infinite, so both tests are needed.
  if (!Number.isFinite(request.amount) || request.amount <= 0) {
    showAlert('参数错误', 'amount 必须是大于 0 的数字（单位：分）');
    return;
  }

  toast.info('创建支付单', `业务单 ID: ${fields.bizId}`);
  try {
    const order = await createPayCenterOrder(request);
    // Done before the alert opens, so the diagnosis has the payload even if the person chooses to
    // create only.
    diagnosis.takePayload(order.payload, fields.channel);
    showAlert(
      '支付单创建成功',
      `商户单号 outTradeNo: ${order.outTradeNo}\n\nPayload: ${toJson(order.payload)}`,
      [
        { text: '仅创建', style: 'cancel' },
        {
          text: '唤起 SDK 支付',
          onPress: () => payCreatedOrder(fields, order, diagnosis.diagnose),
        },
      ],
    );
  } catch (error) {
    showAlert('创建支付单失败', getFailureText(error));
  }
}
