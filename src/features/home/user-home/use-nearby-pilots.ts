import { useEffect, useEffectEvent, useState } from 'react';
import { hasPosition } from '@/features/home/home-region';
import { useSingleRun } from '@/hooks/use-single-run';
import { fetchNearbyPilots } from '@/services/api/location';
import { addPilots, type FoundPilots, NEARBY_PILOT_MAX_COUNT } from './found-pilots';

/** How many show at first, and how many more at each press. */
const NEARBY_PILOT_BATCH_SIZE = 3;

interface Search extends FoundPilots {
  /** Where; empty without a position. */
  place: string;
  failed?: boolean;
}

const noneAt = (place: string): Search => ({ place, pilots: [], total: 0, hasMore: false });

/** The pilots around a position. One request runs at a time, and none counts for another place. */
export function useNearbyPilots(lng: number, lat: number) {
  const place = hasPosition({ lng, lat }) ? `${lng},${lat}` : '';
  const [search, setSearch] = useState(() => noneAt(''));
  const [visibleCount, setVisibleCount] = useState(NEARBY_PILOT_BATCH_SIZE);
  const [mode, setMode] = useState<'refresh' | 'more'>('refresh');
  const { busy, run } = useSingleRun();

  const isCurrent = search.place === place;
  const { pilots, total, hasMore, failed = false } = isCurrent ? search : noneAt(place);

  const load = (nextMode: typeof mode) =>
    run(async () => {
      const isMore = nextMode === 'more';
      setMode(nextMode);
      try {
        const answer = place ? await fetchAround(lng, lat) : [];
        setSearch({ place, ...addPilots(isMore ? pilots : [], answer) });
        setVisibleCount((count) => (isMore ? count : 0) + NEARBY_PILOT_BATCH_SIZE);
      } catch {
        // Whoever is known to be here stays.
        if (!isCurrent) setSearch({ ...noneAt(place), failed: true });
      }
    });

  const refresh = () => load('refresh');
  const follow = useEffectEvent(refresh);
  // Also after the request during which the place changed.
  useEffect(() => {
    if (!isCurrent && !busy) follow();
  }, [isCurrent, busy]);

  const visible = pilots.slice(0, visibleCount);
  return {
    pilots: visible,
    total,
    failed,
    refreshing: place !== '' && (!isCurrent || (busy && mode === 'refresh')),
    loadingMore: busy && mode === 'more',
    canShowMore: visibleCount < pilots.length || hasMore,
    canCollapse: visible.length > NEARBY_PILOT_BATCH_SIZE,
    refresh,
    showMore() {
      if (visibleCount < pilots.length) setVisibleCount(visibleCount + NEARBY_PILOT_BATCH_SIZE);
      else load('more');
    },
    collapse: () => setVisibleCount(NEARBY_PILOT_BATCH_SIZE),
  };
}

const fetchAround = (lon: number, lat: number) =>
  fetchNearbyPilots({ lon, lat, userType: 'pilot', count: NEARBY_PILOT_MAX_COUNT });
