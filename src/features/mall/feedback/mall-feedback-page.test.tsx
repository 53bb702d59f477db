/*
 * Runs the feedback page inside real routes with an alert host, replacing just the request and the
 * tracking call. One test follows a report from incomplete through failed to sent, the other
 * leaves the page before the answer is there.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { ApiError, request } from '@/core/http';
import { AlertHost } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, type } from '@/test/press';
import { MallFeedbackPage } from './mall-feedback-page';

// The rest of the module stays real, so ApiError and the error texts work as in the app.
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));

const send = jest.mocked(request);
const track = jest.mocked(trackEventData);
const PATH = '/api/v1/user/feedback/submit';

beforeEach(async () => {
  // Also drops rejections and held calls queued by an earlier test.
  jest.resetAllMocks();
  openRoutes('/', {
    './_layout.tsx': () => (
      <>
        <Stack />
        <AlertHost />
      </>
    ),
    './index.tsx': () => '商城',
    './list.tsx': () => '机型列表',
    './feedback.tsx': MallFeedbackPage,
  });
  // Two pages lie below the form, so a test can tell going back once from going back twice.
  await act(async () => router.push('/list'));
  await act(async () => router.push('/feedback'));
});

test('a missing model is sent once, and the page closes with its notice', async () => {
  await press('没有找到品牌', 'radio');
  type('品牌名称', '旧的');
  await press('没有找到机型', 'radio');
  type('品牌名称', ' 禾翎 ');
  await press('提交反馈');
  // The model name is still missing, so the press must not send anything.
  expect(send).not.toHaveBeenCalled();

  type('机型名称', ' T60 ');
  send.mockRejectedValueOnce(new ApiError(500, '系统繁忙'));
  await press('提交反馈');
  expect(screen.getByText('系统繁忙')).toBeTruthy();
  await press('确定');

  // The answer is held back so that the second press falls into the running submission.
  const arrive = holdNextCall(send);
  await press('提交反馈');
  await press('提交反馈');
  await act(async () => arrive(null));
  const data = { feedbackType: 'missing_model', brandName: '禾翎', modelName: 'T60' };
  // Skips the failed first call; what remains must be one request with trimmed texts, in spite of
  // two presses.
  expect(send.mock.calls.slice(1)).toEqual([[PATH, { method: 'POST', data }]]);
  expect(track.mock.calls).toEqual([
    [AnalyticsEvent.MallBrandFeedbackSubmit, { brand_name: '禾翎', content: 'T60' }],
  ]);
  expect(screen.getByText('反馈提交成功')).toBeTruthy();
  await press('确定');
  expect(screen.queryByText('我要反馈')).toBeNull();
  expect(screen.getByText('机型列表')).toBeTruthy();
});

test('whoever has left while it was sent stays where they are', async () => {
  await press('没有找到品牌', 'radio');
  type('品牌名称', '大田');
  const arrive = holdNextCall(send);
  await press('提交反馈');
  const data = { feedbackType: 'missing_brand', brandName: '大田', extraDesc: '' };
  expect(send).toHaveBeenCalledWith(PATH, { method: 'POST', data });
  // The page is gone before the answer arrives. Confirming the notice must then not go back once
  // more, from the list to the start page.
  await act(async () => router.back());
  await act(async () => arrive(null));
  await press('确定');
  expect(screen.getByText('机型列表')).toBeTruthy();
});
