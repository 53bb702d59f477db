import Geolocation from '@react-native-community/geolocation';
import { type LocationRationale, mayTakePosition } from './position';

export { getCurrentPosition } from './phone-position';
export type { Position, PositionRequest } from './position';

let asked = false;

/** iOS tells only when it is asked for the permission, and then asks the person just once. */
export async function hasLocationPermission(): Promise<boolean> {
  return asked && mayTakePosition(Geolocation);
}

/** The reason that iOS shows stands in the app's settings. */
export function requestLocationPermission(_rationale: LocationRationale): Promise<boolean> {
  // The library answers this question only once in the life of the app.
  if (asked) return mayTakePosition(Geolocation);
  asked = true;
  return new Promise((answer) => {
    Geolocation.requestAuthorization(
      () => answer(true),
      () => answer(false),
    );
  });
}
