import Geolocation from '@react-native-community/geolocation';
import { type Position, type PositionRequest, takePosition } from './position';

/** Needs the permission. On Android it does without Google's services, which phones in China lack. */
export function getCurrentPosition(request: PositionRequest): Promise<Position> {
  return takePosition(Geolocation, request);
}
