/*
 * Builds the scenes in which a whole copter is worked on or handed over, each as one flat list of
 * solids, where y is the height above the table and larger z is nearer the viewer. The make's
 * colour paints the machine, and its form, 0 to 2, turns it or varies what lies around it. Groups
 * are scaled and turned about the origin first and moved into place last. The checklist is shared
 * by two scenes and exported for use outside them.
 */
import { buildCopter } from '../courses/copter';
import { clipboard } from '../courses/lessons';
import { BEARING } from '../parts/care';
import { bend, INK, lying, type Make, STEEL, sizeOf, WHITE } from '../parts/details';
import { motor, propeller } from '../parts/flight';
import { buildRemote } from '../parts/signal';
import {
  bar,
  box,
  move,
  rise,
  rod,
  roundedCorners,
  scale,
  type Thing,
  tube,
  turn,
} from '../parts/solids';
import { board } from './pieces';

const ROWS = [0, 1, 2, 3, 4, 5];

/** What was looked at, each with its tick. */
export const checklist = (color: string): Thing =>
  clipboard(
    ROWS.map(
      (row) =>
        `<path fill="none" stroke="#4A8B5C" stroke-width="5" d="M-38 ${row * 18 - 46}l5 5 9-11"/><path stroke="#8C949F" stroke-width="4" d="M-14 ${row * 18 - 46}h${row % 2 ? 50 : 40}"/>`,
    ).join(''),
    color,
  );

/** It reads what a machine remembers. */
function laptop(color: string): Thing {
  const graph = `<path fill="#14232F" d="M-48-32H48V32H-48z"/><path fill="none" stroke="#7FD08A" stroke-width="3" d="M-44 14l14-20 12 12 14-26 14 22 12-8 20 4"/><path fill="none" stroke="${color}" stroke-width="3" d="M-44 24l22-6 20 4 24-10 22 4"/>`;
  // One thick line cut by dashes: 7 drawn and 2 left out make ten keys over the length of 90.
  const keys = '<path stroke="#3A3E47" stroke-width="26" stroke-dasharray="7 2" d="M-44-12h90"/>';
  // The screen is tilted about its lower edge while still at the origin, then lifted 5 onto the
  // base and set at its back. openMachine shows the laptop for form 0 and adds its cable on that
  // same form, so the two choices belong together.
  return [
    ...box([104, 5, 66], STEEL, { top: keys }, 2),
    ...move(turn(box([104, 70, 5], INK, { front: graph }, 3), 'x', -14), 0, 5, -34),
  ];
}

/** New blades and a motor. */
const spares = (color: string): Thing => [
  ...move(motor(24, 32, color), -32),
  ...move(turn(propeller(2, 62, color), 'y', 24), 36, 0, 14),
  ...move(BEARING, -20, 0, 44),
];

/** Its hood is off, and beside it lies what the repair begins or ends with. */
export const openMachine = ({ color, form }: Make): Thing => [
  ...move(turn(scale(buildCopter(color), 1.35), 'y', form * 16), -10, 0, -30),
  ...move(turn(board(48, 58), 'y', form * 16), -10, 69, -30),
  ...move(sizeOf(form, laptop(color), scale(checklist(color), 0.62), spares(color)), 72, 0, 98),
  ...(form === 0 ? tube(bend([-6, 74, 0], [0, 70, 60], [26, 4, 96]), 5, '#3F6284') : []),
  ...move(turn(rise(roundedCorners(56, 66, 14), 16, color, 0.86), 'y', 20), -74, 0, 92),
];

/** One arm has come off, and its new one lies ready. */
export function openCrash({ color, form }: Make): Thing {
  const arm = (paint: string): Thing => [
    ...move(lying('right', 6, 92, paint), 0, 9),
    ...move(motor(14, 18, color), 50, 0),
  ];
  // The lean comes before the turn, so it goes round with the machine: forms 0, 1 and 2 turn it by
  // 0, 90 and 180 degrees, each tipped towards another side.
  return [
    ...move(turn(turn(scale(buildCopter(color, 3), 1.35), 'z', -5), 'y', form * 90), -16, 4, -34),
    ...move(turn(arm('#8C7A62'), 'y', 28), -66, 0, 96),
    ...bar([-108, 6, 116], [-120, 10, 128], 3, '#4A505A'),
    ...bar([-110, 6, 120], [-128, 4, 122], 3, '#4A505A'),
    ...move(
      turn([...arm('#4A505A'), ...move(propeller(2, 40, color), 50, 26)], 'y', -8),
      52,
      0,
      92,
    ),
  ];
}

/** Stands in a tray, between a bucket and a brush. */
export function openCleaning({ color, form }: Make): Thing {
  // Remainders scatter the foam without chance, so the same form gives the same picture each time.
  // Index 3 with form 0 has a radius of 9 + 7 = 16 at x 46 and z 55. The height of 8 is the tray's
  // thickness.
  const foam = Array.from({ length: 14 }, (_, index) =>
    move(
      rod(9 + ((index * 5 + form) % 8), 5, '#FFFFFF', 0.8),
      ((index * 47) % 190) - 95,
      8,
      ((index * 31) % 60) + 22,
    ),
  ).flat();
  // The bucket widens by 1.2, from 26 to 31.2 at the rim, so its handle ends at -31 and 31.
  return [
    ...move(box([250, 8, 200], '#7FA3B5', {}, 2), 0, 0, -10),
    ...move(scale(buildCopter(color), 1.2), 0, 8, -30),
    ...foam,
    ...move(
      [
        ...rod(
          26,
          48,
          '#3F73A6',
          1.2,
          '<circle r="27" fill="#DCE9EF"/><g fill="#FFF"><circle cx="-8" cy="-6" r="9"/><circle cx="8" cy="4" r="11"/></g>',
        ),
        ...tube(bend([-31, 46, 0], [0, 96, 0], [31, 46, 0]), 4, STEEL),
      ],
      100,
      0,
      118,
    ),
    ...move(
      turn(
        [...lying('right', 6, 70, '#B98A58'), ...move(box([40, 16, 20], WHITE, {}, 3), 50, -8)],
        'y',
        14,
      ),
      -50,
      8,
      122,
    ),
  ];
}

/** Ready to be flown by whoever waits for their own. */
export const readyLoan = ({ color, form }: Make): Thing => [
  ...move(turn(scale(buildCopter(color), 1.3), 'y', form * 12), -10, 0, -34),
  ...move(scale(buildRemote({ color, label: '', form: 0 }), 0.5), -56, 0, 92),
  ...move(scale(checklist(color), 0.6), 62, 0, 92),
];
