import { request } from '@/core/http';

interface AppVersionQuery {
  /** The version that asks. */
  version: string;
  platform: 'android';
}

/** The newest versions, a record for each platform. Asked before anybody has logged in, too. */
export function fetchAppVersionCheck(data: AppVersionQuery): Promise<unknown> {
  return request('/api/v1/app/version/check', {
    method: 'POST',
    data,
    skipAuth: true,
    showLoading: false,
  });
}
