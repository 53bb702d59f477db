/*
 * Runs the whole page with the API, the alerts and the uploads replaced, and checks how drafts are
 * saved, published, opened again and deleted. Before each test the page is opened and the drafts
 * tab chosen, so every test starts with the drafts fetched once. A call of `noteChange('posts')`
 * makes the list load again, and the counts of `fetchDraftList` rest on that.
 */
import { act, screen } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { showAlert } from '@/platform/alert';
import {
  deletePost,
  fetchDraftList,
  fetchMyPostList,
  fetchPostDetail,
  type PublishPost,
  publishPost,
  savePost,
} from '@/services/api/publish';
import { uploadImagesToCos } from '@/services/uploads';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, pressText, settle } from '@/test/press';
import { PostPublishPage } from './post-publish-page';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// Replaces each function by an empty mock; `beforeEach` gives the answers.
jest.mock('@/services/api/publish');
jest.mock('@/services/uploads', () => ({
  pickMedia: jest.fn(),
  // A plain function and no `jest.fn`, so `resetAllMocks` doesn't take its answer away.
  splitProgress: async () => [],
  uploadImagesToCos: jest.fn(),
}));
jest.mock('@/services/vod/upload-video', () => ({}));
jest.mock('@/session', () => ({ userModel: { userId: 'me' } }));

const STORED = [
  { url: 'posts/a.png', width: 8, height: 6 },
  { url: 'posts/b.png', width: 8, height: 6 },
];
/**
 * Both drafts have a cover that is none of their stored pictures, so a test can tell a kept cover
 * from one taken from the pictures.
 */
