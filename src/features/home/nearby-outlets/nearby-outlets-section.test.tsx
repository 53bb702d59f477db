/*
 * Drives the section through the real `useNearbyOutlets` hook, so folding, paging and retrying are
 * tested as one flow. Only the store request, page opening and event tracking are replaced. A test
 * sets the answers, renders `Outlets`, presses buttons by their names and compares what `look`
 * finds after each press.
 */
import { act, render, screen } from '@testing-library/react';
import { openPage } from '@/core/navigation/open-page';
import { trackEventData } from '@/services/analytics';
import { fetchStoreList } from '@/services/api/store';
import { holdNextCall } from '@/test/hold-next-call';
import { press } from '@/test/press';
import { NearbyOutletsSection } from './nearby-outlets-section';
import { useNearbyOutlets } from './use-nearby-outlets';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/services/api/store');
// The event names stay real, so the names expected below check them too; only the sending is
// replaced.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

type StoreList = Awaited<ReturnType<typeof fetchStoreList>>;

const fetchStores = jest.mocked(fetchStoreList);
const MORE = '查看更多附近网点';
const LESS = '收起附近网点';

/**
 * Cuts pages of five out of the ids 1 to `total`, as the server would: `pageOf(12, 3)` holds 11
 * and 12, with a total of 12.
 */
const pageOf = (total: number, pageNum = 1): StoreList => {
  const ids = Array.from({ length: total }, (_, index) => String(index + 1));
  const list = ids.slice(5 * (pageNum - 1), 5 * pageNum).map((merchantId) => ({
    merchantId,
    shopName: `网点${merchantId}`,
    shopLogoUrl: '',
    contactAddress: '',
  }));
  return { list, total } as StoreList;
};

function Outlets() {
  const { loadMore, refresh, ...outlets } = useNearbyOutlets({ lng: 117, lat: 31 });
  return <NearbyOutletsSection {...outlets} onLoadMore={loadMore} onRetry={refresh} />;
}

const open = (total: number) => {
  // Answers by page number for as long as the test runs. A `Once` answer set later goes first,
  // then this one applies again.
  fetchStores.mockImplementation(async ({ pageNum } = {}) => pageOf(total, pageNum));
  return act(async () => void render(<Outlets />));
};

/** The number of stores, and what can be done about it. */
const look = () => [
  screen.queryAllByText('进店').length,
  ...[LESS, MORE].filter((name) => screen.queryByRole('button', { name })),
];

beforeEach(() => {
  // Also drops answers that are still queued, so each test has to set its own.
  jest.resetAllMocks();
});

test('outlets show five at a time, and load only when all loaded ones show', async () => {
  await open(12);
  expect(look()).toEqual([5, MORE]);
  await press(MORE);
  expect(look()).toEqual([10, LESS, MORE]);
  await press(MORE);
  expect(look()).toEqual([12, LESS]);
  await press(LESS);
  expect(look()).toEqual([5, MORE]);
  await press(MORE);
  expect(look()).toEqual([10, LESS, MORE]);
  // Pages 1, 2 and 3. The press after folding shows rows that were loaded already and asks for
  // nothing.
  expect(fetchStores).toHaveBeenCalledTimes(3);
});

test('a page that fails unfolds nothing, nor does one that comes after the list was folded', async () => {
  await open(17);
  fetchStores.mockRejectedValueOnce(new Error());
  await press(MORE);
  expect(look()).toEqual([5, MORE]);

  await press(MORE);
  // Ten outlets show now, and page 3 is held back so that the list can be folded while it is on
  // its way. The press began with a count of 10; folding makes it 5, so the late page is added to
  // the list but unfolds nothing.
  const finish = holdNextCall(fetchStores);
  await press(MORE);
  expect(screen.getByText('加载中...')).toBeTruthy();
  await press(LESS);
  await act(async () => finish(pageOf(17, 3)));
  expect(look()).toEqual([5, MORE]);
});

test('a failed load doesn’t read as a place without outlets', async () => {
  fetchStores.mockRejectedValueOnce(new Error());
  await act(async () => void render(<Outlets />));
  expect(screen.queryByText('附近暂无可展示网点')).toBeNull();
  fetchStores.mockResolvedValueOnce(pageOf(0));
  await press('重试');
  expect(screen.getByText('附近暂无可展示网点')).toBeTruthy();
});

test('a double press enters a store once', async () => {
  await open(1);
  await press('进店网点1');
  await press('进店网点1');
  expect(jest.mocked(openPage).mock.calls).toEqual([
    [{ pathname: '/mall/store-detail', params: { storeId: '1' } }],
  ]);
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    ['home_nearby_station_enter', { station_id: '1' }],
    [
      'home_nearby_contact_click',
      { contact_type: 'station', contact_id: '1', action: 'enter_store' },
    ],
  ]);
});
