/*
 * Makes up work orders from a number and draws them as list rows, for the pages that need many
 * orders without a server. makeOrder picks from the fixed lists by remainder, and WorkOrderRow
 * shows the result at a height the caller sets.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { commerce } from '@/ui/commerce';
import { formatPrice } from '@/ui/formats';
import { spacing, typography } from '@/ui/theme';

const CUSTOMERS = ['陈国强', '李秀兰', '王建军', '赵玉梅', '周德顺', '吴海燕', '孙振华'] as const;
const JOBS = [
  { name: '水稻病虫害喷防', unit: '亩', price: 1200 },
  { name: '果园叶面施肥', unit: '亩', price: 1800 },
  { name: '光伏板清洗', unit: '块', price: 650 },
  { name: '山地苗木吊运', unit: '吨', price: 26000 },
  { name: '水稻撒播', unit: '亩', price: 1500 },
] as const;
const STATES = ['待出发', '作业中', '待验收', '已完成'] as const;

export interface WorkOrder {
  id: string;
  customer: string;
  job: string;
  /**
   * Already joined with its unit for display, such as '45 吨', whereas price is the total for that
   * amount.
   */
  amount: string;
  price: number;
  state: string;
}

/** A number always gives the same order, however often it is asked for. */
export function makeOrder(number: number): WorkOrder {
  // The factor 3 shares no divisor with the 5 jobs, so five numbers in a row give five different
  // jobs. The factors for customers and states work alike; changing a list's length may break
  // this.
  const job = JOBS[(number * 3) % JOBS.length];
  // Ranges from 8 to 97. Number 1 gives 8 + 37 = 45, its job is index 3 at 26000 a unit, and the
  // price is 1170000.
  const amount = 8 + ((number * 37) % 90);
  return {
    id: String(number),
    customer: CUSTOMERS[(number * 5) % CUSTOMERS.length],
    job: job.name,
    amount: `${amount} ${job.unit}`,
    price: amount * job.price,
    state: STATES[(number * 11) % STATES.length],
  };
}

/**
 * With memo, a row is drawn again only when its order object or height changes, which spares the
 * loaded rows when a page is added.
 */
export const WorkOrderRow = memo(function WorkOrderRow({
  order,
  height,
}: {
  order: WorkOrder;
  height: number;
}) {
  return (
    <View role="listitem" style={[styles.row, { height }]}>
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          {order.job}
        </Text>
        <Text numberOfLines={1} style={styles.details}>
          编号 {order.id} · {order.customer} · {order.amount}
        </Text>
      </View>
      <View style={styles.end}>
        <Text style={styles.title}>¥{formatPrice(order.price)}</Text>
        <Text style={styles.details}>{order.state}</Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: commerce.pagePadding,
    borderColor: commerce.footerBorder,
    borderBottomWidth: StyleSheet.hairlineWidth,
    backgroundColor: commerce.cardBg,
  },
  words: { flex: 1, gap: 6 },
  title: { color: commerce.text, fontSize: typography.title, fontWeight: '600' },
  details: { color: commerce.textSecondary, fontSize: typography.caption },
  end: { alignItems: 'flex-end', gap: 6 },
});
