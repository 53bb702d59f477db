/*
 * Chooses between the three faces of a mock exam: rules, running stage and results. An ExamRun
 * holds the exam, and the page draws anew from its view whenever the run reports a change. Only
 * the chosen licence level lives in the page itself, so it outlasts the switch between the faces.
 */
import { useFocusEffect } from 'expo-router';
import { useState, useSyncExternalStore } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { ExamResults } from '@/features/exam/results/exam-results';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useCaacResource } from '@/features/exam/use-caac-resource';
import type { LicenseLevel } from '@/services/api/caac';
import { ExamRun } from './exam-run';
import { RulesPage } from './rules-page';
import { StagePage } from './stage-page';

/** A mock exam against the clock. Whoever leaves it gives it up. */
export function MockExamPage() {
  const api = useCaacApi();
  const rules = useCaacResource(api.examRules, { isKept: true });
  // The initializer runs once, so later renders keep the same run, and with it the same subscribe
  // and open functions.
  const [run] = useState(() => new ExamRun(api));
  const view = useSyncExternalStore(run.subscribe, run.getView);
  const [level, setLevel] = useState<LicenseLevel>('vlos');
  useFocusEffect(run.open);

  function leave() {
    run.abandon();
    goBack();
  }

  // A result wins over a stage, so the order of these two checks matters.
  if (view.result) return <ExamResults onBack={leave} result={view.result} />;
  if (view.stage) {
    // As the key, the ticket mounts a new StagePage for the next stage, so state such as its
    // settling starts afresh.
    const { ticket } = view.stage;
    return <StagePage key={ticket} onBack={leave} run={run} stage={view.stage} view={view} />;
  }
  return (
    <RulesPage
      error={view.stageError}
      isBusy={view.isBusy}
      level={level}
      onBack={leave}
      onChoose={setLevel}
      onStart={() => run.start(level)}
      rules={rules}
    />
  );
}
