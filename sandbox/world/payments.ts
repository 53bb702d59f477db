import { randomBytes, randomInt } from 'node:crypto';
import { setTimeout } from 'node:timers';
import type { Account } from './people';

/** Money that somebody owes. What it is owed for keeps the bill and reads its state. */
export interface Bill {
  /** 1 for a stage of a drone order, 2 for a mall order. */
  bizType: number;
  /** The id of that stage or order. */
  bizId: string;
  payer: Account;
  title: string;
  /** In fen. */
  amount: number;
  /**
   * "confirming": the money has left, but the payment's notice hasn't come yet.
   * "closed": nobody owes it any more.
   */
  state: 'unpaid' | 'confirming' | 'paid' | 'closed';
}

export type Channel = 'wechat' | 'alipay';

/** One try to pay a bill. */
export interface PayOrder {
  outTradeNo: string;
  /** The name of this try at WeChat. */
  prepayId: string;
  channel: Channel;
  bill: Bill;
}

const FIRST_BILLS = [
  [1, '水稻飞防 86 亩', 68_800],
  [2, '植保无人机智能电池 1 块', 259_900],
] as const;

/** What people owe, and the payments that are on their way. */
export class Payments {
  /** How long a payment's notice takes to the backend. */
  noticeDelayMs = 2000;

  /** Whatever can be paid adds its bill here. */
  readonly bills: Bill[];
  private readonly orders: PayOrder[] = [];
  private readonly paidListeners: ((bill: Bill) => void)[] = [];

  constructor(payer: Account) {
    this.bills = FIRST_BILLS.map(([bizType, title, amount]) => ({
      bizType,
      bizId: '99',
      payer,
      title,
      amount,
      state: 'unpaid',
    }));
  }

  findBill(bizType: number, bizId: string): Bill | undefined {
    return this.bills.find((bill) => bill.bizType === bizType && bill.bizId === bizId);
  }

  openOrder(channel: Channel, bill: Bill): PayOrder {
    const order = {
      outTradeNo: `HY${Date.now()}${randomInt(100_000, 1_000_000)}`,
      prepayId: `wx${randomBytes(17).toString('hex')}`,
      channel,
      bill,
    };
    this.orders.push(order);
    return order;
  }

  findOrder(name: 'outTradeNo' | 'prepayId', value: unknown): PayOrder | undefined {
    return this.orders.find((order) => order[name] === value);
  }

  /** Tells of each bill once the backend has the notice. */
  onPaid(tell: (bill: Bill) => void) {
    this.paidListeners.push(tell);
  }

  /** The payment app has taken the money; its notice tells the backend some moments later. */
  take({ bill }: PayOrder) {
    bill.state = 'confirming';
    setTimeout(() => {
      bill.state = 'paid';
      for (const tell of this.paidListeners) tell(bill);
    }, this.noticeDelayMs).unref();
  }
}
