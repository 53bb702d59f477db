import { PermissionsAndroid } from 'react-native';
import type { LocationRationale } from './position';

export { getCurrentPosition } from './phone-position';
export type { Position, PositionRequest } from './position';

const { ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;

export function hasLocationPermission(): Promise<boolean> {
  return PermissionsAndroid.check(ACCESS_FINE_LOCATION);
}

export async function requestLocationPermission(rationale: LocationRationale): Promise<boolean> {
  return (await PermissionsAndroid.request(ACCESS_FINE_LOCATION, rationale)) === 'granted';
}
