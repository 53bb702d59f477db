import type { GivenParams } from '@/core/navigation/use-route-params';
import type { NearbyPilot } from '@/services/api/location';
import { formatDistance } from '@/ui/formats';
import type { FlyerSelection } from './flyer-selection';

/** A pilot on the page. */
export interface FlyerOption extends FlyerSelection {
  /** Stars, 0 without reviews; unknown of the pilot that the form holds. */
  rating?: number;
  serviceTypes: string[];
}

export function mapApiItem(pilot: NearbyPilot): FlyerOption {
  return {
    id: pilot.userId,
    name: pilot.nickname,
    avatarUrl: pilot.avatarUrl || undefined,
    distance: typeof pilot.distance === 'number' ? formatDistance(pilot.distance) : '',
    rating: pilot.avgRating ?? 0,
    serviceTypes: pilot.serviceType ?? [],
  };
}

/** The pilot that the order form holds, who may be far away by now. */
export function readCurrentFlyer(
  params: GivenParams<'/user/create-order/select-flyer'>,
): FlyerOption | undefined {
  const { currentFlyerId: id, currentFlyerName: name, currentFlyerAvatar } = params;
  if (!id || !name) return undefined;
  return {
    id,
    name,
    avatarUrl: currentFlyerAvatar || undefined,
    distance: '已指定',
    serviceTypes: [],
  };
}

/** Empty of a pilot whose rating is unknown. */
export function formatRating({ rating }: Pick<FlyerOption, 'rating'>): string {
  if (rating === undefined) return '';
  return rating > 0 ? rating.toFixed(1) : '暂无评分';
}
