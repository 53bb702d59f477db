import { REGION_ROWS } from '@/services/location/region-rows';
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { readLimitedText, readPhone, readPosition } from '../http/fields';
import type { Account } from '../world/people';
import type { World } from '../world/world';

interface Address {
  id: bigint;
  owner: Account;
  phone: string;
  /** Row number in the region table, 0 where the app found none. */
  regionId: number;
  address: string;
  lat: number;
  lon: number;
}

const FARM_ADDRESSES = [
  ['长丰县', '岗集镇金岗村晒谷场，禾丰农场东门', 31.9583, 117.1836],
  ['肥西县', '上派镇三岗村苗木路 18 号，农资仓库', 31.7042, 117.1375],
  ['蜀山区', '青阳路禾风苑 5 幢 1203 室', 31.8391, 117.2408],
] as const;

export function registerAddress(router: ApiRouter, world: World) {
  const { user } = world.ready;
  const addresses = FARM_ADDRESSES.map(
    ([district, address, lat, lon]): Address => ({
      id: world.nextId(),
      owner: user,
      phone: user.phone,
      regionId: findDistrictId('合肥市', district),
      address,
      lat,
      lon,
    }),
  );
  const findOwn = (account: Account, id: unknown) => {
    const found = addresses.find(
      (address) => address.owner === account && String(address.id) === String(id),
    );
    if (!found) throw new Refusal('地址不存在');
    return found;
  };

  router.post('/api/v1/user/address/list', ({ account }) => ({
    list: addresses.filter(({ owner }) => owner === account).map(toRow),
  }));

  router.post('/api/v1/user/address/save', ({ account, body }) => {
    addresses.push({ id: world.nextId(), owner: account, ...readAddress(body) });
  });

  router.post('/api/v1/user/address/update', ({ account, body }) => {
    Object.assign(findOwn(account, body.id), readAddress(body));
  });

  router.post('/api/v1/user/address/delete', ({ account, body }) => {
    addresses.splice(addresses.indexOf(findOwn(account, body.id)), 1);
  });
}

function readAddress(body: Fields): Omit<Address, 'id' | 'owner'> {
  const phone = readPhone(body.phone);
  const regionId = Number(body.regionId ?? 0);
  if (regionId !== 0 && !findRegion(regionId)) throw new Refusal('地区不存在，请重新选择');
  const address = readLimitedText(body.address, '详细地址', 200);
  return { phone, regionId, address, ...readPosition(body) };
}

function toRow({ owner, ...address }: Address) {
  const region = findRegion(address.regionId);
  return {
    ...address,
    provinceName: region?.province_name ?? '',
    cityName: region?.city_name ?? '',
    districtName: region?.district_name ?? '',
  };
}

const findRegion = (id: number) => REGION_ROWS.find((row) => row.id === id);

const findDistrictId = (city: string, district: string) =>
  REGION_ROWS.find((row) => row.city_name === city && row.district_name === district)?.id ?? 0;
