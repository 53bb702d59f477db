import type { IncomingMessage, ServerResponse } from 'node:http';
import { ApiRouter, HttpRefusal } from './api-router';
import { localSettings } from './places';
import type { World } from './world';

interface Analytics {
  router: ApiRouter;
  reports: unknown[];
}

const analyticsOf = new WeakMap<World, Analytics>();

/** Takes what the app reports. To see it all: curl 127.0.0.1:8103/analytics/reports */
export function answerAnalytics(request: IncomingMessage, response: ServerResponse, world: World) {
  const analytics = analyticsOf.get(world) ?? openAnalytics(world);
  if (request.method !== 'GET') return analytics.router.answer(request, response);
  response
    .writeHead(200, { 'Content-Type': 'application/json; charset=utf-8' })
    .end(JSON.stringify(analytics.reports, null, 2));
}

function openAnalytics(world: World): Analytics {
  const analytics: Analytics = { router: new ApiRouter(world), reports: [] };
  analyticsOf.set(world, analytics);

  analytics.router.openPost('/analytics/start', ({ body }) => checkAppKey(body.appKey));
  analytics.router.openPost('/analytics/reports', ({ body }) => {
    checkAppKey(body.appKey);
    if (!Array.isArray(body.reports)) throw new HttpRefusal(400, '缺少上报内容');
    analytics.reports.push(...body.reports);
  });
  return analytics;
}

/** Analytics and push know the app by the same key. */
export function checkAppKey(appKey: unknown) {
  if (appKey !== localSettings.EXPO_PUBLIC_UMENG_ANDROID_APP_KEY) {
    throw new HttpRefusal(403, 'appKey 无效');
  }
}
