/*
 * Runs the feedback page through a real router, with the network, the analytics and the picture
 * services mocked. Presses and typing go in at the top; the checks read the request, the last
 * toast and the tracked events.
 */
import { act, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { ApiError, request } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AnalyticsEvent, trackEvent } from '@/services/analytics';
import { pickMultipleImages, uploadImages } from '@/services/uploads';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, type } from '@/test/press';
import { FeedbackPage } from './feedback-page';

// Only request is replaced. ApiError stays real, so the test can reject with one.
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEvent: jest.fn(),
}));
jest.mock('@/services/uploads', () => ({ pickMultipleImages: jest.fn(), uploadImages: jest.fn() }));

const toasts = jest.fn();
const send = jest.mocked(request);
/**
 * Before the first toast both values are undefined.
 */
const lastToast = () => {
  const { title, message } = toasts.mock.lastCall?.[0] ?? {};
  return [title, message];
};

beforeEach(async () => {
  // The reset also wipes the results set by an earlier test, so it comes before the page opens.
  jest.resetAllMocks();
  registerToastHandler(toasts);
  openRoutes('/', { './index.tsx': () => null, './feedback.tsx': FeedbackPage });
  await act(async () => router.push('/feedback'));
});

test('sends a trimmed text once, and tells the analytics only when it has arrived', async () => {
  // The blank text holds a full-width space too, which trim also removes.
  type('问题与建议', ' 　\n');
  await press('提交');
  expect(lastToast()).toEqual(['请填写问题或建议', undefined]);
  expect(send).not.toHaveBeenCalled();

  type('问题与建议', ' 地图打不开 ');
  send.mockRejectedValueOnce(new ApiError(500, '系统繁忙'));
  await press('提交');
  expect(lastToast()).toEqual(['提交失败', '请稍后重试']);
  expect(trackEvent).not.toHaveBeenCalled();

  const finish = holdNextCall(send);
  await press('提交');
  // The button's title changes while the request is held, so the second press must look for the
  // new one.
  await press('提交中...');
  await act(async () => finish(null));
  // One call failed and one was held; the press in between added none.
  expect(send).toHaveBeenCalledTimes(2);
  expect(send).toHaveBeenLastCalledWith('/api/v1/user/feedback/submit', {
    method: 'POST',
    data: { feedbackType: 'general', problemDescription: '地图打不开', imageUrls: [] },
  });
  expect(jest.mocked(trackEvent).mock.calls).toEqual([[AnalyticsEvent.AppFeedback]]);
  expect(lastToast()).toEqual(['反馈已提交', undefined]);
  expect(screen.queryByLabelText('问题与建议')).toBeNull();
});

test('takes four pictures, and sends those that are left', async () => {
  const names = ['1', '2', '3', '4'];
  jest
    .mocked(pickMultipleImages)
    .mockResolvedValue(names.map((name) => ({ uri: `blob:${name}`, width: 8, height: 6 })));
  jest.mocked(uploadImages).mockResolvedValue(names.map((key) => ({ key, url: key })));
  await press('添加图片');
  expect(pickMultipleImages).toHaveBeenCalledWith(4);
  expect(screen.getByText('4/4')).toBeTruthy();
  expect(screen.queryByText('添加图片')).toBeNull();

  // Index 1 is the second picture, so 1, 3 and 4 remain.
  await press('删除图片', 'button', 1);
  expect(screen.getByText('3/4')).toBeTruthy();
  type('问题与建议', '见图');
  await press('提交');
  expect(send.mock.lastCall?.[1]?.data).toMatchObject({ imageUrls: ['1', '3', '4'] });
});
