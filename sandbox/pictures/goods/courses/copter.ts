/*
 * Models a small copter from tubes, boxes and rods: each arm is laid out along the x axis with its
 * motor and blade, then turned about y to its corner.
 */
import { INK, STEEL } from '../parts/details';
import { bar, box, move, rod, type Thing, tube, turn } from '../parts/solids';

/**
 * Degrees about y. `slice(0, arms)` keeps the first ones, so with 3 arms the corner at 315 stays
 * bare.
 */
const CORNERS = [45, 135, 225, 315];

/** A small machine that stands on 0, for lessons and repairs; some have lost an arm. */
export const buildCopter = (color: string, arms = 4): Thing => [
  ...[-1, 1].flatMap((side) =>
    tube(
      [
        [side * 16, 30, 0],
        [side * 26, 3, -24],
        [side * 26, 3, 24],
        [side * 16, 30, 0],
      ],
      4,
      INK,
    ),
  ),
  ...move(box([42, 16, 54], INK, {}, 6), 0, 26),
  ...move(box([32, 9, 40], color, {}, 4), 0, 42),
  ...CORNERS.slice(0, arms).flatMap((angle, index) =>
    turn(
      [
        ...bar([16, 36, 0], [74, 40, 0], 7, '#4A505A'),
        ...move(rod(8, 11, INK), 74, 36),
        ...move(rod(8, 3, color), 74, 47),
        ...move(turn(box([72, 2, 8], STEEL, {}, 0.9), 'y', 20 + index * 38), 74, 50),
      ],
      'y',
      angle,
    ),
  ),
];
