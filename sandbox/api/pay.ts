/*
 * Opens payment orders for bills and answers with what a client needs to start paying. Both prepay
 * routes pass through one helper, which picks the bill, compares its payer with the caller, checks
 * that it is unpaid and then has an order opened. The routes differ in how they name the channels
 * and in the shape of their answers. Each hands back the order's outTradeNo, by which the query
 * route later finds the order again.
 */
import { type ApiRouter, Refusal, type SignedInCall } from '../http/api-router';
import {
  alipayOrderString,
  checkUnpaid,
  wechatAddress,
  wechatParameters,
} from '../vendors/payment-parameters';
import type { Bill, Channel, PayOrder } from '../world/payments';
import type { Account } from '../world/people';
import type { World } from '../world/world';

/** Bills that the caller makes up to try the payment itself. */
const TRY_ID = /^debug-/;

export function registerPay(router: ApiRouter, { payments }: World) {
  function openOrder({ account, body }: SignedInCall, channel: Channel, bizId: string): PayOrder {
    const bill = TRY_ID.test(bizId)
      ? makeUpBill(account, bizId, body)
      : payments.findBill(Number(body.bizType), bizId);
    // A bill that was not found is undefined and equals no account, so this one test refuses an
    // unknown bill and another person's bill in the same words.
    if (bill?.payer !== account) throw new Refusal('没有找到这笔待支付的订单');
    // Nothing reads a result here, so the check can stop the payment by throwing alone; it has to
    // come before the order is opened.
    checkUnpaid(bill);
    return payments.openOrder(channel, bill);
  }

  router.post('/api/v1/payCenter/prepay', (call) => {
    const { channel, payType, bizId } = call.body;
    if (channel !== 'wx' && channel !== 'ali') throw new Refusal('支付渠道有误');
    if (payType !== 'app' && payType !== 'h5') throw new Refusal('支付类型有误');
    const order = openOrder(call, channel === 'wx' ? 'wechat' : 'alipay', String(bizId));
    const payload =
      channel === 'ali'
        ? { orderString: alipayOrderString(order, payType) }
        : payType === 'h5'
          ? { h5url: wechatAddress(order) }
          : inLowerCase(wechatParameters(order));
    return { payload, outTradeNo: order.outTradeNo };
  });

  router.post('/api/v1/pay/prepay', (call) => {
    const { channel, orderId } = call.body;
    if (channel !== 'wechat' && channel !== 'alipay') throw new Refusal('支付渠道有误');
    const order = openOrder(call, channel, String(orderId));
    const parameters =
      channel === 'wechat'
        ? { wechat: wechatParameters(order) }
        : { alipay: { orderInfo: alipayOrderString(order, 'app') } };
    return { payOrderId: order.outTradeNo, ...parameters };
  });

  router.post('/api/v1/pay/query', ({ account, body }) => {
    const order = payments.findOrder('outTradeNo', body.payOrderId);
    if (order?.bill.payer !== account) throw new Refusal('没有找到这笔支付');
    // The state is read from the bill at the time of asking; the order keeps none that is used
    // here.
    return { payOrderId: order.outTradeNo, status: order.bill.state };
  });
}

function makeUpBill(payer: Account, bizId: string, body: SignedInCall['body']): Bill {
  const amount = Number(body.amount);
  // A missing amount becomes NaN and is refused like 0, -5 or 12.5, while the text "1200" passes
  // as 1200.
  if (!Number.isSafeInteger(amount) || amount <= 0) throw new Refusal('支付金额有误');
  const title = String(body.subject ?? '调试支付');
  return { bizType: Number(body.bizType), bizId, payer, title, amount, state: 'unpaid' };
}

/** As WeChat's own answers spell them. */
const inLowerCase = (parameters: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [name.toLowerCase(), value]),
  );
