export { type Account, getAccount, isStillLoggedIn } from './account';
export { appKV } from './app-kv';
export {
  APP_ROLE_STORAGE_KEY,
  APP_ROLES,
  type AppRole,
  clearCurrentRole,
  getCurrentRole,
  isAppRole,
  setCurrentRole,
  setWindowRole,
} from './app-role';
export { isPrivacyConsented, resetPrivacyConsent, setPrivacyConsented } from './privacy-consent';
export { getRoleUserId, isRoleLoggedIn } from './role-login';
export {
  createRoleStorage,
  getRoleStorage,
  type RoleStorage,
} from './role-storage';
export { getSessionEpoch, startSessionEpoch } from './session-epoch';
export {
  ACCESS_EXPIRES_AT_KEY,
  getStorageKey,
  getTokenKeys,
  ROLE_STORAGE_PREFIX,
  USER_INFO_KEY,
} from './storage-keys';
