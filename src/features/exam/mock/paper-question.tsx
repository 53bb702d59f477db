import { Text } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';
import { ErrorText } from '@/features/exam/kit/error-text';
import { QuestionCard } from '@/features/exam/question/question-card';
import { useAnswerSounds } from '@/features/exam/sounds/use-answer-sounds';
import { isLocked, type PaperProps } from './exam-run';

/** The question that shows, and how it was judged. */
export function PaperQuestion({ run, stage, view }: PaperProps) {
  const tellVerdict = useAnswerSounds(`${stage.examId}:${stage.bank}`, true);
  const question = stage.questions[view.index];
  const choice = view.choices.get(question.questionId);
  const verdict = view.verdicts.get(question.questionId);
  const locked = isLocked(view);
  const choose = (label: string) => run.choose(label, tellVerdict);
  return (
    <>
      <QuestionCard
        disabled={locked || choice !== undefined}
        onSelect={choose}
        question={question}
        result={verdict}
        selected={choice}
      />
      {view.isChecking && !verdict && <Text style={s.muted}>正在判题…</Text>}
      <ErrorText error={view.checkError} />
      {choice !== undefined && !verdict && !locked && (
        <CaacButton label="重试判题" onPress={() => choose(choice)} secondary />
      )}
    </>
  );
}
