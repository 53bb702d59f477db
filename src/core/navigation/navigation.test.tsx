import { act, renderHook, screen } from '@testing-library/react';
import { router, useLocalSearchParams } from 'expo-router';
import { Text } from 'react-native';
import { openRoutes } from '@/test/open-routes';
import { createRouteResult, rejectRouteResult, resolveRouteResult } from './route-result';
import { commonRoutes, getRoleHomeRoute, getRoleLoginRoute } from './routes';
import { useNavigationGuard } from './use-navigation-guard';
import { useMallNav, useProfileNav } from './use-screen-nav';

function Parameters() {
  return <Text>{JSON.stringify(useLocalSearchParams())}</Text>;
}

const routes = {
  './index.tsx': () => null,
  './webview.tsx': Parameters,
  './profile/intro.tsx': Parameters,
  './news/[id].tsx': Parameters,
};

test.each([
  [
    'an address with its own query',
    commonRoutes.webview({ url: 'https://a.test/p?x=1&q=a%26b%20100%25#top', title: '100% 云&图' }),
    { url: 'https://a.test/p?x=1&q=a%26b%20100%25#top', title: '100% 云&图' },
  ],
  [
    'no title',
    commonRoutes.webview({ url: 'https://a.test', title: '' }),
    { url: 'https://a.test' },
  ],
  ['no id', commonRoutes.userHomepage(), { view: 'public' }],
  ['a number', commonRoutes.newsDetail(42), { id: '42' }],
])('%s arrives whole at its screen', async (_name, route, expected) => {
  openRoutes('/', routes);
  await act(async () => router.push(route));
  const shown = screen.getByText(/^\{/).textContent;
  expect(JSON.parse(shown ?? '')).toEqual(expected);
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
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  test('the profile drops a second navigation within 600 ms, the mall opens both', () => {
    const profile = renderHook(useProfileNav).result.current;
    const mall = renderHook(useMallNav).result.current;

    profile.push('settings');
    mall.push('productList');
    jest.advanceTimersByTime(300);
    profile.replaceWithParams('orderDetail', { orderId: '1' });
    mall.pushWithParams('productDetail', { productId: '2' });
    expect(router.replace).not.toHaveBeenCalled();
    expect(jest.mocked(router.push).mock.calls).toEqual([
      ['/profile/settings'],
      ['/mall/product-list'],
      [{ pathname: '/mall/product-detail', params: { productId: '2' } }],
    ]);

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
    expect(result.current(() => 'dropped')).toBeUndefined();
    jest.advanceTimersByTime(600);
    expect(result.current(() => 'opened')).toBe('opened');

    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});

test('a page result is settled once, by its own id', async () => {
  const first = createRouteResult<string | null>();
  const second = createRouteResult<string>();
  resolveRouteResult('made up', 'x');
  resolveRouteResult(first.id, null);
  resolveRouteResult(first.id, 'late');
  rejectRouteResult(first.id, 'closed');
  rejectRouteResult(second.id, 'closed');

  await expect(first.completion).resolves.toBeNull();
  await expect(second.completion).rejects.toBe('closed');
});
