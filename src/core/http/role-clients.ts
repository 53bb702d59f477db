/*
 * Holds one HTTP client for each role and hands out the same two instances on every call. The
 * current-role getter reads the stored role anew each time, so a client kept by a caller does not
 * follow a later change of role.
 */
import { type AppRole, getCurrentRole } from '@/core/storage';
import { RoleClient } from './role-client';

export const pilotHttp = new RoleClient('pilot');
export const userHttp = new RoleClient('user');

export const getPilotHttpClient = (): RoleClient => pilotHttp;
export const getUserHttpClient = (): RoleClient => userHttp;

export function getRoleHttpClient(role: AppRole): RoleClient {
  return role === 'pilot' ? pilotHttp : userHttp;
}

export function getCurrentRoleHttpClient(): RoleClient {
  return getRoleHttpClient(getCurrentRole());
}
