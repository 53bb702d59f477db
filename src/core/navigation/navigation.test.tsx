/*
 * Checks navigation from several sides: parameters on their way through the real address, the
 * types of pages and answers, the lock against repeated taps, and results that pass between pages.
 * The parameter tests draw a small set of routes and read back what the page received. The tap
 * tests replace the router's methods and the clock, so nothing opens and time moves only when told
 * to.
 */
import { act, renderHook, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { Text } from 'react-native';
import { openRoutes } from '@/test/open-routes';
import { decodeParam } from './decode-param';
import { openPage } from './open-page';
import type { Page } from './route-params';
import { createRouteResult, rejectRouteResult, resolveRouteResult } from './route-result';
import { commonRoutes, getRoleHomeRoute, getRoleLoginRoute } from './routes';
import type { useAskPage } from './use-ask-page';
import { useNavigationGuard } from './use-navigation-guard';
import type { useRouteAnswer } from './use-route-answer';
import { useRouteParams } from './use-route-params';
import { useMallNav, useProfileNav } from './use-screen-nav';

/**
 * Prints the parameters as JSON, which the tests find by its opening brace and parse again.
 */
function Parameters() {
  return <Text>{JSON.stringify(useRouteParams())}</Text>;
}

const routes = {
  './index.tsx': () => null,
  './profile/intro.tsx': Parameters,
  './news/[id].tsx': Parameters,
};

/**
 * Holds what breaks when it is encoded or decoded once too often or too seldom: sequences that
 * look encoded already, a lone percent sign, a plus, and the signs that divide an address. One
 * extra decoding would turn `%26` into `&` and `%2526` into `%26`.
 */
const ODD = 'a%26b 100% +云/?x=1&y=%2526#top';

// Numbers come back as texts, since an address carries nothing else: 42 goes into the path and
// arrives as '42'.
test.each<[string, Page, object]>([
  ['a text', { pathname: '/profile/intro', params: { id: ODD } }, { id: ODD }],
  ['a part of the path', { pathname: '/news/[id]', params: { id: ODD } }, { id: ODD }],
  ['a number', commonRoutes.newsDetail(42), { id: '42' }],
  ['no id', commonRoutes.userHomepage(), { view: 'public' }],
])('%s arrives as it was given', async (_name, page, expected) => {
  openRoutes('/', routes);
  await act(async () => openPage(page));
  const shown = screen.getByText(/^\{/).textContent;
  expect(JSON.parse(shown ?? '')).toEqual(expected);
});

// Addresses typed or linked from outside can be malformed. Of a repeated name the first value
// counts, a lone percent sign stays as it is, a name without a value gives an empty text, and the
// byte FF, which is not valid UTF-8, becomes the replacement character while `%25` after it is
// still decoded.
test.each([
  ['?id=1&id=2', { id: '1' }],
  ['?id=%E4%BA%91%&view', { id: '云%', view: '' }],
  ['?id=%FF%25zz', { id: '\uFFFD%zz' }],
])('the address ending in %s is read without harm', (query, expected) => {
  openRoutes(`/profile/intro${query}`, routes);
  expect(JSON.parse(screen.getByText(/^\{/).textContent ?? '')).toEqual(expected);
});

test('an address with its own query survives being encoded once more', () => {
  const url = 'https://a.test/p?x=1&q=a%26b%20100%25#top';
  const { params } = commonRoutes.webview({ url, title: '' });
  // The empty title is left out altogether.
  expect(params).toEqual({ url: encodeURIComponent(url) });
  // Three ways through `decodeParam`: the encoded address is decoded once; the plain one contains
  // a colon and slashes, which encoding would not leave, and so keeps its `%26`; '100%' passes the
  // pattern but cannot be decoded, and comes back unchanged.
  expect([decodeParam(params.url), decodeParam(url), decodeParam('100%')]).toEqual([
    url,
    url,
    '100%',
  ]);
});

// The type check fails where one of these compiles.
void ((
  profile: ReturnType<typeof useProfileNav>,
  ask: ReturnType<typeof useAskPage>,
  page: ReturnType<typeof useRouteAnswer<'/login/sms'>>,
) => {
  // @ts-expect-error An order needs its id.
  openPage('/profile/order-detail');
  // @ts-expect-error It has another name.
  openPage({ pathname: '/profile/order-detail', params: { id: 1 } });
  // @ts-expect-error No table names this path.
  openPage('/profile/order');
  // @ts-expect-error
  profile.push('orderDetail');
  // @ts-expect-error
  profile.replaceWithParams('orderDetail', { orderId: 1, tab: 1 });
  // @ts-expect-error The login answers something else.
  ask({ pathname: '/login/sms', params: { role: 'user' } }).then((name?: string) => name);
  // @ts-expect-error
  page.answerAndLeave('yes');
});

test('role routes', () => {
  expect([getRoleHomeRoute('pilot'), getRoleHomeRoute('user')]).toEqual(['/pilot', '/user']);
  expect([getRoleLoginRoute('pilot'), getRoleLoginRoute('user')]).toEqual(['/login', '/login']);
});

describe('repeated taps', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(router, 'push').mockImplementation();
    jest.spyOn(router, 'replace').mockImplementation();
  });
  afterEach(() => {
    // Both are undone after each test, as the other tests of this file need the real clock and
    // router.
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  test('the profile drops a second navigation within 600 ms, the mall opens both', () => {
    const profile = renderHook(useProfileNav).result.current;
    const mall = renderHook(useMallNav).result.current;

    profile.push('settings');
    mall.push('productList');
    // At 300 ms the profile is still locked by its push and drops the replacement, while the mall
    // opens its second page.
    jest.advanceTimersByTime(300);
    profile.replaceWithParams('orderDetail', { orderId: '1' });
    mall.pushWithParams('storeDetail', { storeId: '2' });
    expect(router.replace).not.toHaveBeenCalled();
    expect(jest.mocked(router.push).mock.calls).toEqual([
      [{ pathname: '/profile/settings' }],
      [{ pathname: '/mall/product-list' }],
      [{ pathname: '/mall/store-detail', params: { storeId: '2' } }],
    ]);

    // Now 600 ms have passed since the push. The dropped call did not prolong the lock, so the
    // same replacement goes through.
    jest.advanceTimersByTime(300);
    profile.replaceWithParams('orderDetail', { orderId: '1' });
    expect(router.replace).toHaveBeenCalledWith({
      pathname: '/profile/order-detail',
      params: { orderId: '1' },
    });
  });

  test('a failed action does not lock for good, and a closed screen leaves no timer', () => {
    const { result, unmount } = renderHook(() => useNavigationGuard());
    expect(() =>
      result.current(() => {
        throw new Error('no such route');
      }),
    ).toThrow('no such route');
    // The action threw, yet the lock holds for its usual time: the timer that releases it is
    // started in a `finally`.
    expect(result.current(() => 'dropped')).toBeUndefined();
    jest.advanceTimersByTime(600);
    expect(result.current(() => 'opened')).toBe('opened');

    // The action that just opened has left a timer running, which unmounting has to clear.
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});

test('a page result is settled once, by its own id', async () => {
  const first = createRouteResult<string | null>();
  const second = createRouteResult<string>();
  // An id that nobody waits for is ignored. The first settlement takes the waiter out of the map,
  // so the later value and the rejection for `first` find none, and `null` remains its result.
  resolveRouteResult('made up', 'x');
  resolveRouteResult(first.id, null);
  resolveRouteResult(first.id, 'late');
  rejectRouteResult(first.id, 'closed');
  rejectRouteResult(second.id, 'closed');

  await expect(first.completion).resolves.toBeNull();
  await expect(second.completion).rejects.toBe('closed');
});
