import { useEffect, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import type { AddressRecord } from '@/services/api/address';
import { CityLocator } from '@/services/location/city-locator';
import { findRegion } from './find-region';
import { leaveOutRegion } from './region-text';

/** The city that the form located last; empty before. */
export interface LastLocation {
  currentLocation: string;
  locationLat: number;
  locationLng: number;
}

const FAILURE_TITLE = '获取位置失败';

/** Fills the device's place into an address form. */
export function useAddressLocator(onChange: (changes: Partial<AddressRecord>) => void) {
  const [locating, setLocating] = useState(false);
  const [lastLocation, setLastLocation] = useState<LastLocation>({
    currentLocation: '',
    locationLat: 0,
    locationLng: 0,
  });
  const running = useRef<Promise<void>>(undefined);
  const formOpen = useRef(true);

  useEffect(() => {
    formOpen.current = true;
    return () => {
      formOpen.current = false;
    };
  }, []);

  async function fillIn() {
    try {
      const place = await CityLocator.reload();
      // A search can take most of a minute: nobody waits for it once the form is closed.
      if (!formOpen.current) return;
      if (place.error) {
        showAlert(FAILURE_TITLE, place.error);
        return;
      }
      const { lat, lng, province, city, formattedAddress } = place;
      setLastLocation({ currentLocation: city, locationLat: lat, locationLng: lng });
      const region = { provinceName: province, cityName: city, ...findRegion(place) };
      onChange({ lat, lon: lng, ...region });
      // A place without an address leaves what was typed.
      if (formattedAddress) onChange({ address: leaveOutRegion(formattedAddress, region) });
    } catch {
      if (formOpen.current) showAlert(FAILURE_TITLE, '当前环境定位信号较弱，请尝试重新定位。');
    }
  }

  /** Completes when the place is found or not; a second call waits for the same search. */
  function locate(): Promise<void> {
    setLocating(true);
    running.current ??= fillIn().finally(() => {
      running.current = undefined;
      setLocating(false);
    });
    return running.current;
  }

  return { ...lastLocation, locating, locate };
}
