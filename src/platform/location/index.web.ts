import {
  type LocationRationale,
  mayTakePosition,
  type Position,
  type PositionRequest,
  takePosition,
} from './position';

export type { Position, PositionRequest };

export async function hasLocationPermission(): Promise<boolean> {
  return (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';
}

/** Browsers ask when a page wants a position, and in words of their own. */
export function requestLocationPermission(_rationale: LocationRationale): Promise<boolean> {
  return mayTakePosition(navigator.geolocation);
}

/** Needs the permission. */
export function getCurrentPosition(request: PositionRequest): Promise<Position> {
  return takePosition(navigator.geolocation, request);
}
