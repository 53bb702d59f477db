import { AuditStatus } from '@/services/api/pilot-audit';
import type { ProfileUser } from './use-profile-user';

type Verification = Pick<ProfileUser, 'isVerified' | 'pilotAuditStatus' | 'role'>;

/** How far the person's verification is; a pilot's goes on after the real name. */
export function getVerificationBadge({ isVerified, pilotAuditStatus, role }: Verification) {
  if (!isVerified) return { passed: false, text: '未实名' };
  if (role !== 'pilot') return { passed: true, text: '已实名' };
  return pilotAuditStatus === AuditStatus.APPROVED
    ? { passed: true, text: '飞手已认证' }
    : { passed: false, text: '未认证飞手' };
}
