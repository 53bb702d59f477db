/*
 * Closes a run with the number of answered questions, how many were right and their share, and
 * offers the way back.
 */
import { Text, View } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { Stat } from '@/features/exam/kit/stat';
import { useSettled } from '@/features/exam/use-settled';
import type { AnswerResult } from '@/services/api/caac';

interface RunSummaryProps {
  title: string;
  /** One for each question that was answered. */
  results: AnswerResult[];
}

export function RunSummary({ title, results }: RunSummaryProps) {
  // Keeps the button paused at first, as it appears where the run had its own buttons.
  const isSettled = useSettled();
  // Questions passed over aren't in the list and don't lower the rate: 2 right of 3 answered gives
  // 67%. With none answered a dash is shown, since 0 / 0 is NaN.
  const answered = results.length;
  const right = results.filter(({ correct }) => correct).length;
  return (
    <CaacScreen
      footer={<CaacButton label="返回" onPress={goBack} paused={!isSettled} />}
      title={title}
    >
      <View style={s.card}>
        <Text role="heading" style={s.heading}>
          本轮练习结束
        </Text>
        <View style={s.statsRow}>
          <Stat label="已答题目" value={answered} />
          <Stat label="回答正确" value={right} />
          <Stat
            label="正确率"
            value={answered ? `${Math.round((right / answered) * 100)}%` : '—'}
          />
        </View>
        <Text style={s.muted}>已提交的作答已同步到学习进度，未作答题目会在下次续练时继续。</Text>
      </View>
    </CaacScreen>
  );
}
