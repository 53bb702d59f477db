import type { AppRole } from './app-role';

const epochs: Record<AppRole, number> = { user: 0, pilot: 0 };

/**
 * Changes whenever the role's session is cleared or replaced by a login, not by a token refresh.
 * Slow work compares it before and after, to drop results that belong to an earlier session.
 */
export function getSessionEpoch(role: AppRole): number {
  return epochs[role];
}

export function startSessionEpoch(role: AppRole): void {
  epochs[role] += 1;
}
