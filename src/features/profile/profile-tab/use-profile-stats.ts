/*
 * Fetches the counts of the person's posts and pairs each with the page it leads to, in the order
 * of `COUNTS`. Until an answer is there, each count is 0.
 */
import { useRecord } from '@/hooks/use-record';
import { fetchPublishMyStats } from '@/services/api/publish';

const COUNTS = [
  ['myPublish', 'publishCount'],
  ['myFavorites', 'favoriteCount'],
  ['myLikes', 'likeCount'],
  ['myHistory', 'viewCount'],
] as const;

export interface ProfileStatItem {
  key: (typeof COUNTS)[number][0];
  value: number;
}

export function useProfileStats() {
  const { data, refresh } = useRecord(fetchPublishMyStats, [], { about: 'posts' });
  const items = COUNTS.map(([key, count]): ProfileStatItem => ({ key, value: data?.[count] ?? 0 }));
  return { items, refresh };
}
