import { StyleSheet, Text } from 'react-native';
import type { OrderStage } from '@/services/api/drone-order';
import { o } from '@/ui/order-tokens';
import { pageText } from '@/ui/text-styles';
import { isStageAbandoned } from './stage-summary';

/** How a bill stands, in its row. Each role has its own words for it. */
export function BillStatus({ stage, label }: { stage: OrderStage; label: string }) {
  return <Text style={[styles.label, isStageAbandoned(stage) && styles.abandoned]}>{label}</Text>;
}

const styles = StyleSheet.create({
  label: { ...pageText.caption, color: o.text, textAlign: 'center' },
  abandoned: { color: o.textTertiary, fontWeight: '700' },
});
