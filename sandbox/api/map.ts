/*
 * Answers the app's map lookups from a local gazetteer, in both directions and without state. An
 * address that cannot be placed is refused, whereas a position with no known place nearby is a
 * normal answer with empty names.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { readPosition, readText } from '../http/fields';
import { findByAddress, findNearest } from '../world/gazetteer';

const UNKNOWN_PLACE = {
  formattedAddress: '',
  province: '',
  city: '',
  district: '',
  town: '',
  street: '',
  streetNumber: '',
  adcode: '',
};

/** Positions are GCJ-02 degrees. */
export function registerMap(router: ApiRouter) {
  router.post('/api/v1/map/geocode', ({ body: { address } }) => {
    const text = readText(address);
    if (!text) throw new Refusal('请填写地址');
    const position = findByAddress(text);
    if (!position) throw new Refusal('没有找到这个地址，请写明所在城市');
    return position;
  });

  router.post('/api/v1/map/reverseGeocode', ({ body }) => {
    const { lon, lat } = readPosition(body);
    const place = findNearest({ lon, lat });
    if (!place) return UNKNOWN_PLACE;

    const { province_name, city_name, city_gb, district_name, district_gb } = place.region;
    const { town, street } = place;
    // The number is invented but depends only on the position, so a point keeps its house. For
    // 117.2 and 31.8 the sum gives 1490000, the remainder by 300 is 200, and the house is 201号. A
    // place without a street gets no number.
    const streetNumber = street && `${1 + (Math.round((lon + lat) * 1e4) % 300)}号`;
    // A set keeps the order but drops repeats, so a province and city of the same name appear once
    // in the full address.
    const names = new Set([province_name, city_name, district_name, town, street, streetNumber]);
    // The adcode comes from the city where there is no district. Its first three characters are
    // cut, so a code ending in 340104 after them gives 340104.
    return {
      formattedAddress: [...names].join(''),
      province: province_name,
      city: city_name,
      district: district_name,
      town,
      street,
      streetNumber,
      adcode: (district_gb || city_gb).slice(3),
    };
  });
}
