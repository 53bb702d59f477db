/*
 * Tests the cards through what a user sees and presses: contacting a pilot, the stars of a rating
 * and the photos of a site. Navigation, the opener and the image preview are replaced, so a test
 * checks which call a press leads to. Messages land in the shared `toasts` list, which is emptied
 * before each test.
 */
import { render, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { registerToastHandler } from '@/core/toast';
import { openUrl } from '@/platform/opener';
import type { OrderPartyInfo } from '@/services/api/drone-order';
import { press } from '@/test/press';
import { previewImages } from '@/ui/image-preview';
import { PilotCard } from './pilot-card';
import { PilotStarRating } from './pilot-star-rating';
import { WorkSceneCard } from './work-scene-card';

jest.mock('@/platform/opener');
jest.mock('@/ui/image-preview', () => ({ previewImages: jest.fn() }));

const push = jest.spyOn(router, 'push').mockReturnValue();
const toasts: string[] = [];

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps return values, so `push` needs no new setup. `openUrl`
  // must give a promise here, because the call handler chains `.catch` on it.
  jest.mocked(openUrl).mockResolvedValue();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

// Only a null or undefined `userId` gives way to `userID`. That is why '0' and '' end in the
// message although '8' is there, while the second case opens a chat with 8.
test.each<[string | undefined, OrderPartyInfo]>([
  ['C2C7', { userId: '7', userID: '8' }],
  ['C2C8', { userID: '8' }],
  [undefined, { userId: '0', userID: '8' }],
  [undefined, { userId: '', userID: '8' }],
  [undefined, {}],
])('the chat %p opens for the pilot %j', async (conversationID, pilot) => {
  render(<PilotCard pilot={pilot} />);
  await press('联系飞手');
  expect(push.mock.calls).toEqual(
    conversationID ? [[{ pathname: '/chat-demo', params: { conversationID } }]] : [],
  );
  expect(toasts).toEqual(conversationID ? [] : ['无法获取飞手信息']);
});

test('a pilot is called, or the user learns why not', async () => {
  const { rerender } = render(<PilotCard pilot={{ loginPhone: '13900000002' }} />);
  await press('拨打飞手电话');
  expect(openUrl).toHaveBeenCalledWith('tel:13900000002');
  expect(toasts).toEqual([]);

  // Rejects one call only. The last press, with no phone number at all, gets its message without
  // reaching the opener.
  jest.mocked(openUrl).mockRejectedValueOnce(new Error('no dialler'));
  await press('拨打飞手电话');
  rerender(<PilotCard pilot={{}} />);
  await press('拨打飞手电话');
  expect(toasts).toEqual(['无法拨打电话', '暂无飞手电话']);
});

// Halves round up, so 3.5 gives 4. Rounding leaves 7 and -1 as they are; the limits of 5 and 0
// come from the star row below.
test.each([
  [3.5, 4],
  [2.4, 2],
  [7, 5],
  [-1, 0],
  [undefined, 0],
])('a rating of %p fills %i stars', (rating, filled) => {
  render(<PilotStarRating rating={rating} />);
  expect(screen.getByRole('img', { name: `评分 ${filled} 星` })).toBeTruthy();
});

test('every picture of the site opens the preview at its place, also one that is there twice', async () => {
  const images = ['a', 'b', 'a', 'c', 'd'].map((name) => `https://a.test/${name}.png`);
  render(<WorkSceneCard images={images} />);
  expect(screen.getAllByRole('button')).toHaveLength(5);
  expect(screen.getByText('5/9')).toBeTruthy();
  await press('查看第 3 张图片');
  // The third picture has the same URL as the first. Looking the place up by URL would give 0, so
  // the index itself has to be handed on.
  expect(previewImages).toHaveBeenCalledWith(images, 2);
});
