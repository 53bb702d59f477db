/*
 * Collects the app's analytics reports in memory and shows them again. Posts go through the
 * router, which checks the app key before it stores anything, while a GET is answered directly
 * with the whole list. The key check is exported for push as well.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { ApiRouter, HttpRefusal } from './api-router';
import { localSettings } from './places';
import type { World } from './world';

/** Takes what the app reports. To see it all: curl 127.0.0.1:8103/analytics/reports */
export function openAnalytics(world: World) {
  const router = new ApiRouter(world);
  const reports: unknown[] = [];

  router.openPost('/analytics/start', ({ body }) => checkAppKey(body.appKey));
  router.openPost('/analytics/reports', ({ body }) => {
    checkAppKey(body.appKey);
    if (!Array.isArray(body.reports)) throw new HttpRefusal(400, '缺少上报内容');
    // Appended one by one, so the batches form a single list in order of arrival.
    reports.push(...body.reports);
  });

  return (request: IncomingMessage, response: ServerResponse) => {
    if (request.method !== 'GET') return router.answer(request, response);
    response
      .writeHead(200, { 'Content-Type': 'application/json; charset=utf-8' })
      .end(JSON.stringify(reports, null, 2));
  };
}

/** Analytics and push know the app by the same key. */
export function checkAppKey(appKey: unknown) {
  if (appKey !== localSettings.EXPO_PUBLIC_UMENG_ANDROID_APP_KEY) {
    throw new HttpRefusal(403, 'appKey 无效');
  }
}
