/*
 * Runs saveImage and getLocalSaveUri with album, files and alerts mocked, so that an outcome can
 * be read from the alerts shown and the calls to saveToAlbum. The mocked alert answers itself: it
 * records its text and presses the button labelled mockAnswer at once. beforeEach prepares a run
 * in which everything succeeds, and the failing cases then change one step of it.
 */
import type { AlertButton } from '@/platform/alert';
import { copyFile, downloadFile } from '@/platform/files';
import { hasAlbumPermission, requestAlbumPermission, saveToAlbum } from '@/platform/photo-album';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { getLocalSaveUri } from './local-copy';
import { saveImage } from './save-image';

jest.mock('@/platform/photo-album', () => ({
  hasAlbumPermission: jest.fn(),
  requestAlbumPermission: jest.fn(),
  saveToAlbum: jest.fn(),
}));
jest.mock('@/services/explain-before-permission');
jest.mock('@/platform/files', () => ({
  cacheFile: (name: string) => `cache/${name}`,
  downloadFile: jest.fn(),
  copyFile: jest.fn(),
}));

/**
 * The names begin with "mock" because Jest lifts jest.mock calls above these lines and lets their
 * factories use only outer variables named so.
 */
const mockAlerts: string[] = [];
let mockAnswer: string;
jest.mock('@/platform/alert', () => ({
  showAlert(title: string, message: string, buttons: AlertButton[] = []) {
    mockAlerts.push(`${title}：${message}`);
    // The cancel button has no onPress, so the answer '取消' ends the run here, as does an alert
    // without buttons.
    buttons.find(({ text }) => text === mockAnswer)?.onPress?.();
  },
}));

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockAlerts.length = 0;
  mockAnswer = '保存';
  jest.mocked(hasAlbumPermission).mockResolvedValue(false);
  jest.mocked(explainBeforePermission).mockResolvedValue(true);
  jest.mocked(requestAlbumPermission).mockResolvedValue(true);
  // The reset also drops the calls of earlier tests, which the checks on saveToAlbum rely on.
  jest.mocked(saveToAlbum).mockReset().mockResolvedValue();
  jest.mocked(downloadFile).mockImplementation(async (_url, target) => target);
  jest.mocked(copyFile).mockImplementation(async (_from, target) => target);
});

async function save() {
  await saveImage('https://a.test/field.PNG?size=1.gif');
  // saveImage doesn't wait for storeImage, so this tick lets the promises already in line settle
  // before anything is checked.
  await new Promise(process.nextTick);
}

const QUESTION = '保存图片：确定要保存这张图片到相册吗？';

test('two savings at once put two files into the album', async () => {
  await Promise.all([save(), save()]);
  // Sorted, so the order in which the two runs interleave doesn't matter.
  expect(mockAlerts.sort()).toEqual([
    QUESTION,
    QUESTION,
    '成功：图片已保存到相册',
    '成功：图片已保存到相册',
  ]);
  const [first, second] = jest.mocked(saveToAlbum).mock.calls.map(([uri]) => uri);
  // The ending comes from the path, in lower case: "field.PNG?size=1.gif" gives png, not gif.
  expect(first).toMatch(/^cache\/preview_\d+\.png$/);
  expect(second).not.toBe(first);
});

test.each<[string, () => unknown, string[]]>([
  [
    'the explanation is refused',
    () => jest.mocked(explainBeforePermission).mockResolvedValue(false),
    [],
  ],
  [
    'the permission is refused',
    () => jest.mocked(requestAlbumPermission).mockResolvedValue(false),
    ['提示：需要相册权限才能保存图片'],
  ],
  [
    'the permission can not be read',
    () => jest.mocked(hasAlbumPermission).mockRejectedValue(new Error()),
    ['失败：保存图片失败'],
  ],
  ['the question is answered with no', () => (mockAnswer = '取消'), [QUESTION]],
  [
    'the download fails',
    () => jest.mocked(downloadFile).mockRejectedValue(new Error()),
    [QUESTION, '失败：保存图片失败，请重试'],
  ],
])('nothing is saved when %s', async (_name, prepare, alerts) => {
  // Runs after beforeEach, so what it sets replaces the default answer.
  prepare();
  await save();
  expect(mockAlerts).toEqual(alerts);
  expect(saveToAlbum).not.toHaveBeenCalled();
});

test('an album that takes no picture is a failure', async () => {
  jest.mocked(saveToAlbum).mockRejectedValue(new Error());
  await save();
  expect(mockAlerts).toEqual([QUESTION, '失败：保存图片失败，请重试']);
});

test.each([
  ['file:///photos/a.PNG', /^file:\/\/\/photos\/a\.PNG$/],
  ['file:///photos/a.heix', /^copy of cache\/.*\.jpg$/],
  ['content://media/12', /^copy of cache\/.*\.jpg$/],
  ['HTTPS://a.test/1.WebP#top', /^cache\/.*\.webp$/],
  ['http://a.test/images/12', /^cache\/.*\.jpg$/],
  ['http://a.test/1.bmp?name=a.png', /^cache\/.*\.jpg$/],
])('%s is saved from %s', async (address, file) => {
  // The prefix tells a copied file from a downloaded one and from an address used as it is.
  jest.mocked(copyFile).mockImplementation(async (_from, target) => `copy of ${target}`);
  expect(await getLocalSaveUri(address)).toMatch(file);
});
