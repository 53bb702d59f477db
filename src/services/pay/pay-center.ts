import { type AppRole, getCurrentRole, getRoleUserId, isRoleLoggedIn } from '@/core/storage';
import { toast } from '@/core/toast';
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
  /** Asked once the payment app could open, which may take a while: somebody may have left the page. */
  isWanted?: () => boolean;
}

/** Pays a stage bill or an order; `settlePayment` tells what to show of the end. */
export async function payCenterApp(params: PayCenterAppParams): Promise<PayResult> {
  const { userId, bizType, bizId, channel, amount, subject, clientIp, isWanted } = params;
  if (!userId) throw new PayError('INVALID_PARAMS', '缺少 userId');
  if (!bizId) throw new PayError('INVALID_PARAMS', '缺少 bizId');
  if (!(Number.isFinite(amount) && amount > 0)) {
    throw new PayError('INVALID_PARAMS', '支付金额无效');
  }
  const isWechat = channel === 'wechat';
  const { payload, outTradeNo } = await tellWhileStarting(
    createPayCenterOrder(
      {
        userId,
        bizType,
        bizId,
        channel: isWechat ? 'wx' : 'ali',
        payType: 'app',
        amount,
        subject,
        clientIp,
      },
      pickRole(userId),
    ),
  );
  if (isWanted?.() === false) throw new PayError('USER_CANCEL', '已离开支付页面');
  const sdkParams = isWechat ? toWechatSdkParams(payload) : toAlipaySdkParams(payload);
  return pay({ orderId: bizId, channel, sdkParams, payOrderId: outTradeNo });
}

/** People pay as users, unless they are logged in as pilots only or somebody else is the user here. */
function pickRole(userId: string): AppRole {
  return isRoleLoggedIn('user') && getRoleUserId('user') === userId ? 'user' : getCurrentRole();
}

export const STARTING_PAYMENT_TEXT = '正在发起支付，请稍候';

const FIRST_NOTICE_MS = 800;
const NOTICE_MS = 2500;

/** Until the payment app opens, nothing else shows that a payment is on its way. */
export async function tellWhileStarting<Answer>(start: Promise<Answer>): Promise<Answer> {
  function tell() {
    toast.info(STARTING_PAYMENT_TEXT, undefined, { duration: NOTICE_MS });
    timer = setTimeout(tell, NOTICE_MS);
  }
  let timer = setTimeout(tell, FIRST_NOTICE_MS);
  try {
    return await start;
  } finally {
    clearTimeout(timer);
  }
}
