/*
 * Collects the app's analytics reports in memory, once the app key has been checked, and offers
 * them to whoever tries the app through a call added to the given try calls. The key check is
 * shared with push.
 */
import type { Answer } from '../http/answer';
import { ApiRouter, HttpRefusal } from '../http/api-router';
import type { TryCalls } from '../http/try-calls';
import { localSettings } from '../local-settings';
import type { World } from '../world/world';

/** Takes what the app reports. */
export function openAnalytics(world: World, tryCalls: TryCalls): Answer {
  const router = new ApiRouter(world);
  const reports: unknown[] = [];

  router.openPost('/analytics/start', ({ body }) => checkAppKey(body.appKey));
  router.openPost('/analytics/reports', ({ body }) => {
    checkAppKey(body.appKey);
    if (!Array.isArray(body.reports)) throw new HttpRefusal(400, '缺少上报内容');
    reports.push(...body.reports);
  });

  tryCalls.add(
    'analytics/reports',
    'Shows what the app has reported to analytics',
    {},
    () => reports,
  );

  return (request, response) => router.answer(request, response);
}

/** Analytics and push know the app by the same key. */
export function checkAppKey(appKey: unknown) {
  // A missing key is refused like a wrong one, since undefined has to equal the setting too.
  if (appKey !== localSettings.EXPO_PUBLIC_UMENG_ANDROID_APP_KEY) {
    throw new HttpRefusal(403, 'appKey 无效');
  }
}
