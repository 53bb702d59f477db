/*
 * Pays an order through the Alipay kit. The app id is read from the signed order string and
 * registered before the kit is called, and the kit's answer is then turned into a result or a
 * PayError. The id registered last is remembered for the whole module, so later payments with the
 * same id skip that step.
 */
import { alipayKit } from '@/platform/payment-kits';
import { toFields, toText } from '@/services/api/fields';
import { extractAlipayAppId } from './alipay-order-string';
import { PayError } from './pay-error';
import { ALIPAY_APP_ID } from './pay-settings';
import type { AlipayPayParams, PayResult } from './types';

const FAILED = ['4000', '5000', '6002'];

/**
 * Undefined until a registration succeeds, and again once the kit refuses one, so that the next
 * call tries anew.
 */
let registeredAppId: string | undefined;

export function isAlipaySdkAvailable(): boolean {
  return alipayKit !== undefined;
}

/** Registers the app id given, else the configured one, unless the kit already has it. */
export async function initAlipayPaySdk(appId?: string): Promise<true> {
  // A blank id counts as none, and the configured one takes its place.
  const id = appId?.trim() || ALIPAY_APP_ID;
  if (!id) {
    throw new PayError(
      'SDK_NOT_INITIALIZED',
      '缺少支付宝 AppID，请配置 EXPO_PUBLIC_ALIPAY_APP_ID，或确保 orderString 包含 app_id',
    );
  }
  if (registeredAppId === id) return true;
  if (!alipayKit?.registerApp) throw notInstalled();
  registeredAppId = (await alipayKit.registerApp(id, '')) ? id : undefined;
  if (!registeredAppId) throw new PayError('SDK_NOT_INITIALIZED', '支付宝 SDK 注册失败');
  return true;
}

export async function invokeAlipayPay(
  { orderInfo }: AlipayPayParams,
  orderId: string,
  payOrderId?: string,
): Promise<PayResult> {
  if (!orderInfo?.trim()) throw new PayError('INVALID_PARAMS', '缺少支付宝 orderInfo 签名字符串');
  await initAlipayPaySdk(extractAlipayAppId(orderInfo));
  // Only a clear false stops the payment; a kit that cannot tell gives undefined and goes on.
  if ((await alipayKit?.isAlipayInstalled?.()) === false) {
    throw new PayError('PAY_FAILED', '未安装支付宝客户端');
  }
  const raw = await callKit(orderInfo);
  return { channel: 'alipay', orderId, payOrderId, raw, ...readOutcome(raw) };
}

/** A failure with a code means the same as a result with that status. */
async function callKit(orderInfo: string): Promise<unknown> {
  if (!alipayKit?.pay) throw notInstalled();
  try {
    return await alipayKit.pay(orderInfo);
  } catch (error) {
    const { code, userInfo, message } = toFields(error);
    // The code may stand on the error itself or in its userInfo.
    const resultStatus = code ?? toFields(userInfo).code;
    // Without a code there is no status to interpret, so the error goes to the caller unchanged.
    if (resultStatus == null) throw error;
    return { resultStatus, memo: toText(message), result: '' };
  }
}

function readOutcome(raw: unknown): Pick<PayResult, 'status' | 'message'> {
  const { resultStatus, memo } = toFields(raw);
  const status = toText(resultStatus);
  // Cancelling and failing are thrown, so a returned result means success, still processing or
  // unknown.
  if (status === '6001') throw new PayError('USER_CANCEL', '用户取消支付', raw);
  if (FAILED.includes(status)) {
    throw new PayError('PAY_FAILED', toText(memo ?? '支付宝支付失败'), raw);
  }
  if (status === '9000') {
    return { status: 'success', message: '支付成功（请以服务端异步通知为准）' };
  }
  // A missing or unfamiliar status is no proof of failure: the caller gets unknown and the advice
  // to query the order.
  return {
    status: status === '8000' ? 'processing' : 'unknown',
    message: '支付处理中，请稍后查询订单状态',
  };
}

function notInstalled(): PayError {
  return new PayError(
    'SDK_NOT_INSTALLED',
    '安装包缺少支付宝支付模块，请配置 EXPO_PUBLIC_PAY_SERVICE_URL 后重新构建',
  );
}
