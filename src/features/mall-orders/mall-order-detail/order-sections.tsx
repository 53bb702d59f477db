/*
 * Turns a loaded order into the cards of its detail page, from the status at the top down to the
 * order number. What the order holds decides which cards appear: a voucher or after-sale data
 * brings its own, and the delivery type chooses between address and pickup. A submitted payment
 * overrules the status for the hint and the countdown, because the server may not have heard of it
 * yet. The order is only read here; the one state is the mark of what was copied.
 */
import { StyleSheet, Text, View } from 'react-native';
import {
  CopyableInfoRow,
  copyableRowsCard,
} from '@/features/mall-orders/order-page/copyable-info-row';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import { StatusCard } from '@/features/mall-orders/order-page/status-card';
import { useCopyText } from '@/features/mall-orders/order-page/use-copy-text';
import { STATUS_HINT, STATUS_LABEL } from '@/features/mall-orders/order-status';
import { SUBMITTED_TEXT } from '@/features/mall-orders/pay-mall-order';
import { DELIVERY, MALL_ORDER_STATUS, type MallOrderDetail } from '@/services/api/mall-order';
import { commerce } from '@/ui/commerce';
import { formatAmountYuan, spellOut } from '@/ui/formats';
import { pageText } from '@/ui/text-styles';
import { InfoRows } from './info-rows';
import { OrderedProduct } from './ordered-product';

interface OrderSectionsProps {
  detail: MallOrderDetail;
  /** It was paid, though its status doesn't tell yet. */
  awaitsNotice: boolean;
}

export function OrderSections({ detail, awaitsNotice }: OrderSectionsProps) {
  const { status, voucher, logistics, afterSale } = detail;
  // Both copyable rows share this state, so the key asked of isCopied must equal the row's
  // copyKey: 'logistics' for the parcel, 'orderId' for the order.
  const { copy, isCopied } = useCopyText();
  // Turns false once a payment is submitted, even while the status still reads pending. The
  // countdown then goes, and nobody is urged to pay a second time.
  const isPayable = status === MALL_ORDER_STATUS.PENDING_PAYMENT && !awaitsNotice;
  // Lets the reason given for a cancel take the place of the usual hint; without one the order
  // reads the text for its status.
  const isCancelled = status === MALL_ORDER_STATUS.CANCELLED;
  // Logistics alone aren't enough: an order with status 20 may already have an express number, yet
  // gets no shipping card. With status 30 or 40 the same data is shown.
  const wasShipped =
    status === MALL_ORDER_STATUS.PENDING_RECEIVE || status === MALL_ORDER_STATUS.COMPLETED;

  // The hint is the first text found: submitted payment, cancel reason, hint for the status,
  // general line. Status 40 has no hint of its own, so it reads 订单状态已更新. The title likewise
  // prefers the server's statusText to the label kept here. A voucher code turns muted once the
  // voucher's status is above 1.
  return (
    <>
      <StatusCard
        hint={
          (awaitsNotice && SUBMITTED_TEXT) ||
          (isCancelled && detail.cancelReason) ||
          STATUS_HINT[status] ||
          '订单状态已更新'
        }
        payExpireAt={isPayable ? detail.payExpireAt : undefined}
        status={status}
        title={detail.statusText || STATUS_LABEL[status] || ''}
      />
      <OrderSection style={styles.apart} title="商品信息">
        <OrderedProduct product={detail.product} shopName={detail.shopName} />
        {detail.remark && <InfoRows rows={{ 订单备注: detail.remark }} />}
      </OrderSection>
      {voucher && (
        <OrderSection style={styles.voucher} title="核销凭证">
          <Text style={pageText.footnote}>{voucher.statusText}</Text>
          <Text
            aria-label={spellOut(voucher.voucherCode)}
            selectable
            style={[styles.code, voucher.status > 1 && styles.spentCode]}
          >
            {voucher.voucherCode}
          </Text>
          {[detail.usageRule, detail.refundRule].map(
            (rule) =>
              rule && (
                <Text key={rule} style={styles.rule}>
                  {rule}
                </Text>
              ),
          )}
        </OrderSection>
      )}
      <Handover detail={detail} />
      <Costs detail={detail} />
      {wasShipped && logistics && (
        <OrderSection style={copyableRowsCard} title="物流信息">
          <CopyableInfoRow label="快递公司：" value={logistics.expressCompany} />
          <CopyableInfoRow
            copied={isCopied('logistics')}
            copyKey="logistics"
            label="物流单号："
            onCopy={copy}
            value={logistics.expressNo}
          />
          {logistics.shippedAt && (
            <CopyableInfoRow label="发货时间：" value={logistics.shippedAt} />
          )}
          {logistics.receivedAt && (
            <CopyableInfoRow label="签收时间：" value={logistics.receivedAt} />
          )}
        </OrderSection>
      )}
      {afterSale && (
        <OrderSection title="售后进度">
          <InfoRows
            rows={{
              售后类型: afterSale.typeText,
              当前进度: afterSale.statusText,
              申请原因: afterSale.reason,
              退款金额: formatAmountYuan(afterSale.refundAmount),
              商家回复: afterSale.merchantReply,
            }}
          />
        </OrderSection>
      )}
      <OrderSection style={copyableRowsCard} title="订单信息">
        <CopyableInfoRow
          copied={isCopied('orderId')}
          copyKey="orderId"
          label="订单编号："
          onCopy={copy}
          value={detail.orderNo || detail.orderId}
        />
        <CopyableInfoRow label="创建时间：" value={detail.createdAt} />
      </OrderSection>
    </>
  );
}

