/*
 * Tests the merchant list through the flight school page, and its hook alone through a component
 * that draws nothing. Location, shops and banners are mocked, with a known position and no banners
 * unless a test says otherwise. Calls held open by a test are answered when it chooses, which lets
 * it put positions, answers and navigation in an awkward order.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { toast } from '@/core/toast';
import { getCurrentPosition, hasLocationPermission } from '@/platform/location';
import { fetchBannerList } from '@/services/api/ad-banner';
import {
  fetchNearbyServiceList,
  fetchStoreList,
  type NearbyServiceItem,
} from '@/services/api/store';
import { CityLocator } from '@/services/location/city-locator';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { PilotSchoolPage } from './pilot-school-page';
import { useMerchants } from './use-merchants';

jest.mock('@/core/toast');
jest.mock('@/platform/location');
// The rest of the module stays real, among it the banner tags that the table of merchant kinds
// reads as it loads.
jest.mock('@/services/api/ad-banner', () => ({
  ...jest.requireActual('@/services/api/ad-banner'),
  fetchBannerList: jest.fn(),
}));
jest.mock('@/services/api/map');
jest.mock('@/services/api/store');

const fetchStores = jest.mocked(fetchStoreList);
const fetchNearby = jest.mocked(fetchNearbyServiceList);
/**
 * Gives a plain boolean, so several texts can be compared in one expectation.
 */
const shows = (text: string) => screen.queryByText(text) !== null;

/**
 * The id equals the name, so shops of different names are different rows. The three scopes let a
 * test see that a row shows just the first two.
 */
const answer = (shopName: string) => ({
  total: 1,
  list: [
    {
      ...{ merchantId: shopName, shopName, shopLogoUrl: '', distanceText: '', distanceKm: 0 },
      ...{ contactAddress: '', contactPhone: '', shopIntroduction: '' },
      businessScopes: ['执照培训', '模拟考试', '教员'],
    } satisfies NearbyServiceItem,
  ],
});

beforeEach(() => {
  // Also drops the implementations and queued answers of the test before, so the defaults must be
  // set after it.
  jest.resetAllMocks();
  jest.mocked(fetchBannerList).mockResolvedValue({ list: [] });
  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  jest.mocked(getCurrentPosition).mockResolvedValue({ longitude: 117.22, latitude: 31.82 });
});

const open = (path: string) =>
  act(async () => {
    // The empty index page gives a test somewhere to go when it leaves the list.
    openRoutes(path, {
      './_layout.tsx': Stack,
      './index.tsx': () => null,
      './school.tsx': PilotSchoolPage,
    });
  });

test('schools nearby wait for the position, the recommended ones only for their distances', async () => {
  // Must be held before the page opens, since opening it asks for the position.
  const findPosition = holdNextCall(jest.mocked(getCurrentPosition));
  await open('/school?view=nearby');
  // Without a position the nearby tab ends up empty rather than failed, hence the hint but no
  // retry button.
  expect([shows('开启定位后查看附近门店'), shows('重试')]).toEqual([true, false]);
  expect(fetchNearby).not.toHaveBeenCalled();

  // The first request, sent without a position, stays open while the position arrives and a second
  // request is made.
  const finishFirst = holdNextCall(fetchStores);
  await press('推荐', 'tab');
  const query = { pageNum: 1, pageSize: 10, serviceType: 'flight_school' };
  expect(fetchStores.mock.calls).toEqual([[{ ...query, sort: 'recommend' }]]);
  fetchStores.mockResolvedValueOnce(answer('蓝天飞校'));
  await act(async () => findPosition({ longitude: 117.22, latitude: 31.82 }));
  // The first answer now arrives after the second and must not replace its rows.
  await act(async () => finishFirst(answer('太晚飞校')));
  // The page sends slightly other coordinates than the phone gave. Four digits accept a difference
  // below 0.00005.
  const position = { longitude: expect.closeTo(117.2255, 4), latitude: expect.closeTo(31.818, 4) };
  expect(fetchStores).toHaveBeenLastCalledWith({ ...query, ...position, sort: 'recommend' });
  expect(['蓝天飞校', '太晚飞校', '执照培训 · 模拟考试'].map(shows)).toEqual([true, false, true]);

  fetchNearby.mockResolvedValueOnce(answer('新安飞校'));
  await press('附近', 'tab');
  // One call in all: the first look at this tab, without a position, sent none. This query carries
  // no sort.
  expect(fetchNearby.mock.calls).toEqual([[{ ...query, ...position }]]);
  expect(shows('新安飞校')).toBe(true);
});

test('each tab tells its own failure, and none once the page was left', async () => {
  const failure = new Error('没有网络');
  fetchStores.mockRejectedValueOnce(failure);
  await open('/school');
  expect(shows('列表加载失败，请稍后重试')).toBe(true);
  expect(toast.error).toHaveBeenCalledWith('加载失败', '请稍后重试');
  fetchNearby.mockRejectedValueOnce(failure);
  await press('附近', 'tab');
  // The second tab's failure has the same text as the first, yet is told again.
  expect(toast.error).toHaveBeenCalledTimes(2);

  const finish = holdNextCall(fetchNearby);
  await press('重试');
  // The request is still open when the page is left, so its failure arrives while another page is
  // in front.
  await act(async () => router.push('/'));
  await act(async () => finish(Promise.reject(failure)));
  // Still two: the failure behind the other page raised no toast.
  expect(toast.error).toHaveBeenCalledTimes(2);
  await act(async () => router.back());
  fetchNearby.mockResolvedValueOnce(answer('新安飞校'));
  await press('重试');
  expect(shows('新安飞校')).toBe(true);
});

let merchants: ReturnType<typeof useMerchants>;
/**
 * Hands the hook's latest result to the test on each render; it must be read anew after every act,
 * as an older copy keeps the older rows.
 */
function Merchants() {
  merchants = useMerchants('flight_school', 'recommend');
  return null;
}

test('a new position changes the distances of every row, also far down', async () => {
  // Writes the latitude asked from into each distance, so a row shows which position it was loaded
  // for. Names carry the page number, which keeps the ids of the 20 rows distinct.
  fetchStores.mockImplementation(async ({ pageNum, latitude = 0 } = {}) => {
    const names = Array.from({ length: 10 }, (_, row) => `飞校${pageNum}-${row}`);
    const list = names.flatMap((name) => answer(name).list);
    return { list: list.map((row) => ({ ...row, distanceText: `${latitude}` })), total: 20 };
  });
  await act(async () => openRoutes('/', { './index.tsx': Merchants }));
  // Loads the second page, so that there are rows beyond the first ten to renew.
  await act(async () => merchants.list.loadMore());
  const distances = () => merchants.list.items.map(({ distanceText }) => distanceText);
  const before = distances();
  jest.mocked(getCurrentPosition).mockResolvedValue({ longitude: 117.22, latitude: 40 });
  await act(async () => void (await CityLocator.reload()));
  expect(distances()).toHaveLength(20);
  // No row on either page may keep a distance from the former position.
  expect(distances().filter((distance) => before.includes(distance))).toEqual([]);
});
