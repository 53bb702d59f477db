import { commonRoutes } from '@/core/navigation/routes';
import { BannerTagId } from '@/services/api/ad-banner';
import type { StoreKind } from '@/services/api/store';

/** What differs between the kinds of local merchants, in their lists and searches. */
export const MERCHANT_KINDS = {
  agri: {
    toProfile: commonRoutes.farmResProfile,
    directory: {
      path: commonRoutes.farmRes,
      title: '农资',
      searchText: '搜索农资店/品牌',
      emptyText: '暂无农资店铺',
      bannerTag: BannerTagId.FARM_RES,
    },
    search: {
      path: commonRoutes.farmResSearch,
      placeholder: '搜索农资店/商品',
      historyKey: 'farm_res_search_history',
      enterText: '进店',
      findsGoods: true,
      showsDistance: true,
      nameLines: 1,
    },
  },
  repair: {
    toProfile: commonRoutes.maintainProfile,
    directory: {
      path: commonRoutes.maintain,
      title: '维修网点',
      searchText: '搜索维修网点名称',
      emptyText: '暂无维修网点',
      bannerTag: BannerTagId.MAINTAIN,
    },
    search: {
      path: commonRoutes.maintainSearch,
      placeholder: '搜索维修网点名称',
      historyKey: 'maintain_search_history',
      enterText: '详情',
      findsGoods: false,
      showsDistance: false,
      nameLines: undefined,
    },
  },
  flight_school: {
    toProfile: commonRoutes.schoolProfile,
    directory: {
      path: commonRoutes.pilotSchool,
      title: '飞校',
      searchText: '搜索飞校',
      emptyText: '暂无飞校',
      bannerTag: BannerTagId.FLIGHT_SCHOOL,
    },
    search: {
      path: commonRoutes.schoolSearch,
      placeholder: '搜索飞校/课程',
      historyKey: 'school_search_history',
      enterText: '进店',
      findsGoods: false,
      showsDistance: false,
      nameLines: undefined,
    },
  },
} as const satisfies Record<StoreKind, object>;
