import { request } from '@/core/http';
import { listOf, partial, recordOf, toNumber, toText } from './fields';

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

/** A post of the community. */
const toPublishPost = recordOf(
  partial({
    postId: toText,
    title: toText,
    /** 0 text alone, 1 pictures, 2 a video. */
    mediaType: toNumber,
    /** Key or address. */
    coverUrl: toText,
    likeCount: toNumber,
  }),
);

const toPostList = recordOf({ list: listOf(toPublishPost) });

export type PublishPost = ReturnType<typeof toPublishPost>;

interface AuthorPostsQuery {
  authorUserId: string;
  publishType: 1;
  pageNum: number;
  pageSize: number;
}

/** What somebody has published. */
export async function fetchPublishPostUserList(data: AuthorPostsQuery) {
  const url = '/api/v1/publish/post/user/list';
  return toPostList(await request(url, { method: 'POST', data, showLoading: false }));
}
