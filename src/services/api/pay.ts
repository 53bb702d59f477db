/*
 * Asks the server to prepare a payment or to tell how one stands, and puts what comes back through
 * readers that settle its shape. An order at the pay centre goes out under a role the caller may
 * choose, while the other two calls go through the user's own request. Both preparing calls show a
 * loading text; the status query turns the overlay off.
 */
import { request, userRequest } from '@/core/http';
import type { AppRole } from '@/core/storage';
import { toWechatSdkParams } from '@/services/pay/sdk-params';
import type { PayRequest } from '@/services/pay/types';
import { asSent, type Fields, optional, recordOf, toFields, toText } from './fields';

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

const toPayCenterOrder = recordOf({
  /** For the payment kit: a record, the JSON text of one, or a signed order string. */
  payload: asSent,
  /** The pay centre's order number. */
  outTradeNo: toText,
});

export type PayCenterOrder = ReturnType<typeof toPayCenterOrder>;

const toPrepayResult = recordOf({
  payOrderId: toText,
  wechat: optional(toWechatSdkParams),
  alipay: optional(recordOf({ orderInfo: toText })),
});

export type PrepayResult = ReturnType<typeof toPrepayResult>;

/**
 * Without a role the order is placed as 'user', so a caller acting in another role has to name it.
 */
export async function createPayCenterOrder(
  data: PayCenterOrderRequest,
  role: AppRole = 'user',
): Promise<PayCenterOrder> {
  const answer = await request('/api/v1/payCenter/prepay', {
    method: 'POST',
    data,
    loadingText: '创建支付单中...',
    role,
  });
  return toPayCenterOrder(answer);
}

export async function createPrepay(data: PayRequest): Promise<PrepayResult> {
  const answer = await userRequest('/api/v1/pay/prepay', {
    method: 'POST',
    data,
    loadingText: '发起支付中...',
  });
  return toPrepayResult(answer);
}

/**
 * Single fields are not converted here, so the caller has to check the type of each before using
 * it.
 */
export async function queryPayStatus(data: object): Promise<Fields> {
  const answer = await userRequest('/api/v1/pay/query', {
    method: 'POST',
    data,
    showLoading: false,
  });
  return toFields(answer);
}
