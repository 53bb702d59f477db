/*
 * Checks that a pull on the exam trainer's tab reports how the loading of the banners ended. The
 * frame runs with its real banner code, while the requests behind it are replaced.
 */
import { act } from '@testing-library/react';
import { RoleProvider } from '@/core/navigation/role-context';
import { fetchBannerList } from '@/services/api/ad-banner';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { pull } from '@/test/pull';
import { HomeFrame } from './home-frame';

jest.mock('@/services/api/ad-banner', () => ({
  ...jest.requireActual('@/services/api/ad-banner'),
  fetchBannerList: jest.fn(),
}));
jest.mock('@/services/api/announcement', () => ({
  fetchAnnouncementList: async () => ({ list: [] }),
}));
jest.mock('@/services/api/caac');
jest.mock('@/services/location/use-city-locator', () => ({ useCityLocator: () => ({}) }));

/**
 * The city is set, so the header has a place to show although the mocked locator gives none.
 */
const region = { province: '', city: '合肥市', district: '', lng: 0, lat: 0 };
const Home = () => (
  <RoleProvider initialRole="user">
    <HomeFrame
      discover={null}
      onRegionPick={() => {}}
      refreshDiscover={async () => true}
      region={region}
    />
  </RoleProvider>
);

/**
 * Runs the timers that fall due within `ms` and lets promises settle, inside `act` so that React
 * applies the updates.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// `refreshDiscover` gives `true` in both cases, so a failure can't come from there.
test.each([
  ['已更新', async () => ({ list: [] })],
  ['刷新失败', () => Promise.reject(new Error('offline'))],
])('a pull above the exam trainer says of the banners: %s', async (end, load) => {
  jest.useFakeTimers();
  jest.mocked(fetchBannerList).mockImplementation(load);
  openRoutes('/', { './index.tsx': Home });
  await pass(0);
  await press('考飞宝典', 'tab');
  expect(await pull('专项练习')).toBe(end);
});
