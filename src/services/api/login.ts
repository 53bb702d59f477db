import { isExpiredLogin, pilotRequest, request, userRequest } from '@/core/http';
import { type AppRole, getRoleStorage } from '@/core/storage';
import { toFields } from './fields';
import {
  extractLoginResult,
  type LoginResult,
  normalizeRefreshTokenResult,
  type RefreshTokenResult,
} from './login-answers';
import { computeSmsLogId } from './sms-log-id';

interface SmsLogin {
  appRole: AppRole;
  mobile: string;
  code: string;
  /** The server's name of the role. */
  role: string;
  platform?: string;
}

export function toApiSmsLoginRole(role: AppRole): string {
  return role === 'pilot' ? 'pilot' : 'user';
}

/** The server knows one kind of phone app by this name. */
export function getLoginPlatform(): string {
  return 'android';
}

export async function sendLoginSms(mobile: string, role: AppRole): Promise<void> {
  await request('/api/v1/user/login/smsSend', {
    method: 'POST',
    role,
    data: { mobile, logId: computeSmsLogId(mobile) },
    skipAuth: true,
  });
}

export async function loginBySms(login: SmsLogin): Promise<LoginResult> {
  const { appRole, mobile, code, role, platform = getLoginPlatform() } = login;
  const answer = await request('/api/v1/user/login/sms', {
    method: 'POST',
    role: appRole,
    data: { mobile, code, role, platform },
    skipAuth: true,
  });
  return extractLoginResult(answer);
}

/** Read with its envelope: a refusal in it fails as a missing token, with the refusal's code. */
export async function refreshLoginToken(data: {
  refreshToken: string;
  role: string;
}): Promise<RefreshTokenResult> {
  const answer = await request('/api/v1/user/login/refresh', {
    method: 'POST',
    data,
    skipAuth: true,
    skipBusinessCheck: true,
    skipUnauthorizedHandler: true,
  });
  return normalizeRefreshTokenResult(answer);
}

export async function userLogout(): Promise<void> {
  await userRequest('/api/v1/user/logout', { method: 'POST' });
}

export async function pilotLogout(): Promise<void> {
  await pilotRequest('/auth/logout', { method: 'POST' });
}

/** Destroys the account that is logged in under the role. */
export async function cancelAccount(role: AppRole): Promise<void> {
  await request('/api/v1/user/account/cancel', { method: 'POST', role });
}

/** Whether the role's account has been destroyed: its tokens have then ended before their time. */
export async function isAccountGone(role: AppRole): Promise<boolean> {
  try {
    await request('/api/v1/user/profile', { method: 'POST', role, skipUnauthorizedHandler: true });
    return false;
  } catch (error) {
    const expiresAt = getRoleStorage(role).getAccessExpiresAt();
    if (isExpiredLogin(error) && !(expiresAt && Date.now() >= expiresAt)) return true;
    throw error;
  }
}

export const userLogin = (data: object) =>
  userRequest('/auth/login', { method: 'POST', data, skipAuth: true }).then(toFields);
export const pilotLogin = (data: object) =>
  pilotRequest('/auth/login', { method: 'POST', data, skipAuth: true }).then(toFields);
export const fetchUserProfile = () => userRequest('/user/profile').then(toFields);
export const fetchPilotProfile = () => pilotRequest('/pilot/profile').then(toFields);
