import { createPayCenterOrder } from '@/services/api/pay';
import { pay } from './pay';
import { PayError } from './pay-error';
import { toAlipaySdkParams, toWechatSdkParams } from './sdk-params';
import type { PayChannel, PayResult } from './types';

export interface PayCenterAppParams {
  userId: string;
  /** One of the business types of the pay centre. */
  bizType: number;
  /** The stage bill or the order. */
  bizId: string;
  channel: PayChannel;
  /** Fen. */
  amount: number;
  subject: string;
  clientIp?: string;
}

/** Pays a stage bill or an order; `settlePayment` tells what to show of the end. */
export async function payCenterApp(params: PayCenterAppParams): Promise<PayResult> {
  const { userId, bizType, bizId, channel, amount, subject, clientIp } = params;
  if (!userId) throw new PayError('INVALID_PARAMS', '缺少 userId');
  if (!bizId) throw new PayError('INVALID_PARAMS', '缺少 bizId');
  if (!(Number.isFinite(amount) && amount > 0)) {
    throw new PayError('INVALID_PARAMS', '支付金额无效');
  }
  const isWechat = channel === 'wechat';
  const { payload, outTradeNo } = await createPayCenterOrder({
    userId,
    bizType,
    bizId,
    channel: isWechat ? 'wx' : 'ali',
    payType: 'app',
    amount,
    subject,
    clientIp,
  });
  const sdkParams = isWechat ? toWechatSdkParams(payload) : toAlipaySdkParams(payload);
  return pay({ orderId: bizId, channel, sdkParams, payOrderId: outTradeNo });
}
