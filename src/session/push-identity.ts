import { bindPushAliases, type PushIdentity, unbindPushAliases } from '@/services/push';

type Identified = Partial<Record<'userId' | 'id' | 'loginPhone', unknown>> | null | undefined;

const trimmed = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

/** The names under which push messages reach this person, or null when the record has none. */
export function resolvePushIdentityFromUserInfo(record: Identified): PushIdentity | null {
  if (typeof record !== 'object' || record === null) return null;
  const userId = trimmed(record.userId) || String(record.id ?? '');
  const phone = trimmed(record.loginPhone);
  return userId || phone ? { userId: userId || null, phone: phone || null } : null;
}

/** Lets this person's notifications come to this device. Nothing waits for the push service. */
export function bindPushFor(record: Identified): void {
  const identity = resolvePushIdentityFromUserInfo(record);
  if (identity) void bindPushAliases(identity);
}

export function unbindPushFor(record: Identified): void {
  const identity = resolvePushIdentityFromUserInfo(record);
  if (identity) void unbindPushAliases(identity);
}
