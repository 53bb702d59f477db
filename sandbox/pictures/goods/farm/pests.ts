/*
 * Builds solid models of goods that deal with insects, each as one flat list of parts. Parts are
 * turned before they are moved, because a later turn swings them round the middle; the lamp's four
 * guard rods use just that. Upright parts stack by fixed heights: the trap's body, 78 high,
 * carries the next piece at 78, and that one, 10 high, the next at 88. A change to one height must
 * therefore be carried on to the pieces above it.
 */
import { repeat } from '../../scenes/ground';
import { mix } from '../colors';
import { bend, both, INK, type Make, STEEL, WHITE } from '../parts/details';
import { bar, box, move, ring, rise, rod, type Thing, tube, turn } from '../parts/solids';

/**
 * The list gives x, and the place in it gives y and angle: index 2 lies at x -8, y 2 * 13 - 46 =
 * -20, turned by 94 degrees.
 */
const BUGS = [-30, 22, -8, 34, -22, 10, 28, -34]
  .map(
    (x, index) =>
      `<g transform="translate(${x} ${index * 13 - 46}) rotate(${index * 47})"><ellipse rx="2.5" ry="4" fill="#3A2A1C"/><path stroke="#3A2A1C" d="M-5-3l10 6M-5 3l10-6"/></g>`,
  )
  .join('');

/** Insects like their colour. */
export function buildBoards(make: Make): Thing {
  const color = mix(make.color, '#FFE14A', 0.5);
  const lines =
    '<path stroke="#0B0D12" stroke-opacity=".14" stroke-width="1.5" d="M-48-36h96M-48-12h96M-48 12h96M-48 36h96M-24-60V60M0-60V60M24-60V60"/>';
  // The shared lines span 96 by 120; the scale makes them 120 by 144, just inside this board of
  // 122 by 150.
  const board = `<path fill="${color}" d="M-61-75h122v150h-122z"/><g transform="scale(1.25 1.2)">${lines}${BUGS}</g>`;
  // Sheets in the pile are 3 thick but 4 apart, which leaves a gap of 1 between them.
  return [
    ...move(rod(4, 214, '#B98A58'), -20, 0, -6),
    ...move(turn(box([122, 150, 2], color, { front: board, back: board }, 1), 'y', 6), -20, 50),
    ...[0, 1, 2, 3, 4, 5].flatMap((index) =>
      move(
        turn(
          box([96, 3, 124], index % 2 ? '#F8F4EC' : color, { top: lines }, 1),
          'y',
          12 - index * 3,
        ),
        70,
        index * 4,
        60,
      ),
    ),
  ];
}

/** Moths find the way in, and none out. */
export const buildTrap = ({ color }: Make): Thing => [
  ...rod(38, 78, '#E6E9E2', 1.12),
  ...move(
    box(
      [58, 40, 1],
      '#D5DACF',
      {
        front: [-16, 2, 17]
          .map(
            (x, index) =>
              `<path transform="translate(${x} ${index % 2 ? 6 : -4}) rotate(${index * 30})" fill="#8F6238" d="M0 0l-9-6v10zM0 0l9-6v10z"/>`,
          )
          .join(''),
      },
      8,
    ),
    0,
    14,
    42,
  ),
  ...move(rod(46, 10, color), 0, 78),
  ...move(rod(30, 26, '#E0AE3A', 1.5), 0, 88),
  ...both((side) => move(rod(4, 24, color), side * 38, 112)),
  ...move(rod(60, 10, color), 0, 134),
  ...move(rod(60, 20, color, 0.5), 0, 144),
  ...move(rod(14, 8, INK), 0, 164),
  ...move(turn(ring(12, 5, STEEL), 'x', 90), 0, 184),
];

/** The eggs stick to small cards, which hang in the leaves. */
export function buildEggCards({ color }: Make): Thing {
  // Eggs fill 7 columns and 5 rows: index 9 is column 2, row 1, so x -5, y -1.4.
  const art = `<path fill="#F8F4EC" d="M-20-12h40v32h-40z"/><g fill="#5B4330">${repeat(35, (index) => `<circle cx="${(index % 7) * 5 - 15}" cy="${Math.floor(index / 7) * 5.6 - 7}" r="1.7"/>`)}</g><circle cy="-25" r="4" fill="#5B4330"/>`;
  const card = box([50, 68, 2], color, { front: art, back: art }, 4);
  // Turned while its stalk is at zero, so that it pivots there, and moved to the twig afterwards.
  const leaf = (x: number, side: 1 | -1): Thing =>
    move(
      turn(
        rise(
          [
            [0, 0],
            [14, -11],
            [34, -12],
            [54, 0],
            [34, 12],
            [14, 11],
          ],
          2,
          '#5E9A52',
        ),
        'z',
        side * 24,
      ),
      x,
      158,
      0,
    );
  // Thread and card of the middle one both drop by 16, so the thread still ends below the card's
  // top edge: 104 under 42 + 68 = 110, and 88 under 94.
  return [
    ...tube(bend([-96, 0, -10], [-118, 120, -10], [-84, 144, -6]), 13, '#8F6238'),
    ...tube(bend([-104, 136, -6], [0, 176, 0], [104, 146, -6]), 9, '#8F6238'),
    ...leaf(-46, 1),
    ...turn(leaf(36, 1), 'y', 180),
    ...leaf(52, 1),
    ...[-68, 0, 68].flatMap((x, index) => [
      ...bar([x, 154 - Math.abs(x) / 16, 0], [x, 104 - (index % 2) * 16, 4], 2.5, WHITE),
      ...move(turn(card, 'y', index * 14 - 14), x, 42 - (index % 2) * 16, 4),
    ]),
  ];
}

/** Its panel feeds it through the night. */
export const buildLamp = ({ color }: Make): Thing => [
  ...rod(30, 6, INK),
  ...move(rod(6, 96, STEEL), 0, 6),
  ...move(rod(30, 14, color, 1.4), 0, 92),
  ...move(rod(15, 66, '#B9A5F2'), 0, 106),
  ...[45, 135, 225, 315].flatMap((angle) => turn(move(rod(2.5, 66, INK), 36, 106), 'y', angle)),
  ...move(rod(44, 9, color, 0.8), 0, 172),
  ...move(rod(6, 20, STEEL), 0, 181),
  ...move(
    turn(
      box(
        [116, 5, 76],
        '#2E4460',
        {
          top: `<path stroke="#9DB4CC" stroke-width="1.5" d="M-58-19h116M-58 0h116M-58 19h116M-29-38v76M0-38v76M29-38v76"/>`,
        },
        1,
      ),
      'x',
      24,
    ),
    0,
    186,
  ),
];
