import { Text, View } from 'react-native';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { ErrorText } from '@/features/exam/kit/error-text';
import { nameStage } from '@/features/exam/results/name-stage';
import { askHandIn } from './ask-hand-in';
import { ExamClock } from './exam-clock';
import { leadsOn, type PaperProps } from './exam-run';
import { HandInButton } from './hand-in-button';
import { PaperQuestion } from './paper-question';
import { PaperSteps } from './paper-steps';
import { SheetSection } from './sheet-section';

interface StagePageProps extends PaperProps {
  onBack: () => void;
}

/** The paper of one stage, question by question. */
export function StagePage({ onBack, ...paper }: StagePageProps) {
  const { run, stage, view } = paper;
  const { bank, rule, questions } = stage;
  const { index, isSheetOpen, submission, isBusy } = view;
  const hasQuestions = questions.length > 0;
  const hasFailed = submission !== undefined && !isBusy;
  return (
    <CaacScreen
      footer={hasQuestions && <PaperSteps {...paper} />}
      onBack={onBack}
      right={<HandInButton onPress={() => askHandIn(run)} stage={stage} view={view} />}
      // The sheet and the failure show above the question, and both can come by themselves.
      scrollKey={[bank, index, isSheetOpen, hasFailed].join()}
      title={nameStage(stage)}
    >
      <View style={s.between}>
        <Text style={[s.body, s.flex]}>
          {rule.name}
          {rule.comprehensiveCount > 0 && ` · 第 ${bank === 'theory' ? 1 : 2}/2 科`}
        </Text>
        <ExamClock endsAt={view.endsAt} />
      </View>
      {hasFailed && (
        <View>
          <ErrorText error={view.stageError} />
          <Text style={s.muted}>交卷尚未确认，答案已锁定，请点击右上角重试。</Text>
        </View>
      )}
      {hasQuestions ? (
        <>
          <SheetSection {...paper} />
          <PaperQuestion {...paper} />
        </>
      ) : (
        <Text style={[s.card, s.body]}>本科目没有题目，可以直接交卷。</Text>
      )}
      {!hasFailed && (
        <Text style={s.muted}>
          {leadsOn(stage)
            ? '完成后点击右上角交卷，再进入综合问答。答错可查看正确选项后继续。'
            : '完成后点击右上角交卷。答错可查看正确选项后继续，未答题按错误计分。'}
        </Text>
      )}
    </CaacScreen>
  );
}
