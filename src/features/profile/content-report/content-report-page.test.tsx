/*
 * Tests the report page through what a person sees and presses, with the request and the image
 * services replaced. Each test opens the page by a query, fills in the form and looks at the
 * submit button, the data sent or the last toast. Toasts are caught by a handler registered anew
 * before each test.
 */
import { act, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { ApiError, request } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { pickMultipleImages, uploadImages } from '@/services/uploads';
import { openRoutes } from '@/test/open-routes';
import { press, type } from '@/test/press';
import { ContentReportPage } from './content-report-page';

// The rest of the module stays real, so the rejection below is a genuine ApiError.
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));
jest.mock('@/services/uploads', () => ({ pickMultipleImages: jest.fn(), uploadImages: jest.fn() }));

const toasts = jest.fn();
const send = jest.mocked(request);
const lastToast = () => {
  // Before the first toast there is no last call; the fallback then gives two undefined values.
  const { title, message } = toasts.mock.lastCall?.[0] ?? {};
  return [title, message];
};
/**
 * A button without the attribute counts as enabled.
 */
const canSubmit = () =>
  screen.getByRole('button', { name: '提交举报' }).getAttribute('aria-disabled') !== 'true';

async function open(query: string) {
  openRoutes('/', { './index.tsx': () => null, './report.tsx': ContentReportPage });
  await act(async () => router.push(`/report${query}`));
}

beforeEach(() => {
  // Clears set results as well as recorded calls, so each test has to supply its own.
  jest.resetAllMocks();
  registerToastHandler(toasts);
});

// A nickname is shown trimmed, and without one the id stands in. Of a repeated id the first
// counts, and a blank id is as good as none.
test.each([
  ['?targetUserId=42&nickname=%20Li%20', 'Li', true],
  ['?targetUserId=42&targetUserId=43', '42', true],
  ['?nickname=Li', 'Li', false],
  ['?targetUserId=%20', undefined, false],
])('%s reports %s', async (query, name, possible) => {
  await open(query);
  expect(screen.queryByText('被举报用户') !== null).toBe(name !== undefined);
  if (name) expect(screen.getByText(name)).toBeTruthy();
  await press('诈骗', 'radio');
  type('举报描述', '收钱不作业');
  expect(canSubmit()).toBe(possible);
});

test('needs a type and a description, and shows the number of the filed report', async () => {
  await open('?targetUserId=42');
  type('举报描述', '收钱不作业');
  expect(canSubmit()).toBe(false);
  await press('诈骗', 'radio');
  // The new type replaces the first, and pressing it again leaves it chosen, as the data sent
  // below shows.
  await press('侵权', 'radio');
  await press('侵权', 'radio');
  type('举报描述', '   ');
  expect(canSubmit()).toBe(false);
  type('举报描述', ' 盗图😀 ');
  // The counter goes by UTF-16 units of the untrimmed text: two spaces, two characters and an
  // emoji of two units make 6.
  expect(screen.getByText('6/500')).toBeTruthy();

  const names = ['1', '2', '3'];
  jest
    .mocked(pickMultipleImages)
    .mockResolvedValue(names.map((name) => ({ uri: `blob:${name}`, width: 8, height: 6 })));
  jest.mocked(uploadImages).mockResolvedValue(names.map((key) => ({ key, url: key })));
  await press('添加图片');
  // Takes away the first of the three pictures, which is why '2,3' is sent.
  await press('删除图片');

  // The form survives a rejected attempt, so the next press sends it without anything being filled
  // in again.
  send.mockRejectedValueOnce(new ApiError(400, '被举报用户不存在'));
  await press('提交举报');
  expect(lastToast()).toEqual(['提交失败', '被举报用户不存在']);
  send.mockResolvedValueOnce({ reportNo: 'JB202701010001' });
  await press('提交举报');
  expect(send).toHaveBeenLastCalledWith('/api/v1/user/contentReport/submit', {
    method: 'POST',
    data: {
      targetUserId: '42',
      reportType: 'infringement',
      description: '盗图😀',
      images: '2,3',
    },
  });
  expect(lastToast()).toEqual(['举报已提交', '举报单号：JB202701010001']);
  expect(screen.queryByLabelText('举报描述')).toBeNull();
});
