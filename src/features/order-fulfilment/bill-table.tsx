import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OrderStage } from '@/services/api/drone-order';
import { Heading } from '@/ui/heading';
import { o } from '@/ui/order-tokens';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { summarizeStage } from './stage-summary';

interface BillTableProps {
  stages: OrderStage[];
  emptyText: string;
  /** How a bill stands: a text, or what the viewer can do about it. */
  renderStatus: (stage: OrderStage) => ReactNode;
}

/** The bills of an order, also those that the pilot has given up. */
export function BillTable({ stages, emptyText, renderStatus }: BillTableProps) {
  return (
    <SectionCard style={styles.card}>
      <Heading title="账单" />
      <View>
        <View style={styles.titles}>
          <Text style={styles.title}>推送时间</Text>
          <Text style={[styles.title, styles.narrow]}>工作量</Text>
          <Text style={styles.title}>订单金额</Text>
          <Text style={styles.title}>账单状态</Text>
        </View>
        {stages.map((stage, index) => {
          const { pushTime, workload, amount } = summarizeStage(stage);
          return (
            <View key={stage.stageId || index} style={[styles.row, index > 0 && styles.divided]}>
              <Text maxFontSizeMultiplier={DAY_GROWTH} style={styles.text}>
                {pushTime}
              </Text>
              <Text numberOfLines={2} style={[styles.text, styles.narrow]}>
                {workload}
              </Text>
              <Text style={styles.text}>{amount}</Text>
              <View style={styles.status}>{renderStatus(stage)}</View>
            </View>
          );
        })}
        {stages.length === 0 && <Text style={styles.empty}>{emptyText}</Text>}
      </View>
    </SectionCard>
  );
}

/** Larger, a day would break. */
const DAY_GROWTH = 1.2;

// Without a least width the browser breaks long words, such as links, instead of widening the cell.
const cell = { flex: 1, minWidth: 0, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  // A row brings air of its own.
  card: { gap: 10, paddingBottom: 6 },
  titles: {
    flexDirection: 'row',
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: o.surfaceMuted,
  },
  title: { ...pageText.caption, ...cell },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: o.border },
  text: { ...pageText.caption, ...cell, color: o.text },
  status: { flex: 1, alignItems: 'center' },
  // Only these texts may be cut short: a broken amount would read as a smaller one.
  narrow: { flex: 0.8, paddingHorizontal: 2 },
  empty: { ...pageText.secondary, paddingVertical: 20, textAlign: 'center' },
});
