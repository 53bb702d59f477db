/*
 * Opens `PostLikesPage` within test routes, with the publish API mocked, and follows a heart press
 * and the opening of a video. Answers are queued in the order in which the page asks for them, so
 * every further load needs an answer of its own.
 */
import { act, screen } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { registerToastHandler } from '@/core/toast';
import { fetchMyLikeList, likePost, type PublishPost } from '@/services/api/publish';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { PostLikesPage } from './my-posts-pages';

jest.mock('@/services/api/publish');

const fetchList = jest.mocked(fetchMyLikeList);
const post = (postId: string, mediaType = 1): PublishPost => ({
  ...{ postId, title: `动态${postId}`, mediaType },
  ...{ isLiked: true, likeCount: 3, publishedAt: '2024-03-05 11:00:00' },
});
/**
 * Counts tiles by the start of their title. The hearts are buttons too, but their labels begin
 * differently.
 */
const tiles = () => screen.queryAllByRole('button', { name: /^动态/ }).length;

const Detail = () => '图文';
const Video = () => '视频';
const open = () =>
  act(async () =>
    openRoutes('/', {
      './index.tsx': PostLikesPage,
      './circle/post-detail.tsx': Detail,
      './circle/video-detail.tsx': Video,
    }),
  );

// The reset also drops answers left in the queue, so none leaks into the next test. The empty
// toast handler takes the message of the press that fails.
beforeEach(() => {
  jest.resetAllMocks();
  registerToastHandler(() => {});
});

// The second list is for the load that follows the noted change; post 1 is missing from it, as the
// server would have dropped it.
test('a heart takes its like away once, and the post leaves the list', async () => {
  fetchList.mockResolvedValueOnce({ list: [post('1'), post('2')] });
  fetchList.mockResolvedValueOnce({ list: [post('2')] });
  await open();
  // Holds the request open, so that the second press lands while the first is still under way. The
  // label has by then gone from 3 to 2 likes, which shows that the list changes before the server
  // answers.
  const finish = holdNextCall(jest.mocked(likePost));
  await press('取消点赞，3');
  await press('点赞，2');
  await act(async () => {
    noteChange('posts');
    finish({ isLiked: false, likeCount: 2 });
  });
  // One call despite two presses, and one tile left after two loads.
  expect(jest.mocked(likePost).mock.calls).toEqual([['1']]);
  expect([tiles(), fetchList.mock.calls.length]).toEqual([1, 2]);

  // After a failure the heart is turned back, so the label reads 3 likes again.
  jest.mocked(likePost).mockRejectedValueOnce(new Error());
  await press('取消点赞，3');
  expect(screen.getByRole('button', { name: '取消点赞，3' })).toBeTruthy();
});

test('a video opens where it plays', async () => {
  fetchList.mockResolvedValueOnce({ list: [post('1', 2)] });
  await open();
  await press('动态1');
  expect(screen.getByText('视频')).toBeTruthy();
});
