/*
 * Tests the pilot page inside a small route tree: an order page, and over it the page under test,
 * whose answer is awaited through a route result. The pilots' API and the locator are mocked,
 * while the page's own hooks and cards run as they are. The tests open the page, press by role and
 * label, then check the screen or the answer.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { Text } from 'react-native';
import { ApiError } from '@/core/http';
import { createRouteResult } from '@/core/navigation/route-result';
import { fetchNearbyPilots, type NearbyPilot } from '@/services/api/location';
import { useCityLocator } from '@/services/location/use-city-locator';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { SelectFlyerPage } from './select-flyer-page';

jest.mock('@/services/api/location');
jest.mock('@/services/location/use-city-locator');

const HEFEI = { lng: 117.22, lat: 31.82, loading: false };
/**
 * With `loading` false, 0/0 is what the page takes for an unknown position, so nothing is fetched.
 */
const NOWHERE = { lng: 0, lat: 0, loading: false };
const ANYONE = '暂不指定，由平台匹配可接单飞手';
/**
 * One pilot with everything known, one with an empty name and a rating of 0, and one without
 * distance, rating or services.
 */
const NEARBY: NearbyPilot[] = [
  {
    userId: '11',
    nickname: '周航',
    avatarUrl: 'avatars/11.svg',
    distance: 0.85,
    avgRating: 4.5,
    serviceType: ['农业植保', '吊运作业', '高空清洗'],
  },
  { userId: '12', nickname: '', avatarUrl: '', distance: 3.24, avgRating: 0 },
  { userId: '13', nickname: '许诺', avatarUrl: '' },
];
/**
 * Name and picture contain signs with a meaning in URLs, to show that they survive the way through
 * the route params.
 */
const FAR = { currentFlyerId: '99', currentFlyerName: '远 100%', currentFlyerAvatar: 'a&b.png' };

/**
 * Only the next render sees a new place. `as never` lets a part of the hook's result stand for the
 * whole.
 */
const locate = (place: object) => jest.mocked(useCityLocator).mockReturnValue(place as never);
const labels = () => screen.getAllByRole('radio').map((radio) => radio.getAttribute('aria-label'));

/**
 * `held` is what the order form passes along. The catch turns a cancelled result into a plain
 * value that tests can compare.
 */
async function open(held: Record<string, string> = {}) {
  openRoutes('/', {
    './index.tsx': () => null,
    './order.tsx': () => <Text>订单</Text>,
    './select.tsx': SelectFlyerPage,
  });
  // The order page comes first, so that there is a page to return to.
  await act(async () => router.push('/order'));
  const { id, completion } = createRouteResult();
  const outcome = completion.catch((reason) => reason);
  const params = { resultId: id, ...held };
  await act(async () => router.push({ pathname: '/select', params }));
  return { outcome };
}

beforeEach(() => {
  locate(HEFEI);
  jest.mocked(fetchNearbyPilots).mockResolvedValue({ list: NEARBY, total: 3 });
});

test('shows of each pilot what is known', async () => {
  await open();
  // 0.85 becomes 850m and 3.24 becomes 3.2km; unknown parts leave no gap in the label.
  expect(labels()).toEqual([
    ANYONE,
    '周航，850m，4.5，农业植保，吊运作业',
    '3.2km，暂无评分',
    '许诺，暂无评分',
  ]);
  expect(screen.getByText('共 3 位')).toBeTruthy();
  expect(screen.getByText('+1')).toBeTruthy();
  expect(screen.getByText('飞手')).toBeTruthy();
});

// The columns are the case, the held params, the card to press if any, the expected summary and
// the expected answer. In the last case the id comes without a name and isn't in the list, so
// there is no pilot to answer with.
test.each([
  ['nobody', {}, undefined, '暂不指定', null],
  [
    'a pilot nearby',
    {},
    /^周航/,
    '周航',
    { id: '11', name: '周航', distance: '850m', avatarUrl: 'avatars/11.svg' },
  ],
  ['a pilot without a name', {}, /^3.2km/, '已选择飞手', { id: '12', name: '', distance: '3.2km' }],
  [
    'the pilot held before, far away',
    FAR,
    undefined,
    '远 100%',
    { id: '99', name: '远 100%', distance: '已指定', avatarUrl: 'a&b.png' },
  ],
  [
    'the pilot held before, nearby',
    { currentFlyerId: '13', currentFlyerName: '许诺' },
    undefined,
    '许诺',
    { id: '13', name: '许诺', distance: '' },
  ],
  ['nobody in place of a pilot', FAR, ANYONE, '暂不指定', null],
  [
    'a pilot who cannot be found',
    { currentFlyerId: '99' },
    undefined,
    '已选择飞手',
    new Error('cancelled'),
  ],
])('answers with %s', async (_case, held, choice, summary, answer) => {
  const { outcome } = await open(held);
  if (choice) {
    await act(async () => void fireEvent.click(screen.getByRole('radio', { name: choice })));
  }
  const confirm = screen.getByRole('button', { name: `确认选择，${summary}` });
  // Two clicks before the page is gone must still go back just one page: a second step back would
  // leave the order page as well.
  await act(async () => {
    confirm.click();
    confirm.click();
  });
  expect(await outcome).toEqual(answer);
  expect(screen.getByText('订单')).toBeTruthy();
});

test('leaving without a choice keeps what the form has', async () => {
  const { outcome } = await open(FAR);
  // A press changes the selection on the page alone; without the confirm button the result is
  // cancelled.
  await press(ANYONE, 'radio');
  await press('返回');
  expect(await outcome).toEqual(new Error('cancelled'));
});

test('a failure never reads as nobody nearby, and another try mends it', async () => {
  const retry = jest.fn();
  locate({ ...NOWHERE, error: '位置权限被拒绝', retry });
  jest.mocked(fetchNearbyPilots).mockReset().mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await open();
  expect(screen.getByText('位置权限被拒绝')).toBeTruthy();
  expect(fetchNearbyPilots).not.toHaveBeenCalled();

  await press('重试');
  expect(retry).toHaveBeenCalled();
  locate(HEFEI);
  // This press is there to render the page again, which picks up the new place and starts the
  // fetch that fails.
  await press(ANYONE, 'radio');
  expect(screen.getByText('网络异常')).toBeTruthy();
  expect(screen.queryByText(/^共/)).toBeNull();

  // A bare array is accepted as well as an object with a `list`.
  jest.mocked(fetchNearbyPilots).mockResolvedValueOnce([]);
  await press('重试');
  expect(screen.getByText('附近暂无可选飞手')).toBeTruthy();
});

test('the list of a place left behind never shows', async () => {
  // Holds back the first answer until the place has changed; the second fetch gets the usual three
  // pilots.
  const finishOld = holdNextCall(jest.mocked(fetchNearbyPilots));
  await open(FAR);
  expect(screen.getByText('正在获取附近飞手')).toBeTruthy();

  locate({ ...HEFEI, lng: 118 });
  await press(ANYONE, 'radio');
  await act(async () => finishOld([]));
  // No particular pilot, the held one and three nearby make 5; the late empty list would have left
  // 2.
  expect(labels()).toHaveLength(5);
});
