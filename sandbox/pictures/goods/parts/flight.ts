/*
 * Builds what makes a machine fly, stand and carry: propellers, motors, their controllers, arms,
 * landing gear and hooks. Small builders for a blade, a propeller and a motor are reused by the
 * larger ones, which stack them by fixed heights. The form of a part picks one of three sizes or
 * arrangements. Parts are laid out around 0 and stand on the floor, so a changed height in one
 * piece must be followed by those above it.
 */
import { print } from '../type-setting';
import type { Point } from '../vectors';
import {
  BRASS,
  bend,
  both,
  dots,
  INK,
  lying,
  type Make,
  plate,
  STEEL,
  sizeOf,
  slots,
} from './details';
import { bar, box, move, type Outline, ring, rise, rod, type Thing, tube, turn } from './solids';

/** Reaches to the right from 0. */
function blade(length: number, color: string, tip: string, label = ''): Thing {
  const outline: Outline = [
    [4, -5],
    [length * 0.3, -15],
    [length * 0.7, -13],
    [length * 0.96, -6],
    [length, 0],
    [length * 0.94, 6],
    [length * 0.3, 10],
    [4, 5],
  ];
  // The tip repeats the end of the outline with the second coordinate mirrored: -6 there is 6
  // here. It stays just inside the edge, so a change to the outline needs one here too.
  const top = `<path fill="${tip}" d="M${length * 0.84} 9L${length * 0.96} 6 ${length} 0 ${length * 0.94}-5 ${length * 0.84}-6.5z"/>${print(label, 5, 10, length * 0.4, '#B4BAC4', length * 0.5)}`;
  // The tilt gives the blade its pitch. It lowers one edge by about 2.3 (15 times the sine of 9
  // degrees), and the lift of 8 keeps that edge off the floor.
  return move(turn(rise(outline, 3, color, 1, top), 'x', 9), 0, 8);
}

export function propeller(blades: number, length: number, color: string, label = ''): Thing {
  const dark = '#3A3F4A';
  // Blades start 8 + 4 = 12 from the middle, hidden in the hub of 15. They are moved out before
  // the turn, so three blades point to 0, 120 and 240 degrees.
  return [
    ...rod(15, 10, INK),
    ...Array.from({ length: blades }, (_, index) =>
      turn(move(blade(length, dark, color, label), 8), 'y', (index * 360) / blades),
    ).flat(),
    ...move(rod(14, 5, color, 0.9, '<circle r="5" fill="#14161B"/>'), 0, 12),
  ];
}

/** Two blades in a clamp, folded or spread. */
function foldingPropeller({ color, label }: Make, isSpread: boolean): Thing {
  const one = move(blade(150, '#3A3F4A', color, label), 4, 0, isSpread ? 0 : 15);
  // Folded blades lie side by side, 30 apart; a spread one starts on the same line and is turned
  // half round later.
  const other = move(blade(150, '#3A3F4A', color, label), 4, 0, isSpread ? 0 : -15);
  return [
    ...one,
    ...(isSpread ? turn(other, 'y', 180) : other),
    ...box([36, 7, 54], INK, {}, 2),
    ...move(box([36, 5, 54], color, { top: dots(4, 15, 4) }, 2), 0, 13),
  ];
}

/** One for each direction. */
export function buildPropeller(make: Make): Thing {
  if (make.form === 1)
    return both((side) => move(foldingPropeller(make, true), side * 14, 0, side * 36));
  const folded = foldingPropeller(make, false);
  if (make.form === 2) return both((side) => move(folded, -75 + side * 12, 0, side * 38));
  // The second one points the other way. Starting from -75 and 75 with blades of 150, both cover
  // nearly the same stretch, in two rows.
  return [...move(folded, -75, 0, -38), ...move(turn(folded, 'y', 180), 75, 0, 38)];
}

