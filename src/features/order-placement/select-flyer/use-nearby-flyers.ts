import { useEffect, useState } from 'react';
import { fetchNearbyPilots } from '@/services/api/location';
import { useCityLocator } from '@/services/location/use-city-locator';
import { type FlyerOption, mapApiItem } from './flyer-option';

/** The pilots around the phone, in the server's order; none where its position is unknown. */
export function useNearbyFlyers() {
  const { lng, lat, loading } = useCityLocator();
  const [flyers, setFlyers] = useState<FlyerOption[]>([]);
  const [searchedPlace, setSearchedPlace] = useState<string>();
  const place = `${lng},${lat}`;

  useEffect(() => {
    if (loading) return;
    let outdated = false;

    async function search() {
      const located = lng !== 0 || lat !== 0;
      // Nobody has to be chosen here, so a failure only leaves the list as it was.
      const found = located && (await fetchFlyers(lng, lat).catch(() => undefined));
      if (outdated) return;
      if (found) setFlyers(found);
      setSearchedPlace(place);
    }

    search();
    return () => {
      outdated = true;
    };
  }, [lng, lat, loading, place]);

  return { flyers, busy: loading || searchedPlace !== place };
}

async function fetchFlyers(lon: number, lat: number): Promise<FlyerOption[]> {
  const answer = await fetchNearbyPilots({ lon, lat, userType: 'pilot' });
  const pilots = Array.isArray(answer) ? answer : answer?.list;
  return (pilots ?? []).map(mapApiItem);
}
