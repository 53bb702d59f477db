import { getDistance } from '@/services/location/get-distance';

export interface Position {
  /** GCJ-02 degrees. */
  lon: number;
  lat: number;
}

/** Kilometres along the ground. */
export const distanceBetween = (one: Position, other: Position) =>
  getDistance([one.lon, one.lat], [other.lon, other.lat]) / 1000;