export const buildBlades = ({ color, label }: Make): Thing =>
  [0, 1, 2, 3].flatMap((index) =>
    move(blade(210, '#3A3F4A', color, label), -105 + index * 8, 0, index * 36 - 54),
  );

/**
 * The shares 0.18, 0.6, 0.12 and 0.1 add up to 1, so with the base of 8 the motor ends at height +
 * 8. Callers count on this for the shaft and the propeller on top. The brass is narrower and shows
 * as a gap under the bell.
 */
export function motor(radius: number, height: number, color: string): Thing {
  const top = `${dots(6, radius * 0.58, radius * 0.14)}<circle r="${radius * 0.26}" fill="${STEEL}"/>`;
  return [
    ...rod(radius * 0.9, 8, INK),
    ...move(rod(radius * 0.74, height * 0.18, BRASS), 0, 8),
    ...move(rod(radius, height * 0.6, INK), 0, 8 + height * 0.18),
    ...move(rod(radius, height * 0.12, color), 0, 8 + height * 0.78),
    ...move(rod(radius, height * 0.1, INK, 0.86, top), 0, 8 + height * 0.9),
  ];
}

export function buildMotor({ color, label, form }: Make): Thing {
  const [radius, height] = sizeOf(form, [62, 74], [50, 96], [74, 60]);
  // Each wire starts inside the motor, where its end is hidden, and reaches radius + 62. The brass
  // pin of 14 around radius + 70 begins just after that.
  const wire = (z: number, wireColor: string): Thing => [
    ...tube(
      bend([radius * 0.8, 8, z / 2], [radius + 40, 4, z], [radius + 62, 5, z + 18]),
      8,
      wireColor,
    ),
    ...move(lying('right', 4, 14, BRASS), radius + 70, 5, z + 20),
  ];
  // The sign is moved out to the radius before it is turned, so it swings around the motor and
  // stays on its surface.
  return [
    ...motor(radius, height, color),
    ...move(rod(radius * 0.12, 20, STEEL), 0, height + 8),
    ...wire(-16, '#B03A2E'),
    ...wire(2, INK),
    ...wire(20, '#D9A441'),
    ...move(
      turn(
        move(
          box(
            [radius * 0.7, height * 0.3, 2],
            '#F8F4EC',
            { front: print(label, 4, 12, radius * 0.6, '#1C1D20') },
            1,
          ),
          0,
          0,
          radius,
        ),
        'y',
        -12,
      ),
      0,
      height * 0.42,
    ),
  ];
}

export function buildSpeedController({ color, label, form }: Make): Thing {
  // The forms are not in order of size: the first is the middle one.
  const length = [150, 124, 176][form];
  const wire = (z: number, side: 1 | -1, wireColor: string) =>
    tube(
      bend(
        [(side * length) / 2, 16, z],
        [side * (length / 2 + 34), 18, z],
        [side * (length / 2 + 44), 4, z + 16],
      ),
      7,
      wireColor,
    );
  // Lid and fins share the top without touching: at a length of 150 the lid spans -73.5 to -22.5
  // and the fins -16.5 to 70.5.
  return [
    ...box(
      [length, 30, 84],
      INK,
      { front: print(label, 5, 14, length * 0.8), back: plate(label, 40) },
      5,
    ),
    ...move(
      box([length * 0.34, 6, 84], color, { top: print(label, 5, 13, length * 0.3) }, 2),
      -length * 0.32,
      30,
    ),
    ...Array.from({ length: 7 }, (_, index) =>
      move(box([length * 0.58, 16, 5], STEEL, {}, 1), length * 0.18, 30, index * 12.6 - 38),
    ).flat(),
    ...wire(-18, -1, '#B03A2E'),
    ...wire(18, -1, '#14161B'),
    ...wire(-24, 1, '#3F6284'),
    ...wire(0, 1, '#3F6284'),
    ...wire(24, 1, '#3F6284'),
  ];
}

