/*
 * Builds netting, drip tape, a beehive and shears as flat lists of solids. Heights count up from
 * the floor at 0, and larger z is nearer to the front. Fine marks such as mesh, bees and seams are
 * SVG laid on a face, so they add no solids. Paired parts are made for a side of 1 and of -1.
 */
import { repeat } from '../../scenes/ground';
import { mix } from '../colors';
import { BRASS, both, INK, lying, type Make, STEEL, sticker } from '../parts/details';
import {
  bar,
  box,
  move,
  type Outline,
  ring,
  rise,
  rod,
  type Thing,
  tube,
  turn,
} from '../parts/solids';

const STRAW = '#D9BE93';
const WOOD = '#B98A58';

/** A piece of it between two posts, the rest folded in front. */
export function buildNetting({ color, label }: Make): Thing {
  // Thirteen strokes from -60 to 60 and one thread along the middle. They fit the front of the
  // narrowest folded layer, which is 136 wide and 17 high.
  const mesh = `<path stroke="#0B0D12" stroke-opacity=".22" stroke-width="1.5" d="${repeat(13, (index) => `M${index * 10 - 60}-7v14`)}M-64 0h128"/>`;
  // Posts and threads share z -40, so the net hangs between the posts: uprights run from -90 to 90
  // in steps of 15, cross threads from 23 to 167. The folded layers lie ahead of it, 17 higher and
  // 4 narrower from one to the next.
  return [
    ...both((side) => move(rod(5, 176, WOOD), side * 92, 0, -40)),
    ...Array.from({ length: 13 }, (_, index) =>
      bar([index * 15 - 90, 22, -40], [index * 15 - 90, 168, -40], 2.5, color),
    ).flat(),
    ...Array.from({ length: 10 }, (_, index) =>
      bar([-90, index * 16 + 23, -40], [90, index * 16 + 23, -40], 2.5, color),
    ).flat(),
    ...[0, 1, 2].flatMap((index) =>
      move(
        box([144 - index * 4, 17, 64], mix(color, '#FFFFFF', index * 0.12), { front: mesh }, 8),
        0,
        index * 17,
        26,
      ),
    ),
    ...move(sticker(label, 50), 0, 12, 60),
  ];
}

/** A roll on its edge; its end lies on the floor and drips. */
export const buildDripTape = ({ color, label }: Make): Thing => [
  ...move(
    lying(
      'ahead',
      82,
      40,
      color,
      `<g fill="none" stroke="#FFF" stroke-opacity=".16" stroke-width="2">${repeat(7, (index) => `<circle r="${index * 7 + 34}"/>`)}</g><path fill="none" stroke="#E0AE3A" stroke-width="11" d="M0-80V0L69 40M0 0L-69 40"/><circle r="28" fill="${STRAW}"/><circle r="18" fill="#3A2A1C"/>`,
    ),
    0,
    82,
  ),
  ...move(turn(box([150, 3, 22], color, {}, 1), 'y', -12), 66, 0, 34),
  ...[30, 66, 102].flatMap((x) => move(rod(6, 4, '#6FA8C9'), x, 3, 30 + x * 0.2)),
  ...move(sticker(label, 54), -34, 2, 66),
];

/**
 * Place and angle on the front of the hive, where y runs down. They stay above the dark gap, which
 * begins at 30.
 */
const BEES = [
  [-34, -22, 20],
  [26, -30, -30],
  [38, 6, 10],
  [-8, 12, 60],
  [10, -8, -70],
]
  .map(
    ([x, y, angle]) =>
      `<g transform="translate(${x} ${y}) rotate(${angle})"><ellipse cx="-2" cy="-5" rx="4" ry="5" fill="#FFF" fill-opacity=".8"/><ellipse rx="7" ry="4.5" fill="#E0AE3A"/><path stroke="#3A2A1C" stroke-width="2" d="M-2-4v8M2-4v8"/></g>`,
  )
  .join('');

/** Their way out is the dark gap above the board. */
export const buildHive = ({ color }: Make): Thing => [
  ...both((side) => move(box([16, 26, 96], WOOD, {}, 1), side * 52)),
  ...move(
    box(
      [140, 92, 104],
      mix(color, '#FFFFFF', 0.25),
      {
        front: `<path fill="#3A2A1C" d="M-36 30h72v9h-72z"/><path stroke="#0B0D12" stroke-opacity=".16" stroke-width="2" d="M-70-14h140M-70 16h140"/>${BEES}`,
        right: '<path fill="#0B0D12" fill-opacity=".25" d="M-18-24h36v10h-36z"/>',
        back: '<path stroke="#0B0D12" stroke-opacity=".16" stroke-width="2" d="M-70-14h140M-70 16h140"/>',
      },
      2,
    ),
    0,
    26,
  ),
  ...move(box([92, 4, 24], WOOD, {}, 1), 0, 30, 62),
  ...move(box([152, 14, 116], STEEL, {}, 3), 0, 118),
  ...move(box([46, 14, 30], '#A65A3C', {}, 2), 22, 132),
];

/** Its points look up. */
export function buildShears({ color }: Make): Thing {
  // Drawn flat; rise makes it 4 thick, and the turn by 90 stands it up.
  const blade: Outline = [
    [-9, 0],
    [9, 0],
    [7, 62],
    [-2, 96],
  ];
  // The blades lie 6 apart in depth and are 4 thick, so they pass each other at the pin. The arms
  // end where the grips begin, at 34 to the side and 62 up; move both points together.
  return [
    ...both((side) => [
      ...move(turn(turn(rise(blade, 4, STEEL), 'x', 90), 'z', side * 9), side * 4, 108, side * 3),
      ...bar([side * 4, 112, side * 3], [side * 34, 62, 0], 11, INK),
      ...tube(
        [
          [side * 34, 62, 0],
          [side * 42, 30, 0],
          [side * 40, 4, 0],
        ],
        18,
        color,
      ),
    ]),
    ...move(lying('ahead', 10, 16, BRASS), 0, 112),
    ...move(turn(ring(9, 4, STEEL), 'x', 90), 0, 84),
  ];
}
