import { settings } from '@/core/settings';

const TIMEOUT_MS = 10_000;

export async function callAnalyticsService(path: string, content: object): Promise<void> {
  const response = await fetch(`${settings.analyticsServiceUrl}/${path}`, {
    method: 'POST',
    body: JSON.stringify({ appKey: settings.umengAndroidAppKey, ...content }),
    signal: AbortSignal.timeout(TIMEOUT_MS),
    // An event may be the last thing before the browser leaves the page.
    keepalive: true,
  });
  if (!response.ok) throw new Error(`Analytics service answered ${response.status}`);
}
