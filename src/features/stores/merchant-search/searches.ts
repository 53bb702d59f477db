/*
 * Keeps a constant table with one entry per kind: the texts, the route to a profile and what a
 * found row shows. Each kind has a history key of its own, so past keywords don't mix.
 */
import { commonRoutes } from '@/core/navigation/routes';

/** What differs between the searches for local merchants. */
export const SEARCHES = {
  agri: {
    placeholder: '搜索农资店/商品',
    historyKey: 'farm_res_search_history',
    enterText: '进店',
    toProfile: commonRoutes.farmResProfile,
    findsGoods: true,
    showsDistance: true,
    nameLines: 1,
  },
  repair: {
    placeholder: '搜索维修网点名称',
    historyKey: 'maintain_search_history',
    enterText: '详情',
    toProfile: commonRoutes.maintainProfile,
    findsGoods: false,
    showsDistance: false,
    nameLines: undefined,
  },
  flight_school: {
    placeholder: '搜索飞校/课程',
    historyKey: 'school_search_history',
    enterText: '进店',
    toProfile: commonRoutes.schoolProfile,
    findsGoods: false,
    showsDistance: false,
    nameLines: undefined,
  },
} as const;

/**
 * Follows the table's keys: a kind added above is allowed here too.
 */
export type SearchedKind = keyof typeof SEARCHES;
