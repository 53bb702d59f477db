import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CaacApi } from '@/features/exam/create-caac-api';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { ANSWER_FEEDBACK_DURATION_MS } from '@/features/exam/question/wait-for-answer-feedback';
import { useAnswerSounds } from '@/features/exam/sounds/use-answer-sounds';
import type { Bank, PracticeMode } from '@/services/api/caac';
import { spacing } from '@/ui/theme';
import { EndButton } from './end-button';
import { PracticeQuestion } from './practice-question';
import { RunSummary } from './run-summary';
import { useAnswers } from './use-answers';
import { useLasting } from './use-lasting';
import { useQuestion } from './use-question';

interface PracticeRunProps {
  api: CaacApi;
  title: string;
  bank: Bank;
  mode: PracticeMode;
  /** The questions in their order; there is at least one. */
  ids: string[];
  /** The place of the first one to show. */
  start: number;
}

export function PracticeRun({ api, title, bank, mode, ids, start }: PracticeRunProps) {
  const [index, setIndex] = useState(start);
  const [isFinished, setFinished] = useState(false);
  const { shown, ...loading } = useQuestion(api, bank, ids, index);
  const sayVerdict = useAnswerSounds('practice', Boolean(shown) && !isFinished);
  const answers = useAnswers({
    api,
    bank,
    questionId: ids[index],
    onJudged: sayVerdict,
    onPassed: () => moveTo(index + 1),
  });
  // Longer than it takes to judge and show a right answer: the buttons would blink at each question.
  const isSlow = useLasting(answers.busy, ANSWER_FEEDBACK_DURATION_MS + 400);

  function moveTo(next: number) {
    answers.clearError();
    if (next < ids.length) setIndex(next);
    else setFinished(true);
  }

  if (isFinished) {
    const results = Object.values(answers.attempts).flatMap((attempt) => attempt?.result ?? []);
    return <RunSummary results={results} title={title} />;
  }
  if (!shown) {
    return (
      <CaacScreen title={title}>
        <RemoteState {...loading} retry={loading.refresh} />
      </CaacScreen>
    );
  }

  const attempt = answers.attempts[ids[index]];
  const isUnconfirmed = Boolean(attempt && !attempt.result) && !answers.busy;
  const isBlocked = isSlow || isUnconfirmed;
  const isLast = index === ids.length - 1;
  const NextButton = isLast ? EndButton : CaacButton;
  const footer = (
    <View style={styles.footer}>
      <View style={s.flex}>
        <CaacButton
          disabled={isBlocked || index === 0}
          label="上一题"
          onPress={() => moveTo(index - 1)}
          paused={answers.busy}
          secondary
        />
      </View>
      <View style={s.flex}>
        <NextButton
          disabled={isBlocked}
          label={isLast ? '结束本轮' : '下一题'}
          onPress={() => moveTo(index + 1)}
          paused={answers.busy}
        />
      </View>
    </View>
  );

  const shownId = ids[shown.index];
  return (
    <CaacScreen footer={footer} scrollKey={shown.index} showsEnd={isUnconfirmed} title={title}>
      <PracticeQuestion
        {...answers}
        attempt={answers.attempts[shownId]}
        count={ids.length}
        index={shown.index}
        inWrongBook={answers.wrongBook[shownId] ?? shown.question.inWrongBook}
        isPaused={answers.busy || loading.loading}
        mode={mode}
        question={shown.question}
      />
    </CaacScreen>
  );
}

const styles = StyleSheet.create({ footer: { flexDirection: 'row', gap: spacing.sm } });
