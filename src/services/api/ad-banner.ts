import { request } from '@/core/http';
import { listOf, recordOf, toNumber, toText } from './fields';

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

const toBannerRow = recordOf({
  id: toText,
  title: toText,
  imageUrl: toText,
  /** 1 opens `jumpUrl` as a web page, 0 as a path of the app. */
  jumpType: toNumber,
  jumpUrl: toText,
});

type BannerRow = ReturnType<typeof toBannerRow>;

export interface BannerItem extends Omit<BannerRow, 'imageUrl'> {
  /** Address or stored path of its picture. */
  source: string;
}

export const toBannerItem = ({ imageUrl, ...row }: BannerRow): BannerItem => ({
  ...row,
  source: imageUrl,
});

const toBannerList = recordOf({ list: listOf(toBannerRow) });

export async function fetchBannerList(tagId: BannerTagId) {
  const answer = await request('/api/v1/adBanner/list', {
    method: 'POST',
    data: { tagId },
    showLoading: false,
  });
  return toBannerList(answer);
}
