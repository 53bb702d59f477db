import { PermissionsAndroid } from 'react-native';
import type { LocationRationale } from './position';

export { getCurrentPosition } from './phone-position';
export type { Position, PositionRequest } from './position';

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;

export function hasLocationPermission(): Promise<boolean> {
  return PermissionsAndroid.check(ACCESS_FINE_LOCATION);
}

export async function requestLocationPermission(rationale: LocationRationale): Promise<boolean> {
  const answer = await PermissionsAndroid.request(ACCESS_FINE_LOCATION, rationale);
  if (answer !== 'never_ask_again') return answer === 'granted';
  // Some releases of Android 12 answer so without asking, unless both kinds are asked for at once.
  const answers = await PermissionsAndroid.requestMultiple([
    ACCESS_FINE_LOCATION,
    ACCESS_COARSE_LOCATION,
  ]);
  return answers[ACCESS_FINE_LOCATION] === 'granted';
}
