import {
  type LocationRationale,
  type Position,
  type PositionRequest,
  takePosition,
} from './position';

export type { Position, PositionRequest };

const queryPermission = () => navigator.permissions.query({ name: 'geolocation' });

export async function hasLocationPermission(): Promise<boolean> {
  return (await queryPermission()).state === 'granted';
}

/** Browsers ask when a page wants a position. Nobody waits for this one: only the answer counts. */
export async function requestLocationPermission(_rationale: LocationRationale): Promise<boolean> {
  const permission = await queryPermission();
  return new Promise((resolve) => {
    permission.onchange = () => resolve(permission.state === 'granted');
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      // A question that is merely closed changes no permission.
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
    );
  });
}

/** Needs the permission. */
export function getCurrentPosition(request: PositionRequest): Promise<Position> {
  return takePosition(navigator.geolocation, request);
}
