/*
 * Shows the rules for use and refund and the reserved phone number of a course order, with a
 * standard text where the order has none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import type { MallOrderDetail } from '@/services/api/mall-order';
import { commerce } from '@/ui/commerce';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

/** What the school has laid down, and where it reaches the buyer. */
export function RulesCard({ detail }: { detail: MallOrderDetail }) {
  // `||` below also replaces empty strings, which `??` would let through as a blank row.
  const { usageRule, refundRule, pickupPhone } = detail;
  return (
    <OrderSection style={styles.card}>
      <Rule label="使用规则" text={usageRule || '下单后在订单详情查看券码到店核销'} />
      <Rule label="退款规则" text={refundRule || '未核销随时可退'} />
      <View style={styles.divider} />
      <Rule label="预留电话" text={pickupPhone || '-'} />
    </OrderSection>
  );
}

/**
 * The label keeps its width, and the text takes the rest and wraps within it.
 */
const Rule = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.rule}>
    <Text style={pageText.caption}>{label}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * `hairlineWidth` is the thinnest line the platform draws, so the divider differs with the
 * screen's density.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.xs },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: commerce.footerBorder },
  rule: { flexDirection: 'row', gap: spacing.md },
  text: { ...pageText.caption, flex: 1, color: commerce.text },
});
