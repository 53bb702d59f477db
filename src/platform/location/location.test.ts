import { getCurrentPosition, requestLocationPermission } from './index.web';

const found = (longitude: number) => ({ coords: { longitude, latitude: 31 } });

const takePosition = jest.fn();
const permission: { state: string; onchange?(): void } = { state: 'prompt' };
Object.assign(navigator, {
  geolocation: { getCurrentPosition: takePosition },
  permissions: { query: async () => permission },
});
const failWith = (code: number) =>
  takePosition.mockImplementation((_found, fail) =>
    fail({ code, PERMISSION_DENIED: 1, TIMEOUT: 3, message: 'User denied Geolocation' }),
  );

test('the limits of a request reach the position service', async () => {
  takePosition.mockImplementation((find) => find(found(117)));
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

test('the answer to the question ends it, also when no position is found', async () => {
  const rationale = { title: '', message: '', buttonPositive: '', buttonNegative: '' };
  failWith(1);
  expect(await requestLocationPermission(rationale)).toBe(false);
  takePosition.mockReset();
  const answer = requestLocationPermission(rationale);
  await Promise.resolve();
  permission.state = 'granted';
  permission.onchange?.();
  expect(await answer).toBe(true);
});
