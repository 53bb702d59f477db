import type { AddressRecord } from '@/services/api/address';

type RegionNames = Pick<AddressRecord, 'provinceName' | 'cityName' | 'districtName'>;

export function getRegionText({ provinceName, cityName, districtName }: RegionNames): string {
  return [provinceName, cityName, districtName].filter(Boolean).join(' ');
}
