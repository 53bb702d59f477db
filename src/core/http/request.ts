/*
 * Gives the app its functions for calling the backend. They all end in roleRequest, which picks
 * the client by the account's role, then the given role, then the current one. Around that,
 * request takes out the data and notes what the call may have changed.
 */
import { noteChange } from '@/core/changes';
import { getCurrentRole, isStillLoggedIn } from '@/core/storage';
import { ApiError } from './api-error';
import type { RequestOptions } from './request-options';
import type { RoleRequest } from './role-client';
import { getRoleHttpClient } from './role-clients';

export async function roleRequest(config: RoleRequest) {
  const { account } = config;
  if (account && !isStillLoggedIn(account)) throw new ApiError(401, '登录已变更，请重新操作');
  return getRoleHttpClient(account?.role ?? config.role ?? getCurrentRole()).request(config);
}

/** Calls the backend with the current role, or the one given, and gives the answer's data, unread. */
export async function request(
  url: string,
  { changes, ...options }: RequestOptions = {},
): Promise<unknown> {
  try {
    // The await matters: without it the finally block would note the changes while the call is
    // still under way.
    return (await roleRequest({ ...options, url })).data;
  } finally {
    for (const subject of [changes ?? []].flat()) noteChange(subject);
  }
}

export function userRequest(url: string, options: RequestOptions = {}): Promise<unknown> {
  // The role overrides one in the options, but an account given there still decides before it.
  return request(url, { ...options, role: 'user' });
}

export function pilotRequest(url: string, options: RequestOptions = {}): Promise<unknown> {
  return request(url, { ...options, role: 'pilot' });
}
