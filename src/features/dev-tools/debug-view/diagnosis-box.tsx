/*
 * Shows an Alipay diagnostic as a tinted box: a headline with the overall result and the length of
 * the order string, then each checked item with its mark, title and detail. Marks and colours come
 * from the shared level table, so the box and the alerts agree.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DemoText } from '@/features/dev-tools/demo-text';
import type { AlipayDiagnostic } from '@/services/pay';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { DIAGNOSIS_LEVELS } from './diagnosis-levels';

/**
 * An item's title serves as its React key, so titles have to differ within one diagnostic.
 */
export function DiagnosisBox({ diagnostic }: { diagnostic: AlipayDiagnostic }) {
  const { mark, summary } = DIAGNOSIS_LEVELS[diagnostic.summary];
  return (
    <View style={styles.box}>
      <Text style={styles.summary}>
        {`${mark} ${summary} · 长度 ${diagnostic.orderInfoLength}`}
      </Text>
      {diagnostic.items.map(({ level, title, detail }) => (
        <View key={title}>
          <Text style={[styles.title, { color: DIAGNOSIS_LEVELS[level].color }]}>
            {`${DIAGNOSIS_LEVELS[level].mark} ${title}`}
          </Text>
          <DemoText text={detail} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.content,
  },
  summary: { ...pageText.label, fontWeight: '700' },
  title: { ...pageText.label, fontWeight: '600' },
});
