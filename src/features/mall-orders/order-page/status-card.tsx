import { StyleSheet, Text, View } from 'react-native';
import { CountdownText } from '@/features/mall-orders/countdown-text';
import { commerce } from '@/ui/commerce';
import { pageText } from '@/ui/text-styles';
import { OrderSection } from './order-section';

interface StatusCardProps {
  /** One of `MALL_ORDER_STATUS`, which gives the colour. */
  status: number;
  title: string;
  hint: string;
  /** By when the order has to be paid; shown in place of the hint. */
  payExpireAt?: string;
}

/** How far an order is, at the top of its page. */
export function StatusCard({ status, title, hint, payExpireAt }: StatusCardProps) {
  const color = COLORS[status] ?? commerce.textSecondary;
  return (
    <OrderSection style={styles.card}>
      <View style={[styles.marker, { backgroundColor: color }]} />
      <View style={styles.texts}>
        <Text role="heading" style={[styles.title, { color }]}>
          {title}
        </Text>
        <Text style={styles.hint}>
          {payExpireAt ? (
            <>
              请在 <CountdownText deadline={payExpireAt} /> 内完成支付
            </>
          ) : (
            hint
          )}
        </Text>
      </View>
    </OrderSection>
  );
}

const COLORS: Partial<Record<number, string>> = {
  10: '#C46A28',
  20: '#315D8A',
  30: '#287183',
  40: '#2D7453',
  50: '#8A6868',
  60: '#A05D36',
};

const styles = StyleSheet.create({
  card: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  marker: { width: 3, height: 34, borderRadius: 2 },
  texts: { flex: 1, gap: 2 },
  title: { ...pageText.title, fontWeight: '700' },
  hint: { ...pageText.footnote, color: commerce.textMuted, fontVariant: ['tabular-nums'] },
});
