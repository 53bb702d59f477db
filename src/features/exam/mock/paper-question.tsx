/*
 * Shows the current question and passes a choice to the run, which judges it and reports through
 * sayVerdict. The view then brings back the choice, the verdict or an error, and these decide what
 * can still be pressed.
 */
import { Text } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';
import { ErrorText } from '@/features/exam/kit/error-text';
import { QuestionCard } from '@/features/exam/question/question-card';
import { useSettled } from '@/features/exam/use-settled';
import { isLocked, type PaperProps } from './exam-run';

interface PaperQuestionProps extends PaperProps {
  sayVerdict: (correct: boolean) => void;
}

/** The question that shows, and how it was judged. */
export function PaperQuestion({ run, stage, view, sayVerdict }: PaperQuestionProps) {
  // A first choice counts: none is to come from the second half of a double press on something else.
  const isSettled = useSettled();
  // The index has to point at a question, so StagePage leaves this component out when the stage
  // has none.
  const question = stage.questions[view.index];
  const choice = view.choices.get(question.questionId);
  const verdict = view.verdicts.get(question.questionId);
  const locked = isLocked(view);
  // Chosen but without a verdict: judging still goes on, or it failed and can be tried again.
  const isUnjudged = choice !== undefined && !verdict;
  // The card and the retry button share this path. The retry sends the stored choice, so a failed
  // check gives no chance to pick another answer.
  const choose = (label: string) => run.choose(label, sayVerdict);
  return (
    <>
      <QuestionCard
        disabled={!isSettled || locked || choice !== undefined}
        onSelect={choose}
        question={question}
        result={verdict}
        selected={choice}
      />
      {view.isChecking && isUnjudged && <Text style={s.muted}>正在判题…</Text>}
      <ErrorText error={view.checkError} />
      {isUnjudged && !locked && (
        <CaacButton label="重试判题" onPress={() => choose(choice)} secondary />
      )}
    </>
  );
}
