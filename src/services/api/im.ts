import { request } from '@/core/http';

/** Chat credentials for the current role, as the server issues them. */
export function fetchIMUserSig(): Promise<unknown> {
  return request('/api/v1/user/im/getUserSig', { method: 'POST', data: {}, showLoading: false });
}
