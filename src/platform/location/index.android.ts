import Geolocation from '@react-native-community/geolocation';
import { PermissionsAndroid } from 'react-native';
import type { LocationRationale } from './position';

export { getCurrentPosition } from './phone-position';
export type { Position, PositionRequest } from './position';

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;

// Else the library asks for the precise location at every search, once only the approximate one is allowed.
Geolocation.setRNConfiguration({ skipPermissionRequests: true });

/** The approximate location is enough, and whoever allows the precise one allows both. */
export function hasLocationPermission(): Promise<boolean> {
  return PermissionsAndroid.check(ACCESS_COARSE_LOCATION);
}

export async function requestLocationPermission(rationale: LocationRationale): Promise<boolean> {
  const answer = await PermissionsAndroid.request(ACCESS_FINE_LOCATION, rationale);
  // Some releases of Android 12 answer so without asking, unless both kinds are asked for at once.
  if (answer === 'never_ask_again' && !(await hasLocationPermission())) {
    await PermissionsAndroid.requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  }
  return hasLocationPermission();
}
