/*
 * Converts between an address record and the region picker's value, where the record's lon is
 * called lng.
 */
import type { RegionSelection } from '@/features/profile/region-picker/region-selection';
import type { AddressRecord } from '@/services/api/address';

export function toRegion(address: AddressRecord): RegionSelection {
  return {
    level: 3,
    province: address.provinceName,
    city: address.cityName,
    district: address.districtName,
    regionId: address.regionId,
    lng: address.lon,
    lat: address.lat,
  };
}

/**
 * An absent district becomes '' and an absent id 0, so the fields always hold plain values when
 * they are laid over a record.
 */
export function toRegionFields(region: RegionSelection): Partial<AddressRecord> {
  return {
    provinceName: region.province,
    cityName: region.city,
    districtName: region.district ?? '',
    regionId: region.regionId ?? 0,
    lon: region.lng,
    lat: region.lat,
  };
}
