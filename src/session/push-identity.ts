import { APP_ROLES, type AppRole, isRoleLoggedIn } from '@/core/storage';
import { bindPushAliases, type PushIdentity, unbindPushAliases } from '@/services/push';
import { getRoleUserInfo } from './role-records';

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

/** For the end of a role's login. Who is also logged in under the other role stays reachable. */
export function unbindPushOf(role: AppRole): void {
  const person = getRoleUserInfo(role);
  const staysHere = APP_ROLES.some(
    (other) =>
      other !== role && isRoleLoggedIn(other) && getRoleUserInfo(other)?.userId === person?.userId,
  );
  const identity = resolvePushIdentityFromUserInfo(person);
  if (identity && !staysHere) void unbindPushAliases(identity);
}
