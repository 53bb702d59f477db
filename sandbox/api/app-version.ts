/*
 * Answers the app's version check and lets a try call offer an update. Both share one variable:
 * until a try call sets it, the check returns the caller's own version, so nothing newer is on
 * offer.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { readText } from '../http/fields';
import type { Origins } from '../http/origins';
import type { TryCalls } from '../http/try-calls';

/**
 * Lets 2 and 2.5.0 through, but not v2.5 or a trailing dot.
 */
const VERSION = /^\d+(\.\d+)*$/;

export function registerAppVersion(router: ApiRouter, urls: Origins<string>, tryCalls: TryCalls) {
  let update: { latestVersion: string; forceUpdate: number; releaseNote: string } | undefined;

  router.openPost('/api/v1/app/version/check', ({ body }) => {
    // Once an update is set, the caller's version is no longer read or checked.
    const newest = update ?? { latestVersion: readVersion(body.version), forceUpdate: 0 };
    return { android: { releaseNote: '', ...newest, updateUrl: `${urls.site}/download` } };
  });

  tryCalls.add(
    'app/version',
    `A newer version is offered at the app's next start; with "force":true it can't be put off`,
    { version: '2.5.0', note: '地图更清晰' },
    ({ body }) => {
      // A malformed version throws before the assignment, and the earlier offer stays.
      update = {
        latestVersion: readVersion(body.version),
        forceUpdate: body.force === true ? 1 : 0,
        releaseNote: readText(body.note),
      };
    },
  );
}

function readVersion(value: unknown): string {
  const version = readText(value);
  if (!VERSION.test(version)) throw new Refusal('版本号格式有误');
  return version;
}
