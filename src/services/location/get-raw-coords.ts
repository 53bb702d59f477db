import { getCurrentPosition, type Position, type PositionRequest } from '@/platform/location';
import { ensureLocationPermission } from './ensure-location-permission';

const GUARD_EXTRA_MS = 2000;

/** Takes one position, in WGS-84 degrees. It fails with a text that is fit to be shown. */
export async function getRawCoords({
  timeout = 10_000,
  maximumAge = 300_000,
}: Partial<PositionRequest>): Promise<Position> {
  if (!(await ensureLocationPermission())) throw new Error('位置权限被拒绝');
  return new Promise((resolve, reject) => {
    // Some position services never answer at all.
    const giveUp = () => reject(new Error('定位请求超时'));
    const guard = setTimeout(giveUp, timeout + GUARD_EXTRA_MS);
    getCurrentPosition({ timeout, maximumAge })
      .then(resolve, reject)
      .finally(() => clearTimeout(guard));
  });
}
