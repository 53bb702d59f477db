import { type AppRole, getAccount } from '@/core/storage';
import { fetchStsCredentials, type StsCredentials } from '@/services/api/cos';

const SPARE_MS = 60_000;
const UNKNOWN_VALIDITY_MS = 30 * 60_000;
/** Smaller times are in seconds. */
const FIRST_MILLISECONDS = 99_999_999_999;

interface CachedCredentials {
  credentials: StsCredentials;
  expiresAt: number;
  /** The next person's pictures must not go up in the name of the last one. */
  session: number;
}

const cache = new Map<AppRole, CachedCredentials>();

export async function getStsCredentials(
  role?: AppRole,
  account = getAccount(role),
): Promise<StsCredentials> {
  const session = account.sessionEpoch;
  const cached = cache.get(account.role);
  if (cached?.session === session && Date.now() + SPARE_MS < cached.expiresAt) {
    return cached.credentials;
  }
  const credentials = await fetchStsCredentials({ account, showLoading: false });
  const expiresAt = parseExpiredTime(credentials.expiredTime);
  cache.set(account.role, { credentials, expiresAt, session });
  return credentials;
}

/** Without a role, forgets the credentials of both. */
export function clearStsCache(role?: AppRole): void {
  if (role) cache.delete(role);
  else cache.clear();
}

/** In milliseconds since the epoch. */
export function parseExpiredTime(value: unknown): number {
  const text = String(value ?? '').trim();
  const isNumber = typeof value === 'number' || /^\d+$/.test(text);
  const time = isNumber ? Number(text) : Date.parse(text);
  if (Number.isNaN(time)) return Date.now() + UNKNOWN_VALIDITY_MS;
  return isNumber && time < FIRST_MILLISECONDS ? time * 1000 : time;
}
