/*
 * Sums up what the buyer is about to pay: the goods, the freight and the total. All of it comes
 * from the order form, which works in fen, and is formatted only when drawn. The total follows the
 * chosen quantity, so the card changes with it without a new preview.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AlipayRow } from '@/features/mall-orders/alipay-row';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import { DELIVERY } from '@/services/api/mall-order';
import { formatAmountYuan } from '@/ui/formats';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import type { OrderForm } from './use-order-form';

export function SettlementCard({ form }: { form: OrderForm }) {
  // Without a preview both this and `totalAmount` are 0, so the rows read zero. The goods' sum is
  // the total less the freight: three pieces at 500 fen with 800 of freight make 2300, and the
  // first row shows 1500.
  const freight = form.previewData?.freightAmount ?? 0;
  return (
    <OrderSection style={styles.card} title="结算信息">
      <SummaryRow label={`商品金额 · ${form.quantity}件`} value={form.totalAmount - freight} />
      <SummaryRow
        label={form.deliveryType === DELIVERY.toAddress ? '配送费' : '服务费'}
        value={freight}
      />
      <View style={styles.total}>
        <Text style={styles.totalLabel}>合计</Text>
        <Text style={styles.sum}>{formatAmountYuan(form.totalAmount)}</Text>
      </View>
      <AlipayRow hint="安全支付" />
    </OrderSection>
  );
}

const SummaryRow = ({ label, value }: { label: string; value: number }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{formatAmountYuan(value)}</Text>
  </View>
);

/**
 * Digits of equal width keep the sums from jittering when the quantity changes.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.sm, padding: layout.cardPadding },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  label: { ...pageText.secondary, flexShrink: 1 },
  value: { ...pageText.label, fontVariant: ['tabular-nums'] },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: firstLevelTheme.border,
  },
  totalLabel: { ...pageText.label, fontWeight: '600' },
  sum: {
    color: firstLevelTheme.danger,
    fontSize: 18,
    fontWeight: '700',
    lineHeight: 24,
    fontVariant: ['tabular-nums'],
  },
});
