/*
 * Serves both payment kits through the payment service: each kit registers its app id there, then
 * opens a payment window and turns the one outcome into what its own callers expect. WeChat's
 * callers learn just whether the request arrived, Alipay's get a result with a status. Both are
 * undefined without a service address.
 */
import { settings } from '@/core/settings';
import { type PaymentOutcome, payInWindow } from './pay-in-window';
import { callPayService, PayServiceRefusal } from './transport';
import type { AlipayKit, AlipayResult, WechatPayKit } from './types';

export type { WechatPayKit, WechatPayRequest } from './types';

const ALIPAY_RESULTS: Record<PaymentOutcome, AlipayResult> = {
  paid: { resultStatus: '9000', memo: '', result: '' },
  processing: { resultStatus: '8000', memo: '正在处理中', result: '' },
  cancelled: { resultStatus: '6001', memo: '用户中途取消', result: '' },
  failed: { resultStatus: '4000', memo: '订单支付失败', result: '' },
  refused: { resultStatus: '4000', memo: '订单支付失败', result: '' },
  unknown: { resultStatus: '6004', memo: '支付结果未知', result: '' },
};

/**
 * A refusal and a broken line both end as false, so registering doesn't reject.
 */
const register = (channel: string, appId: string) =>
  callPayService('register', { channel, appId }).then(
    () => true,
    () => false,
  );

/**
 * Kept from the last successful registration, since a WeChat request doesn't carry it; register
 * before paying.
 */
let wechatAppId = '';

const wechat: WechatPayKit = {
  async registerApp(appId) {
    const isRegistered = await register('wechat', appId);
    if (isRegistered) wechatAppId = appId;
    return isRegistered;
  },
  isWXAppInstalled: async () => true,
  // Cancelled, failed and unknown payments also give true; false covers "refused" and any error on
  // the way.
  async pay(request) {
    const payment = payInWindow({ channel: 'wechat', appId: wechatAppId, ...request });
    // WeChat itself gives no reason when a request doesn't reach it.
    return (await payment.catch(() => 'refused')) !== 'refused';
  },
};

const alipay: AlipayKit = {
  registerApp: (appId) => register('alipay', appId),
  isAlipayInstalled: async () => true,
  async pay(orderString) {
    try {
      return ALIPAY_RESULTS[await payInWindow({ channel: 'alipay', orderString })];
    } catch (error) {
      // A refusal by the service counts as a failed order, any other error as a connection
      // problem.
      const resultStatus = error instanceof PayServiceRefusal ? '4000' : '6002';
      return { resultStatus, memo: error instanceof Error ? error.message : '', result: '' };
    }
  },
};

/** Undefined when the build has no payment service. */
export const wechatPayKit = settings.payServiceUrl ? wechat : undefined;
export const alipayKit = settings.payServiceUrl ? alipay : undefined;
