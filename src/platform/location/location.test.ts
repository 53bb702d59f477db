/*
 * Checks asking for and taking a position against a stubbed position service. One mock,
 * `takePosition`, stands behind both the browser's `navigator.geolocation` and, in the last test,
 * the phone library, so each test scripts success or failure there. That last test walks through
 * its steps in order, because the iOS module remembers that it has asked.
 */
import Geolocation, { type GeolocationError } from '@react-native-community/geolocation';
import { getCurrentPosition, requestLocationPermission } from './index.web';

jest.mock('@react-native-community/geolocation');

const rationale = { title: '', message: '', buttonPositive: '', buttonNegative: '' };

const takePosition = jest.fn();
Object.assign(navigator, { geolocation: { getCurrentPosition: takePosition } });
/**
 * The failure carries its own constants, as the code compares `code` with those. Code 2 equals
 * neither and so gets the general text.
 */
const failWith = (code: number) =>
  takePosition.mockImplementation((_found, fail) =>
    fail({ code, PERMISSION_DENIED: 1, TIMEOUT: 3, message: 'User denied Geolocation' }),
  );

test('the limits of a request reach the position service', async () => {
  takePosition.mockImplementation((find) => find({ coords: { longitude: 117, latitude: 31 } }));
  const position = await getCurrentPosition({ timeout: 12_000, maximumAge: 0 });
  expect(position).toEqual({ longitude: 117, latitude: 31 });
  const limits = { timeout: 12_000, maximumAge: 0, enableHighAccuracy: false };
  expect(takePosition.mock.calls[0][2]).toEqual(limits);
});

test.each([
  [1, '位置权限被拒绝'],
  [2, '无法获取位置，请确认已开启定位服务'],
  [3, '定位超时，请稍后重试'],
])('failure %d is told in Chinese', async (code, text) => {
  failWith(code);
  await expect(getCurrentPosition({ timeout: 1, maximumAge: 0 })).rejects.toThrow(text);
});

// Only a refusal counts as no: code 3 is a timeout, which differs from `PERMISSION_DENIED`, so the
// permission stands.
test('the answer to the question ends it, also when no position is found', async () => {
  failWith(1);
  expect(await requestLocationPermission(rationale)).toBe(false);
  failWith(3);
  expect(await requestLocationPermission(rationale)).toBe(true);
  expect(takePosition).toHaveBeenLastCalledWith(
    expect.anything(),
    expect.anything(),
    expect.objectContaining({ timeout: 1 }),
  );
});

test('iOS is asked again, though its library answers the question only once', async () => {
  const iPhone = jest.requireActual<typeof import('./index')>('./index.ts');
  // Clearing drops the calls of earlier tests, without which the check for no calls below would
  // fail.
  Geolocation.getCurrentPosition = takePosition.mockClear();
  // Answers a single time: a second call would leave its promise pending, so the later requests
  // must go through `getCurrentPosition`.
  jest
    .mocked(Geolocation.requestAuthorization)
    .mockImplementationOnce((_granted, refused) => refused?.({} as GeolocationError));
  expect(await iPhone.hasLocationPermission()).toBe(false);
  expect(takePosition).not.toHaveBeenCalled();
  expect(await iPhone.requestLocationPermission(rationale)).toBe(false);
  // Allowed in the system settings meanwhile.
  failWith(3);
  expect(await iPhone.hasLocationPermission()).toBe(true);
  expect(await iPhone.requestLocationPermission(rationale)).toBe(true);
  failWith(1);
  expect(await iPhone.requestLocationPermission(rationale)).toBe(false);
});
