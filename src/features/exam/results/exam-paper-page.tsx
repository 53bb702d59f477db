/*
 * Loads one paper by its examId and hands it to ExamResults, with goBack as the way out. Until
 * there is data, a plain screen shows the state of the request and offers a retry.
 */
import { useCallback } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useCaacResource } from '@/features/exam/use-caac-resource';
import { ExamResults } from './exam-results';

/** A failed paper, to be read again. */
export function ExamPaperPage({ examId }: { examId: string }) {
  const api = useCaacApi();
  // Memoised so that load changes only with the api or the examId, not with each drawing.
  const load = useCallback(() => api.examDetail(examId), [api, examId]);
  const { data: result, refresh, ...state } = useCaacResource(load, { isKept: true });
  if (result) return <ExamResults onBack={goBack} result={result} />;
  return (
    <CaacScreen title="试卷详情">
      <RemoteState {...state} retry={refresh} />
    </CaacScreen>
  );
}
