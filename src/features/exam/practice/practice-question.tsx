/*
 * Shows one question with its place in the run, its options and the actions that fit its attempt.
 * It keeps no state: everything comes in as props, and presses go out through the callbacks. The
 * attempt decides the lower part: a hint before an answer, the judging text or a retry while the
 * result is missing, and the button to answer anew once it is there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';
import { ErrorText } from '@/features/exam/kit/error-text';
import { ProgressBar } from '@/features/exam/kit/progress-bar';
import { QuestionCard } from '@/features/exam/question/question-card';
import { getTextGrowth } from '@/platform/text-growth';
import type { CaacQuestion, PracticeMode } from '@/services/api/caac';
import { pageText } from '@/ui/text-styles';
import type { Attempt } from './use-answers';

interface PracticeQuestionProps {
  question: CaacQuestion;
  /**
   * Counted from 0: index 1 of 3 is shown as 2 and fills the bar to about 67.
   */
  index: number;
  /** Of the questions of the run. */
  count: number;
  mode: PracticeMode;
  /**
   * Missing before the first answer and again after `answerAnew`, which opens the options.
   */
  attempt?: Attempt;
  /** Its answer has no verdict. */
  isUnconfirmed: boolean;
  /**
   * Tells an answer that is being judged from one that was left without a verdict.
   */
  busy: boolean;
  /** Nothing can be pressed, if only for a moment. */
  isPaused: boolean;
  error: string;
  choose: (label: string) => void;
  /**
   * Repeats the stored answer, while `choose` makes a new one.
   */
  sendAgain: () => void;
  answerAnew: () => void;
  /**
   * Disabled for an unconfirmed answer, since its verdict would set the mark of the book once
   * more.
   */
  removeWrong: () => void;
}

/** One question of a run, with what can be done about it. */
export function PracticeQuestion({
  question,
  index,
  count,
  mode,
  attempt,
  isUnconfirmed,
  busy,
  isPaused,
  error,
  choose,
  sendAgain,
  answerAnew,
  removeWrong,
}: PracticeQuestionProps) {
  const { answer, result } = attempt ?? {};
  // The card gets this `inWrongBook` in place of the result's own, which is out of date once the
  // question has been removed from the book after the verdict.
  const { answered, inWrongBook } = question;
  return (
    <>
      <View style={[s.between, styles.counter]}>
        <Text style={s.heading}>
          {`第 ${index + 1} `}
          <Text style={[s.muted, styles.count]}>{`/ ${count} 题`}</Text>
        </Text>
        <Text style={s.muted}>{inWrongBook ? '在错题库中' : answered ? '已练过' : '未练过'}</Text>
      </View>
      <ProgressBar label="本轮进度" value={((index + 1) / count) * 100} />
      {mode === 'difficult' && (
        <Text style={s.muted}>
          {`全站答错 ${question.wrongCount} 次 / 作答 ${question.attemptCount} 次 · 答错概率 ${question.wrongRate}%`}
        </Text>
      )}
      <QuestionCard
        disabled={isPaused || Boolean(answer)}
        onSelect={choose}
        question={question}
        result={result && { ...result, inWrongBook }}
        selected={answer?.selectedLabel}
      />
      <ErrorText error={error} />
      {result ? (
        <CaacButton label="重新作答本题" onPress={answerAnew} paused={isPaused} secondary />
      ) : (
        <>
          {isUnconfirmed && <CaacButton label="重试判题" onPress={sendAgain} paused={isPaused} />}
          <Text style={[s.muted, styles.hint]}>
            {!answer
              ? '选择即判题，答对自动下一题；答错显示正确选项并加入错题库。'
              : busy
                ? '正在判题…'
                : '提交尚未确认，请重试；不会重复计入作答次数。'}
          </Text>
        </>
      )}
      {inWrongBook && (
        <CaacButton
          disabled={isUnconfirmed}
          label="移出错题库"
          onPress={removeWrong}
          paused={isPaused}
          secondary
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  counter: { alignItems: 'baseline' },
  count: { fontWeight: 'normal' },
  // Two lines, so that what stands below stays while an answer is judged.
  hint: { minHeight: 2 * pageText.caption.lineHeight * getTextGrowth() },
});
