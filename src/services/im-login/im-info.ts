import { type AppRole, getRoleStorage } from '@/core/storage';

/** The chat credentials of one role. */
export interface ImInfo {
  userSig: string;
  userId: string;
  sdkAppId: number;
  /** Seconds of validity from the time of storing, 0 when the server gave none. */
  expireTime: number;
  /** Milliseconds since the epoch. */
  expiresAt?: number;
}

export const ROLE_IM_INFO_KEY = 'auth/im_info';
export const IM_SIG_BUFFER_MS = 300_000;

export function normalizeImInfo(raw: unknown): ImInfo | null {
  const record: Record<string, unknown> = typeof raw === 'object' ? { ...raw } : {};
  const userSig = String(record.userSig ?? '');
  const userId = String(record.userId ?? '');
  const sdkAppId = Number(record.sdkAppId) || 0;
  const expireTime = Number(record.expireTime) || 0;
  if (!userSig || !userId || !sdkAppId) return null;
  const expiry = expireTime > 0 ? { expiresAt: Date.now() + expireTime * 1000 } : {};
  return { userSig, userId, sdkAppId, expireTime, ...expiry };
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
