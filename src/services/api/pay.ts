import { userRequest } from '@/core/http';
import type { AlipayPayParams, PayRequest, WechatPayParams } from '@/services/pay/types';
import { toFields, toText } from './fields';

interface PayCenterOrderRequest {
  userId: string;
  bizType: number;
  bizId: string;
  channel: 'wx' | 'ali';
  payType: string;
  /** Fen. */
  amount: number;
  subject: string;
  clientIp?: string;
}

export interface PayCenterOrder {
  /** For the payment kit: a record, the JSON text of one, or a signed order string. */
  payload: unknown;
  /** The pay centre's order number. */
  outTradeNo: string;
}

export interface PrepayResult {
  payOrderId: string;
  wechat?: WechatPayParams;
  alipay?: AlipayPayParams;
}

export async function createPayCenterOrder(data: PayCenterOrderRequest): Promise<PayCenterOrder> {
  const answer = toFields(
    await userRequest('/api/v1/payCenter/prepay', {
      method: 'POST',
      data,
      loadingText: '创建支付单中...',
    }),
  );
  return { payload: answer.payload, outTradeNo: toText(answer.outTradeNo) };
}

export async function createPrepay(data: PayRequest): Promise<PrepayResult> {
  const answer = await userRequest<PrepayResult | null>('/api/v1/pay/prepay', {
    method: 'POST',
    data,
    loadingText: '发起支付中...',
  });
  return answer ?? { payOrderId: '' };
}

export function queryPayStatus(data: object): Promise<unknown> {
  return userRequest('/api/v1/pay/query', { method: 'POST', data, showLoading: false });
}
