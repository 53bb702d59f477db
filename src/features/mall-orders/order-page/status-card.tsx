import { StyleSheet, Text, View } from 'react-native';
import { commerce } from '@/ui/commerce';
import { pageText } from '@/ui/text-styles';
import { CountdownText } from './countdown-text';
import { OrderSection } from './order-section';

interface StatusCardProps {
  title: string;
  color: string;
  hint: string;
  /** By when the order has to be paid; shown in place of the hint. */
  payExpireAt?: string;
}

/** How far an order is, at the top of its page. */
export function StatusCard({ title, color, hint, payExpireAt }: StatusCardProps) {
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

const styles = StyleSheet.create({
  card: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  marker: { width: 3, height: 34, borderRadius: 2 },
  texts: { flex: 1, gap: 2 },
  title: { ...pageText.title, fontWeight: '700' },
  hint: { ...pageText.footnote, color: commerce.textMuted, fontVariant: ['tabular-nums'] },
});
