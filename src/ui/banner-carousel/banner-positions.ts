import type { AppRole } from '@/core/storage';
import { BannerTagId } from '@/services/api/ad-banner';

/** What analytics calls the places; nothing is reported of the others. */
export const BANNER_SCENES: { readonly [tagId in BannerTagId]?: string } = {
  [BannerTagId.USER_HOME]: 'home',
  [BannerTagId.USER_NEWS]: 'home',
  [BannerTagId.USER_CIRCLE]: 'u_circle',
  [BannerTagId.PILOT_CIRCLE]: 'f_circle',
  [BannerTagId.PILOT_HOME]: 'home',
};

/** The banners of a role's home tab, by the tab that is open within it. */
export function resolveHomeBannerTagId(role: AppRole, tab: string): BannerTagId {
  if (tab === 'news') return role === 'pilot' ? BannerTagId.PILOT_NEWS : BannerTagId.USER_NEWS;
  return role === 'pilot' ? BannerTagId.PILOT_HOME : BannerTagId.USER_HOME;
}