/** Where the goods go, or where they are fetched or the course is held. */
function Handover({ detail }: { detail: MallOrderDetail }) {
  // InfoRows drops rows without a value, so '-' keeps the phone and the address in sight when they
  // are missing.
  if (detail.deliveryType === DELIVERY.toAddress) {
    return (
      <OrderSection title="收货信息">
        <InfoRows
          rows={{
            联系电话: detail.receiverPhone || '-',
            收货地址: detail.receiverAddress || '-',
          }}
        />
      </OrderSection>
    );
  }
  // Whatever isn't delivered to an address ends up here, a missing deliveryType included. The
  // phone keeps its row by '-', while a time that is missing or only blanks loses its row.
  return (
    <OrderSection title="履约信息">
      <InfoRows
        rows={{
          履约方式: '到店自提 / 到店服务',
          预留电话: detail.pickupPhone || '-',
          到店时间: detail.pickupTimeValue?.trim(),
        }}
      />
    </OrderSection>
  );
}

/**
 * The total is the server's payAmount and isn't added up here, so it may differ from the rows
 * above it. For six pieces at 9,600 with 600 freight they read ¥576.00 and ¥6.00, and the total
 * ¥582.00. It stands outside InfoRows because it has a line above it and larger figures.
 */
function Costs({ detail }: { detail: MallOrderDetail }) {
  return (
    <OrderSection style={styles.apart} title="价格明细">
      <InfoRows
        rows={{
          [`商品金额 · ${detail.product.quantity}件`]: formatAmountYuan(detail.totalAmount),
          运费: formatAmountYuan(detail.freightAmount),
        }}
      />
      <View style={styles.total}>
        <Text style={styles.totalLabel}>合计</Text>
        <Text style={styles.sum}>{formatAmountYuan(detail.payAmount)}</Text>
      </View>
    </OrderSection>
  );
}

/**
 * The shared text styles are spread first, so the sizes after them win. In the same way spentCode
 * follows code where both are used, and its colour takes over.
 */
const styles = StyleSheet.create({
  apart: { gap: 12 },
  voucher: { alignItems: 'center', gap: 4 },
  code: {
    ...pageText.display,
    fontSize: 25,
    lineHeight: 34,
    letterSpacing: 2,
    textAlign: 'center',
  },
  spentCode: { color: commerce.textMuted },
  rule: { ...pageText.footnote, fontSize: 11, lineHeight: 16, textAlign: 'center' },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: commerce.border,
  },
  totalLabel: { ...pageText.label, fontWeight: '600' },
  sum: { ...pageText.label, fontSize: 17, lineHeight: 24, fontWeight: '700' },
});
