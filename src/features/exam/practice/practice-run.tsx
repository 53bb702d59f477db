import { useState } from 'react';
import { DOUBLE_PRESS_MS } from '@/core/navigation/use-navigation-guard';
import type { CaacApi } from '@/features/exam/create-caac-api';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { ANSWER_FEEDBACK_DURATION_MS } from '@/features/exam/question/wait-for-answer-feedback';
import { useAnswerSounds } from '@/features/exam/sounds/use-answer-sounds';
import { useLasting } from '@/features/exam/use-lasting';
import type { Bank, PracticeMode } from '@/services/api/caac';
import { PracticeQuestion } from './practice-question';
import { RunFooter } from './run-footer';
import { RunSummary } from './run-summary';
import { useAnswers } from './use-answers';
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

  // Whoever presses again while an answer is judged doesn't mean the next question.
  const isSettled = useLasting(!loading.loading, DOUBLE_PRESS_MS);

  function moveTo(next: number) {
    answers.clearError();
    if (next < ids.length) setIndex(next);
    else setFinished(true);
  }

  if (isFinished) {
    const results = Object.values(answers.attempts).flatMap((attempt) => attempt?.result ?? []);
    return <RunSummary results={results} title={title} />;
  }

  const { attempts, wrongBook, busy } = answers;
  const attempt = attempts[ids[index]];
  const isUnconfirmed = !busy && Boolean(attempt && !attempt.result);
  return (
    <CaacScreen
      footer={
        shown && (
          <RunFooter
            count={ids.length}
            disabled={isSlow || isUnconfirmed}
            index={index}
            onMove={moveTo}
            paused={busy}
          />
        )
      }
      loading={!shown}
      scrollKey={shown?.index ?? index}
      showsEnd={shown && isUnconfirmed}
      title={title}
    >
      {shown ? (
        <PracticeQuestion
          {...answers}
          attempt={attempts[ids[shown.index]]}
          count={ids.length}
          index={shown.index}
          inWrongBook={wrongBook[ids[shown.index]] ?? shown.question.inWrongBook}
          isPaused={busy || !isSettled}
          mode={mode}
          question={shown.question}
        />
      ) : (
        <RemoteState {...loading} retry={loading.refresh} />
      )}
    </CaacScreen>
  );
}
