import type { fetchNearbyPilots, NearbyPilot } from '@/services/api/location';

/** The most rows that the server is asked for. */
export const NEARBY_PILOT_MAX_COUNT = 50;

export interface FoundPilots {
  pilots: NearbyPilot[];
  /** How many there are in all, as far as that is known. */
  total: number;
  /** Whether asking once more could bring others. */
  hasMore: boolean;
}

/** Puts the answer's pilots behind those that are known. */
export function addPilots(
  known: NearbyPilot[],
  answer: Awaited<ReturnType<typeof fetchNearbyPilots>>,
): FoundPilots {
  const { list, total } = Array.isArray(answer) ? { list: answer, total: -1 } : answer;
  const byKey = new Map<string, NearbyPilot>();
  for (const pilot of [...known, ...list]) {
    const key = keyOfPilot(pilot);
    if (!byKey.has(key)) byKey.set(key, pilot);
  }
  const pilots = [...byKey.values()];
  // A missing total reads as 0, which is less than the rows too.
  if (total >= list.length && Number.isFinite(total)) return { pilots, total, hasMore: false };
  const hasMore = known.length === 0 && list.length >= NEARBY_PILOT_MAX_COUNT;
  return { pilots, total: pilots.length, hasMore };
}

/** Some come without an id. */
export const keyOfPilot = ({ userId, nickname, distance }: NearbyPilot): string =>
  userId || `${nickname}-${distance}`;
