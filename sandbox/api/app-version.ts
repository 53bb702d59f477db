import { type ApiRouter, Refusal } from '../http/api-router';
import { readText } from '../http/fields';
import type { Origins } from '../http/origins';

const VERSION = /^\d+(\.\d+)*$/;

export function registerAppVersion(router: ApiRouter, urls: Origins<string>) {
  let update: { latestVersion: string; forceUpdate: number; releaseNote: string } | undefined;

  router.openPost('/api/v1/app/version/check', ({ body }) => {
    const newest = update ?? { latestVersion: readVersion(body.version), forceUpdate: 0 };
    return { android: { releaseNote: '', ...newest, updateUrl: `${urls.site}/download` } };
  });

  // For whoever tries the app: lays an update ready, which the app finds at its next start.
  // curl 127.0.0.1:8101/try/app/version -d '{"version":"1.1.0","force":false,"note":"地图更清晰"}'
  router.openPost('/try/app/version', ({ body }) => {
    update = {
      latestVersion: readVersion(body.version),
      forceUpdate: body.force === true ? 1 : 0,
      releaseNote: readText(body.note),
    };
  });
}

function readVersion(value: unknown): string {
  const version = readText(value);
  if (!VERSION.test(version)) throw new Refusal('版本号格式有误');
  return version;
}
