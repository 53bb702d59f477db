import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

/** A bill that the user can only read. */
export function BillReview({ amountYuan, workload }: { amountYuan: string; workload: string }) {
  const amount = amountYuan.trim().replace(/元$/, '').trim();
  return (
    <>
      <Text style={pageText.secondary}>金额</Text>
      <Text style={[styles.box, pageText.display]}>
        {amount || '-'}
        {amount && amount !== '-' ? <Text style={pageText.label}> 元</Text> : null}
      </Text>
      <Text style={pageText.secondary}>工作日志</Text>
      <View style={styles.box}>
        <ScrollView style={styles.log}>
          <Text style={pageText.body}>{workload.trim() || '-'}</Text>
        </ScrollView>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: spacing.sm,
    paddingVertical: 10,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  log: { flexGrow: 0, maxHeight: 100 },
});
