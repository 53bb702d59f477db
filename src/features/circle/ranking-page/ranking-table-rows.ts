import type { AppRole } from '@/core/storage';
import { formatAmount } from '@/features/circle/ranking/order-ranking-item';
import type { DroneOrderRank, RankEntry } from '@/services/api/rank';

export interface RankingTableRow {
  rank: number;
  nickname: string;
  /** The ranking that the row comes from. */
  userType: AppRole;
  score: string;
  /** In fen. */
  scoreNum: number;
  isOwn: boolean;
}

export const TABLE_SIZE = 10;

/** The best of both rankings, and whoever looks at them. */
export function toTableRows(rankings: Record<AppRole, DroneOrderRank>, role: AppRole) {
  const entries = (['user', 'pilot'] as const).flatMap((userType) =>
    rankings[userType].list.map((entry) => toRow(entry, userType)),
  );
  // Equal amounts stay as they are: users first.
  const rows = entries
    .sort((one, other) => other.scoreNum - one.scoreNum)
    .slice(0, TABLE_SIZE)
    .map((row, position) => ({ ...row, rank: position + 1 }));

  const { selfRank } = rankings[role];
  return selfRank ? withOwnRow(rows, { ...toRow(selfRank, role), isOwn: true }) : rows;
}

const toRow = (entry: RankEntry, userType: AppRole): RankingTableRow => ({
  rank: entry.rank,
  nickname: entry.nickname,
  userType,
  score: formatAmount(entry.completedOrderAmount),
  scoreNum: entry.completedOrderAmount,
  isOwn: false,
});

/** In the place of the row with its number; above all of them when it is further down. */
const withOwnRow = (rows: RankingTableRow[], own: RankingTableRow) =>
  rows.some(({ rank }) => rank === own.rank)
    ? rows.map((row) => (row.rank === own.rank ? own : row))
    : [own, ...rows];

export function maskNickname(nickname: string): string {
  const [first] = nickname;
  return first ? `${first}**` : '';
}
