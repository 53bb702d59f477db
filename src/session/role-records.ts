/*
 * Gives read access to what each role's storage keeps about its login: the person, the chat
 * account and the server's name for the role. The variants for the current role look it up at each
 * call, so their result changes with a role switch.
 */
import {
  type AppRole,
  getCurrentRole,
  getRoleStorage,
  getRoleUserId,
  USER_INFO_KEY,
} from '@/core/storage';
import type { UserInfo } from '@/services/api/login-answers';
import { type ImInfo, ROLE_IM_INFO_KEY } from '@/services/im-login';

export const API_ROLE_KEY = 'auth/api_role';

export const getActiveRole = getCurrentRole;

export const getStorageForRole = getRoleStorage;
export const getStorageForCurrentRole = async () => getRoleStorage(getCurrentRole());

export const getRoleUserInfo = (role: AppRole) =>
  getRoleStorage(role).getJSON<UserInfo>(USER_INFO_KEY);
export const getCurrentUserInfo = () => getRoleUserInfo(getCurrentRole());

export const getRoleImInfo = (role: AppRole) =>
  getRoleStorage(role).getJSON<ImInfo>(ROLE_IM_INFO_KEY);
export const getCurrentImInfo = () => getRoleImInfo(getCurrentRole());

/** The server's own name of the role. */
export const getRoleApiRole = (role: AppRole) => getRoleStorage(role).getItem(API_ROLE_KEY);
export const getCurrentApiRole = () => getRoleApiRole(getCurrentRole());

/** Whether the role's stored record names somebody else than this person. */
export function belongsToAnother(role: AppRole, userId: string | undefined): boolean {
  // A role without a stored owner counts as nobody's and gives false. With owner '7', both '8' and
  // undefined give true.
  const owner = getRoleUserId(role);
  return Boolean(owner) && owner !== userId;
}
