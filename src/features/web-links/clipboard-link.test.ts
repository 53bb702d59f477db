/*
 * Sends copied texts through parseClipboardText and handleClipboardLink in turn, and checks the
 * page that reaches the mocked router. The result also depends on the stored role: every test
 * starts as a user, and those about pilots switch the role before the link is handled.
 */
import { router } from 'expo-router';
import { settings } from '@/core/settings';
import { setCurrentRole } from '@/core/storage';
import { parseClipboardText } from './clipboard-link';
import { handleClipboardLink } from './open-clipboard-link';

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));

const push = jest.mocked(router.push);
const site = `https://${settings.shareHost}`;

beforeEach(() => {
  push.mockReset();
  setCurrentRole('user');
});

// A query id beats the path, so /pilot/9?id=8 opens 8. A path ending in a slash has no last
// segment: /store/ leads to the mall and /pilot/ to the circle, while /order/?order_id=5 still
// finds its id under the second name.
test.each([
  [
    'invite',
    '/invite?code=A1',
    { pathname: '/profile/invite-flyer', params: { inviteCode: 'A1' } },
  ],
  ['invite', '/invite', { pathname: '/profile/invite-flyer', params: { inviteCode: '' } }],
  ['store', '/store/12', { pathname: '/mall/store-detail', params: { storeId: '12' } }],
  ['store', '/store/', '/user/mall'],
  ['product', '/product/7', { pathname: '/user/mall', params: { id: '7' } }],
  ['flyer', '/pilot/9?id=8', { pathname: '/profile/intro', params: { id: '8' } }],
  ['flyer', '/pilot/', '/user/circle'],
  ['order', '/order/?order_id=5', { pathname: '/profile/my-orders', params: { id: '5' } }],
] as const)('a copied %s link %s opens its screen', (type, path, target) => {
  const link = parseClipboardText(`【禾翼云途】看看这个 ${site}${path} 复制打开`);
  expect(link).toMatchObject({ type, url: `${site}${path}` });
  expect(link && handleClipboardLink(link)).toBe(true);
  expect(push).toHaveBeenCalledWith(target);
});

// The fourth text does hold an own link, but behind a foreign address, and only the first address
// is looked at. The last fails because the scheme is matched in lower case.
test.each([
  null,
  '  ',
  '没有链接',
  `https://elsewhere.test/store/1 ${site}/store/1`,
  `HTTPS://${settings.shareHost}/store/1`,
])('nothing is detected in "%s"', (text) => {
  expect(parseClipboardText(text)).toBeNull();
});

test.each([
  ['/store/', '/pilot/mall'],
  ['/product/7', { pathname: '/pilot/mall', params: { id: '7' } }],
])('a copied link %s leaves a pilot among the own pages', (path, target) => {
  setCurrentRole('pilot');
  const link = parseClipboardText(site + path);
  expect(link && handleClipboardLink(link)).toBe(true);
  expect(push).toHaveBeenCalledWith(target);
});

test('a pilot is asked to switch before seeing another pilot', () => {
  setCurrentRole('pilot');
  const link = parseClipboardText(`${site}/pilot/9`);
  expect(link && handleClipboardLink(link)).toBe(false);
  expect(push).not.toHaveBeenCalled();
});
