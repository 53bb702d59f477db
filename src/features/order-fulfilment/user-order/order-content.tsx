/*
 * Lays out a loaded order for its user: the scrolling sections, the footer with its actions, and
 * the dialogs that these actions open. The bill hook supplies the bill section, the batch buttons
 * and the bill dialogs from one state, so they agree on what can be confirmed or paid. Whether the
 * evaluation is open is held by the parent, while whether it may be given is worked out here.
 */
import { useRef } from 'react';
import { confirmCancelOrder } from '@/features/order-fulfilment/confirm-cancel-order';
import { OrderEvaluationDialog } from '@/features/order-fulfilment/evaluation/order-evaluation-dialog';
import { OrderContract } from '@/features/order-fulfilment/order-contract';
import { normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { useOrderPageInsets } from '@/ui/order-page/order-page-insets';
import { OrderScrollView } from '@/ui/order-page/order-scroll-view';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { BillDialogs } from './bills/bill-dialogs';
import { BillSection } from './bills/bill-section';
import { useOrderBillActions } from './bills/use-order-bill-actions';
import { evaluateOnce, mayEvaluate } from './evaluate-once';
import { OrderFooter } from './order-footer';
import { OrderSections } from './order-sections';

interface OrderContentProps {
  detail: DroneOrderDetail;
  /** Completes with `false` when it fails. */
  refreshDetail: () => Promise<boolean>;
  /** Gets the order as the server has it. */
  showOrder: (order: DroneOrderDetail) => void;
  /** The evaluation is open. */
  evaluating: boolean;
  /**
   * Belongs to the parent because a load can ask for the evaluation too, not only the footer
   * button.
   */
  setEvaluating: (evaluating: boolean) => void;
}

export function OrderContent({
  detail,
  refreshDetail,
  showOrder,
  evaluating,
  setEvaluating,
}: OrderContentProps) {
  const contract = useRef<SmartModalHandle>(null);
  const { safeBottom } = useOrderPageInsets();
  // An order without an id gets an empty one, which makes the cancel button do nothing.
  const { orderId = '' } = detail;
  // Read anew when the page renders: an accepted evaluation is remembered first and
  // setEvaluating(false) follows, so the next render finds this false even if the detail is still
  // the old one.
  const canEvaluate = mayEvaluate(detail);
  const bills = useOrderBillActions({
    orderId,
    stages: detail.stage,
    showOrder,
  });

  // The evaluation dialog needs both flags, so it also goes away when a newer detail shows that
  // the order can't be evaluated any more.
  return (
    <>
      <OrderScrollView onRefresh={refreshDetail}>
        <OrderSections
          bills={
            <BillSection
              busyStages={bills.busyStages}
              onOpenConfirmStage={bills.openConfirmStage}
              onPayStage={bills.payStage}
              stages={detail.stage ?? []}
            />
          }
          detail={detail}
          onOpenContract={() => contract.current?.open()}
        />
      </OrderScrollView>
      <OrderFooter
        bottomInset={safeBottom}
        canEvaluate={canEvaluate}
        onBatchConfirm={bills.openBatchConfirm}
        onBatchPay={bills.batchPay}
        onCancelOrder={() => orderId && confirmCancelOrder(orderId)}
        onEvaluate={() => setEvaluating(true)}
        showBatchConfirm={bills.confirmableStages.length > 0}
        showBatchPay={bills.payableStages.length > 0}
        uiStatus={normalizeOrderStatus(detail.status)}
      />
      <BillDialogs bills={bills} />
      <OrderEvaluationDialog
        onClose={() => setEvaluating(false)}
        onSubmit={(evaluation) =>
          evaluateOnce({ orderId, ...evaluation }, () => setEvaluating(false))
        }
        pilot={detail.pilot}
        visible={evaluating && canEvaluate}
      />
      <OrderContract detail={detail} ref={contract} role="user" />
    </>
  );
}
