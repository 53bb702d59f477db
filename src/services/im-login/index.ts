export { fetchIMUserSig } from '@/services/api/im';
export {
  IM_SIG_BUFFER_MS,
  type ImInfo,
  isImSigExpiringSoon,
  normalizeImInfo,
  persistImInfo,
  ROLE_IM_INFO_KEY,
} from './im-info';
export {
  getIMLoginUserId,
  isIMLoggedIn,
  loginIM,
  logoutIM,
  resetIMLoginState,
  watchIMLogin,
} from './login';
export { refreshIMUserSigIfNeeded } from './refresh-user-sig';
export { initIMAutoLogin, reloginIMAfterRoleSwitch } from './relogin';
