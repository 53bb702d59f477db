import type { RankEntry } from '@/services/api/rank';

/** Whole yuan: what is left over doesn't count. */
export const formatAmount = (fen: number): string => `${Math.floor(fen / 100)}元`;

export const toOrderRankingItem = (entry: RankEntry) => ({
  rank: entry.rank,
  userId: entry.userId,
  name: entry.nickname,
  city: entry.cityName,
  orderCount: entry.completedOrderCount,
  amount: formatAmount(entry.completedOrderAmount),
  avatarUrl: entry.avatarUrl,
});

/** Somebody in the ranking as the circle shows them. */
export type OrderRankingItem = ReturnType<typeof toOrderRankingItem>;
