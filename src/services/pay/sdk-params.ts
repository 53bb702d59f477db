/*
 * Turns a pay centre payload into the parameters of one payment app. Both converters first undo a
 * JSON text with `normalizePayCenterPayload`, then look for their fields under several spellings.
 * Without an order string the one for Alipay throws, whereas the one for WeChat fills gaps with
 * defaults.
 */
import { toFields, toText } from '@/services/api/fields';
import type { AlipayPayParams, WechatPayParams } from './types';

/**
 * The order is the precedence: the first text that is not blank wins.
 */
const ORDER_STRING_KEYS = ['orderString', 'orderInfo', 'order_info', 'body', 'payUrl', 'pay_url'];

/** The backend gives a payload as a record, as the JSON text of one, or as a bare order string. */
export function normalizePayCenterPayload(payload: unknown): unknown {
  // Only a text opening with a brace or bracket is parsed; a bare order string begins otherwise.
  if (typeof payload !== 'string' || !/^\s*[{[]/.test(payload)) return payload;
  try {
    return JSON.parse(payload);
  } catch {
    return payload;
  }
}

/** The signed order string, or an empty text. */
export function extractAlipayOrderInfo(payload: unknown): string {
  const value = normalizePayCenterPayload(payload);
  if (typeof value === 'string') return value.trim();
  const fields = toFields(value);
  const texts = ORDER_STRING_KEYS.map((key) => fields[key]).filter(
    (text) => typeof text === 'string',
  );
  return texts.map((text) => text.trim()).find(Boolean) ?? '';
}

export function toAlipaySdkParams(payload: unknown): AlipayPayParams {
  const orderInfo = extractAlipayOrderInfo(payload);
  // A plain `Error`, so `settlePayment` shows its message without a code.
  if (!orderInfo) throw new Error('无法从 payload 中提取支付宝 orderString');
  return { orderInfo };
}

export function toWechatSdkParams(payload: unknown): WechatPayParams {
  const fields = toFields(normalizePayCenterPayload(payload));
  // Skips null and undefined but stops at an empty text or 0.
  const read = (...spellings: string[]) =>
    spellings.map((key) => fields[key]).find((value) => value != null);
  return {
    appId: toText(read('appId', 'appid')),
    partnerId: toText(read('partnerId', 'partnerid', 'partner_id')),
    prepayId: toText(read('prepayId', 'prepayid', 'prepay_id')),
    package: toText(read('package', 'package_value') ?? 'Sign=WXPay'),
    nonceStr: toText(read('nonceStr', 'noncestr', 'nonce_str')),
    timeStamp: toText(read('timeStamp', 'timestamp', 'time_stamp')),
    sign: toText(read('sign')),
  };
}
