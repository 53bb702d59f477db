import type { RegionCity, RegionDistrict, RegionProvince } from '@/services/location/region-tree';
import type { RegionSelection } from './region-selection';

/** What is chosen in the columns, from left to right. */
export interface ChosenRows {
  province?: RegionProvince;
  city?: RegionCity;
  /** Never there at level 2. */
  district?: RegionDistrict;
}

export interface RegionChoice extends ChosenRows {
  /**
   * Where it comes from: the starting value, the device's location or presses in the columns. A
   * location has only rows of its own, and none when the table doesn't know it.
   */
  mode: 'initial' | 'location' | 'manual';
}

type Tree = readonly RegionProvince[];
type Level = RegionSelection['level'];

interface LocatedPlace {
  city: string;
  /** May be empty. */
  district: string;
}

interface ChoiceSources {
  tree: Tree;
  level: Level;
  value?: RegionSelection | null;
  location?: LocatedPlace;
  /** What the person chose last. */
  picked?: ChosenRows | 'location';
}

/** Until the person chooses, the starting value counts, and without one the location. */
export function getChoice({ tree, level, value, location, picked }: ChoiceSources): RegionChoice {
  if (typeof picked === 'object') return { mode: 'manual', ...picked };
  const located = location && findLocation(tree, level, location);
  if (located && picked) return { mode: 'location', ...located };
  if (value?.city) return { mode: 'initial', ...findStart(tree, level, value) };
  return located?.city ? { mode: 'location', ...located } : { mode: 'initial' };
}

/** The first city and district stand in until one is chosen. */
export function openProvince(province: RegionProvince, level: Level): ChosenRows {
  return openCity({ province, city: province.cities[0] }, level);
}

export function openCity({ province, city }: ChosenRows, level: Level): ChosenRows {
  return { province, city, district: level === 3 ? city?.districts[0] : undefined };
}

export function getNames({ province, city, district }: ChosenRows): string[] {
  return [province, city, district].flatMap((row) => row?.name ?? []);
}

function findStart(tree: Tree, level: Level, value: RegionSelection): ChosenRows {
  const rows = findCity(tree, value.city);
  const district = rows.city?.districts.find(({ name }) => name === value.district);
  return level === 3 && district ? { ...rows, district } : openCity(rows, level);
}

function findLocation(tree: Tree, level: Level, { city, district }: LocatedPlace): ChosenRows {
  const rows = findCity(tree, city);
  if (level === 2 || !district) return rows;
  // Maps name some county-level cities, which the table has as districts, as cities.
  if (!rows.city) return findDistrict(tree, city);
  return { ...rows, district: rows.city.districts.find(({ name }) => name === district) };
}

function findCity(tree: Tree, cityName: string): ChosenRows {
  for (const province of tree) {
    const city = province.cities.find(({ name }) => name === cityName);
    if (city) return { province, city };
  }
  return {};
}

function findDistrict(tree: Tree, districtName: string): ChosenRows {
  for (const province of tree) {
    for (const city of province.cities) {
      const district = city.districts.find(({ name }) => name === districtName);
      if (district) return { province, city, district };
    }
  }
  return {};
}
