/*
 * Checks that getClipboardLink passes over a text this person shared, even after a restart, yet
 * finds a link in someone else's text.
 */
import { getStringAsync } from 'expo-clipboard';
import { buildProductShareUrl, shareProduct } from '@/services/share-links';
import { getClipboardLink } from './clipboard';

jest.mock('expo-clipboard', () => ({ getStringAsync: jest.fn() }));

const copy = (text: string) => jest.mocked(getStringAsync).mockResolvedValue(text);

test('a link is found in what others share, and not in what this person shares', async () => {
  // The mocked share sheet copies the text it is given.
  const sheet = jest.fn(async ({ text }) => copy(text));
  Object.assign(navigator, { share: sheet });
  await shareProduct('7', '水泵');
  expect(sheet).toHaveBeenCalledTimes(1);
  expect(await getClipboardLink()).toBeNull();
  // Fresh modules have lost whatever was held in memory. The expo-clipboard mock is made anew too,
  // so it is pointed at the earlier one, which still holds the copied text.
  jest.resetModules();
  const restarted: typeof import('./clipboard') = require('./clipboard');
  jest.mocked(require('expo-clipboard').getStringAsync).mockImplementation(getStringAsync);
  expect(await restarted.getClipboardLink()).toBeNull();

  const url = buildProductShareUrl('8');
  copy(`看看这个 ${url}`);
  expect(await getClipboardLink()).toMatchObject({ type: 'product', url });
});
