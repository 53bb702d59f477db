/*
 * Checks how posts become feed entries and how a page of them is completed and thinned out. Only
 * the two API modules are mocked; what lies between them, such as putting the token into an entry,
 * runs for real.
 */
import { fetchPostDetail, fetchPostList, type PublishPost } from '@/services/api/publish';
import { fetchVodPlayAuth } from '@/services/api/vod';
import {
  fetchPublishVideoFeedPage,
  mapPublishPostToVodFeedItem,
  mapVideoListItemToFeedItem,
} from './post-feed-items';

jest.mock('@/services/api/publish');
jest.mock('@/services/api/vod');

const VID = `v${'1'.repeat(19)}`;
const OTHER_VID = `v${'2'.repeat(19)}`;

test('a post tells what it knows, and the rest has a sound value', () => {
  expect(mapVideoListItemToFeedItem({ postId: '7', vodVid: ` ${VID} `, title: '' })).toEqual({
    ...{ id: '7', vid: VID, cacheKey: VID, mode: 'vid', title: '无标题' },
    social: {
      ...{ postId: '7', authorName: '用户', isLiked: false, isFavorited: false },
      ...{ likeCount: 0, commentCount: 0, favoriteCount: 0, viewCount: 0 },
    },
  });
  // A blank id counts as none for the first mapper. The second one passes on any id that isn't
  // blank, and 'v1' is refused there.
  expect(mapVideoListItemToFeedItem({ postId: '7', vodVid: ' ' })).toBeUndefined();
  expect(mapPublishPostToVodFeedItem({ postId: '7', vodVid: 'v1' })).toBeUndefined();
});

test('a page finds the videos that its posts do not name, and drops what can not be played', async () => {
  // Post 1 names its video, 2 and 3 have to be looked up, and 4 is dropped without a lookup.
  const posts: PublishPost[] = [
    { postId: '1', vodVid: VID },
    {
      postId: '2',
      title: '早稻',
      likeCount: 3,
      author: { userId: '9', nickname: '老许', avatarUrl: '' },
    },
    { postId: '3' },
    { postId: '4', vodVid: 'v1' },
  ];
  jest.mocked(fetchPostList).mockResolvedValue({ list: posts, total: 11 });
  // The empty title must not replace the one from the list, while 4 likes replace 3. The lookup of
  // post 3 fails, which drops it.
  jest
    .mocked(fetchPostDetail)
    .mockImplementation(async ({ postId }) =>
      postId === '2' ? { vodVid: OTHER_VID, title: '', likeCount: 4 } : Promise.reject(new Error()),
    );
  // The second video gets no token, and its entry has to stay all the same.
  jest
    .mocked(fetchVodPlayAuth)
    .mockImplementation(async (vid) =>
      vid === VID ? { vid, playAuthToken: 'token' } : Promise.reject(new Error()),
    );
  const page = await fetchPublishVideoFeedPage({ listType: 'recommend', page: 1, pageSize: 10 });
  expect(page).toMatchObject({
    hasMore: true,
    list: [
      { id: '1', playAuthToken: 'token' },
      { id: '2', vid: OTHER_VID, title: '早稻', social: { likeCount: 4, authorName: '老许' } },
    ],
  });
  expect(page.list).toHaveLength(2);
});
