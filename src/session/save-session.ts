import {
  ACCESS_EXPIRES_AT_KEY,
  type AppRole,
  getCurrentRole,
  getRoleStorage,
  isRoleLoggedIn,
  startSessionEpoch,
  USER_INFO_KEY,
} from '@/core/storage';
import type { LoginResult, RefreshTokenResult, UserInfo } from '@/services/api/login-answers';
import { persistImInfo, ROLE_IM_INFO_KEY } from '@/services/im-login';
import { bindPushFor } from './push-identity';
import { API_ROLE_KEY, belongsToAnother } from './role-records';

export function saveRoleSession(role: AppRole, login: LoginResult): void {
  const storage = getRoleStorage(role);
  startSessionEpoch(role);
  // An expired session is still stored: neither its expiry nor another person's chat account may
  // pass on to this login.
  storage.removeItem(ACCESS_EXPIRES_AT_KEY);
  if (belongsToAnother(role, login.userInfo.userId)) storage.removeItem(ROLE_IM_INFO_KEY);

  storage.setSession(login);
  storage.setJSON(USER_INFO_KEY, login.userInfo);
  if (login.imInfo) persistImInfo(role, login.imInfo);
  if (login.role) storage.setItem(API_ROLE_KEY, login.role);
}

export function updateRoleTokens(role: AppRole, tokens: RefreshTokenResult): void {
  const storage = getRoleStorage(role);
  storage.setSession(tokens);
  if (tokens.role) storage.setItem(API_ROLE_KEY, tokens.role);
}

export function saveCurrentUserInfo(info: UserInfo): void {
  const role = getCurrentRole();
  // A profile that arrives after the logout would bring the person's data and messages back, and one
  // that arrives after a change of the role belongs to somebody else.
  if (!isRoleLoggedIn(role) || belongsToAnother(role, info.userId)) return;
  getRoleStorage(role).setJSON(USER_INFO_KEY, info);
  bindPushFor(info);
}

export function clearRoleSession(role: AppRole): void {
  getRoleStorage(role).clearSession();
}
