/*
 * Walks through a fixed list of questions up to the summary. `index` picks both the question to
 * load and the id under which answers are filed. A right answer leads on by itself and the footer
 * by hand, both through `moveTo`. The last question can stay in view while the next one loads, so
 * what is drawn goes by `shown.index` instead.
 */
import { useState } from 'react';
import type { CaacApi } from '@/features/exam/create-caac-api';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { QuestionSteps } from '@/features/exam/question/question-steps';
import { useAnswerSounds } from '@/features/exam/sounds/use-answer-sounds';
import { useLasting } from '@/features/exam/use-lasting';
import { useSettled } from '@/features/exam/use-settled';
import type { Bank, PracticeMode } from '@/services/api/caac';
import { PracticeQuestion } from './practice-question';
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
  // `start` counts for the first render only; a later value doesn't move the run.
  const [index, setIndex] = useState(start);
  const [isFinished, setFinished] = useState(false);
  const { shown, ...state } = useQuestion(api, bank, ids, index);
  const sayVerdict = useAnswerSounds('practice', Boolean(shown) && !isFinished);
  const answers = useAnswers({
    api,
    bank,
    questionId: ids[index],
    onJudged: sayVerdict,
    onPassed: () => moveTo(index + 1),
  });
  // Longer than a right answer needs, or the buttons would blink at each question.
  const isSlow = useLasting(answers.busy, 1500);
  // Pauses the question together with `busy`. While the old question is still in view, `index`
  // already names the next one, and a choice would be filed under the wrong id.
  const isSettled = useSettled(!state.loading);

  // With three ids, the step from place 2 leads to 3, which is outside the list and ends the run.
  // The error goes first, as it belongs to the question being left.
  function moveTo(next: number) {
    answers.clearError();
    if (next < ids.length) setIndex(next);
    else setFinished(true);
  }

  if (isFinished) {
    // Each id has one attempt, the latest. Those without a result are left out, also the ones
    // emptied by answering anew.
    const results = Object.values(answers.attempts).flatMap((attempt) => attempt?.result ?? []);
    return <RunSummary results={results} title={title} />;
  }

  const { attempts, changes, busy, isUnconfirmed } = answers;
  return (
    <CaacScreen
      footer={
        shown && (
          <QuestionSteps
            count={ids.length}
            disabled={isSlow || isUnconfirmed}
            endLabel="结束本轮"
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
          isPaused={busy || !isSettled}
          mode={mode}
          question={{ ...shown.question, ...changes[ids[shown.index]] }}
        />
      ) : (
        <RemoteState {...state} retry={state.refresh} />
      )}
    </CaacScreen>
  );
}
