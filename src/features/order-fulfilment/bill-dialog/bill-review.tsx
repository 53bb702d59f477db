/*
 * Shows the amount and the work log of a bill as text, with a dash for whichever is empty. A long
 * log scrolls in its own box, so it cannot push the dialog's buttons away.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { BillPart } from './bill-part';

/** A bill that the user can only read. */
export function BillReview({ amountYuan, workload }: { amountYuan: string; workload: string }) {
  // The unit is cut off because it is added again below: ' 120元 ' becomes 120 and reads '120 元'. A
  // lone '元' leaves nothing, so it reads '-' without a unit.
  const amount = amountYuan.trim().replace(/元$/, '').trim() || '-';
  return (
    <>
      <BillPart label="金额">
        <Text style={[styles.box, styles.words, pageText.display]}>
          {amount}
          {amount !== '-' && <Text style={pageText.label}> 元</Text>}
        </Text>
      </BillPart>
      <BillPart label="工作日志">
        <ScrollView
          bounces={false}
          contentContainerStyle={styles.words}
          style={[styles.box, styles.log]}
        >
          <Text style={pageText.body}>{workload.trim() || '-'}</Text>
        </ScrollView>
      </BillPart>
    </>
  );
}

/**
 * A ScrollView grows by default. Without growth a short log keeps a small box, up to the limit of
 * 120.
 */
const styles = StyleSheet.create({
  box: { borderRadius: radii.sm, backgroundColor: firstLevelTheme.surfaceMuted },
  words: { paddingHorizontal: spacing.sm, paddingVertical: 10 },
  log: { flexGrow: 0, maxHeight: 120 },
});
