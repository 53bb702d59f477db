import { request, userRequest } from '@/core/http';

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

export interface NearbyPilot {
  userId: string;
  nickname: string;
  avatarUrl: string;
  /** Kilometres. */
  distance?: number;
  /** Stars, 0 without reviews. */
  avgRating?: number;
  serviceType?: string[];
}

/** Tells the server where the pilot is. */
export function reportLocation(data: PilotPosition): Promise<unknown> {
  return request('/api/v1/user/location/report', { method: 'POST', data, showLoading: false });
}

/** The pilots around a position, nearest first: a bare list, or one with its `total`. */
export function fetchNearbyPilots(
  data: NearbyPilotsQuery,
): Promise<NearbyPilot[] | { list: NearbyPilot[]; total: number }> {
  return userRequest('/api/v1/user/location/nearby', { method: 'POST', data, showLoading: false });
}
