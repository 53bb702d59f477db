/*
 * Renders useCityLocator on the real locator, with only the device's position, the permission and
 * the map service mocked. The locator outlives a test, so the order matters: the second test
 * starts with the city found by the first, and runs on the fake timers installed there.
 */
import { act, renderHook } from '@testing-library/react';
import { getCurrentPosition, hasLocationPermission } from '@/platform/location';
import { type ReverseGeocodeResult, reverseGeocode } from '@/services/api/map';
import { useCityLocator } from './use-city-locator';

jest.mock('@/platform/location');
jest.mock('@/services/api/map');

test('a screen sees the search and its failure, and the next one the city', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  jest.mocked(getCurrentPosition).mockRejectedValue(new Error('无法获取位置'));

  // Collects every text that was drawn, so that a brief wrong one at the start would be noticed.
  const drawn = new Set<string>();
  const { result } = renderHook(() => {
    const locator = useCityLocator();
    drawn.add(locator.currentLocation);
    return locator;
  });
  expect([...drawn]).toEqual(['定位中...']);
  await act(() => jest.runAllTimersAsync());
  expect(result.current).toMatchObject({ currentLocation: '未定位', error: '无法获取位置' });

  jest.mocked(getCurrentPosition).mockResolvedValue({ longitude: 117.22, latitude: 31.82 });
  // The position is found but its address is not: that shows as an unknown city, not as an error.
  jest.mocked(reverseGeocode).mockRejectedValue(new Error('登录已过期'));
  jest.advanceTimersByTime(1500);
  await act(result.current.reload);
  expect(result.current).toMatchObject({ currentLocation: '未知', error: null });

  jest.mocked(reverseGeocode).mockResolvedValue({ city: '合肥市' } as ReverseGeocodeResult);
  // Opening a second screen starts a new search because the city is unknown. The first screen
  // shows the result as well, since both read the same snapshot.
  await act(async () => renderHook(useCityLocator));
  expect(result.current).toMatchObject({ currentLocation: '合肥市', error: null });
});

test('whoever allows it in the settings and comes back is found', async () => {
  jest.mocked(hasLocationPermission).mockResolvedValue(false);
  const { result } = renderHook(useCityLocator);
  await act(async () => {
    result.current.reload();
    await jest.runAllTimersAsync();
  });
  expect(result.current.error).toBe('位置权限被拒绝');
  // Forgets the recorded calls only; the position set in the first test is still given.
  jest.mocked(getCurrentPosition).mockClear();
  const comeBack = () =>
    act(async () => {
      window.dispatchEvent(new Event('focus'));
      await jest.runAllTimersAsync();
    });
  await comeBack();
  // Without the permission, coming back must not start a search.
  expect(getCurrentPosition).not.toHaveBeenCalled();

  // At once, while a failure still holds off searches that nobody has asked for.
  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  await comeBack();
  expect(result.current).toMatchObject({ currentLocation: '合肥市', error: null });
});
