import { commonRoutes } from '@/core/navigation/routes';
import { BannerTagId } from '@/services/api/ad-banner';
import type { StoreKind } from '@/services/api/store';

/** What differs between the lists of local merchants. */
export const DIRECTORIES = {
  agri: {
    title: '农资',
    searchText: '搜索农资店/品牌',
    emptyText: '暂无农资店铺',
    bannerTag: BannerTagId.FARM_RES,
    searchPage: commonRoutes.farmResSearch,
    toProfile: commonRoutes.farmResProfile,
  },
  repair: {
    title: '维修网点',
    searchText: '搜索维修网点名称',
    emptyText: '暂无维修网点',
    bannerTag: BannerTagId.MAINTAIN,
    searchPage: commonRoutes.maintainSearch,
    toProfile: commonRoutes.maintainProfile,
  },
  flight_school: {
    title: '飞校',
    searchText: '搜索飞校',
    emptyText: '暂无飞校',
    bannerTag: BannerTagId.FLIGHT_SCHOOL,
    searchPage: commonRoutes.schoolSearch,
    toProfile: commonRoutes.schoolProfile,
  },
} as const satisfies Record<StoreKind, object>;
