/*
 * Turns a located city and district into region fields by ever looser matches: the district within
 * its city, a district that bears the city's name, the city's first district, and last the city's
 * own id.
 */
import type { AddressRecord } from '@/services/api/address';
import { CityService } from '@/services/location/city-service';
import type { LocateResult } from '@/services/location/locator-state';

/** The row of the region table for a located place. Maps name some districts as cities. */
export function findRegion({ city, district }: LocateResult): Partial<AddressRecord> {
  const ownId = district ? CityService.findDistrictId(city, district) : 0;
  if (ownId) return { districtName: district, regionId: ownId };

  const cities = CityService.getProvinces().flatMap((province) => province.cities);
  // Only this match sets cityName: 巢湖市 is found among the districts of 合肥市, which then takes its
  // place as the city.
  for (const holder of cities) {
    const found = holder.districts.find(({ name }) => name === city);
    if (found) return { cityName: holder.name, districtName: found.name, regionId: found.id };
  }
  // An unmatched 新区 in 合肥市 ends here as 瑶海区, the first district listed.
  const districts = cities.filter(({ name }) => name === city).flatMap((found) => found.districts);
  if (districts[0]) return { districtName: districts[0].name, regionId: districts[0].id };
  return { districtName: '', regionId: CityService.findCityId(city) };
}
