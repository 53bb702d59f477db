/*
 * Turns an address into a position, and a position into the texts of its address, with one POST
 * each. Both throw an `ApiError` with status 0 when the answer is of no use, so callers never get
 * an empty position.
 */
import { ApiError, request } from '@/core/http';
import { isFields, recordOf, toFields, toText } from './fields';

/** GCJ-02 degrees. */
export interface GeocodeResult {
  lon: number;
  lat: number;
}

const toPlace = recordOf({
  formattedAddress: toText,
  province: toText,
  city: toText,
  district: toText,
  town: toText,
  street: toText,
  streetNumber: toText,
  adcode: toText,
});

export type ReverseGeocodeResult = ReturnType<typeof toPlace>;

/** Tells where an address is. */
export async function geocode(address: string): Promise<GeocodeResult> {
  const answer = toFields(
    await request('/api/v1/map/geocode', {
      method: 'POST',
      data: { address },
      showLoading: false,
    }),
  );
  // A missing coordinate parses to NaN and is refused below, where `Number('')` would have passed
  // as 0.
  const lon = Number.parseFloat(toText(answer.lon));
  const lat = Number.parseFloat(toText(answer.lat));
  if (Number.isNaN(lon) || Number.isNaN(lat)) throw new ApiError(0, '没有找到这个地址');
  // The parsed numbers come after the spread, so they replace the raw `lon` and `lat` of the
  // answer.
  return { ...answer, lon, lat };
}

/** Names the place at a position, given in GCJ-02 degrees. */
export async function reverseGeocode(lon: number, lat: number): Promise<ReverseGeocodeResult> {
  const answer = await request('/api/v1/map/reverseGeocode', {
    method: 'POST',
    data: { lon: String(lon), lat: String(lat) },
    showLoading: false,
  });
  if (!isFields(answer)) throw new ApiError(0, '没有找到这个位置的地址');
  return toPlace(answer);
}
