/*
 * A row of the certification form that opens `jobQuote` when pressed and says how many price
 * templates there are. The count comes from the parent: while it is undefined no text appears, so
 * that an unknown count isn't taken for none; 0 reads as missing, and 2 as "已添加2条".
 */
import { StyleSheet, Text, View } from 'react-native';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { RequiredField } from '@/ui/form/required-field';
import { RowArrow } from '@/ui/form/row-arrow';
import { PressArea } from '@/ui/press-area';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { cardStyles } from './cert-card';

/** Leads to the price templates, of which it takes at least one. */
export function QuoteCard({ count }: { count?: number }) {
  const { push } = useProfileNav();
  return (
    <PressArea onPress={() => push('jobQuote')}>
      <SectionCard style={styles.card}>
        <View style={styles.title}>
          <RequiredField label="作业报价">
            <Text style={cardStyles.hint}>请添加至少一条报价模板</Text>
          </RequiredField>
        </View>
        {count !== undefined && (
          <Text style={[styles.count, count === 0 && styles.missing]}>
            {count > 0 ? `已添加${count}条` : '未添加'}
          </Text>
        )}
        <RowArrow />
      </SectionCard>
    </PressArea>
  );
}

/**
 * At a count of 0 `missing` is laid over `count`, and its colour wins because it comes later.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: spacing.xs, alignItems: 'center' },
  title: { flex: 1 },
  count: { ...pageText.label, color: firstLevelTheme.success },
  missing: { color: firstLevelTheme.danger },
});
