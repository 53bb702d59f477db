/*
 * Shows the order number, which can be copied, and the times of creation and redemption as far as
 * the order has them.
 */
import {
  CopyableInfoRow,
  copyableRowsCard,
} from '@/features/mall-orders/order-page/copyable-info-row';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import { useCopyText } from '@/features/mall-orders/order-page/use-copy-text';
import type { MallOrderDetail } from '@/services/api/mall-order';

export function OrderInfoCard({ detail }: { detail: MallOrderDetail }) {
  // An empty or missing `orderNo` gives way to `orderId`, so the first row is drawn in any case.
  const { orderId, orderNo, createdAt, voucher } = detail;
  const { copy, isCopied } = useCopyText();
  return (
    <OrderSection style={copyableRowsCard} title="订单信息">
      <CopyableInfoRow
        copied={isCopied()}
        label="订单号："
        onCopy={copy}
        value={orderNo || orderId}
      />
      {createdAt && <CopyableInfoRow label="创建时间：" value={createdAt} />}
      {voucher?.redeemedAt && <CopyableInfoRow label="核销时间：" value={voucher.redeemedAt} />}
    </OrderSection>
  );
}
