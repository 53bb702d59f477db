import { UNKNOWN_CITY } from '@/services/location/locator-state';

/** The region that a home works with. */
export interface HomeRegion {
  /** The names are empty where there is none. */
  province: string;
  city: string;
  district: string;
  /** GCJ-02 degrees; 0 without a position. */
  lng: number;
  lat: number;
}

/** Without whatever else is known of the place. Its city may still be found. */
export const toHomeRegion = ({ province, city, district, lng, lat }: HomeRegion): HomeRegion => ({
  province,
  city: city === UNKNOWN_CITY ? '' : city,
  district,
  lng,
  lat,
});

/** Whether both degrees are known. */
export const hasPosition = ({ lng, lat }: Pick<HomeRegion, 'lng' | 'lat'>): boolean =>
  lng !== 0 && lat !== 0;
