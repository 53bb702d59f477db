export { getCurrentRoleHttpClient, getRoleHttpClient } from '@/core/http';
export { isRoleLoggedIn } from '@/core/storage';
export { completeLogin } from './complete-login';
export { completeLogout } from './complete-logout';
export { endOtherRoleOf } from './end-other-role';
export {
  bindPushFor,
  resolvePushIdentityFromUserInfo,
  unbindPushOf,
} from './push-identity';
export { refreshAccessTokenIfNeeded } from './refresh-tokens';
export { changeUserInfo, refreshUserInfo } from './refresh-user-info';
export {
  belongsToAnother,
  getActiveRole,
  getCurrentApiRole,
  getCurrentImInfo,
  getCurrentUserInfo,
  getRoleApiRole,
  getRoleImInfo,
  getRoleUserInfo,
  getStorageForCurrentRole,
  getStorageForRole,
} from './role-records';
export {
  clearRoleSession,
  saveCurrentUserInfo,
  saveRoleSession,
  updateRoleTokens,
} from './save-session';
export { shareLogin, switchAppRole } from './switch-role';
export { createUserInfoModel, pilotModel, type UserInfoModel, userModel } from './user-model';
