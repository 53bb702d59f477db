/*
 * Draws one failed paper as a pressable card with its licence, scores, time and number of wrong or
 * unanswered questions. It only formats what the paper holds and leaves the press to its caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { FailedExamItem } from '@/services/api/caac';
import { PressArea } from '@/ui/press-area';
import { spacing } from '@/ui/theme';
import { LICENSE_NAMES } from './license-names';

interface FailedPaperRowProps {
  paper: FailedExamItem;
  onPress: () => void;
}

export function FailedPaperRow({ paper, onPress }: FailedPaperRowProps) {
  const { licenseLevel, theoryScore, comprehensiveScore, completedAt, wrongCount } = paper;
  // Tests for undefined and not for a falsy value, so a score of 0 is still written out.
  const comprehensive =
    comprehensiveScore === undefined ? '' : ` · 综合问答 ${comprehensiveScore} 分`;
  // Cuts by length without parsing: the pattern has 16 characters, so 2026-09-12 00:05:09 becomes
  // 2026-09-12 00:05.
  const minute = completedAt.slice(0, 'YYYY-MM-DD hh:mm'.length);
  return (
    <PressArea onPress={onPress} pressedOpacity={s.pressed.opacity} style={[s.card, styles.row]}>
      <View style={s.between}>
        <Text style={[s.heading, s.flex]}>{LICENSE_NAMES[licenseLevel]}</Text>
        <Text style={[s.muted, s.accent]}>查看试卷 ›</Text>
      </View>
      <Text style={s.body}>{`理论 ${theoryScore} 分${comprehensive}`}</Text>
      <Text style={s.muted}>{`${minute} · 答错及未答 ${wrongCount} 题`}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({ row: { gap: spacing.xs } });
