import type { PushIdentity } from '@/services/push';

type Identified = Partial<Record<'userId' | 'id' | 'loginPhone', unknown>>;

const trimmed = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

/** The names under which push messages reach this person, or null when the record has none. */
export function resolvePushIdentityFromUserInfo(
  record: Identified | null | undefined,
): PushIdentity | null {
  if (typeof record !== 'object' || record === null) return null;
  const userId = trimmed(record.userId) || String(record.id ?? '');
  const phone = trimmed(record.loginPhone);
  return userId || phone ? { userId: userId || null, phone: phone || null } : null;
}
