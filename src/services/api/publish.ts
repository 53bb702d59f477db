import { request } from '@/core/http';
import { recordOf, toNumber } from './fields';

/** How much the person has posted, and how many posts of others they kept, liked and looked at. */
const toPublishStats = recordOf({
  publishCount: toNumber,
  favoriteCount: toNumber,
  likeCount: toNumber,
  viewCount: toNumber,
});

export async function fetchPublishMyStats() {
  const answer = await request('/api/v1/publish/my/stats', { method: 'POST', showLoading: false });
  return toPublishStats(answer);
}
