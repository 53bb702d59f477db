import type { AddressRecord } from '@/services/api/address';

/** What the address book answers to a page that lets the user pick an address. */
export interface AddressSelection
  extends Pick<
    AddressRecord,
    'regionId' | 'provinceName' | 'cityName' | 'districtName' | 'address'
  > {
  addressId: AddressRecord['id'];
}

declare module '@/core/navigation/route-params' {
  interface RouteAnswers {
    '/profile/address-manage': AddressSelection;
  }
}

export function toAddressSelection(record: AddressRecord): AddressSelection {
  const { id, regionId, provinceName, cityName, districtName, address } = record;
  return { addressId: id, regionId, provinceName, cityName, districtName, address };
}
