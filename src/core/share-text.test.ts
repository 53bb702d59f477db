import { setStringAsync } from 'expo-clipboard';
import { registerToastHandler } from '@/core/toast';
import { shareText } from './share-text';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

const copy = jest.mocked(setStringAsync);
const toasts = jest.fn();
registerToastHandler(toasts);

const text = { title: '秋收', message: '秋收之前' };

test.each([
  ['used', async () => {}, true],
  ['closed', () => Promise.reject(new DOMException('', 'AbortError')), true],
  ['refused', () => Promise.reject(new DOMException('', 'NotAllowedError')), false],
])('a sheet that is %s', async (_end, share, isShared) => {
  const sheet = jest.fn(share);
  Object.assign(navigator, { share: sheet });
  expect(await shareText(text)).toBe(isShared);
  expect(sheet).toHaveBeenCalledWith({ title: '秋收', text: '秋收之前' });
  expect(toasts).not.toHaveBeenCalled();
});

test('a browser without a sheet copies the text, and says so only when it did', async () => {
  Object.assign(navigator, { share: undefined });
  copy.mockResolvedValueOnce(false);
  expect(await shareText(text)).toBe(false);
  expect(toasts).not.toHaveBeenCalled();

  copy.mockResolvedValueOnce(true);
  expect(await shareText(text)).toBe(true);
  expect(copy).toHaveBeenLastCalledWith('秋收之前');
  expect(toasts).toHaveBeenCalledTimes(1);
});
