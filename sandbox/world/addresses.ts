import { REGION_ROWS } from '@/services/location/region-rows';
import type { Position } from './distance';
import { findById, type NextId } from './ids';
import type { Account, Nickname } from './people';

/** An entry of somebody's address book. */
export interface Address extends Position {
  id: bigint;
  owner: Account;
  phone: string;
  /** Row number in the region table, 0 where the app found none. */
  regionId: number;
  address: string;
}

/** Where people have work done, under their names. A new book goes to the end: ids follow the order. */
const ADDRESS_BOOKS: {
  [owner in Nickname]?: [
    city: string,
    district: string,
    address: string,
    lat: number,
    lon: number,
  ][];
} = {
  禾丰农场老许: [
    ['合肥市', '长丰县', '岗集镇金岗村晒谷场，禾丰农场东门', 31.9583, 117.1836],
    ['合肥市', '肥西县', '上派镇三岗村苗木路 18 号，农资仓库', 31.7042, 117.1375],
    ['合肥市', '蜀山区', '青阳路禾风苑 5 幢 1203 室', 31.8391, 117.2408],
  ],
  青禾合作社小孟: [['合肥市', '肥东县', '石塘镇杨塘社区，青禾合作社育秧棚', 31.9746, 117.6472]],
  宁姐的茶山: [['六安市', '舒城县', '晓天镇白桑园村，茶山脚下的初制厂', 31.1727, 116.5486]],
  郭梅的稻虾田: [['合肥市', '庐江县', '白湖镇梅山村，稻虾基地北门', 31.2486, 117.4412]],
  天鹅湖物业小赵: [['合肥市', '蜀山区', '潜山路天鹅湖商务中心 A 座物业前台', 31.8187, 117.2236]],
};

export function seedAddresses(accounts: Account[], nextId: NextId): Address[] {
  return Object.entries(ADDRESS_BOOKS).flatMap(([name, rows]) => {
    const owner = accounts.find(({ nickname }) => nickname === name);
    if (!owner) throw new Error(`Nobody is called ${name}`);
    return rows.map(([city, district, address, lat, lon]) => ({
      id: nextId('addresses'),
      owner,
      phone: owner.phone,
      regionId: findDistrictId(city, district),
      address,
      lat,
      lon,
    }));
  });
}

export const findOwnAddress = (addresses: readonly Address[], owner: Account, id: unknown) => {
  const own = addresses.filter((address) => address.owner === owner);
  return findById(own, id);
};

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

/** The whole of it, as it stands on a parcel. */
export const addressText = ({ regionId, address }: Address) =>
  Object.values(regionNames(regionId)).join('') + address;

export const findDistrictId = (city: string, district: string) =>
  REGION_ROWS.find((row) => row.city_name === city && row.district_name === district)?.id ?? 0;
