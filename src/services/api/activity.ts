import { request } from '@/core/http';

interface WorkProgressQuery {
  userId?: string;
  userType: 'user' | 'pilot';
}

/** How far somebody has come in the campaigns around finished orders. */
export function fetchWorkProgress(data: WorkProgressQuery): Promise<unknown> {
  const url = '/api/v1/activity/activity/workProgress';
  return request(url, { method: 'POST', data, showLoading: false });
}
