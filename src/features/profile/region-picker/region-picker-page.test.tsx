/*
 * Tests the page as a route, with the locator hook mocked: how it settles the result of its
 * opener, and what its location row does without a city. The open helper sets the locator's answer
 * first and then pushes the route, because the page reads the hook on its first render.
 */
import { act, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { createRouteResult } from '@/core/navigation/route-result';
import { toast } from '@/core/toast';
import { useCityLocator } from '@/services/location/use-city-locator';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { RegionPickerPage } from './region-picker-page';

jest.mock('@/services/location/use-city-locator');

/**
 * Route params are strings; the confirmed answer must carry lng and lat as numbers.
 */
const START = { province: '北京市', city: '北京市', lng: '116.4', lat: '39.9' };

const reload = jest.fn();

async function open(params: Record<string, string>) {
  const locator = { city: '', currentLocation: '未定位', lng: 0, lat: 0, reload };
  jest.mocked(useCityLocator).mockReturnValue(locator as never);
  openRoutes('/', { './index.tsx': () => null, './region-picker.tsx': RegionPickerPage });
  await act(async () => router.push({ pathname: '/region-picker', params }));
}

test.each([
  ['确定', { level: 2, province: '北京市', city: '北京市', regionId: 1, lng: 116.4, lat: 39.9 }],
  ['返回', new Error('cancelled')],
])('closed by %s it settles the result of its opener', async (button, expected) => {
  const { id, completion } = createRouteResult();
  // Turns a rejection into a plain value, so that both ways of closing can be compared by the same
  // expect.
  const outcome = completion.catch((reason) => reason);
  await open({ resultId: id, level: '2', ...START });
  await press(button);
  expect(await outcome).toEqual(expected);
  // The page must also be gone, not just have answered.
  expect(screen.queryByRole('button', { name: '确定' })).toBeNull();
});

test('without a located city the row offers only another search, which tells its failure', async () => {
  await open({});
  expect(screen.getByRole('button', { name: /未定位/ })).toHaveProperty('disabled', true);
  // No params means no start value, and with no city either there is nothing to confirm.
  expect(screen.getByRole('button', { name: '确定' })).toHaveProperty('disabled', true);
  expect(screen.getByRole('button', { name: '重新定位' })).toHaveProperty('disabled', false);

  const showError = jest.spyOn(toast, 'error').mockImplementation();
  reload.mockResolvedValue({ error: '位置权限被拒绝' });
  await press('重新定位');
  expect(showError.mock.calls).toEqual([['位置权限被拒绝']]);
});
