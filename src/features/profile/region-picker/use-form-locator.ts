import { useRef, useState } from 'react';
import { useIsGone } from '@/hooks/use-is-gone';
import { showAlert } from '@/platform/alert';
import { CityLocator } from '@/services/location/city-locator';
import type { LocateResult } from '@/services/location/locator-state';

interface FormLocatorOptions {
  failureTitle: string;
  /** For failures that bring no words of their own. */
  failureText: string;
  onFound?: (place: LocateResult) => void;
}

/** Finds the device's place for a form, whose region sheet then offers the city. */
export function useFormLocator({ failureTitle, failureText, onFound }: FormLocatorOptions) {
  const [locating, setLocating] = useState(false);
  /** Empty before the first success. */
  const [lastLocation, setLastLocation] = useState({
    currentLocation: '',
    locationLat: 0,
    locationLng: 0,
  });
  const running = useRef<Promise<void>>(undefined);
  const isFormClosed = useIsGone();

  async function search() {
    try {
      const place = await CityLocator.reload();
      // A search can take most of a minute: nobody waits for it once the form is closed.
      if (isFormClosed()) return;
      if (place.error) {
        showAlert(failureTitle, place.error);
        return;
      }
      const { lat, lng, city } = place;
      setLastLocation({ currentLocation: city, locationLat: lat, locationLng: lng });
      onFound?.(place);
    } catch {
      if (!isFormClosed()) showAlert(failureTitle, failureText);
    }
  }

  /** Completes when the place is found or not; a second call waits for the same search. */
  function locate(): Promise<void> {
    setLocating(true);
    running.current ??= search().finally(() => {
      running.current = undefined;
      setLocating(false);
    });
    return running.current;
  }

  return { lastLocation, locating, locate };
}
