import { Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { ExamResult } from '@/services/api/caac';
import { readServerTime } from '@/ui/formats';
import { firstLevelTheme } from '@/ui/theme';
import { nameStage } from './name-stage';

/** The outcome of the whole exam, and of each of its stages. */
export function ExamOutcome({ result }: { result: ExamResult }) {
  const { rule, completedAt, passed, saved, stages } = result;
  const color = passed ? firstLevelTheme.success : firstLevelTheme.danger;
  return (
    <View style={s.card}>
      <Text style={s.muted}>{`${rule.name} · ${toChineseTime(completedAt)}`}</Text>
      <Text role="heading" style={[s.title, { color }]}>
        {passed ? '考试通过' : '考试未通过'}
      </Text>
      {stages.map((stage) => (
        <Text key={stage.bank} style={s.body}>
          {`${nameStage(stage)} ${stage.score} / ${stage.maxScore} 分 · ${stage.passed ? '通过' : '未通过'}`}
        </Text>
      ))}
      <Text style={s.muted}>
        {saved
          ? '整卷已保存。答错及未答题已归入对应错题库，个人答错次数已累计。'
          : '本次通过，仅展示成绩，不保存试卷或错题。'}
      </Text>
    </View>
  );
}

/** Wherever the device is, so that it says the same as the list of papers. */
function toChineseTime(text: string): string {
  const time = readServerTime(text);
  if (Number.isNaN(time)) return text;
  return new Date(time).toLocaleString('zh-CN', { hourCycle: 'h23', timeZone: 'Asia/Shanghai' });
}
