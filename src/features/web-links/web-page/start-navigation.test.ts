/*
 * Checks `startNavigation` by its answer and by which of the mocked exits, `openUrl` or
 * `handleDeepLink`, got the address. `leave` runs at once what it is given, so whether a screen is
 * in front plays no part here.
 */
import { handleDeepLink } from '@/features/web-links/deep-link';
import { openUrl } from '@/platform/opener';
import { isPagePressed } from '@/platform/web-view';
import { startNavigation } from './start-navigation';

// Has to give a promise, because `startNavigation` calls `catch` on the result.
jest.mock('@/platform/opener', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/platform/web-view', () => ({ isPagePressed: jest.fn() }));
jest.mock('@/features/web-links/deep-link', () => ({ handleDeepLink: jest.fn() }));

const OWN = ['own.test'];
const leave = (navigate: () => void) => navigate();

test.each([
  // where the page leads, whether the view follows, whether the phone opens it
  ['', true, false],
  ['about:blank', true, false],
  ['https://a.own.test/b', true, false],
  ['https://foreign.test/', false, false],
  ['tel:10086', false, true],
  ['WEIXIN://dl/chat', false, true],
  ['javascript:alert(1)', false, false],
  ['Data:text/html,x', false, false],
  ['file:///etc/hosts', false, false],
  ['content://media/1', false, false],
  ['blob:https://own.test/1', false, false],
  ['java\nscript:alert(1)', false, false],
  ['no address', false, false],
])('%j: followed %s, handed over %s', (url, isFollowed, isHandedOver) => {
  expect(startNavigation(url, OWN, leave)).toBe(isFollowed);
  // The address is handed over as it came: WEIXIN keeps its capitals, since the scheme is put in
  // lower case only for comparing.
  expect(jest.mocked(openUrl).mock.calls).toEqual(isHandedOver ? [[url]] : []);
  // Later rows, and the last test, count on finding no calls left here.
  jest.mocked(openUrl).mockClear();
});

test('a page of another host leads wherever it wants', () => {
  expect(startNavigation('https://foreign.test/', [], leave)).toBe(true);
});

test("the app's own links open their page after a press in the page alone", () => {
  const link = 'DEREZIR://deeplink?page=/user/mall';
  // The calls of `handleDeepLink` aren't cleared between the turns, so the one without a press
  // must come first.
  for (const isPressed of [false, true]) {
    jest.mocked(isPagePressed).mockReturnValue(isPressed);
    expect(startNavigation(link, [], leave)).toBe(false);
    expect(jest.mocked(handleDeepLink).mock.calls).toEqual(isPressed ? [[link]] : []);
  }
  expect(openUrl).not.toHaveBeenCalled();
});
