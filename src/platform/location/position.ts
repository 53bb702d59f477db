/** WGS-84 degrees. */
export interface Position {
  longitude: number;
  latitude: number;
}

/** Both in milliseconds. */
export interface PositionRequest {
  timeout: number;
  /** How old a position from an earlier request may be; 0 asks for a new one. */
  maximumAge: number;
}

/** The system's own question about the location, where it takes a text of the app. */
export interface LocationRationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

/** What browsers offer, and the phone's library after their model. */
interface PositionService {
  getCurrentPosition(
    succeed: (found: { coords: Position }) => void,
    fail: (failure: PositionFailure) => void,
    options: PositionRequest & { enableHighAccuracy: boolean },
  ): void;
}

type PositionFailure = Record<'code' | 'PERMISSION_DENIED' | 'TIMEOUT', number>;

/** It fails with a text that is fit to be shown: the services' own texts are not. */
export function takePosition(
  service: PositionService,
  request: PositionRequest,
): Promise<Position> {
  return new Promise((resolve, reject) => {
    service.getCurrentPosition(
      ({ coords }) => resolve({ longitude: coords.longitude, latitude: coords.latitude }),
      (failure) => reject(new Error(toFailureText(failure))),
      { ...request, enableHighAccuracy: false },
    );
  });
}

/**
 * Tells whether the app may take positions. A browser asks the person where it must, and counts the
 * time only from the answer on: none is left for the search, which could take forever.
 */
export function mayTakePosition(service: PositionService): Promise<boolean> {
  return new Promise((resolve) => {
    service.getCurrentPosition(
      () => resolve(true),
      // A question that is merely closed changes no permission, but refuses the position.
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      { timeout: 1, maximumAge: 0, enableHighAccuracy: false },
    );
  });
}

function toFailureText({ code, PERMISSION_DENIED, TIMEOUT }: PositionFailure): string {
  if (code === PERMISSION_DENIED) return '位置权限被拒绝';
  if (code === TIMEOUT) return '定位超时，请稍后重试';
  return '无法获取位置，请确认已开启定位服务';
}
