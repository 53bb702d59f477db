/*
 * Turns the choice made in the picker into an answer with names, a region id and a position. The
 * mode of the choice decides what has to be looked up: a located place has its position and needs
 * names, while chosen rows have names and need a position. Both ways end in the same shape, from
 * which the ids are then found.
 */
import { CityService } from '@/services/location/city-service';
import { getNames, type RegionChoice } from './region-choice';
import type { RegionSelection } from './region-selection';

interface Position {
  lng: number;
  lat: number;
}

interface Place extends Position {
  province: string;
  city: string;
  district: string;
}

interface SelectionContext {
  level: 2 | 3;
  /** The position that came with the starting value. */
  start: Position;
  /** The located city and where it was located. */
  location: Position & { city: string };
  /**
   * Skips the address lookup; the position is then 0, 0 unless that of the starting value is kept.
   */
  regionOnly: boolean;
}

/** The picker's answer for a choice; null when that names no city. */
export async function buildSelection(
  choice: RegionChoice,
  { level, start, location, regionOnly }: SelectionContext,
): Promise<RegionSelection | null> {
  const place =
    choice.mode === 'location'
      ? await nameLocation(choice, location)
      : await findPosition(choice, start, regionOnly);
  const { province, city, district, lng, lat } = place;
  if (!city) return null;

  const cityId = CityService.findCityId(city);
  if (level === 2) return { level, province, city, regionId: cityId, lng, lat };
  // The map can name a district that gives no id by name; then the chosen row's id steps in, and
  // without a row the city's.
  const regionId = CityService.findDistrictId(city, district) || choice.district?.id || cityId;
  return { level, province, city, district, regionId, lng, lat };
}

/** What the map calls the place comes before what the table does. */
async function nameLocation(
  { province, district }: RegionChoice,
  { city, lng, lat }: SelectionContext['location'],
): Promise<Place> {
  // A coordinate of 0 counts as not located: nothing is looked up, and the names come from the
  // table and the chosen rows.
  const address = lng && lat ? await CityService.reverseGeocodeCoords(lng, lat) : null;
  return {
    province: address?.province || CityService.findProvinceByCity(city) || province?.name || '',
    city: address?.city || city,
    district: address?.district || district?.name || '',
    lng,
    lat,
  };
}

async function findPosition(
  choice: RegionChoice,
  { lng, lat }: Position,
  regionOnly: boolean,
): Promise<Place> {
  const names = {
    province: choice.province?.name ?? '',
    city: choice.city?.name ?? '',
    district: choice.district?.name ?? '',
  };
  // The start position fits only while the starting rows are chosen; after a press in a column it
  // would belong to another place.
  if (choice.mode === 'initial' && (lng || lat)) return { ...names, lng, lat };
  // For 安徽省, 合肥市 and 蜀山区 this looks up 安徽省合肥市蜀山区. No names at all give an empty address, which
  // isn't looked up.
  const address = regionOnly ? '' : getNames(choice).join('');
  const found = address ? await CityService.geocodeAddress(address) : null;
  return { ...names, lng: found?.lon ?? 0, lat: found?.lat ?? 0 };
}
