import { useFormLocator } from '@/features/profile/region-picker/use-form-locator';
import type { AddressRecord } from '@/services/api/address';
import type { LocateResult } from '@/services/location/locator-state';
import { findRegion } from './find-region';
import { leaveOutRegion } from './region-text';

/** Fills the device's place into an address form. */
export function useAddressLocator(onChange: (changes: Partial<AddressRecord>) => void) {
  function fillIn(place: LocateResult) {
    const { lat, lng, province, city, formattedAddress } = place;
    const region = { provinceName: province, cityName: city, ...findRegion(place) };
    onChange({ lat, lon: lng, ...region });
    // A place without an address leaves what was typed.
    if (formattedAddress) onChange({ address: leaveOutRegion(formattedAddress, region) });
  }

  return useFormLocator({
    failureTitle: '获取位置失败',
    failureText: '当前环境定位信号较弱，请尝试重新定位。',
    onFound: fillIn,
  });
}
