import { request } from '@/core/http';
import { asSent, optional, partial, recordOf, toText } from './fields';

interface AppVersionQuery {
  /** The version that asks. */
  version: string;
  platform: 'android';
}

/** The newest versions, a record for each platform. */
export const toAppVersions = recordOf({
  android: optional(
    recordOf(
      partial({
        latestVersion: toText,
        /** Only the number 1 forces the update. */
        forceUpdate: asSent,
        updateUrl: toText,
        releaseNote: toText,
      }),
    ),
  ),
});

export type AppVersions = ReturnType<typeof toAppVersions>;

/** Asked before anybody has logged in, too. */
export async function fetchAppVersionCheck(data: AppVersionQuery): Promise<AppVersions> {
  const answer = await request('/api/v1/app/version/check', {
    method: 'POST',
    data,
    skipAuth: true,
    showLoading: false,
  });
  return toAppVersions(answer);
}
