/*
 * Renders the section with the store API and page opening mocked, and drives it as its parent
 * does: with a position, a press handler and `refresh` through the ref. The cases cover a missing
 * position, an answer that arrives after the kind has changed, and a pull that fails and then
 * recovers.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { ApiError } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { fetchNearbyServiceList, type NearbyServiceItem } from '@/services/api/store';
import { holdNextCall } from '@/test/hold-next-call';
import { press } from '@/test/press';
import { NearbyStoresSection, type SectionHandle } from './nearby-stores-section';

// The factory replaces the module, so a press on the footer is recorded instead of opening a page.
jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/services/api/store');

const fetchStores = jest.mocked(fetchNearbyServiceList);
const onEnterPress = jest.fn();
const isShown = (text: string) => screen.queryByText(text) !== null;

/**
 * `total` is set apart from the names, so a test can claim more merchants than it lists. Ids are
 * just positions, so the first merchant of any answer is `0`. The empty address and introduction
 * make each row show its fallback text.
 */
const stores = (total: number, ...names: string[]) => ({
  total,
  list: names.map((shopName, index) => ({
    ...{ merchantId: `${index}`, shopName, shopLogoUrl: '', distanceText: '' },
    ...{ contactAddress: '', shopIntroduction: '', distanceKm: 0, contactPhone: '' },
    businessScopes: [],
  })) satisfies NearbyServiceItem[],
});

/**
 * Returns the pull itself, wrapped in `act`, so that the screen has settled by the time its result
 * is compared.
 */
async function open(lng = 117.2, lat = 31.8) {
  const section = createRef<SectionHandle>();
  await act(async () =>
    render(<NearbyStoresSection lat={lat} lng={lng} onEnterPress={onEnterPress} ref={section} />),
  );
  return () => act(async () => section.current?.refresh());
}

beforeEach(() => jest.resetAllMocks());

// A longitude of 0 stands for no position, even with a latitude given. The pull completes with
// `true`, since nothing was tried that could fail.
test('without a position nothing is asked, and a pull has not failed', async () => {
  const refresh = await open(0, 31.8);
  expect(isShown('开启定位后查看附近服务')).toBe(true);
  expect(await refresh()).toBe(true);
  expect(fetchStores).not.toHaveBeenCalled();
});

test('a kind shows its own merchants, whatever comes late for another one', async () => {
  // Keeps the request for the first kind open until the second kind has been answered, which
  // forces the late arrival.
  const finishStores = holdNextCall(fetchStores);
  await open();
  // Two merchants out of 3 bring up the footer, and the empty name covers a merchant without one.
  fetchStores.mockResolvedValueOnce(stores(3, '蓝天飞校', ''));
  await press('飞校', 'tab');
  await act(async () => finishStores(stores(1, '丰泽农资')));
  expect(isShown('丰泽农资')).toBe(false);
  expect(fetchStores.mock.calls.map(([{ serviceType }]) => serviceType)).toEqual([
    'agri',
    'flight_school',
  ]);

  await press('查看蓝天飞校');
  // The kind handed over is the chosen tab's, not the one the section started with.
  expect(onEnterPress).toHaveBeenCalledWith(expect.objectContaining({ merchantId: '0' }), 'school');
  expect(screen.getAllByText('商户地址待完善')).toHaveLength(2);
  expect(isShown('附近共 3 家')).toBe(true);
  await press('查看全部飞校');
  expect(openPage).toHaveBeenCalledWith({ pathname: '/circle/school', params: { view: 'nearby' } });
});

test('a failed pull takes the place of the merchants, and the next one brings them back', async () => {
  // A standing answer for every load; the single rejection queued below goes ahead of it for one
  // call, after which it applies again.
  fetchStores.mockResolvedValue(stores(2, '丰泽农资', '田管家'));
  const refresh = await open();
  // Both of the 2 merchants are on screen, so there is no footer.
  expect(isShown('附近共 2 家')).toBe(false);
  fetchStores.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  expect(await refresh()).toBe(false);
  expect([isShown('丰泽农资'), isShown('网络异常')]).toEqual([false, true]);
  expect(await refresh()).toBe(true);
  expect(isShown('丰泽农资')).toBe(true);
});
