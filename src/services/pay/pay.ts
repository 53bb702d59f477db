/*
 * Leads a payment request to the payment app of its channel. Ready parameters go straight on,
 * while for a request without them `prepay` asks the backend, and `pay` runs a second time with
 * the answer. Before anything is handed over, the shape of the parameters is held against the
 * channel, so a mix-up ends as `INVALID_PARAMS`.
 */
import { toFields } from '@/services/api/fields';
import { createPrepay } from '@/services/api/pay';
import { invokeAlipayPay, isAlipaySdkAvailable } from './alipay-pay';
import { PayError } from './pay-error';
import { USE_MOCK_PREPAY, WECHAT_APP_ID } from './pay-settings';
import type { PayChannel, PayRequest, PayResult, SdkParams, WechatPayParams } from './types';
import { invokeWechatPay, isWechatPaySdkAvailable } from './wechat-pay';

const BAD_WECHAT_PARAMS = '微信支付参数格式错误';

/** Opens the payment app, after asking the backend for its parameters when none are given. */
export async function pay(request: PayRequest): Promise<PayResult> {
  const { channel, orderId, sdkParams, payOrderId } = request;
  // `prepay` returns parameters or throws, so the second run does not come back here. Its
  // `payOrderId` takes the place of the request's own.
  if (!sdkParams) return pay({ channel, orderId, ...(await prepay(request)) });
  if (channel === 'wechat') {
    if (!isForWechat(sdkParams)) throw new PayError('INVALID_PARAMS', BAD_WECHAT_PARAMS);
    return invokeWechatPay(sdkParams, orderId, payOrderId);
  }
  if (isForWechat(sdkParams)) throw new PayError('INVALID_PARAMS', '支付宝支付参数格式错误');
  return invokeAlipayPay(sdkParams, orderId, payOrderId);
}

export function payWithSdkParams(
  channel: PayChannel,
  orderId: string,
  sdkParams: SdkParams,
  payOrderId?: string,
): Promise<PayResult> {
  return pay({ channel, orderId, sdkParams, payOrderId });
}

/** What this build can pay with. */
export function getPayCapability() {
  return {
    wechatSdk: isWechatPaySdkAvailable(),
    alipaySdk: isAlipaySdkAvailable(),
    wechatAppId: WECHAT_APP_ID !== '',
    useMockPrepay: USE_MOCK_PREPAY,
  };
}

async function prepay(request: PayRequest): Promise<{ sdkParams: SdkParams; payOrderId: string }> {
  if (USE_MOCK_PREPAY) {
    throw new PayError(
      'BACKEND_ERROR',
      '已开启 EXPO_PUBLIC_USE_MOCK_PREPAY，但未传入 sdkParams。请关闭 Mock 或提供调试参数。',
    );
  }
  const answer = await createPrepay(request);
  const { payOrderId, wechat, alipay } = answer;
  if (request.channel === 'wechat') {
    if (!wechat) {
      throw new PayError('BACKEND_ERROR', '后端未返回微信支付参数（wechat 字段）', answer);
    }
    // A missing one reads as an empty text.
    if (!wechat.prepayId) throw new PayError('INVALID_PARAMS', BAD_WECHAT_PARAMS, answer);
    return { sdkParams: wechat, payOrderId };
  }
  // An empty `orderInfo` counts as missing, like an absent record.
  if (alipay?.orderInfo) return { sdkParams: alipay, payOrderId };
  throw new PayError('BACKEND_ERROR', '后端未返回支付宝 orderInfo', answer);
}

/**
 * Asks for the key, not its value: `{ prepayId: '' }` still passes as WeChat's. That is why
 * `prepay` tests the value itself.
 */
function isForWechat(params: SdkParams): params is WechatPayParams {
  return 'prepayId' in toFields(params);
}
