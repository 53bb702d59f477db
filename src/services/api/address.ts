import { request } from '@/core/http';
import { toFields } from './fields';

interface AddressInput {
  phone: string;
  /** The district's id in the region table, else the city's, else 0. */
  regionId: number;
  address: string;
  /** GCJ-02 degrees, both 0 when unknown. */
  lat: number;
  lon: number;
}

export interface AddressRecord extends AddressInput {
  /** As the server writes it: long ones are texts. */
  id: string | number;
  provinceName: string;
  cityName: string;
  districtName: string;
}

export async function fetchAddressList(): Promise<AddressRecord[]> {
  const answer = await request('/api/v1/user/address/list', { method: 'POST', showLoading: false });
  const { list } = toFields(answer);
  return Array.isArray(list) ? list : [];
}

export async function saveAddress(data: AddressInput): Promise<void> {
  await request('/api/v1/user/address/save', { method: 'POST', data, loadingText: '保存中...' });
}

export async function updateAddress(data: AddressInput & Pick<AddressRecord, 'id'>): Promise<void> {
  await request('/api/v1/user/address/update', { method: 'POST', data, loadingText: '保存中...' });
}

export async function deleteAddress(data: Pick<AddressRecord, 'id'>): Promise<void> {
  await request('/api/v1/user/address/delete', { method: 'POST', data, loadingText: '删除中...' });
}
