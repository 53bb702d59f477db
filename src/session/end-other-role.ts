import { APP_ROLES, type AppRole } from '@/core/storage';
import { tellLogout } from '@/platform/other-windows';
import { getRoleUserInfo } from './role-records';
import { clearRoleSession } from './save-session';

/** For an account that no longer exists: its person may be logged in under the other role too. */
export function endOtherRoleOf(role: AppRole): void {
  const userId = getRoleUserInfo(role)?.userId;
  for (const other of APP_ROLES) {
    if (other === role || !userId || getRoleUserInfo(other)?.userId !== userId) continue;
    clearRoleSession(other);
    tellLogout(other);
  }
}
