import { type AppRole, getRoleStorage } from '@/core/storage';
import { type IssuedImInfo, toIssuedImInfo } from '@/services/api/im';

/** The chat credentials of one role. */
export interface ImInfo extends IssuedImInfo {
  /** Milliseconds since the epoch. */
  expiresAt?: number;
}

export const ROLE_IM_INFO_KEY = 'auth/im_info';
export const IM_SIG_BUFFER_MS = 300_000;

export function normalizeImInfo(raw: unknown): ImInfo | null {
  const info = toIssuedImInfo(raw);
  if (!info.userSig || !info.userId || !info.sdkAppId) return null;
  const { expireTime } = info;
  return expireTime > 0 ? { ...info, expiresAt: Date.now() + expireTime * 1000 } : info;
}

/** Stores nothing when the credentials are incomplete. */
export function persistImInfo(role: AppRole, raw: unknown): ImInfo | null {
  const info = normalizeImInfo(raw);
  if (info) getRoleStorage(role).setJSON(ROLE_IM_INFO_KEY, info);
  return info;
}

export function isImSigExpiringSoon({ expiresAt }: ImInfo): boolean {
  return !expiresAt || Date.now() >= expiresAt - IM_SIG_BUFFER_MS;
}
