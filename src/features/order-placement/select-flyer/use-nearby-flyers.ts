/*
 * Chains locating the phone and fetching pilots into one state: busy during either step, with
 * error and retry taken from the locator until a position is known.
 */
import { useRecord } from '@/hooks/use-record';
import { fetchNearbyPilots } from '@/services/api/location';
import { useCityLocator } from '@/services/location/use-city-locator';
import { type FlyerOption, mapApiItem } from './flyer-option';

/** The pilots around the phone, in the server's order; an unknown position is a failure too. */
export function useNearbyFlyers() {
  const { lng, lat, ...locator } = useCityLocator();
  // Just 0/0 together means unknown; a single 0 is a valid coordinate.
  const located = !locator.loading && (lng !== 0 || lat !== 0);
  // A new position starts a new fetch; without one the list is empty and no request is made.
  const nearby = useRecord(async () => (located ? fetchFlyers(lng, lat) : []), [located, lng, lat]);

  return {
    flyers: nearby.data ?? [],
    busy: locator.loading || nearby.loading,
    error: located ? nearby.error : locator.error,
    reload: located ? nearby.reload : locator.retry,
  };
}

async function fetchFlyers(lon: number, lat: number): Promise<FlyerOption[]> {
  const answer = await fetchNearbyPilots({ lon, lat, userType: 'pilot' });
  const pilots = Array.isArray(answer) ? answer : answer.list;
  return pilots.map(mapApiItem);
}
