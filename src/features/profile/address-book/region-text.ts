import type { AddressRecord } from '@/services/api/address';

type RegionNames = Pick<AddressRecord, 'provinceName' | 'cityName' | 'districtName'>;

export function getRegionText({ provinceName, cityName, districtName }: RegionNames): string {
  return [provinceName, cityName, districtName].filter(Boolean).join(' ');
}

/** What a full address says beyond its region, with which every screen shows it. */
export function leaveOutRegion(fullAddress: string, region: Partial<AddressRecord>): string {
  // The backend keeps the region by its id only.
  if (!region.regionId) return fullAddress;
  const names = [region.provinceName, region.cityName, region.districtName];
  const rest = names.reduce<string>(
    (text, name = '') => (text.startsWith(name) ? text.slice(name.length) : text),
    fullAddress,
  );
  return rest || fullAddress;
}
