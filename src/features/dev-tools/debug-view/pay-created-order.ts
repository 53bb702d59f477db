/*
 * Pays an order that already exists at the pay centre. The payload is converted to the parameters
 * of the chosen SDK, an Alipay order string is diagnosed first, and the result or the failure ends
 * in an alert.
 */
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import {
  type AlipayDiagnostic,
  failIfRefused,
  formatAlipayDiagnosticReport,
  type PayCenterOrder,
  pay,
  toAlipaySdkParams,
  toWechatSdkParams,
} from '@/services/pay';
import { getFailureText, toJson } from './alert-texts';
import type { PayCenterFields } from './pay-center-fields';
import { PAY_CHANNELS } from './pay-channels';
import type { Diagnosis } from './use-alipay-diagnosis';

export async function payCreatedOrder(
  fields: Pick<PayCenterFields, 'bizId' | 'channel'>,
  { payload, outTradeNo }: PayCenterOrder,
  diagnose: Diagnosis['diagnose'],
) {
  const { channel, name } = PAY_CHANNELS[fields.channel];
  try {
    // Converted inside the `try`, so an error thrown over the payload also reaches the person as
    // an alert.
    const sdkParams =
      channel === 'wechat' ? toWechatSdkParams(payload) : toAlipaySdkParams(payload);
    if ('orderInfo' in sdkParams) {
      const diagnostic = diagnose(payload, sdkParams.orderInfo);
      // Only the level `error` asks for consent; a warning goes straight on. Cancelling returns
      // before the toast and the SDK call.
      if (diagnostic.summary === 'error' && !(await isWantedDespite(diagnostic))) return;
    }
    toast.info(`唤起${name}支付`, `单号: ${outTradeNo}`);
    // A refusal can come back as an ordinary result; `failIfRefused` sends it to the `catch`, so
    // it isn't shown as a payment result.
    const result = await failIfRefused(
      pay({ orderId: fields.bizId, channel, sdkParams, payOrderId: outTradeNo }),
    );
    showAlert(`${name}支付结果`, toJson(result));
  } catch (error) {
    showAlert('唤起 SDK 失败', getFailureText(error));
  }
}

/**
 * Turns the alert's two buttons into a promise, so the payment can wait for the answer.
 */
function isWantedDespite(diagnostic: AlipayDiagnostic): Promise<boolean> {
  return new Promise((answer) => {
    showAlert(
      '支付宝诊断未通过',
      `${formatAlipayDiagnosticReport(diagnostic)}\n\n仍要尝试唤起 SDK 吗？`,
      [
        { text: '取消', style: 'cancel', onPress: () => answer(false) },
        { text: '继续唤起', onPress: () => answer(true) },
      ],
    );
  });
}
