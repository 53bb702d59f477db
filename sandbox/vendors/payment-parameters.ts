import { randomBytes } from 'node:crypto';
import { type Fields, Refusal } from '../http/api-router';
import { localSettings } from '../local-settings';
import { dateTimeText } from '../world/date-time-text';
import type { Bill, Payments, PayOrder } from '../world/payments';
import { isSignatureValid, readOrderString, signText, toOrderString } from './payment-signature';

/** The product's account at WeChat. */
const PARTNER_ID = '1600000001';

/** By where the payment begins: in the app or on a web page. */
const ALIPAY_METHODS = {
  app: { method: 'alipay.trade.app.pay', product_code: 'QUICK_MSECURITY_PAY' },
  h5: { method: 'alipay.trade.wap.pay', product_code: 'QUICK_WAP_WAY' },
} as const;

export function alipayOrderString({ outTradeNo, bill }: PayOrder, payType: 'app' | 'h5'): string {
  const { method, product_code } = ALIPAY_METHODS[payType];
  return toOrderString({
    app_id: localSettings.EXPO_PUBLIC_ALIPAY_APP_ID ?? '',
    method,
    format: 'JSON',
    charset: 'utf-8',
    sign_type: 'RSA2',
    timestamp: dateTimeText(new Date()),
    version: '1.0',
    // Every order names an address for the notice; here the notice takes a shorter way.
    notify_url: `${localSettings.EXPO_PUBLIC_API_URL}/api/v1/pay/notify`,
    biz_content: JSON.stringify({
      out_trade_no: outTradeNo,
      total_amount: (bill.amount / 100).toFixed(2),
      subject: bill.title,
      product_code,
    }),
  });
}

/** The payment that an order string asks for, when the backend signed it for the app. */
export function findAlipayOrder(payments: Payments, orderString: unknown): PayOrder {
  const parameters = readOrderString(String(orderString));
  if (!parameters) throw new Refusal('订单签名校验未通过');
  if (parameters.get('method') !== ALIPAY_METHODS.app.method) {
    throw new Refusal('网页支付的订单不能在应用内支付');
  }
  const { out_trade_no } = JSON.parse(parameters.get('biz_content') ?? '');
  return found(payments.findOrder('outTradeNo', out_trade_no));
}

export function wechatParameters({ prepayId }: PayOrder) {
  const parameters = {
    appId: localSettings.EXPO_PUBLIC_WECHAT_APP_ID ?? '',
    partnerId: PARTNER_ID,
    prepayId,
    package: 'Sign=WXPay',
    nonceStr: randomBytes(16).toString('hex'),
    timeStamp: String(Math.floor(Date.now() / 1000)),
  };
  return { ...parameters, sign: signText(toWechatText(parameters)) };
}

/** Where a web page would send the person to pay. */
export const wechatAddress = ({ prepayId }: PayOrder) =>
  `${localSettings.EXPO_PUBLIC_PAY_SERVICE_URL}/h5?prepay_id=${prepayId}`;

export function findWechatOrder(payments: Payments, parameters: Fields): PayOrder {
  const order = found(payments.findOrder('prepayId', parameters.prepayId));
  if (!isSignatureValid(toWechatText(parameters), String(parameters.sign))) {
    throw new Refusal('订单签名校验未通过');
  }
  return order;
}

/** What WeChat's signature covers. */
const toWechatText = ({ appId, timeStamp, nonceStr, prepayId }: Fields) =>
  `${appId}\n${timeStamp}\n${nonceStr}\n${prepayId}\n`;

/** The backend and the payment apps refuse alike. */
export function checkUnpaid({ state }: Bill) {
  if (state === 'closed') throw new Refusal('订单已取消，不能再付款');
  if (state !== 'unpaid') throw new Refusal('订单已支付，请勿重复付款');
}

function found(order: PayOrder | undefined): PayOrder {
  if (!order) throw new Refusal('支付单不存在');
  return order;
}
