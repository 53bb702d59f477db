/*
 * Shows the card for practising the questions in sequence, with a line about the progress and a
 * pill that names the next step. Both texts are derived from the same `theory` item, so they agree
 * with each other. The pill is no button of its own: the card takes the press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CAAC_FEATURES } from '@/features/exam/caac-features';
import { CaacIcon } from '@/features/exam/caac-icon';
import type { ProgressItem } from '@/services/api/caac';
import { cardOutline } from '@/ui/card-outline';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface SequentialCardProps {
  theory?: ProgressItem;
  loading: boolean;
  onPress: () => void;
}

export function SequentialCard({ theory, loading, onPress }: SequentialCardProps) {
  const { title, icon } = CAAC_FEATURES.sequential;
  return (
    <PressArea onPress={onPress} style={styles.card}>
      <CaacIcon color={firstLevelTheme.accent} name={icon} size={28} />
      <View style={styles.texts}>
        <Text style={pageText.title}>{title}</Text>
        <Text style={pageText.caption}>{describe(theory, loading)}</Text>
      </View>
      <View style={styles.action}>
        <Text style={styles.actionText}>{getAction(theory)}</Text>
      </View>
    </PressArea>
  );
}

/**
 * Known progress comes before `loading`, so the counts stay readable while they are loaded again.
 * Without progress or loading it falls back to a plain description.
 */
function describe(theory: ProgressItem | undefined, loading: boolean): string {
  if (theory) return `共 ${theory.total} 题 · 已练 ${theory.answered} 题`;
  return loading ? '正在读取学习进度…' : '理论考试题库';
}

/**
 * No progress and 0 answered both mean a start, which also covers an empty bank of 0 out of 0.
 * With 100 questions, 40 answered means going on and 100 means starting over.
 */
function getAction(theory?: ProgressItem): string {
  if (!theory?.answered) return '开始练习';
  return theory.answered === theory.total ? '重新练习' : '继续练习';
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    ...cardOutline,
  },
  texts: { flex: 1 },
  action: {
    paddingVertical: 6,
    paddingHorizontal: spacing.sm,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.accentSoft,
  },
  actionText: { ...pageText.caption, color: firstLevelTheme.accentPressed, fontWeight: '600' },
});