const DRAFTS: Record<string, PublishPost> = {
  收工: { postId: '1', title: '收工', mediaType: 1, coverUrl: 'posts/c.png', images: STORED },
  早稻: {
    ...{ postId: '2', title: '早稻', mediaType: 2, vodVid: 'v1', vodCoverUrl: 'posts/d.png' },
    ...{ coverUrl: 'posts/c.png', images: STORED, updatedAt: '2027-01-01 08:00:00' },
  },
};
const drafts = { list: Object.values(DRAFTS), total: 2 };
const lastSaved = () => jest.mocked(savePost).mock.lastCall?.[0];
const isShown = (text: string) => screen.queryByText(text) !== null;
/**
 * Title and text joined, so '删除失败' with '动态不存在' reads as one string.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title, text]) => title + text);

async function openDraft(title: string) {
  await pressText(title);
  await settle();
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Takes away the answers as well as the calls, so it has to come before the answers set below.
  jest.resetAllMocks();
  jest
    .mocked(fetchMyPostList)
    .mockResolvedValue({ list: [{ postId: '9', title: '夜飞' }], total: 1 });
  jest.mocked(fetchDraftList).mockResolvedValue(drafts);
  // Notes the change, as the list loads again only when it hears of one.
  jest.mocked(savePost).mockImplementation(async ({ postId = '' }) => {
    noteChange('posts');
    return { postId };
  });
  jest
    .mocked(fetchPostDetail)
    .mockImplementation(async ({ postId }) => DRAFTS[postId === '1' ? '收工' : '早稻']);
  // Gives one entry for each asset, so an upload of nothing answers with an empty list.
  jest
    .mocked(uploadImagesToCos)
    .mockImplementation(async (assets) => assets.map(() => ({ url: '' })));
  await act(async () => openRoutes('/', { './index.tsx': PostPublishPage }));
  await settle();
  await pressText('草稿箱');
  await settle();
});

test('a draft that is saved unchanged uploads nothing and keeps what is stored', async () => {
  expect(isShown('图文') && isShown('视频') && isShown('2027-01-01')).toBe(true);
  await openDraft('早稻');
  await pressText('保存');
  await settle();
  // `images` is empty although the draft has two stored pictures, because it is saved as a video.
  // Its two covers stay apart.
  expect(lastSaved()).toEqual({
    ...{ postId: '2', publishType: 1, title: '早稻', mediaType: 2, images: [] },
    ...{ vodVid: 'v1', vodCoverUrl: 'posts/d.png', coverUrl: 'posts/c.png' },
  });
  // Without the cancel button the dialog has closed, which the next draft needs.
  expect(isShown('取消')).toBe(false);

  await openDraft('收工');
  // Shown from where the server keeps it.
  expect(document.querySelector('img[src$="/images/posts/a.png"]')).toBeTruthy();
  // Drops the draft's own cover. With the first picture deleted too, the cover is expected to be
  // the picture that is left, 'posts/b.png'.
  await pressText('恢复默认');
  await press('删除图片');
  await press('发布');
  await settle();
  expect(lastSaved()).toMatchObject({
    ...{ postId: '1', images: [STORED[1]], coverUrl: 'posts/b.png' },
  });
  expect(jest.mocked(publishPost).mock.lastCall?.[0]).toEqual({ postId: '1' });
  // Rules out an upload of one picture. A call with an empty list would still pass.
  expect(uploadImagesToCos).not.toHaveBeenCalledWith([expect.anything()], expect.anything());
  // Once when the tab was opened, and once after each of the two saves.
  expect(fetchDraftList).toHaveBeenCalledTimes(3);
});

test('a draft that did not load says so, and can be tried again', async () => {
  // Fails a single time, so '重试' gets the draft from the answer set in `beforeEach`.
  jest.mocked(fetchPostDetail).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await openDraft('收工');
  expect(isShown('网络异常')).toBe(true);
  expect(screen.queryByLabelText('标题')).toBeNull();
  // With no draft loaded there is nothing to save, and the press must not raise an alert either.
  await pressText('保存');
  expect(alerts()).toEqual([]);
  await pressText('重试');
  await settle();
  expect(screen.getByLabelText<HTMLInputElement>('标题').value).toBe('收工');
});

test('what still runs for a draft that was closed leaves the next one open', async () => {
  // The save stays open until `finish` is called with its answer. The held call doesn't run the
  // usual mock, so the test notes the change itself.
  const finish = holdNextCall(jest.mocked(savePost));
  await openDraft('收工');
  await pressText('保存');
  await pressText('取消');
  await settle();
  await openDraft('早稻');
  // The save of the first draft ends here, while the second is already open.
  await act(async () => {
    noteChange('posts');
    finish({ postId: '1' });
  });
  await settle();
  // Once at the start and once for the change. The dialog must outlast that second load.
  expect(fetchDraftList).toHaveBeenCalledTimes(2);
  expect(screen.getByLabelText<HTMLInputElement>('标题').value).toBe('早稻');
  expect(isShown('保存')).toBe(true);
});

test('a post goes once that is confirmed, and says why it did not', async () => {
  // Presses the second button of the newest alert, which is '确定' in the question.
  const confirm = () => act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1].onPress?.());
  // Code 400 is an answer from the server, so its text is shown and the row stays. The last test
  // uses 0, for no answer.
  jest.mocked(deletePost).mockRejectedValueOnce(new ApiError(400, '动态不存在'));
  await press('删除收工');
  expect(deletePost).not.toHaveBeenCalled();
  await confirm();
  expect(alerts()).toEqual(['提示确定要删除这条草稿吗？', '删除失败动态不存在']);
  expect(isShown('收工')).toBe(true);
  await press('删除收工');
  jest.mocked(deletePost).mockImplementation(async () => noteChange('posts'));
  // Set before the confirmation, since the deletion notes a change and the list then loads again.
  jest.mocked(fetchDraftList).mockResolvedValue({ list: [], total: 0 });
  await confirm();
  await settle();
  expect(isShown('草稿箱空空如也')).toBe(true);
});

test('a post whose deletion got no answer is gone, and says nothing of a failure', async () => {
  jest.mocked(deletePost).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  // The lost deletion is followed by a look for the post, and this answer says that it doesn't
  // exist, so the deletion counts as done.
  jest.mocked(fetchPostDetail).mockRejectedValueOnce(new ApiError(400, '动态不存在'));
  await press('删除收工');
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1].onPress?.());
  await settle();
  expect(alerts()).toEqual(['提示确定要删除这条草稿吗？']);
  // The fetch would still give both drafts, so the row is gone through the filter in `remove`,
  // which leaves the other one.
  expect(isShown('收工')).toBe(false);
  expect(isShown('早稻')).toBe(true);
});
