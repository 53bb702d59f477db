import { useRef } from 'react';
import { getErrorText } from '@/core/http';
import { useRecord } from '@/hooks/use-record';
import { reverseGeocode } from '@/services/api/map';
import { fetchPilotPublicHomepage, type PilotHomepage } from '@/services/api/pilot-homepage';
import { hasPublicHomepage, isHomepageUnavailable } from './homepage-availability';

/** The homepage, missing where there is none to see, and the name of the place where the pilot is. */
export function usePublicHomepage(id: string) {
  const hasTried = useRef(false);
  const place = useRef('');

  return useRecord(
    async (silent) => {
      // Who has waited for one load in vain needn't wait for the place too.
      const isRetry = hasTried.current && !silent;
      hasTried.current = true;
      const homepage = await fetchVisible(id);
      if (homepage && !isRetry) place.current = await namePlace(homepage, place.current);
      return { homepage, place: place.current };
    },
    [id],
    { failureText: '获取飞手主页失败' },
  );
}

async function fetchVisible(userId: string): Promise<PilotHomepage | undefined> {
  try {
    const homepage = await fetchPilotPublicHomepage({ userId });
    return hasPublicHomepage(homepage) ? homepage : undefined;
  } catch (error) {
    if (isHomepageUnavailable(getErrorText(error, ''))) return undefined;
    throw error;
  }
}

/** City and district, or the name known so far where they can't be had. */
async function namePlace({ location }: PilotHomepage, known: string): Promise<string> {
  if (!location?.lon || !location.lat) return '';
  try {
    const { city, district } = await reverseGeocode(location.lon, location.lat);
    return [city, district].filter(Boolean).join('·');
  } catch {
    return known;
  }
}
