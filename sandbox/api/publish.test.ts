/** @jest-environment-options {"customExportConditions": ["node"]} */
import {
  deletePost,
  fetchDraftList,
  fetchMyPostList,
  fetchMyViewList,
  fetchPostDetail,
  fetchPostList,
  fetchPublishMyStats,
  fetchPublishVideoList,
  incrementPostView,
  publishPost,
  savePost,
} from '@/services/api/publish';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';

/**
 * Fifty rows to a page keep the lists compared below on a single page.
 */
const PAGE = { pageNum: 1, pageSize: 50 };
let sandbox: Sandbox;

// The tests publish, delete and count posts, so none may see what another left behind.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});
afterEach(() => sandbox.close());

test('posts nearby are those of the city in which the district lies', async () => {
  const nearby = (cityCode: string) => fetchPostList({ ...PAGE, listType: 'nearby', cityCode });
  const [hefei, luan, beijing] = await Promise.all(['340104', '341525', '110101'].map(nearby));
  // Comparing sets also guards against an empty answer: every row has to be of the city, and there
  // must be at least one.
  expect(new Set(hefei.list.map(({ cityName }) => cityName))).toEqual(new Set(['合肥市']));
  expect(new Set(luan.list.map(({ cityName }) => cityName))).toEqual(new Set(['六安市']));
  expect(beijing.total).toBe(0);
});

test('a post that was opened is the last one seen, and counts once', async () => {
  const { viewCount } = await fetchPublishMyStats();
  const { list: seen } = await fetchMyViewList(PAGE);
  // The post is taken from far down the list, so finding it first afterwards proves a move. It was
  // seen before, so the count of seen posts must not grow.
  const postId = seen[20].postId ?? '';
  await fetchPostDetail({ postId });
  const { list } = await fetchMyViewList(PAGE);
  expect(list[0].postId).toBe(postId);
  expect((await fetchPublishMyStats()).viewCount).toBe(viewCount);
});

test('posts that are read and videos that are watched count a view, and are the last ones seen', async () => {
  const { list: videos } = await fetchPostList({ ...PAGE, listType: 'recommend', mediaType: 2 });
  const { list: posts } = await fetchPostList({ ...PAGE, listType: 'recommend' });
  // These rows are fetched before anything is opened, so their viewCount is the starting value to
  // which the check adds one.
  const [video, post] = [videos[0], posts.find(({ mediaType }) => mediaType === 1) ?? {}];
  // A post counts its view when its detail is opened, a video through a call of its own. The video
  // comes second here and is therefore expected first in the list.
  await fetchPostDetail({ postId: post.postId ?? '' });
  await incrementPostView(video.postId ?? '');
  expect((await fetchMyViewList(PAGE)).list.slice(0, 2)).toMatchObject(
    [video, post].map(({ postId, viewCount = 0 }) => ({ postId, viewCount: viewCount + 1 })),
  );
});

test('a draft is its author’s alone until it is published, and can be deleted', async () => {
  const draft = { publishType: 1, title: '开春第一飞', mediaType: 0 } as const;
  const { postId } = await savePost(draft);
  // Saving with a postId has to change that draft, not make a second one; the list of drafts below
  // must then hold exactly one.
  expect((await savePost({ ...draft, postId, content: '六点到' })).postId).toBe(postId);
  expect((await fetchDraftList(PAGE)).list).toMatchObject([{ postId, content: '六点到' }]);
  await fetchPostDetail({ postId });
  // The author may open the draft, but that leaves no trace among the posts seen.
  expect((await fetchMyViewList(PAGE)).list[0].postId).not.toBe(postId);

  logIn(sandbox, sandbox.world.ready.pilot, 'pilot');
  // To others a draft looks like a post that was deleted.
  await expect(fetchPostDetail({ postId })).rejects.toThrow('动态不存在或已删除');
  logIn(sandbox, sandbox.world.ready.user);
  await publishPost({ postId });
  expect((await fetchDraftList(PAGE)).total).toBe(0);
  expect((await fetchPostList({ ...PAGE, listType: 'recommend' })).list[0].postId).toBe(postId);

  logIn(sandbox, sandbox.world.ready.pilot, 'pilot');
  // Now that it is published the pilot can see the post, so the refusal is about ownership and has
  // other words.
  await expect(deletePost({ postId })).rejects.toThrow('只能修改自己的动态');
  logIn(sandbox, sandbox.world.ready.user);
  await deletePost({ postId });
  expect((await fetchMyPostList(PAGE)).list.map((post) => post.postId)).not.toContain(postId);
});

test('the videos around one of them leave out what shows already', async () => {
  const query = { ...PAGE, listType: 'recommend', mediaType: 2 } as const;
  const ids = (await fetchPostList(query)).list.map(({ postId = '' }) => postId);
  const window = { postId: ids[4], listType: 'recommend', pageSize: 2 } as const;
  const around = await fetchPublishVideoList({ ...window, direction: 'both' });
  const idsOf = (list: { postId?: string }[]) => list.map(({ postId }) => postId);
  // Both lists start next to the video in the middle, ids[4], and go outwards, which is why the
  // earlier ones come in reverse: 3, then 2.
  expect([idsOf(around.prevList), idsOf(around.nextList)]).toEqual([
    [ids[3], ids[2]],
    [ids[5], ids[6]],
  ]);
  // Leaving out 0 to 5 makes the next page start at 6, past the neighbour 5. Nothing unknown is
  // left before ids[4], so hasMorePrev is false.
  const excludePostIds = ids.slice(0, 6);
  const next = await fetchPublishVideoList({ ...window, direction: 'next', excludePostIds });
  expect([idsOf(next.prevList), idsOf(next.nextList), next.hasMorePrev]).toEqual([
    [],
    [ids[6], ids[7]],
    false,
  ]);
});
