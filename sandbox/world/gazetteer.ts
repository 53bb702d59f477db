import { createHash } from 'node:crypto';
import { REGION_ROWS, type RegionRow } from '@/services/location/region-rows';
// Seats of the cities in GCJ-02, mostly from GeoNames (geonames.org, CC BY 4.0).
import cityPositions from './city-positions.json' with { type: 'json' };
import { distanceBetween, type Position } from './distance';

interface Place extends Position {
  region: RegionRow;
  town: string;
  street: string;
}

/** A spot in each district of 合肥市, where the local world plays. */
const HOME_DISTRICTS: Record<string, [lon: number, lat: number, town: string, street: string]> = {
  瑶海区: [117.315, 31.862, '明光路街道', '长江东路'],
  庐阳区: [117.265, 31.879, '杏林街道', '濉溪路'],
  蜀山区: [117.222, 31.828, '荷叶地街道', '东流路'],
  包河区: [117.305, 31.795, '骆岗街道', '徽州大道'],
  长丰县: [117.184, 31.962, '岗集镇', '合淮路'],
  肥东县: [117.464, 31.871, '店埠镇', '人民路'],
  肥西县: [117.166, 31.744, '上派镇', '巢湖中路'],
  庐江县: [117.292, 31.229, '庐城镇', '文明中路'],
  巢湖市: [117.876, 31.598, '卧牛山街道', '东风路'],
};
const RING_DEGREES = 0.03;
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));
const MAX_DISTANCE_KM = 200;
/** 芜湖路 is not in 芜湖. */
const ROADS = /[^省市区县]{1,2}[东南西北中]?(路|街|大道)(?!区)/g;

const places = REGION_ROWS.map(toPlace);

/** The place whose names cover most of the address, a little moved by the rest of it. */
export function findByAddress(address: string): Position | undefined {
  const text = address.replace(ROADS, ' ');
  let best: Place | undefined;
  let bestLength = 0;
  for (const place of places) {
    const { province_name, city_name, district_name } = place.region;
    const length = coveredLength(text, [province_name, city_name, district_name]);
    if (length > bestLength) [best, bestLength] = [place, length];
  }
  if (!best) return undefined;
  const [east = 0, north = 0] = createHash('sha256').update(address).digest();
  return { lon: round(best.lon + (east - 128) / 4e4), lat: round(best.lat + (north - 128) / 4e4) };
}

/** Undefined far from every place, as it is abroad. */
export function findNearest(position: Position): Place | undefined {
  let nearest: Place | undefined;
  let nearestKm = MAX_DISTANCE_KM;
  for (const place of places) {
    const km = distanceBetween(place, position);
    if (km < nearestKm) [nearest, nearestKm] = [place, km];
  }
  return nearest;
}

function toPlace(region: RegionRow): Place {
  const home = region.city_name === '合肥市' && HOME_DISTRICTS[region.district_name];
  if (home) {
    const [lon, lat, town, street] = home;
    return { region, lon, lat, town, street };
  }
  // Only the city's seat is known. Its districts lie around it in a spiral, each at a spot of its
  // own, so that an address found there leads back to its district.
  const [lon, lat] = (cityPositions as Record<string, number[]>)[region.city_name];
  const index = Number(region.district_gb.slice(-2));
  const distance = RING_DEGREES * Math.sqrt(index);
  return {
    region,
    lon: lon + distance * Math.cos(index * GOLDEN_ANGLE),
    lat: lat + distance * Math.sin(index * GOLDEN_ANGLE),
    town: '',
    street: '',
  };
}

/** How many characters of the text the names take up, in their order; each may be missing. */
function coveredLength(text: string, [name, ...below]: string[]): number {
  if (name === undefined) return 0;
  const without = coveredLength(text, below);
  const found = [name, name.replace(/[省市区县]$/, '')].find(
    (form) => form.length > 1 && text.includes(form),
  );
  if (!found) return without;
  const rest = text.slice(text.indexOf(found) + found.length);
  return Math.max(without, found.length + coveredLength(rest, below));
}

function round(degrees: number): number {
  return Number(degrees.toFixed(6));
}
