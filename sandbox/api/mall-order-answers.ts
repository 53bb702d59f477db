/*
 * Turns a mall order into what the app is told: a row for lists, and a detail that extends the
 * same row. Status texts, actions and the voucher status are worked out on each call from the
 * status, voucher and after-sale case, so nothing derived is stored on the order. An undefined
 * text or action list leaves the choice to the app.
 */
import { dateTimeText } from '../world/date-time-text';
import type { MallOrder } from '../world/mall-orders/mall-order';

/**
 * The list route compares its status filter with these codes too, so rows and filter stay in step.
 */
export const STATUS_CODES: Record<MallOrder['status'], number> = {
  unpaid: 10,
  paid: 20,
  shipped: 30,
  completed: 40,
  cancelled: 50,
  afterSale: 60,
};

/** 1 to be redeemed, 2 redeemed, 3 cancelled. */
export function voucherStatusOf({ status, voucher }: MallOrder) {
  if (!voucher) return undefined;
  // Redemption is checked before cancellation, so a redeemed voucher stays 2 whatever the order's
  // status is.
  if (voucher.redeemedAt) return 2;
  return status === 'cancelled' ? 3 : 1;
}

/**
 * The bill includes the freight: with a bill of 8100 and a freight of 600, totalAmount is 7500 and
 * payAmount 8100. The order number joins the digits of createdAt to the last four of the id, so
 * "2027-01-08 09:30:00" and 120345 give 202701080930000345.
 */
export function toRow(order: MallOrder) {
  const { id, createdAt, goods, bill, freight } = order;
  return {
    orderId: id,
    orderNo: createdAt.replace(/\D/g, '') + String(id).slice(-4),
    merchantId: goods.store.id,
    shopName: goods.store.name,
    shopAvatar: `stores/${goods.store.id}.svg`,
    createdAt,
    status: STATUS_CODES[order.status],
    statusText: statusTextOf(order),
    payExpireAt: dateTimeText(order.payExpireAt),
    productType: goods.kind,
    actions: actionsOf(order),
    totalAmount: bill.amount - freight,
    freightAmount: freight,
    payAmount: bill.amount,
    product: { ...order.product, quantity: order.quantity },
  };
}

const VOUCHER_TEXTS = { 1: '待核销', 2: '已核销，券码失效', 3: '已退款，券码失效' };

export function toDetail(order: MallOrder) {
  const { goods, handover, remark, cancelReason, logistics, voucher, afterSale } = order;
  const voucherStatus = voucherStatusOf(order);
  // Later spreads win over earlier ones, so the voucher's status is the number from
  // voucherStatusOf. Spreading false adds nothing, which keeps the two rules out of the answer for
  // goods that are not of the school kind.
  return {
    ...toRow(order),
    ...handover,
    remark,
    cancelReason,
    logistics,
    ...(goods.kind === 'school' && { usageRule: goods.usageRule, refundRule: goods.refundRule }),
    voucher: voucherStatus && {
      ...voucher,
      status: voucherStatus,
      statusText: VOUCHER_TEXTS[voucherStatus],
    },
    afterSale: afterSale && {
      afterSaleId: afterSale.id,
      typeText: afterSale.type === 1 ? '仅退款' : '退货退款',
      statusText: afterSaleText(order),
      reason: afterSale.reason,
      refundAmount: order.bill.amount,
      merchantReply: afterSale.merchantReply,
    },
  };
}

/**
 * Reads the order's status, not a state of the case itself. An order that has a case but is
 * neither cancelled nor in afterSale has had its request turned down.
 */
function afterSaleText({ status, afterSale }: MallOrder) {
  if (status === 'cancelled') return '已退款';
  if (status !== 'afterSale') return '商家未同意';
  return afterSale?.isWithPlatform ? '平台介入中' : '等待商家处理';
}

/** Only where it says more than the status. */
function statusTextOf(order: MallOrder) {
  const { status, handover, voucher, afterSale } = order;
  if (status === 'paid' && handover.deliveryType === 2) return voucher ? '待核销' : '待自提';
  if (status === 'completed') return voucher && '已核销';
  // An order cancelled without an after-sale case gets no text, since there was no refund to speak
  // of.
  if (status === 'cancelled') return afterSale && '已退款';
  return status === 'afterSale' ? afterSaleText(order) : undefined;
}

/** Without a list the app offers what is usual for the status. */
function actionsOf({ status, voucher, afterSale }: MallOrder) {
  if (status === 'unpaid') return ['cancel', 'pay'];
  if (status === 'paid' && voucher) return ['viewVoucher', 'applyRefund'];
  if (status === 'completed' && voucher) return ['reorder'];
  // Once the platform is involved, the list leaves only reorder. While the shop has yet to answer,
  // the result is undefined and the app's usual actions apply.
  if (status === 'afterSale' && afterSale?.isWithPlatform) return ['reorder'];
  return undefined;
}
