/*
 * Turns the status of a course order into the buttons of its footer, by looking up a table and
 * binding each entry to the caller's handler.
 */
import type { FooterAction } from '@/ui/order-page/footer-bar';
import type { SchoolOrderStatus } from './school-order';

type Handler = 'onContact' | 'onCancel' | 'onPay' | 'onRefund' | 'onReorder';
type Button = [handler: Handler, label: string, variant: FooterAction['variant']];

const CONTACT: Button = ['onContact', '联系商家', 'outline'];

/**
 * Keyed by every status, so a new one doesn't compile until it has its buttons. They keep this
 * order in the result.
 */
const BUTTONS: Record<SchoolOrderStatus, Button[]> = {
  pending_payment: [CONTACT, ['onCancel', '取消订单', 'outline'], ['onPay', '去支付', 'solid']],
  pending_verification: [
    CONTACT,
    ['onRefund', '申请退款', 'outline'],
    ['onReorder', '再来一单', 'solid'],
  ],
  verified: [CONTACT, ['onReorder', '再来一单', 'solid']],
  cancelled: [['onReorder', '重新下单', 'solid']],
};

/**
 * All handlers are required, even those the status doesn't use.
 */
export const getSchoolDetailFooterActions = (
  status: SchoolOrderStatus,
  handlers: Record<Handler, () => void>,
): FooterAction[] =>
  BUTTONS[status].map(([handler, label, variant]) => ({
    label,
    variant,
    onPress: handlers[handler],
  }));
