import {
  getCurrentPosition,
  hasLocationPermission,
  requestLocationPermission,
} from '@/platform/location';
import { type ReverseGeocodeResult, reverseGeocode } from '@/services/api/map';
import { CityLocatorService } from './city-locator';

jest.mock('@/platform/location');
jest.mock('@/services/api/map');

const takePosition = jest.mocked(getCurrentPosition);
const nameCity = (city: string) =>
  jest.mocked(reverseGeocode).mockResolvedValue({ city, street: '长安街' } as ReverseGeocodeResult);
const warn = jest.spyOn(console, 'warn');
let locator: CityLocatorService;

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  warn.mockReturnValue();
  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  takePosition.mockResolvedValue({ longitude: 116.404, latitude: 39.915 });
  nameCity('北京市');
  locator = new CityLocatorService();
});

/** Lets a run go on to its end. */
async function finish<Result>(run: Promise<Result>): Promise<Result> {
  await jest.runAllTimersAsync();
  return run;
}

test('screens that open together see one run and the same city', async () => {
  const seen: string[] = [];
  locator.subscribe(() => {
    const { loading, city } = locator.getState();
    seen.push(`${loading ? '…' : ''}${city}`);
    // A listener may ask as well.
    locator.locate();
  });
  const [first, second] = await finish(Promise.all([locator.locate(), locator.locate()]));
  expect(first).toMatchObject({ city: '北京市', town: '', error: null });
  expect(second).toEqual(first);
  expect(first.lng).toBeCloseTo(116.4102445);
  expect(first.lat).toBeCloseTo(39.9164043);
  expect(reverseGeocode).toHaveBeenCalledWith(first.lng, first.lat);
  expect(seen).toEqual(['…', '…北京市', '北京市']);
  expect(takePosition.mock.calls).toEqual([[{ timeout: 10_000, maximumAge: 300_000 }]]);
});

test('a known city is reused until a reload, and while that runs', async () => {
  await finish(locator.locate());
  nameCity('合肥市');
  await locator.locate();
  expect(takePosition).toHaveBeenCalledTimes(1);

  const reload = locator.reload();
  expect(locator.loading).toBe(true);
  expect((await locator.locate()).city).toBe('北京市');
  expect((await finish(reload)).city).toBe('合肥市');
  expect(takePosition).toHaveBeenLastCalledWith({ timeout: 10_000, maximumAge: 30_000 });
});

test('three failures end a run; they keep the city of before beside the error', async () => {
  await finish(locator.locate());
  takePosition.mockClear();
  takePosition.mockRejectedValueOnce(new Error('一')).mockRejectedValueOnce(new Error('二'));
  takePosition.mockRejectedValueOnce(new Error('三'));
  const start = Date.now();
  expect(await finish(locator.reload())).toMatchObject({ city: '', lng: 0, error: '三' });
  expect(Date.now() - start).toBe(1500);
  expect(locator.getState()).toMatchObject({ city: '北京市', loading: false, error: '三' });
  expect(await locator.locate()).toMatchObject({ city: '', error: '三' });
  expect(takePosition.mock.calls.map(([asked]) => asked)).toEqual([
    { timeout: 10_000, maximumAge: 30_000 },
    { timeout: 12_000, maximumAge: 0 },
    { timeout: 15_000, maximumAge: 0 },
  ]);

  const retry = locator.retry();
  expect(locator.loading).toBe(true);
  expect(await finish(retry)).toMatchObject({ error: null });
  expect(Date.now() - start).toBe(1500 + 1500);
});

test.each([
  ['locate', 3000],
  ['reload', 1500],
] as const)('after a failure %s seeks again only %d ms later', async (name, length) => {
  takePosition.mockRejectedValue(new Error('无法获取位置'));
  await finish(locator.locate());
  takePosition.mockClear();
  takePosition.mockResolvedValue({ longitude: 117, latitude: 31 });

  jest.advanceTimersByTime(length - 1);
  expect(await finish(locator[name]())).toMatchObject({ city: '', error: '无法获取位置' });
  expect(takePosition).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(await finish(locator[name]())).toMatchObject({ city: '北京市', error: null });
});

test('a service that never answers is given up 2 seconds after its time', async () => {
  takePosition.mockReturnValue(new Promise(() => {}));
  const start = Date.now();
  expect(await finish(locator.locate())).toMatchObject({ error: '定位请求超时' });
  expect(Date.now() - start).toBe(12_000 + 500 + 14_000 + 1000 + 17_000);
});

test('a refused permission is asked for at each attempt, and no position is taken', async () => {
  jest.mocked(hasLocationPermission).mockResolvedValue(false);
  jest.mocked(requestLocationPermission).mockResolvedValue(false);
  expect(await finish(locator.locate())).toMatchObject({ error: '位置权限被拒绝' });
  expect(requestLocationPermission).toHaveBeenCalledTimes(3);
  expect(takePosition).not.toHaveBeenCalled();
});

test('a position without an address counts as located, and keeps only that of the same place', async () => {
  await finish(locator.locate());
  jest.mocked(reverseGeocode).mockRejectedValue(new Error('服务繁忙'));
  expect(await finish(locator.reload())).toMatchObject({ city: '北京市', street: '长安街' });

  takePosition.mockResolvedValue({ longitude: 116.42, latitude: 39.915 });
  const place = await finish(locator.reload());
  expect(place).toMatchObject({ city: '未知', street: '', error: null });
  expect(place.lng).not.toBe(0);
  await finish(locator.locate());
  expect(takePosition).toHaveBeenCalledTimes(3);
});
