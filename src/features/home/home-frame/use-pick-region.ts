/*
 * Opens the region picker with the present region and turns its answer into a `HomeRegion`.
 */
import { useAskPage } from '@/core/navigation/use-ask-page';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import type { HomeRegion } from '@/features/home/home-region';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

/** Gives a function that lets the person pick another region; `onPick` stays out when they don't. */
export function usePickRegion(region: HomeRegion, onPick: (region: HomeRegion) => void) {
  const ask = useAskPage();
  const guard = useNavigationGuard();

  async function pick() {
    // Counted when the picker is asked for, so a visit without an answer counts too.
    trackEventData(AnalyticsEvent.HomeLocationTrigger, { method: 'manual' });
    const answer = await ask({
      pathname: '/region-picker',
      params: { ...region, level: 3 },
    });
    if (!answer) return;
    // A district is kept at level 3 alone; for a choice at another level it is emptied.
    const { level, province, city, district = '', lng, lat } = answer;
    onPick({ province, city, district: level === 3 ? district : '', lng, lat });
  }

  return () => guard(pick);
}
