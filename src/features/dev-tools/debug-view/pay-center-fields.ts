/*
 * Defines the pay centre form's choices, its starting values and the step from typed fields to an
 * order request. Texts stay as typed while the form is edited and are converted once, in
 * `toOrderRequest`; checking the user id and amount is left to its caller.
 */
import { PAY_CENTER_BIZ_TYPE_DRONE_ORDER, PAY_CENTER_BIZ_TYPE_MALL_ORDER } from '@/services/pay';
import type { PayChannelId } from './pay-channels';

export const BIZ_TYPES = [
  { value: PAY_CENTER_BIZ_TYPE_DRONE_ORDER, label: '1 (无人机订单)' },
  { value: PAY_CENTER_BIZ_TYPE_MALL_ORDER, label: '2 (商城订单)' },
];

export const PAY_TYPES = [
  { value: 'app', label: 'app (APP支付)' },
  { value: 'h5', label: 'h5 (H5支付)' },
] as const;

const DEFAULT_SUBJECT = 'Debug 支付测试';

export interface PayCenterFields {
  bizType: number;
  bizId: string;
  channel: PayChannelId;
  payType: (typeof PAY_TYPES)[number]['value'];
  /** Fen, as typed. */
  amount: string;
  subject: string;
  clientIp: string;
}

export const START_FIELDS: PayCenterFields = {
  bizType: PAY_CENTER_BIZ_TYPE_DRONE_ORDER,
  bizId: '99',
  channel: 'ali',
  payType: 'app',
  amount: '1',
  subject: DEFAULT_SUBJECT,
  clientIp: '192.168.1.1',
};

/** What the pay centre is asked for; the amount may be unusable. */
export function toOrderRequest(fields: PayCenterFields, userId: string) {
  // A blank IP becomes undefined, so it drops out of the JSON sent. A blank subject gets the
  // default, while `bizId` is passed on with any spaces it has.
  const clientIp = fields.clientIp.trim();
  return {
    ...fields,
    userId,
    amount: Number(fields.amount),
    subject: fields.subject.trim() || DEFAULT_SUBJECT,
    clientIp: clientIp || undefined,
  };
}
