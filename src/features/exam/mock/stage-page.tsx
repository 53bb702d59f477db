/*
 * Lays out a running stage: clock, answer sheet, current question, steps in the footer and the
 * hand-in button at the top. The run, stage and view are passed on together, so the parts read the
 * same state and act on the same run. The dialog appears while view.isAsking is set, and a stage
 * without questions keeps only what is needed to hand it in.
 */
import { Text, View } from 'react-native';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { ErrorText } from '@/features/exam/kit/error-text';
import { QuestionSteps } from '@/features/exam/question/question-steps';
import { nameStage } from '@/features/exam/results/name-stage';
import { useAnswerSounds } from '@/features/exam/sounds/use-answer-sounds';
import { useSettled } from '@/features/exam/use-settled';
import type { ExamStage } from '@/services/api/caac';
import { ExamClock } from './exam-clock';
import { type ExamView, leadsOn, type PaperProps } from './exam-run';
import { HandInButton } from './hand-in-button';
import { HandInDialog } from './hand-in-dialog';
import { PaperQuestion } from './paper-question';
import { SheetSection } from './sheet-section';

interface StagePageProps extends PaperProps {
  onBack: () => void;
}

/** The paper of one stage, question by question. */
export function StagePage({ onBack, ...paper }: StagePageProps) {
  // paper stays whole beside the single names because the children take exactly these three props.
  const { run, stage, view } = paper;
  const { bank, rule, questions, examId } = stage;
  const { index, isSheetOpen, isBusy } = view;
  // The key names exam and stage, such as 7:theory, so the two stages of one exam differ.
  const sayVerdict = useAnswerSounds(`${examId}:${bank}`, true);
  // Who pressed twice to begin, or was leafing through the last stage, doesn't mean the first question.
  const isSettled = useSettled();
  // An empty stage has no index that could be shown: without this check PaperQuestion would read a
  // question that doesn't exist.
  const hasQuestions = questions.length > 0;
  // The footer has two kinds of lock: disabled while the run is busy, paused while an answer is
  // judged or the page has just appeared. The scroll key joins index and sheet, as in 0,true, so a
  // change of either one counts. The 1/2 or 2/2 shows only where the rule has a second stage.
  return (
    <CaacScreen
      footer={
        hasQuestions && (
          <QuestionSteps
            count={questions.length}
            disabled={isBusy}
            index={index}
            onMove={(next) => run.showQuestion(next)}
            paused={view.isChecking || !isSettled}
          />
        )
      }
      onBack={onBack}
      right={<HandInButton {...paper} />}
      // The sheet also opens by itself.
      scrollKey={[index, isSheetOpen].join()}
      showsEnd={Boolean(view.checkError || view.stageError)}
      title={nameStage(stage)}
    >
      <View style={s.between}>
        <Text style={[s.body, s.flex]}>
          {rule.name}
          {rule.comprehensiveCount > 0 && ` · 第 ${bank === 'theory' ? 1 : 2}/2 科`}
        </Text>
        <ExamClock endsAt={view.endsAt} />
      </View>
      {hasQuestions ? (
        <>
          <SheetSection {...paper} />
          <PaperQuestion
            {...paper}
            // Whatever moves it brings it anew under the finger.
            key={String(isSheetOpen)}
            sayVerdict={sayVerdict}
          />
        </>
      ) : (
        <Text style={[s.card, s.body]}>本科目没有题目，可以直接交卷。</Text>
      )}
      <ErrorText error={view.stageError} />
      <Text style={s.muted}>{getHint(stage, view)}</Text>
      {view.isAsking && <HandInDialog {...paper} />}
    </CaacScreen>
  );
}

function getHint(stage: ExamStage, { submission, isBusy }: ExamView): string {
  // Comes before the usual hints, as the answers can't change any more. During a new attempt
  // isBusy hides it, for there is nothing to press then.
  if (submission && !isBusy) return '交卷尚未确认，答案已锁定，请点击右上角重试。';
  return leadsOn(stage)
    ? '完成后点击右上角交卷，再进入综合问答。答错可查看正确选项后继续。'
    : '完成后点击右上角交卷。答错可查看正确选项后继续，未答题按错误计分。';
}
