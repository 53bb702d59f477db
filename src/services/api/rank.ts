import { request } from '@/core/http';
import { listOf, optional, recordOf, toNumber, toText } from './fields';

const toRankEntry = recordOf({
  /** From 1. */
  rank: toNumber,
  userId: toText,
  nickname: toText,
  cityName: toText,
  /** Key or address. */
  avatarUrl: toText,
  completedOrderCount: toNumber,
  /** In fen: finished and paid. */
  completedOrderAmount: toNumber,
});

export type RankEntry = ReturnType<typeof toRankEntry>;

const toDroneOrderRank = recordOf({
  list: listOf(toRankEntry),
  /** Of the person who asks. */
  selfRank: optional(toRankEntry),
});

/** One role's ranking by the amount of their orders. */
export type DroneOrderRank = ReturnType<typeof toDroneOrderRank>;

interface RankQuery {
  searchType: 'user' | 'pilot';
  pageNum?: number;
  pageSize: number;
}

export async function fetchDroneOrderRank(data: RankQuery): Promise<DroneOrderRank> {
  const url = '/api/v1/user/rank/droneOrder';
  return toDroneOrderRank(await request(url, { method: 'POST', data, showLoading: false }));
}
