import { toast } from '@/core/toast';
import { AuditStatus } from '@/services/api/pilot-audit';
import { pilotModel } from '@/session';
import type { ProfileKey } from './profile-nav';

/** What the pilot still has to do first, if anything. */
function findStepBefore(key: ProfileKey): string | undefined {
  if (key === 'flyerCert') {
    return pilotModel.realPerson ? undefined : '请先完成实名认证，再申请飞手认证';
  }
  if (key !== 'myOrderCode' && key !== 'homepageMaintain') return undefined;
  if (!pilotModel.realPerson) return '请先完成实名认证';
  return pilotModel.pilotAuditStatus === AuditStatus.APPROVED ? undefined : '请先完成飞手认证';
}

/** Opens what the pilot may open by now, and says what is missing for the rest. */
export function usePilotProfileGuard(push: (key: ProfileKey) => void) {
  return (key: ProfileKey) => {
    const stepBefore = findStepBefore(key);
    if (stepBefore) toast.info(stepBefore);
    else push(key);
  };
}
