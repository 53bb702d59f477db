/**
 * Computes the distance on a sphere by the haversine formula, whose factor of two is already in
 * the diameter.
 */
const EARTH_DIAMETER_METERS = 12_742_000;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** The great-circle distance in metres between two points, longitude first. */
export function getDistance(
  [fromLng, fromLat]: readonly [number, number],
  [toLng, toLat]: readonly [number, number],
): number {
  // Runs from 0 for one and the same point to 1 for opposite ends of the earth.
  const h =
    Math.sin(toRadians(toLat - fromLat) / 2) ** 2 +
    Math.cos(toRadians(fromLat)) *
      Math.cos(toRadians(toLat)) *
      Math.sin(toRadians(toLng - fromLng) / 2) ** 2;
  return EARTH_DIAMETER_METERS * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h));
}
