import { useEffect, useSyncExternalStore } from 'react';
import { onForeground } from '@/platform/foreground';
import { hasLocationPermission } from '@/platform/location';
import { CityLocator } from './city-locator';
import { UNKNOWN_CITY } from './locator-state';

const reload = () => CityLocator.reload();
const retry = () => CityLocator.retry();

/** Whoever has allowed it in the settings comes back to a screen that knows. */
async function locateIfAllowed() {
  if (CityLocator.error === null) return;
  // So soon after a failure `locate` would do nothing.
  if (await hasLocationPermission().catch(() => false)) CityLocator.retry();
}

/** The device's city for a screen; it is sought when the first such screen opens. */
export function useCityLocator() {
  const snapshot = useSyncExternalStore(CityLocator.subscribe, CityLocator.getState);

  useEffect(() => {
    // The server names no city to an expired login either, and whoever logs in then is to find theirs.
    if (CityLocator.city === UNKNOWN_CITY) CityLocator.reload();
    else CityLocator.locate();
    return onForeground(locateIfAllowed);
  }, []);

  // The first drawing comes before the search, and is not to say that there is no position.
  const loading = snapshot.loading || (snapshot.city === '' && snapshot.error === null);
  const currentLocation = loading ? '定位中...' : snapshot.city || '未定位';
  return { ...snapshot, loading, currentLocation, reload, retry };
}
