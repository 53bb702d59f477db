/*
 * Drives the publishing page by its visible texts and checks the alerts, the request bodies and
 * what is left on screen. The picker, file copy, uploads, alerts and publishing calls are mocked,
 * while the form and the saving logic between them run for real. Before each test the mocks are
 * reset, given answers that succeed, and the page is opened afresh; a test then queues its own
 * one-time answer ahead of the press that uses it.
 */
import { act, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { showAlert } from '@/platform/alert';
import { copyFile } from '@/platform/files';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { fetchPostDetail, publishPost, savePost } from '@/services/api/publish';
import { type PickedMedia, pickMedia, uploadImagesToCos } from '@/services/uploads';
import { uploadVideo } from '@/services/vod/upload-video';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { pressText, type } from '@/test/press';
import { PublishPage } from './publish-page';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/api/publish');
jest.mock('@/services/vod/upload-video', () => ({ uploadVideo: jest.fn() }));
jest.mock('@/services/uploads', () => ({
  keepPicked: jest.fn(),
  pickMedia: jest.fn(),
  // A plain function, so `resetAllMocks` leaves it working. It yields no parts, which means that
  // `uploadPost` hands `undefined` as progress callback to the mocked uploads.
  splitProgress: async () => [],
  uploadImagesToCos: jest.fn(),
}));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));
jest.mock('@/platform/files', () => ({
  ...jest.requireActual('@/platform/files'),
  copyFile: jest.fn(),
}));

/**
 * Each name becomes the `uri`, which the mocks repeat in their results: 'sunset' turns into 'key
 * of sunset'.
 */
const picked = (kind: PickedMedia['type'], ...names: string[]): PickedMedia[] =>
  names.map((uri) => ({ uri, type: kind, width: 8, height: 6 }));
const video = picked('video', 'field');
const lastSaved = () => jest.mocked(savePost).mock.lastCall?.[0];
const isShown = (text: string) => screen.queryByText(text) !== null;

async function pick(button: string, ...media: PickedMedia[]) {
  jest.mocked(pickMedia).mockResolvedValueOnce(media);
  await pressText(button);
}

/** Presses, and gives what the alert says. */
async function pressAndRead(button: string) {
  await pressText(button);
  // Title and text are joined without a space, as in '提示' + '请填写标题'. It reads the last alert, so a
  // press that shows none would give the one before it.
  return jest.mocked(showAlert).mock.lastCall?.join('');
}

beforeEach(async () => {
  // Also wipes what the mocks did in the test before, so it has to precede the defaults below.
  jest.resetAllMocks();
  jest.mocked(savePost).mockResolvedValue({ postId: '7' });
  jest.mocked(copyFile).mockImplementation(async (uri) => `copy of ${uri}`);
  jest
    .mocked(uploadImagesToCos)
    .mockImplementation(async (assets) => assets.map(({ uri }) => ({ url: `key of ${uri}` })));
  jest.mocked(uploadVideo).mockResolvedValue({ vid: 'v1', mid: '', coverUrl: '' });
  jest.mocked(fetchPostDetail).mockResolvedValue({});
  await act(async () => openRoutes('/', { './index.tsx': PublishPage }));
});

test('says what a post lacks, one thing after the other', async () => {
  expect(await pressAndRead('存草稿箱')).toBe('提示请先填写内容再存入草稿箱');
  expect(await pressAndRead('发布')).toBe('提示请填写标题');
  type('标题', '收工');
  expect(await pressAndRead('发布')).toBe('提示正文与媒体不能同时为空');
  // Text alone gets past the check for content, but with no picture there is nothing to take a
  // cover from, so the cover is asked for next.
  type('正文', '太阳落山');
  expect(await pressAndRead('发布')).toBe('提示请设置封面');
  expect(savePost).not.toHaveBeenCalled();
});

