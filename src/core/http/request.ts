import type { AxiosResponse } from 'axios';
import { noteChange } from '@/core/changes';
import { onRequestLoadingEnd } from '@/core/loading';
import { getCurrentRole, isStillLoggedIn } from '@/core/storage';
import { ApiError } from './api-error';
import { RequestMetadata, type RequestOptions } from './request-options';
import { getRoleHttpClient } from './role-clients';

export async function roleRequest(config: RequestOptions): Promise<AxiosResponse<unknown>> {
  const { account } = config;
  if (account && !isStillLoggedIn(account)) throw new ApiError(401, '登录已变更，请重新操作');
  const role = account?.role ?? config.role ?? getCurrentRole();
  const metadata = new RequestMetadata();
  const hooked = { ...config, metadata };
  try {
    return await getRoleHttpClient(role).request(hooked);
  } finally {
    // The hooks can't tell which request a failure like unreadable JSON belongs to.
    onRequestLoadingEnd({ metadata });
  }
}

/** Calls the backend with the current role, or the one given, and gives the answer's data, unread. */
export async function request(
  url: string,
  { changes, ...options }: RequestOptions = {},
): Promise<unknown> {
  try {
    return (await roleRequest({ ...options, url })).data;
  } finally {
    for (const subject of [changes ?? []].flat()) noteChange(subject);
  }
}

export function userRequest(url: string, options: RequestOptions = {}): Promise<unknown> {
  return request(url, { ...options, role: 'user' });
}

export function pilotRequest(url: string, options: RequestOptions = {}): Promise<unknown> {
  return request(url, { ...options, role: 'pilot' });
}
