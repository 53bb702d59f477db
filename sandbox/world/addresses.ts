import { REGION_ROWS } from '@/services/location/region-rows';
import type { Position } from './distance';
import type { NextId } from './ids';
import type { Account } from './people';

/** An entry of somebody's address book. */
export interface Address extends Position {
  id: bigint;
  owner: Account;
  phone: string;
  /** Row number in the region table, 0 where the app found none. */
  regionId: number;
  address: string;
}

const FARM_ADDRESSES = [
  ['长丰县', '岗集镇金岗村晒谷场，禾丰农场东门', 31.9583, 117.1836],
  ['肥西县', '上派镇三岗村苗木路 18 号，农资仓库', 31.7042, 117.1375],
  ['蜀山区', '青阳路禾风苑 5 幢 1203 室', 31.8391, 117.2408],
] as const;

export function seedAddresses(owner: Account, nextId: NextId): Address[] {
  return FARM_ADDRESSES.map(([district, address, lat, lon]) => ({
    id: nextId('addresses'),
    owner,
    phone: owner.phone,
    regionId: findDistrictId('合肥市', district),
    address,
    lat,
    lon,
  }));
}

export const findOwnAddress = (addresses: readonly Address[], owner: Account, id: unknown) =>
  addresses.find((address) => address.owner === owner && String(address.id) === String(id));

export const findRegion = (id: number) => REGION_ROWS.find((row) => row.id === id);

/** Empty where there is no region. */
export function regionNames(id: number) {
  const region = findRegion(id);
  return {
    provinceName: region?.province_name ?? '',
    cityName: region?.city_name ?? '',
    districtName: region?.district_name ?? '',
  };
}

export const findDistrictId = (city: string, district: string) =>
  REGION_ROWS.find((row) => row.city_name === city && row.district_name === district)?.id ?? 0;
