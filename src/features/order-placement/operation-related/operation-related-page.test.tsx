/*
 * Drives the conditions page through a stack of routes, with the uploads service mocked. `open`
 * puts the page above a stand-by form route and hands back the promise of its answer, so a test
 * can edit, save and compare what the form would receive. Toasts are caught by a registered
 * handler, and refusals are read from its last call.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import { router } from 'expo-router';
import { Text } from 'react-native';
import { createRouteResult } from '@/core/navigation/route-result';
import { registerToastHandler } from '@/core/toast';
import { pickMultipleImages, uploadImages } from '@/services/uploads';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { pressText } from '@/test/press';
import type { OperationData } from './operation-data';
import { OperationRelatedPage } from './operation-related-page';

jest.mock('@/services/uploads', () => ({ pickMultipleImages: jest.fn(), uploadImages: jest.fn() }));

/**
 * The description holds a percent sign, an ampersand, quotes and a hash, which must survive the
 * way through JSON and the route params.
 */
const SAVED: OperationData = {
  groundCrew: true,
  meal: false,
  accommodation: false,
  accommodationImages: ['uploads/bed.png'],
  sceneImages: ['uploads/field.png'],
  description: '坡度 30% & 有"高压线" #3',
};

const toasts = jest.fn();
const upload = jest.mocked(uploadImages);
const save = () => pressText('保存并返回');
const answer = (question: string, choice: string) =>
  fireEvent.click(within(screen.getByLabelText(question)).getByText(choice));
const description = () => screen.getByLabelText<HTMLTextAreaElement>('需求描述');
const write = (value: string) => fireEvent.change(description(), { target: { value } });

async function open(saved?: OperationData) {
  openRoutes('/', {
    './index.tsx': () => null,
    './form.tsx': () => <Text>创建订单</Text>,
    './conditions.tsx': OperationRelatedPage,
  });
  await act(async () => router.push('/form'));
  // The test plays the asking page: the id travels in the params, and the page's answer settles
  // `completion`.
  const { id, completion } = createRouteResult<OperationData>();
  const params = { resultId: id, initialData: saved && JSON.stringify(saved) };
  await act(async () => router.push({ pathname: '/conditions', params }));
  // Wrapped in an object, since an async function that returned the bare promise would wait for
  // the answer before any test could give it. The catch turns a rejection into a value, so a test
  // that ignores the outcome leaves none unhandled.
  return { outcome: completion.catch((reason) => reason) };
}

beforeEach(() => {
  // A reset also drops queued answers, so none leaks into the next test.
  jest.resetAllMocks();
  registerToastHandler(toasts);
});

test('asks for one thing after the other, and answers with a text that is trimmed', async () => {
  const { outcome } = await open();
  // Each step pairs the refusal expected at that point with the act that mends it, so the list
  // also fixes the order of the checks.
  const steps: [string, () => void][] = [
    ['请选择是否有地面协同地勤人员', () => answer('地面协同地勤人员', '有')],
    ['请选择是否有作业餐食', () => answer('作业餐食', '无')],
    ['请选择是否有住宿', () => answer('住宿', '无')],
    ['请填写需求描述', () => write('  有高压线　')],
  ];
  // A wide and a plain space: text that trims to nothing must still be refused in the last step.
  write('　 ');
  for (const [refusal, mend] of steps) {
    await save();
    expect(toasts.mock.lastCall?.[0].title).toBe(refusal);
    mend();
  }
  // The counter takes the untrimmed text: two spaces, four characters and one wide space make 7.
  expect(screen.getByText('7/200')).toBeTruthy();
  await save();
  expect(await outcome).toEqual({
    ...{ groundCrew: true, meal: false, accommodation: false },
    ...{ accommodationImages: [], sceneImages: [], description: '有高压线' },
  });
  expect(upload).not.toHaveBeenCalled();
});

test('a record comes back as it was saved', async () => {
  const { outcome } = await open(SAVED);
  // One accommodation photo and one scene photo.
  expect(screen.getAllByLabelText('预览图片')).toHaveLength(2);
  await save();
  expect(await outcome).toEqual(SAVED);
  expect(upload).not.toHaveBeenCalled();
});

/**
 * The upload after picking gives an empty `url`, so the picture stays in the form but counts as
 * pending. Index 1 picks the second add button, that of the scene pictures. Clearing the calls
 * lets later counts cover the save alone.
 */
async function addPhotoWithoutKey() {
  jest.mocked(pickMultipleImages).mockResolvedValue([{ uri: 'blob:1', width: 8, height: 6 }]);
  upload.mockResolvedValueOnce([{ url: '' }]);
  await pressText('添加图片', 1);
  upload.mockClear();
}

test('a photo without a key is uploaded while saving; when that fails the page stays', async () => {
  const { outcome } = await open(SAVED);
  await addPhotoWithoutKey();

  upload.mockRejectedValueOnce(new Error('offline'));
  await save();
  expect(toasts.mock.lastCall?.[0].title).toBe('图片上传失败，请重试');

  // The failed save kept the picture in the form, so pressing again is enough. Its new key comes
  // after the saved one, as on the page.
  upload.mockResolvedValueOnce([{ url: 'uploads/new.png' }]);
  await save();
  const sceneImages = ['uploads/field.png', 'uploads/new.png'];
  expect(await outcome).toEqual({ ...SAVED, sceneImages });
});

test('saves once, and a page that is left meanwhile leaves the form in place', async () => {
  await open(SAVED);
  await addPhotoWithoutKey();
  // Keeps the upload open, so that the second press and the way back both happen while the save is
  // under way.
  const finish = holdNextCall(upload);
  await save();
  await pressText('保存中...');
  expect(upload).toHaveBeenCalledTimes(1);
  await act(async () => router.back());
  await act(async () => finish([{ url: 'uploads/new.png' }]));
  // The form is on top after the way back. If the late answer went back once more, the form would
  // be gone too.
  expect(screen.getByText('创建订单')).toBeTruthy();
});
