/*
 * Checks what shareText makes of the ways a share can end, with the browser's share function
 * replaced on navigator and the clipboard mocked. All tests share one toast handler, and only the
 * last one makes it fire, so the earlier expectations of silence hold without a reset.
 */
import { setStringAsync } from 'expo-clipboard';
import { registerToastHandler } from '@/core/toast';
import { shareText } from './share-text';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

const copy = jest.mocked(setStringAsync);
const toasts = jest.fn();
registerToastHandler(toasts);

const text = { title: '秋收', message: '秋收之前' };

// "AbortError" doesn't match the /cancel/i test in shareText, so true for a closed sheet means
// that openShareSheet resolved. "User cancelled" does match, and gives false.
test.each([
  ['used', async () => {}, true],
  ['closed', () => Promise.reject(new DOMException('', 'AbortError')), true],
  ['cancelled in the chosen app', () => Promise.reject(new Error('User cancelled')), false],
])('a sheet that is %s', async (_end, share, isShared) => {
  const sheet = jest.fn(share);
  Object.assign(navigator, { share: sheet });
  expect(await shareText(text)).toBe(isShared);
  expect(sheet).toHaveBeenCalledWith({ title: '秋收', text: '秋收之前' });
  expect(toasts).not.toHaveBeenCalled();
});

test('a sheet that the browser refuses', async () => {
  const refusal = new DOMException('', 'NotAllowedError');
  // Nothing in this error matches /cancel/i either, so the very same object must reach the caller.
  Object.assign(navigator, { share: () => Promise.reject(refusal) });
  await expect(shareText(text)).rejects.toBe(refusal);
});

test('a browser without a sheet copies the text, and says so only when it did', async () => {
  Object.assign(navigator, { share: undefined });
  // The clipboard reports a refusal by resolving to false, not by rejecting, so the result has to
  // be looked at.
  copy.mockResolvedValueOnce(false);
  await expect(shareText(text)).rejects.toThrow('refused to copy');
  expect(toasts).not.toHaveBeenCalled();

  copy.mockResolvedValueOnce(true);
  expect(await shareText(text)).toBe(true);
  expect(copy).toHaveBeenLastCalledWith('秋收之前');
  expect(toasts).toHaveBeenCalledTimes(1);
});
