/*
 * Groups the flat region rows into provinces, their cities and their districts. Each level keeps
 * the order in which the rows first name it.
 */
import type { RegionRow } from './region-rows';

export interface RegionProvince {
  name: string;
  gb: string;
  cities: RegionCity[];
}

export interface RegionCity {
  /** That of its first row in the table; the server takes it where no district is chosen. */
  id: number;
  name: string;
  gb: string;
  districts: RegionDistrict[];
}

export interface RegionDistrict {
  id: number;
  name: string;
  gb: string;
}

export function buildRegionTree(rows: readonly RegionRow[]): RegionProvince[] {
  const provinces: RegionProvince[] = [];
  for (const row of rows) {
    let province = provinces.find(({ name }) => name === row.province_name);
    if (!province) {
      province = { name: row.province_name, gb: row.province_gb, cities: [] };
      provinces.push(province);
    }
    // The search stays within the province, so cities of the same name in two provinces remain
    // apart.
    let city = province.cities.find(({ name }) => name === row.city_name);
    if (!city) {
      city = { id: row.id, name: row.city_name, gb: row.city_gb, districts: [] };
      province.cities.push(city);
    }
    // A city without districts, such as 东莞市, has a single row, which adds the city and leaves its
    // list empty.
    if (row.district_name) {
      city.districts.push({ id: row.id, name: row.district_name, gb: row.district_gb });
    }
  }
  return provinces;
}
