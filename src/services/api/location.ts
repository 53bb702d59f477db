import { request, userRequest } from '@/core/http';
import { type Fields, listOf, optional, recordOf, toFields, toNumber, toText } from './fields';
import { pageOf } from './paging';

interface PilotPosition {
  /** GCJ-02 degrees. */
  lon: number;
  lat: number;
  userType: 'pilot';
}

interface NearbyPilotsQuery extends PilotPosition {
  /** The most rows to give. */
  count?: number;
}

const toNearbyPilot = recordOf({
  userId: toText,
  nickname: toText,
  avatarUrl: toText,
  /** Kilometres. */
  distance: optional(toNumber),
  /** Stars, 0 without reviews. */
  avgRating: optional(toNumber),
  serviceType: optional(listOf(toText)),
});

export type NearbyPilot = ReturnType<typeof toNearbyPilot>;

/** Tells the server where the pilot is. */
export async function reportLocation(data: PilotPosition): Promise<Fields> {
  const answer = await request('/api/v1/user/location/report', {
    method: 'POST',
    data,
    showLoading: false,
  });
  return toFields(answer);
}

/** The pilots around a position, nearest first: a bare list, or one with its `total`. */
export async function fetchNearbyPilots(data: NearbyPilotsQuery) {
  const answer = await userRequest('/api/v1/user/location/nearby', {
    method: 'POST',
    data,
    showLoading: false,
  });
  return Array.isArray(answer) ? listOf(toNearbyPilot)(answer) : pageOf(toNearbyPilot)(answer);
}
