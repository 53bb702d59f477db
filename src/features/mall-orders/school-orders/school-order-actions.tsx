/*
 * Draws the footer of a course order's page. The status derived from the order picks a row of
 * buttons, and each button's action name looks up its handler in a table. Contact, payment and
 * reordering start directly, whereas cancelling and refunding only put a question, which the
 * dialog then shows and carries out. Payment and dialog both receive awaitChange, so the page can
 * cover the order until the outcome shows.
 */
import { buyAgain } from '@/features/mall-orders/buy-again';
import { useOrderQuestion } from '@/features/mall-orders/dialogs/use-order-question';
import { CommerceActionFooter } from '@/features/mall-orders/order-page/commerce-action-footer';
import { contactShop } from '@/features/mall-orders/order-page/contact-shop';
import { useIsGone } from '@/hooks/use-is-gone';
import type { MallOrderDetail } from '@/services/api/mall-order';
import type { FooterAction } from '@/ui/order-page/footer-bar';
import { confirmPaySchoolOrder } from './pay-school-order';
import { mapSchoolOrderStatus, type SchoolOrderStatus } from './school-order';
import { SchoolOrderDialog, type SchoolOrderQuestion } from './school-order-dialog';

interface SchoolOrderActionsProps {
  detail: MallOrderDetail;
  /** Covers the order until it shows what was done. */
  awaitChange: () => Promise<void>;
}

/** What can be done with the order, and the dialogs that ask before. */
export function SchoolOrderActions({ detail, awaitChange }: SchoolOrderActionsProps) {
  // The hook takes a list of orders, as the order list hands it many, so the single order is
  // wrapped.
  const { question, ask, close } = useOrderQuestion<SchoolOrderQuestion>([detail]);
  const isGone = useIsGone();
  const run: Record<Action, () => void> = {
    contact: () => contactShop(detail.merchantId),
    cancel: () => ask({ about: 'cancel', order: detail }),
    // The check is passed as a function, so it is answered when the payment asks and not when the
    // button was pressed.
    pay: () => confirmPaySchoolOrder(detail, () => !isGone(), awaitChange),
    refund: () => ask({ about: 'refund', order: detail }),
    reorder: () => buyAgain(detail.product.productId, 'school'),
  };
  return (
    <>
      <CommerceActionFooter
        actions={BUTTONS[mapSchoolOrderStatus(detail)].map(([action, label, variant]) => ({
          label,
          variant,
          onPress: run[action],
        }))}
        merchantId={detail.merchantId}
      />
      {question && <SchoolOrderDialog {...question} onClose={close} onDone={awaitChange} />}
    </>
  );
}

type Action = 'contact' | 'cancel' | 'pay' | 'refund' | 'reorder';
type Button = [action: Action, label: string, variant: FooterAction['variant']];

const CONTACT: Button = ['contact', '联系商家', 'outline'];

/**
 * Buttons reach the footer in this order. The table stands below the component because it is read
 * only when that renders, after the module has loaded.
 */
const BUTTONS: Record<SchoolOrderStatus, Button[]> = {
  pending_payment: [CONTACT, ['cancel', '取消订单', 'outline'], ['pay', '去支付', 'solid']],
  pending_verification: [
    CONTACT,
    ['refund', '申请退款', 'outline'],
    ['reorder', '再来一单', 'solid'],
  ],
  verified: [CONTACT, ['reorder', '再来一单', 'solid']],
  cancelled: [['reorder', '重新下单', 'solid']],
};
