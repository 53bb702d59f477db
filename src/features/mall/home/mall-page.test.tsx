/*
 * Runs the whole mall page against a mocked brand request and checks what the user sees on a
 * failed load, a retry, a pull and a double press. Opening pages and tracking events are mocked
 * too, so that their calls can be compared. The clock is fake, so nothing that waits for a timer
 * goes on until a test moves the time.
 */
import { act, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { toast } from '@/core/toast';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { fetchBrandList } from '@/services/api/brand';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { tap } from '@/test/press';
import { pull } from '@/test/pull';
import { MallPage } from './mall-page';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
// The rest stays real, as the page and the last test both read `AnalyticsEvent` from it.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));
jest.mock('@/services/api/ad-banner', () => ({
  ...jest.requireActual('@/services/api/ad-banner'),
  fetchBannerList: async () => ({ list: [] }),
}));
jest.mock('@/services/api/brand');

const fetchBrands = jest.mocked(fetchBrandList);
const brand = { brandId: '7', name: '禾翎', icon: 'a.svg', initial: 'H' };
const brands = { hotList: [], groups: [{ initial: 'H', brands: [brand] }] };
const failure = new ApiError(500, '系统繁忙');
const errorToast = jest.spyOn(toast, 'error');

/**
 * Moves the clock by nothing, but lets settled promises run on inside `act`, so that their outcome
 * is drawn.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(0));

// Clearing forgets the calls but not the queued `Once` answers, so each test has to use up what it
// queues.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

async function open() {
  openRoutes('/', { './index.tsx': MallPage });
  await pass();
}

test('brands that could not be loaded offer another try, and each try shows the waiting', async () => {
  fetchBrands.mockRejectedValueOnce(failure);
  await open();
  expect(screen.getByText('系统繁忙')).toBeTruthy();

  // Keeps the request open, so that the waiting can be seen between the tap and the answer.
  const answer = holdNextCall(fetchBrands);
  await tap('重试');
  expect(screen.getByText('品牌加载中...')).toBeTruthy();
  await act(async () => answer({ hotList: [], groups: [] }));
  expect(screen.getByText('暂无品牌数据')).toBeTruthy();
  expect(screen.queryByText('热门品牌')).toBeNull();
});

test('a pull says how it ended, and its failure takes no brand away', async () => {
  fetchBrands.mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
  await open();
  expect(await pull('热门品牌')).toBe('刷新失败');
  expect(screen.getByText('系统繁忙')).toBeTruthy();
  // Without brands the pull loads from the start and the list shows the failure in its own place,
  // so no toast comes on top.
  expect(errorToast).not.toHaveBeenCalled();

  await act(() => jest.advanceTimersByTimeAsync(1000));
  fetchBrands.mockResolvedValueOnce(brands);
  expect(await pull('热门品牌')).toBe('已更新');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fetchBrands.mockRejectedValueOnce(failure);
  // The hot list is empty here, so its heading is gone once the brands are in, and the pull has to
  // take hold of the initial.
  expect(await pull('H')).toBe('刷新失败');
  expect(errorToast).toHaveBeenCalledWith('刷新失败', '系统繁忙');
  expect(screen.getByText('禾翎')).toBeTruthy();
});

test('a double press opens a brand once, and counts once', async () => {
  fetchBrands.mockResolvedValueOnce(brands);
  await open();
  const row = screen.getByRole('button', { name: '查看禾翎品牌' });
  // The clock stands still between the two clicks, so the second comes while the first opening is
  // still guarded.
  act(() => row.click());
  act(() => row.click());
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    [AnalyticsEvent.MallBrandClick, { source: 'brand_list', brand_name: '禾翎' }],
  ]);
  expect(jest.mocked(openPage).mock.calls).toEqual([
    [
      {
        pathname: '/mall/brand-detail',
        params: { brandId: '7', brandName: '禾翎', brandLogo: expect.stringContaining('/a.svg') },
      },
    ],
  ]);
});
