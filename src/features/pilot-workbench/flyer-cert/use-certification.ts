import { useEffect, useEffectEvent, useState } from 'react';
import { getErrorText } from '@/core/http';
import { useOnReturn } from '@/hooks/use-on-return';
import { useSingleRun } from '@/hooks/use-single-run';
import { onForeground } from '@/platform/foreground';
import {
  AuditStatus,
  type PilotAuditInfo,
  type PilotAuditSubmitParams,
  pilotPreCheck,
} from '@/services/api/pilot-audit';
import { pilotModel, refreshUserInfo } from '@/session';

export type CertStatus = 'form' | 'pending' | 'done' | 'fail';

/** What was applied with, as far as it is known. */
export type Application = Partial<PilotAuditInfo>;

const STATUSES: Partial<Record<number, CertStatus>> = {
  [AuditStatus.PENDING]: 'pending',
  [AuditStatus.APPROVED]: 'done',
  [AuditStatus.REJECTED]: 'fail',
};

const toCertStatus = (status: number) => STATUSES[status] ?? 'form';

/** How the pilot's application stands, asked anew at every return until there is a form to fill in. */
export function useCertification(onRecord: (record: PilotAuditInfo) => void) {
  const [status, setStatus] = useState(() => toCertStatus(pilotModel.pilotAuditStatus));
  const [application, setApplication] = useState<Application>();
  const [error, setError] = useState<string>();
  const { busy: checking, run } = useSingleRun();

  async function check() {
    setError(undefined);
    try {
      const latest = await pilotPreCheck();
      setApplication(latest);
      onRecord(latest);
      const fresh = toCertStatus(latest.auditStatus);
      // Whoever asked for the form meanwhile has seen the refusal.
      setStatus((shown) => (shown === 'form' && fresh === 'fail' ? shown : fresh));
    } catch (failure) {
      console.warn('预查询失败:', String(failure));
      setError(getErrorText(failure, '加载失败'));
    }
  }

  function checkAgain() {
    if (status !== 'form') run(check);
  }

  const checkNow = useEffectEvent(checkAgain);
  useEffect(() => {
    checkNow();
    return onForeground(() => checkNow());
  }, []);
  useOnReturn(checkAgain);

  function showSent(params: PilotAuditSubmitParams) {
    setApplication((last) => ({ ...params, cardName: last?.cardName }));
    setStatus('pending');
    // Or whoever reloads the page would find the form again.
    refreshUserInfo().catch(() => undefined);
  }

  const applyAgain = () => setStatus('form');
  return { status, application, error, checking, checkAgain, applyAgain, showSent };
}
