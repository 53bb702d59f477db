import { dateTimeText } from '../date-time-text';
import { type Goods, pictureKeys } from '../goods/goods';
import type { Bill } from '../payments';
import type { Account } from '../people';
import type { World } from '../world';
import { deliveryOf } from './delivery';

/** How the goods reach their buyer: sent to an address, or fetched at the shop. */
export type Handover =
  | { deliveryType: 1; receiverPhone: string; receiverAddress: string }
  | {
      deliveryType: 2;
      pickupPhone: string;
      /** A day, or two with "~" between them; courses have none. */
      pickupTimeValue?: string;
    };

export interface MallOrderRequest {
  buyer: Account;
  goods: Goods;
  quantity: number;
  handover: Handover;
  remark: string;
}

export interface MallOrder extends MallOrderRequest {
  id: bigint;
  createdAt: string;
  /** Unpaid until then, it ends. */
  payExpireAt: Date;
  status: 'unpaid' | 'paid' | 'shipped' | 'completed' | 'cancelled' | 'afterSale';
  /** Goods change later: the order keeps what they were. */
  product: ReturnType<typeof toProduct>;
  /** In fen, and part of the bill. */
  freight: number;
  bill: Bill;
  cancelReason?: string;
  logistics?: {
    expressCompany: string;
    expressNo: string;
    shippedAt: string;
    receivedAt?: string;
  };
  /** Of a paid course. */
  voucher?: { voucherCode: string; redeemedAt?: string };
  /** The last one, if there was any. */
  afterSale?: AfterSale;
}

export interface AfterSale {
  id: bigint;
  /** 1 asks for the money alone, 2 gives the goods back for it. */
  type: 1 | 2;
  reason: string;
  /** Where the order was, and is again if the shop refuses. */
  from: MallOrder['status'];
  isWithPlatform?: boolean;
  merchantReply?: string;
}

export const toProduct = (goods: Goods) => ({
  productId: goods.id,
  productTitle: goods.title,
  productImage: pictureKeys(goods).card,
  unitPrice: goods.price,
});

const PAY_WITHIN_MS = 30 * 60_000;

export function placeOrder(
  { mallOrders, nextId, payments }: World,
  request: MallOrderRequest,
  createdAt = new Date(),
  payWithinMs = PAY_WITHIN_MS,
): MallOrder {
  const { buyer: payer, goods, quantity, handover } = request;
  const id = nextId('mall orders');
  const freight = handover.deliveryType === 1 ? deliveryOf(goods).freight : 0;
  const order: MallOrder = {
    ...request,
    id,
    createdAt: dateTimeText(createdAt),
    payExpireAt: new Date(createdAt.getTime() + payWithinMs),
    status: 'unpaid',
    product: toProduct(goods),
    freight,
    bill: {
      bizType: 2,
      bizId: String(id),
      payer,
      title: goods.title,
      amount: goods.price * quantity + freight,
      state: 'unpaid',
    },
  };
  payments.bills.push(order.bill);
  mallOrders.push(order);
  return order;
}
