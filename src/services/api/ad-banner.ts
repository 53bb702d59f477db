import { request } from '@/core/http';
import { toFields, toNumber, toText } from './fields';

/** The places of the app that show banners. Both roles' news tabs show the same ones. */
export const BannerTagId = {
  USER_HOME: '001',
  USER_NEWS: '002',
  USER_CIRCLE: '003',
  PILOT_CIRCLE: '004',
  MALL_HOME: '005',
  FARM_RES: '006',
  FLIGHT_SCHOOL: '007',
  MAINTAIN: '008',
  PARTS: '009',
  SECOND_HAND: '010',
  PILOT_HOME: '011',
  PILOT_NEWS: '002',
} as const;

export type BannerTagId = (typeof BannerTagId)[keyof typeof BannerTagId];

export interface BannerItem {
  id: string;
  title: string;
  /** Address or stored path of its picture. */
  source: string;
  /** 1 opens `jumpUrl` as a web page, 0 as a path of the app. */
  jumpType?: number;
  jumpUrl: string;
}

/** The answer as it came: a record with the rows in `list`. */
export function fetchBannerList(tagId: BannerTagId): Promise<unknown> {
  return request('/api/v1/adBanner/list', {
    method: 'POST',
    data: { tagId },
    showLoading: false,
  });
}

export function toBannerItems(answer: unknown): BannerItem[] {
  const { list } = toFields(answer);
  if (!Array.isArray(list)) return [];
  return list.map(toFields).map((row) => ({
    id: toText(row.id),
    title: toText(row.title),
    source: toText(row.imageUrl),
    jumpType: toNumber(row.jumpType),
    jumpUrl: toText(row.jumpUrl),
  }));
}
