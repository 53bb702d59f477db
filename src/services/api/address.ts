/*
 * Reads and changes stored addresses. Each call hands the optional `account` on to `request`. The
 * list comes back through `toAddressRecord`, while saving, updating and deleting drop the answer,
 * so a caller that needs the new state has to fetch the list again.
 */
import { request } from '@/core/http';
import type { Account } from '@/core/storage';
import { listOf, recordOf, toNumber, toNumberOrText, toText } from './fields';

const toAddressRecord = recordOf({
  id: toNumberOrText,
  phone: toText,
  /** The district's id in the region table, else the city's, else 0. */
  regionId: toNumber,
  provinceName: toText,
  cityName: toText,
  districtName: toText,
  address: toText,
  /** GCJ-02 degrees, both 0 when unknown. */
  lat: toNumber,
  lon: toNumber,
});

export type AddressRecord = ReturnType<typeof toAddressRecord>;

/**
 * The province, city and district names are not sent; `regionId` stands for them.
 */
export type AddressInput = Pick<AddressRecord, 'phone' | 'regionId' | 'address' | 'lat' | 'lon'>;

const toAddressList = recordOf({ list: listOf(toAddressRecord) });

export async function fetchAddressList(account?: Account): Promise<AddressRecord[]> {
  const options = { method: 'POST', showLoading: false, account };
  const answer = await request('/api/v1/user/address/list', options);
  return toAddressList(answer).list;
}

/**
 * Taken from the record, so an id goes back with the type in which the list gave it.
 */
type AddressId = Pick<AddressRecord, 'id'>;

/**
 * Sends no id, which sets it apart from `updateAddress`.
 */
export async function saveAddress(data: AddressInput, account?: Account): Promise<void> {
  const options = { method: 'POST', data, loadingText: '保存中...', account };
  await request('/api/v1/user/address/save', options);
}

export async function updateAddress(
  data: AddressInput & AddressId,
  account?: Account,
): Promise<void> {
  const options = { method: 'POST', data, loadingText: '保存中...', account };
  await request('/api/v1/user/address/update', options);
}

export async function deleteAddress(data: AddressId, account?: Account): Promise<void> {
  const options = { method: 'POST', data, loadingText: '删除中...', account };
  await request('/api/v1/user/address/delete', options);
}
