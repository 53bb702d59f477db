/** The Krasovsky 1940 ellipsoid, in metres. */
const SEMI_MAJOR_AXIS = 6378245;
const ECCENTRICITY_SQUARED = 0.006693421622965943;

const { PI, sin, cos, sqrt, abs } = Math;

/** Turns a device's position (WGS-84 degrees) into the frame of Chinese maps, longitude first. */
export function wgsToGcj(lng: number, lat: number): [lng: number, lat: number] {
  // The offset formulas count degrees from 105° east and 35° north; 北京 at 116.404, 39.915 becomes
  // 11.404, 4.915.
  const x = lng - 105;
  const y = lat - 35;
  const radLat = (lat / 180) * PI;
  const curvature = 1 - ECCENTRICITY_SQUARED * sin(radLat) ** 2;
  // The ellipsoid's radius of curvature along the meridian, needed to turn metres north into an
  // angle.
  const metersPerRadLat =
    (SEMI_MAJOR_AXIS * (1 - ECCENTRICITY_SQUARED)) / (curvature * sqrt(curvature));
  // Circles of latitude shrink towards the poles, hence the cosine.
  const metersPerRadLng = (SEMI_MAJOR_AXIS / sqrt(curvature)) * cos(radLat);
  // The offsets are in metres: dividing by the radius gives radians, and 180 / PI makes them
  // degrees.
  return [
    lng + (getLngOffset(x, y) * 180) / (metersPerRadLng * PI),
    lat + (getLatOffset(x, y) * 180) / (metersPerRadLat * PI),
  ];
}

/**
 * Metres to the north; -100 at the origin of the formula.
 */
function getLatOffset(x: number, y: number): number {
  return (
    -100 +
    2 * x +
    3 * y +
    0.2 * y ** 2 +
    0.1 * x * y +
    0.2 * sqrt(abs(x)) +
    getRipple(x) +
    ((20 * sin(PI * y) + 40 * sin((PI * y) / 3)) * 2) / 3 +
    ((160 * sin((PI * y) / 12) + 320 * sin((PI * y) / 30)) * 2) / 3
  );
}

/**
 * Metres to the east; 300 at the origin of the formula.
 */
function getLngOffset(x: number, y: number): number {
  return (
    300 +
    x +
    2 * y +
    0.1 * x ** 2 +
    0.1 * x * y +
    0.1 * sqrt(abs(x)) +
    getRipple(x) +
    ((20 * sin(PI * x) + 40 * sin((PI * x) / 3)) * 2) / 3 +
    ((150 * sin((PI * x) / 12) + 300 * sin((PI * x) / 30)) * 2) / 3
  );
}

/**
 * Both offsets use this with x, the latitude's too. It vanishes at every half degree.
 */
function getRipple(x: number): number {
  return ((20 * sin(6 * PI * x) + 20 * sin(2 * PI * x)) * 2) / 3;
}
