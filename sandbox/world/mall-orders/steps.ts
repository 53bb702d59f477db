/*
 * Moves a mall order from one status to the next. Each step first tests whether the order is where
 * the step may start, then changes the order in place, along with its bill, voucher or the goods'
 * stock where these are concerned. An order is paid, then shipped and received, handed over, or
 * redeemed; applyAfterSale halts it until refund or refuse decides.
 */
import { randomInt } from 'node:crypto';
import type { AfterSale, MallOrder } from './mall-order';

/**
 * Callers must heed the answer, as a refused step throws nothing; placeFirst stops at the first
 * false.
 */
type Step = (order: MallOrder, at: string, text: string) => boolean;

/**
 * What can happen to an order, beside an application for its money. A step answers false, and changes
 * nothing, where no way leads there.
 */
export const STEPS = {
  /** Only the payment's notice does this. */
  pay(order) {
    if (order.status !== 'unpaid') return false;
    order.status = 'paid';
    order.bill.state = 'paid';
    // Only courses get a voucher, and its presence later sends them to redeem instead of handOver.
    // The upper bound is exclusive, so the code always has eight digits.
    if (order.goods.kind === 'school') {
      order.voucher = { voucherCode: String(randomInt(10_000_000, 100_000_000)) };
    }
    return true;
  },

  /** Not while money is on its way. */
  cancel(order, _at, reason) {
    // pay marks the bill as paid, so a paid order can't be cancelled this way and needs an
    // after-sale.
    if (order.bill.state !== 'unpaid') return false;
    order.bill.state = 'closed';
    order.status = 'cancelled';
    order.cancelReason = reason;
    order.goods.stock += order.quantity;
    return true;
  },

  // The clock isn't read here: the caller has to know that payExpireAt has passed.
  expire: (order, at): boolean => STEPS.cancel(order, at, '超过支付时间，系统已自动取消'),

  ship(order, shippedAt) {
    if (order.status !== 'paid' || order.handover.deliveryType !== 1) return false;
    order.status = 'shipped';
    // Freight picks the carrier: 0 or 600 fen goes with the first, 2000 and 18000 with the second.
    order.logistics = {
      expressCompany: order.freight < 2000 ? '稻浪快运' : '圩上慢货',
      expressNo: `DL${String(order.id).slice(-12)}`,
      shippedAt,
    };
    return true;
  },

  receive(order, receivedAt) {
    if (order.status !== 'shipped') return false;
    order.status = 'completed';
    Object.assign(order.logistics ?? {}, { receivedAt });
    return true;
  },

  handOver(order) {
    // An order with a voucher is turned away, since it is completed by its code.
    if (order.status !== 'paid' || order.handover.deliveryType !== 2 || order.voucher) return false;
    order.status = 'completed';
    return true;
  },

  redeem(order, redeemedAt) {
    if (order.status !== 'paid' || !order.voucher) return false;
    order.status = 'completed';
    // This date also bars any later applyAfterSale.
    order.voucher.redeemedAt = redeemedAt;
    return true;
  },

  callPlatform({ status, afterSale }) {
    if (status !== 'afterSale' || !afterSale || afterSale.isWithPlatform) return false;
    afterSale.isWithPlatform = true;
    return true;
  },

  refund(order, _at, reply) {
    const { status, afterSale, goods, quantity } = order;
    if (status !== 'afterSale' || !afterSale) return false;
    order.status = 'cancelled';
    order.cancelReason = '商家已同意退款，款项原路退回';
    afterSale.merchantReply = reply;
    // Goods not yet sent or fetched return to stock; after 'shipped' or 'completed' the count
    // stays as it is.
    if (afterSale.from === 'paid') goods.stock += quantity;
    return true;
  },

  refuse(order, _at, reply) {
    const { status, afterSale } = order;
    if (status !== 'afterSale' || !afterSale) return false;
    // Back to where it was, so a refused order that was 'paid' can still be shipped, handed over
    // or redeemed.
    order.status = afterSale.from;
    afterSale.merchantReply = reply;
    return true;
  },
} satisfies Record<string, Step>;

/** What was learnt can't be given back. */
export function applyAfterSale(
  order: MallOrder,
  application: Pick<AfterSale, 'id' | 'type' | 'reason'>,
): boolean {
  // Read before the status is overwritten, as from must keep the earlier one. 'afterSale' isn't
  // among the paid ones, so a second application can't replace one still open; after a refusal, a
  // new one can.
  const { status, voucher } = order;
  const isPaid = status === 'paid' || status === 'shipped' || status === 'completed';
  if (!isPaid || voucher?.redeemedAt) return false;
  order.afterSale = { ...application, from: status };
  order.status = 'afterSale';
  return true;
}
