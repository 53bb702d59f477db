import { type Answer, send } from '../http/answer';
import { ApiRouter, HttpRefusal } from '../http/api-router';
import { localSettings } from '../local-settings';
import type { World } from '../world/world';

/** Takes what the app reports. To see it all: curl 127.0.0.1:8103/analytics/reports */
export function openAnalytics(world: World): Answer {
  const router = new ApiRouter(world);
  const reports: unknown[] = [];

  router.openPost('/analytics/start', ({ body }) => checkAppKey(body.appKey));
  router.openPost('/analytics/reports', ({ body }) => {
    checkAppKey(body.appKey);
    if (!Array.isArray(body.reports)) throw new HttpRefusal(400, '缺少上报内容');
    reports.push(...body.reports);
  });

  return (request, response) =>
    request.method === 'GET'
      ? send(response, 200, 'json', JSON.stringify(reports, null, 2))
      : router.answer(request, response);
}

/** Analytics and push know the app by the same key. */
export function checkAppKey(appKey: unknown) {
  if (appKey !== localSettings.EXPO_PUBLIC_UMENG_ANDROID_APP_KEY) {
    throw new HttpRefusal(403, 'appKey 无效');
  }
}
