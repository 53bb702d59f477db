/*
 * Small parts shared by the pictures of opened goods: loose screws, a leaning lid, a circuit board
 * and a gear. Each comes back as a flat list of solids laid out from the origin, so the caller
 * spreads it into its own list and uses move to put it in place.
 */
import { repeat } from '../../scenes/ground';
import { BRASS, dots, STEEL, WHITE } from '../parts/details';
import { box, move, rod, type Thing, turn } from '../parts/solids';

/**
 * Spread it first, so that a color or form given after it wins.
 */
export const PLAIN = { label: '', form: 0 } as const;

const SCREW: Thing = rod(
  5,
  5,
  STEEL,
  1,
  '<path stroke="#3A3E47" stroke-width="1.5" d="M-3 0h6M0-3v6"/>',
);

/**
 * Three to a row, with the odd ones 4 further forward: index 3 lands at 0 across and 18 forward,
 * index 4 at 15 and 14.
 */
export const screws = (count: number): Thing =>
  Array.from({ length: count }, (_, index) =>
    move(SCREW, (index % 3) * 15, 0, Math.floor(index / 3) * 14 + (index % 2) * 4),
  ).flat();

/** A lid that leans backwards behind what it covered. */
export const lid = (width: number, height: number, color: string, art = ''): Thing =>
  turn(box([width, height, 7], color, { front: art }, 6), 'x', -20);

/** With chips and lines, as wide and deep as what it lies in. */
export const board = (width: number, depth: number): Thing => {
  const lines = `<path fill="none" stroke="#7FB89A" stroke-width="1.5" d="${repeat(6, (index) => `M${-width * 0.44} ${(index - 2.5) * depth * 0.13}h${width * (0.2 + (index % 3) * 0.12)}l6 5h${width * 0.2}`)}"/>${dots(4, Math.min(width, depth) * 0.42, 3, BRASS)}`;
  // The plate is 4 thick, so what sits on it starts at height 4.
  return [
    ...box([width, 4, depth], '#2F6B4F', { top: lines }, 1),
    ...move(box([width * 0.24, 5, depth * 0.32], '#14161B', {}, 1), -width * 0.12, 4, 0),
    ...move(box([width * 0.14, 5, depth * 0.2], '#14161B', {}, 1), width * 0.18, 4, depth * 0.2),
    ...move(box([width * 0.1, 9, depth * 0.44], WHITE, {}, 1), width * 0.4, 4, -depth * 0.08),
    ...[0, 1].flatMap((index) =>
      move(
        rod(5, 12, '#3F6284', 1, '<circle r="3.5" fill="#C9CED6"/>'),
        width * 0.14 + index * 13,
        4,
        -depth * 0.28,
      ),
    ),
  ];
};

/**
 * A tooth is moved out to the radius before it is turned, so that the turn carries it around the
 * axis. The other way round, all twelve would pile up in one spot.
 */
export const gear = (radius: number, color: string): Thing => [
  ...Array.from({ length: 12 }, (_, index) =>
    turn(move(box([7, 9, 9], color, {}, 1), 0, 0, radius), 'y', index * 30),
  ).flat(),
  ...rod(
    radius,
    11,
    color,
    1,
    `${dots(5, radius * 0.55, radius * 0.16)}<circle r="${radius * 0.22}" fill="#14161B"/>`,
  ),
];
