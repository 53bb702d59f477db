/*
 * Runs the real home pages of both roles against mocked requests and a mocked device position. The
 * tests look at which URLs were asked and with which longitude, to tell what region a home works
 * with and what a pull loads. `CityLocator` is real and shared by all tests here, so a position
 * found in one remains for the next.
 */
import { act, cleanup, screen } from '@testing-library/react';
import { Stack } from 'expo-router';
import { Text } from 'react-native';
import { ApiError, pilotRequest, request, userRequest } from '@/core/http';
import { RoleProvider } from '@/core/navigation/role-context';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import type { AppRole } from '@/core/storage';
import { getCurrentPosition } from '@/platform/location';
import { CityLocator } from '@/services/location/city-locator';
import { openRoutes } from '@/test/open-routes';
import { pressText, settle } from '@/test/press';
import { pull } from '@/test/pull';
import { PilotHomePage } from './pilot-home/pilot-home-page';
import { UserHomePage } from './user-home/user-home-page';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
  userRequest: jest.fn(),
  pilotRequest: jest.fn(),
}));
jest.mock('@/platform/location', () => ({
  hasLocationPermission: async () => true,
  getCurrentPosition: jest.fn(),
}));

/**
 * All three request functions are watched together, so a test needn't know which of them a URL
 * goes through.
 */
const requests = [request, userRequest, pilotRequest].map((each) => jest.mocked(each));
const PAGES = { pilot: PilotHomePage, user: UserHomePage };
const OUTLETS = '/api/v1Mall/store/list';
const WUHU = {
  level: 3,
  province: '安徽省',
  city: '芜湖市',
  district: '镜湖区',
  lng: 118,
  lat: 31,
} as const;

/**
 * Stands in for the picker page: one press answers with `WUHU` and goes back.
 */
function RegionPicker() {
  const { answerAndLeave } = useRouteAnswer<'/region-picker'>();
  return <Text onPress={() => answerAndLeave(WUHU)}>选芜湖</Text>;
}

async function open(role: AppRole) {
  const Page = PAGES[role];
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': () => (
      <RoleProvider initialRole={role}>
        <Page />
      </RoleProvider>
    ),
    './region-picker.tsx': RegionPicker,
  });
  await settle();
}

/**
 * Finds the header by its city, so it works while 合肥市 is shown. The first `settle` lets the picker
 * open, the second lets the answer reach the home and its requests go out.
 */
async function pickWuhu() {
  await pressText('合肥市');
  await settle();
  await pressText('选芜湖');
  await settle();
}

/**
 * The new position takes effect through a reload of the locator, as the mock alone tells nobody.
 */
async function moveTo(longitude: number) {
  jest.mocked(getCurrentPosition).mockResolvedValue({ longitude, latitude: 31.8 });
  act(() => void CityLocator.reload());
  await settle();
}

/** What the server was asked since the last look. */
function takeCalls() {
  // Grouped by function, not by time, so the order says nothing about which request came first.
  // `mockClear` then drops the calls but keeps the answers.
  const calls = requests.flatMap(({ mock }) => mock.calls);
  for (const each of requests) each.mockClear();
  return calls.map(([url, options]) => ({ url, data: options?.data as { longitude?: number } }));
}

/**
 * The longitude serves as the mark of the region, being different for each place in these tests.
 */
const takeOutletPlaces = () =>
  takeCalls()
    .filter(({ url }) => url === OUTLETS)
    .map(({ data }) => data.longitude);

// Every URL gets the same answer, whose `city` is what the header shows after locating.
// `mockReset` also removes the rejections that a test may have set.
beforeEach(() => {
  jest.useFakeTimers();
  for (const each of requests) each.mockReset().mockResolvedValue({ city: '合肥市' });
  jest.mocked(getCurrentPosition).mockResolvedValue({ longitude: 117.2, latitude: 31.8 });
});
afterEach(() => jest.useRealTimers());

// Has to come first: its opening step expects a locator without a position.
test('a pilot’s region is the one located before the home opened, until another is picked', async () => {
  await open('pilot');
  expect(takeOutletPlaces()).toEqual([undefined]);
  cleanup();

  // The second opening finds the position that the first one left in the locator. Moving
  // afterwards asks for no outlets, as a pilot's region is fixed at opening.
  await open('pilot');
  expect(takeOutletPlaces()).toEqual([CityLocator.lng]);
  await moveTo(117.5);
  expect(takeOutletPlaces()).toEqual([]);
  await pickWuhu();
  expect(takeOutletPlaces()).toEqual([WUHU.lng]);
});

test('a user’s region follows the device until another is picked', async () => {
  await open('user');
  // Drops the requests of the opening, so that the next look shows just those caused by the move.
  takeCalls();
  await moveTo(117.6);
  expect(takeOutletPlaces()).toEqual([CityLocator.lng]);
  await pickWuhu();
  expect(takeOutletPlaces()).toEqual([WUHU.lng]);
  // After the pick the device still moves, but neither the outlets nor the city in the header
  // follow.
  await moveTo(117.7);
  expect(takeOutletPlaces()).toEqual([]);
  expect(screen.getByText('芜湖市')).toBeTruthy();
});

const BANNERS = '/api/v1/adBanner/list';
const ANNOUNCEMENTS = '/api/v1/announcement/list';
const PLACE = '/api/v1/map/reverseGeocode';

const TASKS = '/api/v1/droneOrder/order/pending/list';

// Sets are compared, so order and repeats don't matter, but a URL too many fails as well as one
// too few.
test.each<[AppRole, tab: string, text: string, urls: string[]]>([
  ['user', '发现', '服务类型', [BANNERS, ANNOUNCEMENTS, PLACE, OUTLETS]],
  ['pilot', '接单大厅', '新任务', [BANNERS, ANNOUNCEMENTS, TASKS, PLACE, OUTLETS]],
  ['user', '考飞宝典', '顺序练习', [BANNERS]],
  ['user', '资讯', '行业', [ANNOUNCEMENTS, '/api/v1/user/article/list']],
])('a pull on the %s’s tab %s loads what belongs to it', async (role, tab, text, urls) => {
  await open(role);
  await moveTo(117.2);
  await pressText(tab);
  await settle();
  takeCalls();
  expect(await pull(text)).toBe('已更新');
  expect(new Set(takeCalls().map(({ url }) => url))).toEqual(new Set(urls));
});

test.each<[AppRole, text: string]>([
  ['user', '服务类型'],
  ['pilot', '新任务'],
])('a pull on the %s’s home without a network is no success', async (role, text) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  await open(role);
  // Set after the opening, so the home loads normally and just the pull meets the failure.
  for (const each of requests) each.mockRejectedValue(new ApiError(0, '网络异常'));
  expect(await pull(text)).toBe('刷新失败');
});
