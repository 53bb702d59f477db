/*
 * Turns the dashboard of the exam trainer into two cards, two tools and four rows, each leading to
 * its own feature. Every number comes from one hook, and the parts get either a value or
 * undefined, never a made-up zero. The entries don't wait for the dashboard: they can be pressed
 * while it loads or after it has failed. A failure puts a line for another try between the cards
 * and the tools.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import type { CaacFeature } from '@/features/exam/caac-features';
import { caacRoute } from '@/features/exam/caac-route';
import { useCaacDashboard } from '@/features/exam/use-caac-dashboard';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { ExamRow } from './exam-row';
import { ExamTool } from './exam-tool';
import { ProgressCard } from './progress-card';
import { SequentialCard } from './sequential-card';

/** How far somebody has come with the exam trainer, and the ways into it. */
export function CaacExamSection() {
  const { data: dashboard, loading, error, refresh } = useCaacDashboard();
  // One function for all entries, so a quick second press is held back even when it hits a
  // different one.
  const openOnce = useOpenOnce();
  const open = (feature: CaacFeature) => openOnce(caacRoute(feature));

  // Gives undefined both while there is no dashboard and when it has no bank of that name; the
  // texts then fall back to dashes.
  const findBank = (name: string) => dashboard?.banks.find(({ bank }) => bank === name);
  const theory = findBank('theory');
  const comprehensive = findBank('comprehensive');
  // Sums over all banks, for example 3 + 2 + 1 = 6. Starting at 0 makes an empty list 0, while a
  // missing dashboard leaves it undefined, and the row shows a dash instead.
  const wrongTotal = dashboard?.banks.reduce((sum, bank) => sum + bank.wrongTotal, 0);

  // The fallbacks below use `??` and not `||`, because 0 is a real value here: 0 answered of 120
  // has to read '0 / 120', not '— / 120'.
  return (
    <View style={styles.section}>
      <View style={styles.cards}>
        <SequentialCard loading={loading} onPress={() => open('sequential')} theory={theory} />
        <ProgressCard
          coverage={theory?.coverage}
          onPress={() => open('progress')}
          probability={dashboard?.estimate.probability}
        />
      </View>
      <View style={styles.errorPlace}>
        {error && (
          <PressArea onPress={refresh} style={styles.error}>
            <Text style={styles.errorText}>{`${error} · 点击重试`}</Text>
          </PressArea>
        )}
      </View>
      <View style={styles.tools}>
        <ExamTool
          detail={`${dashboard?.categories.length ?? '—'} 个专项 · 独立进度`}
          feature="topics"
          onPress={open}
        />
        <View style={styles.toolLine} />
        <ExamTool detail="按执照等级 · 随机组卷" feature="mock" onPress={open} />
      </View>
      <ExamRow
        detail={`${comprehensive?.answered ?? '—'} / ${comprehensive?.total ?? '—'} 题`}
        feature="comprehensive"
        onPress={open}
      />
      <ExamRow detail={`${wrongTotal ?? '—'} 题`} feature="mistakes" lined onPress={open} />
      <ExamRow detail="全站答错统计" feature="difficult" lined onPress={open} />
      <ExamRow feature="voice-packs" lined onPress={open} />
    </View>
  );
}

/**
 * The thinnest line the device can draw, used for the borders and the divider alike.
 */
const HAIRLINE = StyleSheet.hairlineWidth;

/**
 * The place for the error has a minimum height, not a fixed one, so a long message can still wrap.
 * The press area grows to fill it, which makes the whole strip react and not just the text.
 */
const styles = StyleSheet.create({
  section: { padding: layout.pagePadding },
  cards: { gap: spacing.sm },
  // There without an error too, or the entries below would move away under a finger.
  errorPlace: { minHeight: spacing.xxl },
  error: { flexGrow: 1, justifyContent: 'center' },
  errorText: { ...pageText.caption, color: firstLevelTheme.danger, textAlign: 'center' },
  tools: {
    flexDirection: 'row',
    borderBottomWidth: HAIRLINE,
    borderColor: firstLevelTheme.border,
    borderTopWidth: HAIRLINE,
  },
  toolLine: { width: HAIRLINE, backgroundColor: firstLevelTheme.border },
});
