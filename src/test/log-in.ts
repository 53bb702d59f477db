import { type AppRole, setCurrentRole } from '@/core/storage';
import { toUserInfo } from '@/services/api/login-answers';
import { saveRoleSession } from '@/session';

/** Logs this person in, and makes the role the current one. */
export function logIn(userId = '7', role: AppRole = 'user') {
  setCurrentRole(role);
  const userInfo = toUserInfo({ userId });
  saveRoleSession(role, { token: 'token', refreshToken: 'refresh', role, userInfo });
}
