import type { AxiosResponse } from 'axios';
import { onRequestLoadingEnd } from '@/core/loading';
import { getCurrentRole } from '@/core/storage';
import { RequestMetadata, type RequestOptions } from './request-options';
import { getRoleHttpClient } from './role-clients';

export async function roleRequest<T = unknown>(config: RequestOptions): Promise<AxiosResponse<T>> {
  const metadata = new RequestMetadata();
  const hooked = { ...config, metadata };
  try {
    return await getRoleHttpClient(config.role ?? getCurrentRole()).request<T>(hooked);
  } finally {
    // The hooks can't tell which request a failure like unreadable JSON belongs to.
    onRequestLoadingEnd({ metadata });
  }
}

/** Calls the backend with the current role, or the one given, and gives the answer's data. */
export async function request<T = unknown>(url: string, options: RequestOptions = {}): Promise<T> {
  return (await roleRequest<T>({ ...options, url })).data;
}

export function userRequest<T = unknown>(url: string, options: RequestOptions = {}): Promise<T> {
  return request<T>(url, { ...options, role: 'user' });
}

export function pilotRequest<T = unknown>(url: string, options: RequestOptions = {}): Promise<T> {
  return request<T>(url, { ...options, role: 'pilot' });
}
