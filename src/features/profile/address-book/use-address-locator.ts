/*
 * Connects an address form to useFormLocator and turns the place it finds into form changes. The
 * region from findRegion also serves to shorten the address text.
 */
import { useFormLocator } from '@/features/profile/region-picker/use-form-locator';
import { showAlert } from '@/platform/alert';
import type { AddressRecord } from '@/services/api/address';
import { type LocateResult, UNKNOWN_CITY } from '@/services/location/locator-state';
import { findRegion } from './find-region';
import { leaveOutRegion } from './region-text';

const FAILURE_TITLE = '获取位置失败';

/** Fills the device's place into an address form. */
export function useAddressLocator(onChange: (changes: Partial<AddressRecord>) => void) {
  function fillIn(place: LocateResult) {
    const { lat, lng, province, city, formattedAddress } = place;
    // Returns before any onChange, so the form keeps its region, coordinates and text.
    if (city === UNKNOWN_CITY) {
      showAlert(FAILURE_TITLE, '未能识别所在地区，请手动选择地区');
      return;
    }
    // The spread comes last so that a corrected city wins: 巢湖市 gives way to 合肥市 and becomes the
    // district.
    const region = { provinceName: province, cityName: city, ...findRegion(place) };
    // The text may follow in a second call, so onChange has to merge each set of changes into the
    // newest form.
    onChange({ lat, lon: lng, ...region });
    // A place without an address leaves what was typed.
    if (formattedAddress) onChange({ address: leaveOutRegion(formattedAddress, region) });
  }

  return useFormLocator({
    failureTitle: FAILURE_TITLE,
    failureText: '当前环境定位信号较弱，请尝试重新定位。',
    onFound: fillIn,
  });
}
