/*
 * Checks the pure parts of the update: comparing versions, reading the server's answer and turning
 * store addresses into links. The answers pass through toAppVersions first, so the cases cover
 * both steps together.
 */
import { toAppVersions } from '@/services/api/app-version';
import { isVersionOlder, resolveAppVersionUpdate } from './app-version-update';
import { resolveIosAppStoreUrl } from './ios-app-store';

// Only the digits that begin a piece count: "0-beta1" is 0, and "v2" has none and is 0 too, so
// 1.0.0 isn't older than v2.0.
test.each([
  ['1.2.10', '1.2.9', false],
  ['1.2.9', '1.2.10', true],
  ['1.2', '1.2.0', false],
  ['1.2.0-beta1', '1.2.1', true],
  ['1.0.0', 'v2.0', false],
  [' 1.9 ', '2', true],
])('%j is older than %j: %j', (version, other, older) => {
  expect(isVersionOlder(version, other)).toBe(older);
});

test('reads the update from the answer, which may lack anything', () => {
  const resolve = (android: unknown) =>
    resolveAppVersionUpdate('1.0.0', toAppVersions({ android }));
  expect(
    resolve({
      latestVersion: '1.1',
      forceUpdate: 1,
      updateUrl: 'https://a.b',
      releaseNote: ' 新 ',
    }),
  ).toEqual({
    latestVersion: '1.1',
    forceUpdate: true,
    updateUrl: 'https://a.b',
    releaseNote: '新',
  });
  // Forced means the number 1, so the text "1" isn't enough. A blank note gives way to the default
  // one.
  expect(resolve({ latestVersion: '1.1', forceUpdate: '1', releaseNote: ' ' })).toEqual({
    latestVersion: '1.1',
    forceUpdate: false,
    updateUrl: '',
    releaseNote: '发现新版本，建议立即更新以获得更好体验。',
  });
  expect(resolve({ latestVersion: '' })).toBeUndefined();
  expect(resolve(undefined)).toBeUndefined();
  expect(resolveAppVersionUpdate('1.0.0', toAppVersions(null))).toBeUndefined();
});

// The host is compared as a whole, so an address whose host merely begins like the store's comes
// back unchanged.
test.each([
  [' 123 ', 'itms-apps://apps.store.test/app/id123'],
  ['https://former.store.test/cn/app/id1?mt=8', 'itms-apps://former.store.test/cn/app/id1?mt=8'],
  ['https://apps.store.test.evil.example/', 'https://apps.store.test.evil.example/'],
  ['itms://x', 'itms://x'],
  [' ', ''],
])('the store link of %j is %j', (text, link) => {
  expect(resolveIosAppStoreUrl(text)).toBe(link);
});
