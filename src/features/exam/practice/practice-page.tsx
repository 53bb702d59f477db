/*
 * Fetches the plan of a run and hands its ids and starting place to `PracticeRun`, which then
 * draws the whole screen. Until there is a plan with at least one id, the page itself shows the
 * loading state, the failure or the notice that there is nothing to practise.
 */
import { Text, View } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { BANK_NAMES } from '@/features/exam/bank-names';
import { LOAD_FAILED } from '@/features/exam/error-message';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useOnReturn } from '@/hooks/use-on-return';
import { useRecord } from '@/hooks/use-record';
import type { PlanQuery } from '@/services/api/caac';
import { findStart } from './find-start';
import { PracticeRun } from './practice-run';

interface PracticePageProps extends PlanQuery {
  /** Where to start. */
  questionId?: string;
}

const TITLE_ENDS = { normal: '', wrong: '错题库', difficult: ' · 易错题' };

/** Practises a bank of questions, one of its topics or one of its books, question by question. */
export function PracticePage({ questionId, bank, categoryId, mode }: PracticePageProps) {
  // `questionId` is neither part of the request nor of its dependencies: it only picks the
  // starting place, so another id alone fetches no new plan.
  const api = useCaacApi();
  const {
    data: plan,
    loading,
    error,
    reload,
  } = useRecord(
    () => api.plan({ bank, categoryId, mode }, mode === 'normal'),
    [api, bank, categoryId, mode],
    { failureText: LOAD_FAILED },
  );
  // A run that has begun keeps its questions, also those that leave the book meanwhile.
  useOnReturn(() => plan ?? reload());

  const title = BANK_NAMES[bank] + TITLE_ENDS[mode];
  // An empty plan must not get past this check: `PracticeRun` relies on at least one id, and
  // `findStart` would give -1 for none.
  if (plan?.ids.length) {
    const start = findStart(plan, questionId);
    return (
      <PracticeRun api={api} bank={bank} ids={plan.ids} mode={mode} start={start} title={title} />
    );
  }
  return (
    <CaacScreen title={title}>
      <RemoteState error={error} loading={loading} retry={reload} />
      {plan && (
        <View style={s.empty}>
          <Text role="heading" style={s.heading}>
            暂无可练习的题目
          </Text>
          <CaacButton label="返回" onPress={goBack} secondary />
        </View>
      )}
    </CaacScreen>
  );
}
