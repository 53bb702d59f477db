/*
 * Draws the verdict on one judged answer in a block that is announced politely when it changes: a
 * heading, the right and the chosen label, then the explanation or a line saying there is none. An
 * empty selectedLabel stands for no answer, so a result that isn't correct then reads 未作答 instead
 * of 回答错误.
 */
import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { AnswerResult } from '@/services/api/caac';
import { firstLevelTheme, spacing } from '@/ui/theme';

/** What there is to say of a judged answer. */
export function Judgement({ result }: { result: AnswerResult }) {
  const { correct, answerLabel, selectedLabel, explanation, inWrongBook } = result;
  // Only correct decides the colour, so an unanswered question whose correct is false shows in the
  // danger colour too.
  const color = correct ? firstLevelTheme.success : firstLevelTheme.danger;
  return (
    <View aria-live="polite" style={styles.judgement}>
      <Text role="heading" style={[s.heading, { color }]}>
        {correct ? '回答正确' : selectedLabel ? '回答错误' : '未作答'}
      </Text>
      <Text
        style={s.body}
      >{`正确答案：${answerLabel}\u3000你的答案：${selectedLabel || '未答'}`}</Text>
      {explanation ? (
        <>
          <Text role="heading" style={s.heading}>
            答案解析
          </Text>
          <Text style={s.body}>{explanation}</Text>
        </>
      ) : (
        <Text style={s.muted}>本题暂未提供解析</Text>
      )}
      {inWrongBook && <Text style={s.muted}>已在对应错题库中，可在错题库手动移出。</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  judgement: {
    gap: spacing.xs,
    paddingTop: spacing.md,
    borderTopColor: firstLevelTheme.border,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
