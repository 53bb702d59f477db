import { type ApiRouter, Refusal } from '../api-router';
import { findByAddress, findNearest } from '../gazetteer';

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
    if (typeof address !== 'string' || !address.trim()) throw new Refusal('请填写地址');
    const position = findByAddress(address);
    if (!position) throw new Refusal('没有找到这个地址，请写明所在城市');
    return position;
  });

  router.post('/api/v1/map/reverseGeocode', ({ body }) => {
    const lon = readDegrees(body.lon, 180);
    const lat = readDegrees(body.lat, 90);
    const place = findNearest({ lon, lat });
    if (!place) return UNKNOWN_PLACE;

    const { province_name, city_name, city_gb, district_name, district_gb } = place.region;
    const { town, street } = place;
    const streetNumber = street && `${1 + (Math.round((lon + lat) * 1e4) % 300)}号`;
    const names = new Set([province_name, city_name, district_name, town, street, streetNumber]);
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

/** They come as texts. */
function readDegrees(value: unknown, most: number): number {
  const degrees = typeof value === 'string' && value.trim() ? Number(value) : Number.NaN;
  if (!(Math.abs(degrees) <= most)) throw new Refusal('位置坐标有误');
  return degrees;
}
