import { request } from '@/core/http';

/** How much the person has posted, and how many posts of others they kept, liked and looked at. */
interface PublishStats {
  publishCount: number;
  favoriteCount: number;
  likeCount: number;
  viewCount: number;
}

export function fetchPublishMyStats(): Promise<PublishStats> {
  return request('/api/v1/publish/my/stats', { method: 'POST', showLoading: false });
}
