import { request } from '@/core/http';

interface PilotPosition {
  /** GCJ-02 degrees. */
  lon: number;
  lat: number;
  userType: 'pilot';
}

/** Tells the server where the pilot is. */
export function reportLocation(data: PilotPosition): Promise<unknown> {
  return request('/api/v1/user/location/report', { method: 'POST', data, showLoading: false });
}
