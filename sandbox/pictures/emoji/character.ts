import { picture, put } from './shapes';

/** What all characters of the big emoji can do, in a picture of 90 by 88. */
export interface Pose {
  /** Where its hands are: the left one's place, then the right one's. */
  hands: readonly [leftX: number, leftY: number, rightX: number, rightY: number];
  /** Place, size and turn of the whole character. */
  at?: readonly [x: number, y: number, scale?: number, degrees?: number];
  /** Drawn on its face and body. */
  worn?: string;
  behind?: string;
  before?: string;
}

export function drawScene(character: string, { at = [0, 0], behind = '', before = '' }: Pose) {
  const [x, y, scale = 1, degrees = 0] = at;
  const turned = degrees ? `<g transform="rotate(${degrees} 45 46)">${character}</g>` : character;
  return picture(90, 88, behind + put(turned, x, y, scale) + before);
}
