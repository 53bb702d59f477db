/*
 * Works out the buttons under a user's order. The candidates are built first, each null when its
 * handler or its flag is missing; the status then picks a row of them, and the nulls are dropped.
 */
import { openPage } from '@/core/navigation/open-page';
import { userRoutes } from '@/core/navigation/routes';
import type { OrderUiStatus } from '@/features/order-fulfilment/order-status';
import type { FooterAction } from '@/ui/order-page/footer-bar';

export interface FooterButtonOptions {
  uiStatus: OrderUiStatus;
  /** A button without its handler is left out. */
  onCancelOrder?: () => void;
  onEvaluate?: () => void;
  onBatchConfirm?: () => void;
  onBatchPay?: () => void;
  canEvaluate?: boolean;
  showBatchConfirm?: boolean;
  showBatchPay?: boolean;
}

/** What the user can do with an order, from left to right. */
export function getFooterButtons(options: FooterButtonOptions): FooterAction[] {
  const { canEvaluate, showBatchConfirm, showBatchPay } = options;
  const cancel = button('取消订单', 'outline', options.onCancelOrder);
  // An unset flag makes the whole expression falsy, which button() turns into null.
  const confirmAll = button('批量确认订单', 'outline', showBatchConfirm && options.onBatchConfirm);
  const payAll = button('合并支付', 'solid', showBatchPay && options.onBatchPay);
  const evaluate = button('去评价', 'solid', canEvaluate && options.onEvaluate);
  // Brings its own handler, so a timed-out or cancelled order has it even when no callbacks are
  // passed.
  const orderAgain = button('重新下单', 'solid', () => openPage(userRoutes.createOrder));

  // Being a Record of the status type, the table fails to compile when a new status has no row.
  const buttons: Record<OrderUiStatus, (FooterAction | null)[]> = {
    pending: [cancel],
    accepted: [cancel],
    working: [confirmAll, payAll],
    work_done: [payAll],
    finished: [evaluate],
    timeout: [orderAgain],
    cancelled: [orderAgain],
  };
  return buttons[options.uiStatus].filter((action) => action !== null);
}

function button(
  label: string,
  variant: FooterAction['variant'],
  onPress: FooterAction['onPress'] | false | undefined,
): FooterAction | null {
  return onPress ? { label, variant, onPress } : null;
}
