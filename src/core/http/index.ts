export { resetRequestLoading } from '@/core/loading';
export { API_CONFIG, H5_CONFIG, IMAGE_BASE_URL } from './api-config';
export { isApiEnvelope } from './api-envelope';
export {
  ApiError,
  getErrorMessage,
  getErrorText,
  isExpiredLogin,
  isPassingTrouble,
  isRefusal,
} from './api-error';
export { parseResponseJson, patchJsonBigIntLiterals } from './id-safe-json';
export { logger } from './logger';
export { isValidNumericId, toIdString } from './numeric-id';
export { pilotRequest, request, roleRequest, userRequest } from './request';
export type { RequestOptions } from './request-options';
export {
  getCurrentRoleHttpClient,
  getPilotHttpClient,
  getRoleHttpClient,
  getUserHttpClient,
  pilotHttp,
  userHttp,
} from './role-clients';
export { notifyUnauthorized, setUnauthorizedHandler } from './unauthorized';
