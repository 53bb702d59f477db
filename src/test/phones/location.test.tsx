// biome-ignore lint/correctness/useReactNativePlatformComponents: the test is about Android's own file.
import { type Permission, PermissionsAndroid } from 'react-native';
import {
  hasLocationPermission,
  requestLocationPermission,
} from '@/platform/location/index.android';

const RATIONALE = { title: '', message: '', buttonPositive: '', buttonNegative: '' };
const { ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;

test('an Android phone may be located once the approximate location is allowed', async () => {
  // Plays the phone's memory: `check` reads it and `request` adds to it, so the first question
  // meets an empty set and the last one finds the coarse location.
  const allowed = new Set<Permission>();
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (kind) => allowed.has(kind));
  jest.spyOn(PermissionsAndroid, 'request').mockImplementation(async () => {
    allowed.add(ACCESS_COARSE_LOCATION);
    // The answer says no although the coarse location has just been allowed, so the `true`
    // expected below can't come from this answer alone.
    return 'denied';
  });
  expect(await hasLocationPermission()).toBe(false);
  expect(await requestLocationPermission(RATIONALE)).toBe(true);
  expect(await hasLocationPermission()).toBe(true);
});
