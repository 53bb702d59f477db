/*
 * Checks which phone brands get an explanation first, and that an agreement is remembered for each
 * kind of permission by itself.
 */
import type { AlertButton } from '@/platform/alert';
import { explainBeforePermission } from './explain-before-permission';

/**
 * Jest lifts the mocks above these variables and lets a factory use outer names only if they begin
 * with "mock".
 */
let mockBrand: string;
jest.mock('@/platform/device', () => ({ getDeviceBrand: () => mockBrand }));

const mockAlerts: { title: string; press(text: string): void }[] = [];
jest.mock('@/platform/alert', () => ({
  showAlert: (title: string, _message: string, buttons: AlertButton[]) =>
    mockAlerts.push({ title, press: (text) => buttons.find((b) => b.text === text)?.onPress?.() }),
}));

beforeEach(() => {
  localStorage.clear();
  mockAlerts.length = 0;
});

// 'HUAWEI Technologies' shows that merely containing a listed brand is not enough.
test.each(['', 'Xiaomi', 'HUAWEI Technologies'])('the brand %j goes on at once', async (name) => {
  mockBrand = name;
  expect(await explainBeforePermission('camera')).toBe(true);
  expect(mockAlerts).toEqual([]);
});

test.each(['HUAWEI', 'honor'])('%s explains each kind until the user has agreed', async (name) => {
  mockBrand = name;
  // Not awaited yet, because the promise settles only after a button is pressed.
  const refused = explainBeforePermission('notification');
  mockAlerts[0].press('拒绝');
  expect(await refused).toBe(false);

  const agreed = explainBeforePermission('notification');
  mockAlerts[1].press('同意并继续');
  expect(await agreed).toBe(true);

  // This call adds no alert, hence three titles below.
  expect(await explainBeforePermission('notification')).toBe(true);
  explainBeforePermission('camera');
  expect(mockAlerts.map(({ title }) => title)).toEqual([
    '通知权限说明',
    '通知权限说明',
    '相机权限说明',
  ]);
});
