/*
 * Builds the pictures of propellers, arms, hooks, landing gear and cases under repair. The hook
 * and the landing gear start from the finished thing and get their spare or worn parts laid in
 * front; the propeller on its balance, the broken arm and the open case are put together here. The
 * form decides how far the propeller tips, where the arm is broken and how wide the case is.
 */
import { BRASS, both, dots, INK, lying, type Make, STEEL, sizeOf } from '../parts/details';
import { buildHook, buildLandingGear, motor, propeller } from '../parts/flight';
import { buildRemote } from '../parts/signal';
import { bar, box, move, scale, type Thing, tube, turn } from '../parts/solids';
import { print } from '../type-setting';
import { gear, PLAIN, screws } from './pieces';

/** On the balance: the heavier side sinks. */
export const openPropeller = ({ color, form }: Make): Thing => [
  ...box([120, 9, 84], '#B98A58', {}, 2),
  ...both((end) => [
    ...move(box([10, 96, 12], STEEL, {}, 2), 0, 9, end * 28),
    ...move(box([16, 8, 16], INK, {}, 2), 0, 105, end * 28),
  ]),
  ...move(lying('ahead', 4, 74, '#D5D2CB'), 0, 117),
  ...move(turn(turn(propeller(2, 108, color), 'x', 90), 'z', sizeOf(form, 9, -8, 14)), 0, 117, 42),
  ...move(
    box([44, 3, 26], '#F4F1EA', { top: print('0.2 克', 4, 12, 40, '#1C1D20') }, 1),
    70,
    0,
    72,
  ),
];

/** Its tube is broken in two, and a new one lies in front. */
export const openArm = ({ color, form }: Make): Thing => {
  // Where the tube is broken, measured across from the middle; less than 0 is left of it.
  const crack = sizeOf(form, -12, -26, 4);
  // The lengths of both pieces add up to 176 wherever the break is. At -12 the left one is 72 long
  // and the right one 104.
  const [left, right] = [crack + 84, 92 - crack];
  // The left piece runs from -84 to the crack. The right piece is built from 0 outwards, so that
  // the turn swings it, with its motor, around the broken end; only then is it moved to 22 beyond
  // the crack. Turned after the move, it would swing around the middle of the picture. Three thin
  // bars stick out of each broken end as torn fibers.
  return [
    ...move(box([40, 36, 42], color, {}, 5), -104, 0, -24),
    ...move(lying('right', 11, left, '#3A3F4A'), -84 + left / 2, 20, -24),
    ...move(
      turn(
        [
          ...move(lying('right', 11, right, '#3A3F4A'), right / 2, 11),
          ...move(motor(26, 34, color), right + 22, 0),
          ...[-6, 0, 6].flatMap((z) =>
            bar([4, 12 + z / 2, z], [-12, 14 - z / 2, z * 1.5], 3, '#B4BAC4'),
          ),
        ],
        'y',
        -16,
      ),
      crack + 22,
      0,
      -26,
    ),
    ...[-6, 0, 6].flatMap((z) =>
      bar([crack - 2, 20 + z / 2, z - 24], [crack + 12, 22 - z / 2, z * 1.4 - 24], 3, '#B4BAC4'),
    ),
    ...move(lying('right', 11, 200, '#4A505A'), 0, 11, 62),
    ...both((side) => move(lying('right', 12.5, 14, color), side * 82, 11, 62)),
  ];
};

/** Its cover is off; one of the gears is worn. */
export const openHook = ({ color, form }: Make): Thing => [
  ...move(scale(buildHook({ ...PLAIN, color, form }), 1.2), -50, 0, -20),
  ...move(turn(box([66, 8, 72], color, { top: dots(4, 28, 4) }, 3), 'y', -14), 44, 0, -26),
  ...move(gear(24, BRASS), 18, 0, 50),
  ...move(gear(24, '#8C7A62'), 80, 0, 42),
  ...move(screws(4), -40, 0, 74),
];

/** One leg is new, the bent one lies in front. */
export const openLandingGear = ({ color, form }: Make): Thing => [
  ...move(buildLandingGear({ ...PLAIN, color, form }), 0, 0, -40),
  ...tube(
    [
      [-100, 6, 76],
      [-20, 6, 70],
      [20, 6, 96],
      [96, 6, 92],
    ],
    11,
    '#8C7A62',
  ),
];

/** With a bed for everything that travels in it. */
export function openCase({ color, form }: Make): Thing {
  const width = [210, 190, 226][form];
  // The art on top of the open case: a lining 8 in from the sides, with dark beds on it. The two
  // beds on the right grow with the case and stop 18 before its edge: for a width of 210 they are
  // 71 wide and run from 16 to 87. Those on the left keep their size.
  const beds = `<path fill="#3A3E47" d="M${8 - width / 2}-54h${width - 16}V54H${8 - width / 2}z"/><g fill="#14161B"><circle cx="-46" r="30"/><path d="M-92-6h92V6h-92zM-52-44h12v88h-12z"/><rect x="16" y="-42" width="${width / 2 - 34}" height="40" rx="8"/><rect x="16" y="10" width="${width / 2 - 34}" height="28" rx="8"/></g>`;
  // The remote in front has a fixed color and takes its form from PLAIN, so it looks the same
  // beside every case.
  return [
    ...move(
      turn(
        box(
          [width, 110, 22],
          color,
          {
            front: `<path fill="#5F636A" d="M${10 - width / 2}-46h${width - 20}v92H${10 - width / 2}z"/>`,
          },
          10,
        ),
        'x',
        -16,
      ),
      0,
      44,
      -76,
    ),
    ...box(
      [width, 52, 120],
      color,
      { top: beds, front: `<path fill="${STEEL}" d="M-62-20h18v20h-18zM44-20h18v20H44z"/>` },
      8,
    ),
    ...move(scale(buildRemote({ ...PLAIN, color: '#D8682B' }), 0.42), 46, 0, 92),
    ...move(turn(box([70, 10, 30], '#5F636A', {}, 3), 'y', 12), -50, 0, 92),
  ];
}
