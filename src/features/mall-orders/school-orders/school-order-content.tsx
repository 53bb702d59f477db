/*
 * Lays out a course order with its sections in a scroll view and the actions in a footer below.
 * One flag, made from the status and awaitsNotice, tells banner and coupon alike that a payment is
 * still to be confirmed. The footer's callbacks contact the shop, pay, reorder or open a question.
 * The payment and the dialog are both given onChanged, through which the owner of the order learns
 * that something was done.
 */
import { useState } from 'react';
import { askUnlessPaying } from '@/features/mall-orders/change-order';
import { contactShop } from '@/features/mall-orders/contact-shop';
import { CommerceActionFooter } from '@/features/mall-orders/order-page/commerce-action-footer';
import { CopyableInfoRow } from '@/features/mall-orders/order-page/copyable-info-row';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import { useCopyText } from '@/features/mall-orders/use-copy-text';
import { openUnlessRunning } from '@/hooks/run-once-for';
import { useOrderPageInsets } from '@/ui/order-page/order-page-insets';
import { OrderScrollView } from '@/ui/order-page/order-scroll-view';
import { CouponSection } from './coupon-section';
import { getSchoolDetailFooterActions } from './footer-actions';
import { ProductCard } from './product-card';
import { RulesCard } from './rules-card';
import type { SchoolOrderDetail } from './school-order';
import { confirmPaySchoolOrder, reorderCourse } from './school-order-actions';
import { SchoolOrderDialog } from './school-order-dialog';
import { StatusBanner } from './status-banner';

interface SchoolOrderContentProps {
  detail: SchoolOrderDetail;
  /** It was paid, though its status may not tell yet. */
  awaitsNotice: boolean;
  /** Completes with `false` when it fails. */
  onRefresh: () => Promise<boolean>;
  /** Something was done whose outcome doesn't show yet. */
  onChanged: () => void;
}

export function SchoolOrderContent({
  detail,
  awaitsNotice,
  onRefresh,
  onChanged,
}: SchoolOrderContentProps) {
  const { safeBottom } = useOrderPageInsets();
  const { copy, isCopied } = useCopyText();
  // One value names the open question and undefined means none, so cancelling and refunding can't
  // be asked about at the same time.
  const [dialog, setDialog] = useState<'cancel' | 'refund'>();
  // The id is the key for the guards and the dialog. The row shown to the buyer prefers orderNo
  // and falls back to the id when that is empty.
  const { orderId, orderNo, merchantId, status, createdAt, verifiedAt } = detail;
  // Both conditions count: once the status has moved on from pending_payment, an awaitsNotice that
  // is still true has no effect here.
  const isPaymentAwaited = status === 'pending_payment' && awaitsNotice;
  // Shared by the list of actions and the footer's own contact entry, so both reach the same
  // merchant.
  const onContact = () => contactShop(merchantId);

  return (
    <>
      <OrderScrollView onRefresh={onRefresh}>
        <StatusBanner detail={detail} isPaymentAwaited={isPaymentAwaited} />
        <CouponSection detail={detail} isPaymentAwaited={isPaymentAwaited} />
        <ProductCard detail={detail} />
        <RulesCard detail={detail} />
        <OrderSection title="订单信息">
          <CopyableInfoRow
            copied={isCopied('orderId')}
            copyKey="orderId"
            label="订单号："
            onCopy={copy}
            value={orderNo || orderId}
          />
          {createdAt && <CopyableInfoRow label="创建时间：" value={createdAt} />}
          {verifiedAt && <CopyableInfoRow label="核销时间：" value={verifiedAt} />}
        </OrderSection>
      </OrderScrollView>
      <CommerceActionFooter
        actions={getSchoolDetailFooterActions(status, {
          onContact,
          // The dialog is opened by the callback and not by the press, so the guard, keyed by the
          // order's id, decides whether the question appears.
          onCancel: () => askUnlessPaying(orderId, () => setDialog('cancel')),
          // The callback is handed on and not called here, because the press only starts the
          // payment.
          onPay: () => confirmPaySchoolOrder(detail, onChanged),
          // A refund goes through another guard than cancelling, though it too is keyed by the
          // order's id.
          onRefund: () => openUnlessRunning(orderId, () => setDialog('refund')),
          onReorder: () => reorderCourse(detail.productId),
        })}
        bottomInset={safeBottom}
        onContact={onContact}
      />
      {dialog && (
        <SchoolOrderDialog
          kind={dialog}
          onClose={() => setDialog(undefined)}
          onDone={onChanged}
          orderId={orderId}
          status={status}
        />
      )}
    </>
  );
}
