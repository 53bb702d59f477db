/**
 * Computes the great-circle distance between two positions with the haversine formula on a
 * spherical Earth.
 */
export interface Position {
  /** GCJ-02 degrees. */
  lon: number;
  lat: number;
}

const EARTH_RADIUS_KM = 6371;

/** Kilometres along the ground. */
export function distanceBetween(one: Position, other: Position): number {
  const [lat, otherLat] = [toRadians(one.lat), toRadians(other.lat)];
  const across = toRadians(other.lon - one.lon);
  const halfChord =
    Math.sin((otherLat - lat) / 2) ** 2 +
    Math.cos(lat) * Math.cos(otherLat) * Math.sin(across / 2) ** 2;
  // One degree of latitude comes out at about 111.2 km.
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(halfChord));
}

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
