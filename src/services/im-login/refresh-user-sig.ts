import { type AppRole, getCurrentRole, getRoleStorage, getSessionEpoch } from '@/core/storage';
import { fetchIMUserSig } from '@/services/api/im';
import { type ImInfo, isImSigExpiringSoon, persistImInfo, ROLE_IM_INFO_KEY } from './im-info';

/** One for each role: another account's credentials would let this role into the wrong chat. */
const pending: Partial<Record<AppRole, Promise<ImInfo | null>>> = {};

/** The current role's credentials, asked for anew when they are about to expire or on demand. */
export async function refreshIMUserSigIfNeeded(force = false): Promise<ImInfo | null> {
  const role = getCurrentRole();
  const stored = getRoleStorage(role).getJSON<ImInfo>(ROLE_IM_INFO_KEY);
  if (!force && stored && !isImSigExpiringSoon(stored)) return stored;
  pending[role] ??= refresh(role, stored).finally(() => {
    delete pending[role];
  });
  return pending[role];
}

async function refresh(role: AppRole, stored: ImInfo | null): Promise<ImInfo | null> {
  const epoch = getSessionEpoch(role);
  const isSameSession = () => getSessionEpoch(role) === epoch;
  try {
    const raw = await fetchIMUserSig();
    // The answer belongs to whoever was logged in when it was asked for.
    if (!isSameSession()) return null;
    const fresh = persistImInfo(role, raw);
    if (fresh) return fresh;
    console.warn('[IM] getUserSig returned invalid data');
  } catch (error) {
    console.warn('[IM] refresh userSig failed:', String(error));
  }
  return isSameSession() && stored && !isImSigExpiringSoon(stored) ? stored : null;
}
