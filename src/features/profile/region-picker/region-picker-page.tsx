/*
 * Wraps the region picker as a page of its own. Route params become the level and the start value,
 * the shared locator supplies the location row, and a confirmed selection goes to answerAndLeave.
 */
import { useNavigation } from 'expo-router';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { type GivenParams, useRouteParams } from '@/core/navigation/use-route-params';
import { toast } from '@/core/toast';
import { useCityLocator } from '@/services/location/use-city-locator';
import { BarPage } from '@/ui/page-frame/bar-page';
import { RegionPicker } from './region-picker';
import type { RegionSelection } from './region-selection';

type RegionPickerParams = GivenParams<'/region-picker'>;

/** Answers the page that opened it; one that an app link opened has nobody to answer. */
export function RegionPickerPage() {
  const params = useRouteParams<'/region-picker'>();
  const { answerAndLeave } = useRouteAnswer<'/region-picker'>();
  const { city, currentLocation, lng, lat, reload } = useCityLocator();
  const navigation = useNavigation();

  // The picker awaits this before it reads the locator's state, so it must not complete before
  // reload does.
  async function relocate() {
    const { error } = await reload();
    // A search can take most of a minute: nobody waits for it once the page is left.
    if (error && navigation.isFocused()) toast.error(error);
  }

  return (
    <BarPage title="选择地区" tone="light">
      <RegionPicker
        currentLocation={city}
        level={toLevel(params)}
        locationLat={lat}
        locationLng={lng}
        locationStatus={currentLocation}
        onConfirm={answerAndLeave}
        onRelocate={relocate}
        value={toStartValue(params)}
      />
    </BarPage>
  );
}

/**
 * Params are text: only '2' gives 2, and a missing or odd level gives 3.
 */
const toLevel = ({ level }: RegionPickerParams) => (level === '2' ? 2 : 3);

/**
 * Without a province there is no start value. Coordinates that are missing or not numeric become
 * 0, which stands for an unknown position: '116.4' gives 116.4, 'abc' gives NaN and then 0. At
 * level 2 the district key is absent, not empty.
 */
function toStartValue(params: RegionPickerParams): RegionSelection | null {
  const { province, city = '', district = '', lng, lat } = params;
  if (!province) return null;
  const level = toLevel(params);
  return {
    level,
    province,
    city,
    ...(level === 3 && { district }),
    lng: Number(lng) || 0,
    lat: Number(lat) || 0,
  };
}