export function buildArm({ color, label, form }: Make): Thing {
  const length = [170, 190, 150][form];
  // The motor stands on the end plate at 22 and is 30 + 8 high, which puts the propeller at 60.
  return [
    ...move(lying('right', 11, length, '#3A3F4A'), 0, 20),
    ...move(lying('right', 13, 12, color), -length * 0.2, 20),
    ...move(
      box(
        [40, 38, 42],
        color,
        { front: dots(4, 12, 3), back: dots(4, 12, 3), top: print(label, 4, 11, 36) },
        5,
      ),
      -length / 2,
      1,
    ),
    ...move(lying('ahead', 8, 50, STEEL), -length / 2 - 18, 20),
    ...move(box([44, 12, 44], INK, {}, 3), length / 2 + 6, 10),
    ...move(motor(24, 30, color), length / 2 + 6, 22),
    ...move(turn(propeller(2, 62, color), 'y', 50), length / 2 + 6, 60),
  ];
}

export function buildLandingGear({ color, label, form }: Make): Thing {
  const height = [104, 86, 120][form];
  // The sleeves of radius 10 touch the floor, while the thinner skid ends 2 above it. The label
  // goes on the outer face, right or left by side. The floats are placed at the same 72, so both
  // must change together.
  const leg = (side: 1 | -1): Thing => [
    ...move(lying('ahead', 7, 170, '#3A3F4A'), side * 72, 9),
    ...both((end) => move(lying('ahead', 10, 34, color), side * 72, 10, end * 62)),
    ...both((end) => bar([side * 72, 12, end * 30], [side * 40, height, end * 24], 11, '#3A3F4A')),
    ...move(
      box([20, 16, 76], INK, { [side > 0 ? 'right' : 'left']: print(label, 4, 11, 66) }, 3),
      side * 40,
      height - 6,
    ),
  ];
  // The bars reach 33 to each side and so end inside the blocks, which begin at 30.
  return [
    ...both(leg),
    ...both((end) => move(lying('right', 6, 66, STEEL), 0, height + 2, end * 24)),
  ];
}

/** It floats instead of standing. */
export const buildFloats = (make: Make): Thing => [
  ...buildLandingGear(make),
  ...both((side) => [
    ...move(lying('ahead', 21, 150, make.color), side * 72, 20),
    ...move(lying('ahead', 21, 16, make.color, '', 0.6), side * 72, 20, 83),
  ]),
];

export function buildHook({ color, label, form }: Make): Thing {
  const width = [58, 72, 50][form];
  // The curve runs clockwise from 100 to -155 degrees around a middle at height 30 and leaves the
  // hook open on the left. Its lowest point is 6, about half the width of the tube, so it just
  // reaches the floor.
  const curve: Point[] = Array.from({ length: 16 }, (_, index) => {
    const angle = ((100 - index * 17) * Math.PI) / 180;
    return [24 * Math.cos(angle), 30 + 24 * Math.sin(angle), 0];
  });
  // The pieces meet from below: the neck covers the top of the stem and ends at 76 under the case,
  // the cap ends at 156, and the ring of 14 around 170 begins there. Only form 1 has a cable.
  return [
    ...tube([[0, 70, 0], ...curve], 13, STEEL),
    ...move(rod(12, 14, '#6B7280'), 0, 62),
    ...move(
      box(
        [width, 74, 42],
        color,
        {
          front: `${print(label, 8, 14, width - 8)}<circle cy="-18" r="7" fill="#7FD08A"/>${slots(2, 30).replace('<path', '<path transform="translate(0 24)"')}`,
          back: plate(label, 44),
        },
        9,
      ),
      0,
      76,
    ),
    ...move(box([width + 4, 10, 46], INK, {}, 3), 0, 146),
    ...move(turn(ring(14, 8, STEEL), 'x', 90), 0, 170),
    ...(form === 1
      ? tube(bend([width / 2, 100, 0], [width / 2 + 50, 80, 10], [width / 2 + 34, 4, 30]), 6, INK)
      : []),
  ];
}
