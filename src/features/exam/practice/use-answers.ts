import { useState } from 'react';
import { ApiError } from '@/core/http';
import type { CaacApi } from '@/features/exam/create-caac-api';
import { waitForAnswerFeedback } from '@/features/exam/question/wait-for-answer-feedback';
import { waitForPressEnd } from '@/features/exam/question/wait-for-press-end';
import type { AnswerResult, Bank, CaacQuestion, PracticeAnswer } from '@/services/api/caac';
import { newAnswerId } from './new-answer-id';
import { useVisit } from './use-visit';

export interface Attempt {
  /** Sent again as it is until its result is there, so that it counts once. */
  answer: PracticeAnswer;
  result?: AnswerResult;
}

interface AnswersOptions {
  api: CaacApi;
  bank: Bank;
  /** The question that can be answered now. */
  questionId: string;
  onJudged: (correct: boolean) => void;
  /** A right answer has been in view for long enough. */
  onPassed: () => void;
}

/** What has been made of the questions of a run, each by its id. */
export function useAnswers({ api, bank, questionId, onJudged, onPassed }: AnswersOptions) {
  const [attempts, setAttempts] = useState<Record<string, Attempt | undefined>>({});
  const [changes, setChanges] = useState<Record<string, Partial<CaacQuestion> | undefined>>({});
  const { run, clearError, ...visit } = useVisit();
  const attempt = attempts[questionId];

  const setAttempt = (changed?: Attempt) =>
    setAttempts((others) => ({ ...others, [questionId]: changed }));
  const noteChange = (change: Partial<CaacQuestion>) =>
    setChanges((all) => ({ ...all, [questionId]: { ...all[questionId], ...change } }));

  const send = (answer: PracticeAnswer) =>
    run(async (isHere) => {
      setAttempt({ answer });
      const [result] = (await api.answers([answer])).results;
      if (!isHere()) return;
      if (!result) throw new ApiError(0, '未收到判题结果，请重试');
      setAttempt({ answer, result });
      noteChange({ answered: true, inWrongBook: result.inWrongBook });
      onJudged(result.correct);
      if (!result.correct) return;
      await waitForAnswerFeedback();
      if (!isHere()) return;
      onPassed();
      await waitForPressEnd();
    });

  return {
    ...visit,
    attempts,
    /** What has become of the questions since they were loaded. */
    changes,
    clearError,
    /** The question was answered, but no verdict has come. */
    isUnconfirmed: !visit.busy && attempt !== undefined && !attempt.result,
    choose: (selectedLabel: string) =>
      send({ bank, questionId, selectedLabel, requestId: newAnswerId() }),
    sendAgain: () => attempt && send(attempt.answer),
    answerAnew: () =>
      run(async () => {
        setAttempt();
        // Without the verdict other buttons move under the finger.
        await waitForPressEnd();
      }),
    removeWrong: () =>
      run(async (isHere) => {
        await api.removeWrong(bank, questionId);
        if (isHere()) noteChange({ inWrongBook: false });
      }),
  };
}