test('a post with a video keeps its cover, and another try makes no second post', async () => {
  type('标题', ' 收工 ');
  await pick('图片或视频', ...video);
  await pick('点击设置封面', ...picked('image', 'sunset'));
  // The save before it succeeds with id 7. The second press must send that id along, or the server
  // would get a second post.
  jest.mocked(publishPost).mockRejectedValueOnce(new ApiError(500, '系统繁忙'));
  expect(await pressAndRead('发布')).toBe('发布失败系统繁忙');
  expect(jest.mocked(uploadVideo).mock.lastCall?.[0]).toBe('copy of field');
  const cover = 'key of sunset';
  // A newly added video has its cover in `images` too, with sizes of 0 because the upload gives
  // none. The spaces typed around the title are gone.
  const body = {
    ...{ publishType: 1, title: '收工', mediaType: 2, coverUrl: cover },
    images: [{ url: cover, width: 0, height: 0 }],
    ...{ vodVid: 'v1', vodCoverUrl: 'http://default.png' },
  };
  expect(lastSaved()).toEqual(body);
  expect(await pressAndRead('发布')).toBe('发布成功');
  expect(lastSaved()).toEqual({ ...body, postId: '7' });
  expect(jest.mocked(publishPost).mock.lastCall?.[0]).toEqual({ postId: '7' });
  expect(isShown('0/60')).toBe(true);
  expect(jest.mocked(trackEventData).mock.calls).toEqual(
    ['fail', 'success'].map((status) => [
      AnalyticsEvent.PublishSubmit,
      { content_type: 'video', status },
    ]),
  );
});

test('a failed upload keeps the form, and one press makes one draft', async () => {
  type('标题', '早稻');
  await pick('图片或视频', ...picked('image', 'a', 'b'));
  jest.mocked(uploadImagesToCos).mockRejectedValueOnce(new ApiError(0, 'COS 上传网络异常'));
  expect(await pressAndRead('存草稿箱')).toBe('保存失败COS 上传网络异常');
  expect(savePost).not.toHaveBeenCalled();
  expect(screen.getAllByLabelText('删除图片')).toHaveLength(2);
  // Keeps the save unanswered, so that the presses below fall into the time when work is going on.
  const finish = holdNextCall(jest.mocked(savePost));
  await pressText('存草稿箱');
  // The button already reads 100%, because `uploadPost` reports full progress before the save is
  // sent. Neither button may start a second run under its busy title.
  await pressText('100%');
  await pressText('上传中...');
  await act(async () => finish({ postId: '8' }));
  expect(savePost).toHaveBeenCalledTimes(1);
  expect(isShown('已存至「我的—我发布的」中')).toBe(true);
  await pressText('我知道了');
  expect(isShown('0/60')).toBe(true);
});

test.each([
  [[...picked('image', 'a'), ...video], '提示图片和视频不能同时选择，请重新选择'],
  [picked('video', 'a', 'b'), '提示视频最多只能上传1个'],
])('a wrong choice adds nothing', async (media, text) => {
  jest.mocked(pickMedia).mockResolvedValueOnce(media);
  expect(await pressAndRead('图片或视频')).toBe(text);
  expect(screen.queryByLabelText(/^删除/)).toBeNull();
});

test('takes nine pictures at most, and a cover of its own until it is taken back', async () => {
  // Spreading the string gives six pictures, which leaves room for three. Of the five picked next,
  // g, h and i fit and two are dropped.
  await pick('图片或视频', ...picked('image', ...'abcdef'));
  jest.mocked(pickMedia).mockResolvedValueOnce(picked('image', ...'ghijk'));
  expect(await pressAndRead('添加图片')).toBe('提示图片最多只能上传9张');
  expect(pickMedia).toHaveBeenLastCalledWith(['images'], 3);
  expect(screen.getAllByLabelText('删除图片')).toHaveLength(9);
  expect(screen.queryByText('添加图片')).toBeNull();

  expect(isShown('恢复默认')).toBe(false);
  await pick('更换封面', ...picked('image', 'cover'));
  await pressText('恢复默认');
  type('标题', '九张图');
  await pressText('存草稿箱');
  // With its own cover taken back, the post uses its first picture again, under the key which that
  // picture got.
  expect(lastSaved()).toMatchObject({ coverUrl: 'key of a' });
  expect(uploadImagesToCos).toHaveBeenCalledTimes(1);
});
