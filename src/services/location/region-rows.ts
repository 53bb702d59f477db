import regions from './region-data.json' with { type: 'json' };

/** One county-level division; the district is empty where a city has none below it. */
export interface RegionRow {
  id: number;
  province_name: string;
  province_gb: string;
  city_name: string;
  city_gb: string;
  district_name: string;
  district_gb: string;
}

/**
 * Mainland China as of the middle of 2023, in code order. The ids are the backend's region ids, so
 * a row must never be added, left out or moved here alone.
 */
export const REGION_ROWS: readonly RegionRow[] = Object.entries(regions)
  .flatMap(([province, cities]) =>
    Object.entries(cities).flatMap(([city, districts]) =>
      districts.split(' ').map((district) => [province, city, district]),
    ),
  )
  .map(([province, city, district], index) => ({
    id: index + 1,
    province_name: nameOf(province),
    province_gb: codeOf(province),
    city_name: nameOf(city),
    city_gb: codeOf(city),
    district_name: nameOf(district),
    district_gb: codeOf(district),
  }));

/** Each text of the data begins with the six digits of the national standard. */
function nameOf(region: string): string {
  return region.slice(6);
}

/** The country's number comes first. */
function codeOf(region: string): string {
  return region && `156${region.slice(0, 6)}`;
}
