import Geolocation from '@react-native-community/geolocation';
import type { LocationRationale } from './position';

export { getCurrentPosition } from './phone-position';
export type { Position, PositionRequest } from './position';

/** iOS tells only when it is asked for the permission, and then asks the person just once. */
export async function hasLocationPermission(): Promise<boolean> {
  return false;
}

/** The reason that iOS shows stands in the app's settings. */
export function requestLocationPermission(_rationale: LocationRationale): Promise<boolean> {
  return new Promise((answer) => {
    Geolocation.requestAuthorization(
      () => answer(true),
      () => answer(false),
    );
  });
}
