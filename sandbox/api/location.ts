/*
 * Keeps the positions that pilots report and lists the pilots around a customer. Both calls work
 * on the records in world.pilots, so a search measures from the latest report.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { readCount, readPosition } from '../http/fields';
import { distanceBetween } from '../world/distance';
import { averageRating } from '../world/pilots';
import type { World } from '../world/world';

/**
 * Compared after rounding to metres: 100.0004 km becomes 100 and still counts.
 */
const NEARBY_KM = 100;
const MAX_COUNT = 50;

export function registerLocation(router: ApiRouter, world: World) {
  router.post('/api/v1/user/location/report', ({ account, role, body }) => {
    if (role !== 'pilot') throw new Refusal('只有飞手可以上报位置');
    const position = readPosition(body);
    const pilot = world.pilots.get(account);
    // An account in the pilot role without a pilot's record gets a normal answer, but nothing is
    // kept.
    if (pilot) pilot.position = position;
  });

  router.post('/api/v1/user/location/nearby', ({ role, body }) => {
    if (role !== 'user') throw new Refusal('请切换到用户身份查看附近飞手');
    const position = readPosition(body);
    const count = readCount(body.count, MAX_COUNT);
    const pilots = world.accounts
      .flatMap((account) => {
        const pilot = world.pilots.get(account);
        // An empty array makes flatMap drop the account.
        if (!pilot) return [];
        const { id, nickname, avatarUrl } = account;
        return {
          userId: id,
          nickname,
          avatarUrl,
          distance: Math.round(distanceBetween(position, pilot.position) * 1000) / 1000,
          avgRating: averageRating(pilot),
          serviceType: pilot.serviceType,
        };
      })
      .filter(({ distance }) => distance <= NEARBY_KM)
      .sort((one, other) => one.distance - other.distance);
    // The total counts everyone in range, not the rows sent: 70 found with a count of 20 give 20
    // rows and a total of 70.
    return { list: pilots.slice(0, Math.min(count, MAX_COUNT)), total: pilots.length };
  });
}
