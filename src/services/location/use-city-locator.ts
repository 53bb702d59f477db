import { useEffect, useSyncExternalStore } from 'react';
import { CityLocator } from './city-locator';

const reload = () => CityLocator.reload();
const retry = () => CityLocator.retry();

/** The device's city for a screen; it is sought when the first such screen opens. */
export function useCityLocator() {
  const snapshot = useSyncExternalStore(CityLocator.subscribe, CityLocator.getState);

  useEffect(() => {
    CityLocator.locate();
  }, []);

  const currentLocation = snapshot.loading ? '定位中...' : snapshot.city || '未定位';
  return { ...snapshot, currentLocation, reload, retry };
}
