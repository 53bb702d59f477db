/*
 * Builds the solids of the larger farm gear, from film and seed trays through soil testing and
 * spraying to goods against insects. The builders return flat lists, so parts made of several
 * solids can be spread into one array and still be moved or turned as one. Anything finer than a
 * solid is SVG on a face, centred there with y running down. Turning goes around the origin, so a
 * part is mostly turned first and moved afterwards; the lamp's bars and one leaf of the egg cards
 * are moved first, so that the turn carries them to another place.
 */
import { repeat } from '../../scenes/ground';
import { inkOn, mix } from '../colors';
import { bend, both, dots, INK, lying, type Make, STEEL, sticker, WHITE } from '../parts/details';
import {
  bar,
  box,
  move,
  ring,
  rise,
  rod,
  roundedCorners,
  scale,
  type Thing,
  tube,
  turn,
} from '../parts/solids';
import { print } from '../type-setting';
import type { Point } from '../vectors';
import type { Labelled } from './packs';

/** Its end lies on the floor. */
export const buildFilm = ({ color, label, name }: Labelled): Thing => {
  // The dark hole comes after the cardboard core, or the core would cover it. The largest ring,
  // 40, stays inside the roll's radius of 48.
  const end = `<circle r="40" fill="none" stroke="#0B0D12" stroke-opacity=".16" stroke-width="3"/><circle r="30" fill="none" stroke="#0B0D12" stroke-opacity=".16" stroke-width="3"/><circle r="19" fill="#B98A58"/><circle r="13" fill="#3A2A1C"/>`;
  // A lying roll has its middle at 0, so it is lifted by its radius of 48 to rest on the floor.
  // The loose end is 76 deep around z 60 and thus starts at 22, still beneath the roll.
  return [
    ...move(lying('right', 48, 190, color, end), 0, 48),
    ...move(box([190, 2, 76], mix(color, '#FFFFFF', 0.2), {}, 1), 0, 0, 60),
    ...move(
      turn(
        box(
          [66, 40, 2],
          '#F8F4EC',
          { front: print(name, 0, 20, 58, '#1C1D20') + print(label, 14, 11, 56, '#5F636A') },
          1,
        ),
        'x',
        -20,
      ),
      -20,
      44,
      46,
    ),
  ];
};

/** A pile of them; the upper one is green already. */
export function buildTrays({ color }: Make): Thing {
  // Ten holes to a row: index 23 is column 3 of row 2, at x -33 and y -15. The whole grid stays
  // within the 176 by 100 top it is laid on.
  const holes = repeat(
    60,
    (index) =>
      `<rect x="${(index % 10) * 17 - 84}" y="${Math.floor(index / 10) * 16 - 47}" width="14" height="13" rx="2"/>`,
  );
  // A tray is 12 high with a rim of 5, hence the step of 17. The sheet with the holes lies on the
  // third rim, at 51.
  return [
    ...[0, 1, 2].flatMap((index) => [
      ...move(box([176, 12, 100], '#3A3F47', {}, 2), 0, index * 17),
      ...move(box([186, 5, 108], '#4A505A', {}, 2), 0, index * 17 + 12),
    ]),
    ...move(box([176, 3, 100], '#4A505A', { top: `<g fill="#5B4330">${holes}</g>` }, 1), 0, 51),
    ...Array.from({ length: 24 }, (_, index) => {
      // Three rows of eight: index 10 is column 2 of row 1, at x -33 and z 0.
      const [x, z] = [(index % 8) * 22 - 77, Math.floor(index / 8) * 36 - 36];
      // One tube goes down from a leaf tip to the soil and up again to the other tip. The
      // remainders spread the tips over 76 to 86 and 80 to 92, which looks grown but comes out the
      // same in each drawing, as random numbers would not. Every third seedling, from the first
      // on, is yellower.
      return tube(
        [
          [x - 9, 76 + ((index * 7) % 11), z],
          [x, 53, z],
          [x + 8, 80 + ((index * 5) % 13), z],
        ],
        4.5,
        index % 3 ? color : mix(color, '#E8E08A', 0.35),
      );
    }).flat(),
  ];
}

/** Five places of one field. */
const HOW_TO_DIG = `<path fill="#F1EDE4" d="M-47-61h94v122h-94z"/>${print('一块地取五处', -40, 13, 84, '#1C1D20')}<path fill="#9DB285" d="M-36-28h72v72h-72z"/><g fill="#8F6238" stroke="#F8F4EC" stroke-width="2">${[
  [-22, -14],
  [22, -14],
  [0, 8],
  [-22, 30],
  [22, 30],
]
  .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="6"/>`)
  .join('')}</g>`;

/** Bags for the soil, and the report. */
export function buildSoilKit({ color }: Make): Thing {
  // The number is what tells the three bags apart; the rest is the same, down to the closed fold
  // at 62 on top.
  const bag = (number: number): Thing => [
    ...box(
      [46, 62, 22],
      '#D9BE93',
      {
        front: `<path fill="${color}" d="M-23-16h46v30h-46z"/>${print(String(number), 7, 26, 40)}`,
      },
      3,
    ),
    ...move(box([46, 8, 12], '#C8AB7C', {}, 1), 0, 62),
  ];
  // The bars of the chart all end at y 34, whatever their height, so they stand on the line drawn
  // at 36.
  const report = `<path fill="${color}" d="M-46-60h92v18h-92z"/>${print('土壤报告', -46, 13, 84)}<path fill="#8F6238" d="M-34 34V4h12v30z"/><path fill="#D9A441" d="M-14 34v-48h12v48z"/><path fill="${color}" d="M6 34V14h12v20z"/><path fill="#3F73A6" d="M26 34V-6h12v40z"/><path stroke="#5F636A" stroke-width="2" d="M-38 36h80"/>`;
  // The digging plan is 94 by 122 and leaves a rim of 1 on the back of the sheet.
  const sheet = box([96, 124, 3], '#FBF8F1', { front: report, back: HOW_TO_DIG }, 2);
  // Scaled by 1.35 the sheet is about 167 high and shows well above the bags, which reach 70. The
  // bags stand at -54, 0 and 54, turned by 4, 0 and -4, with the middle one 10 further back. The
  // crumbs of soil lie in front of them.
  return [
    ...move(turn(scale(sheet, 1.35), 'x', -12), 10, 0, -34),
    ...[1, 2, 3].flatMap((number) =>
      move(turn(bag(number), 'y', 8 - number * 4), number * 54 - 108, 0, 26 + (number % 2) * 10),
    ),
    ...[0, 1, 2, 3].flatMap((index) =>
      move(rod(8 + (index % 2) * 4, 9, '#6B4A2E', 0.6), 26 + index * 18, 0, 72 + (index % 2) * 12),
    ),
  ];
}

/** Pressed into the soil with a foot. */
export const buildAuger = ({ color, label }: Make): Thing => [
  ...rod(52, 16, '#6B4A2E', 0.82),
  ...move(rod(42, 6, '#7C5836', 0.8), 0, 16),
  ...move(rod(11, 130, STEEL, 1), 0, 20),
  ...move(
    box(
      [5, 84, 2],
      '#5B4330',
      {
        front: `<path stroke="#F8F4EC" stroke-width="2" d="${repeat(7, (row) => `M-2 ${row * 12 - 36}h4`)}"/>`,
      },
      1,
    ),
    0,
    36,
    11,
  ),
  ...move(box([50, 8, 20], INK, {}, 2), 26, 84),
  ...move(rod(8, 50, STEEL), 0, 150),
  ...move(lying('right', 12, 112, color), 0, 206),
  ...both((side) => move(lying('right', 13, 10, INK), side * 56, 206)),
  ...move(sticker(label, 40), 0, 124, 12),
];

/** To be carried on the back. */
export const buildSprayer = ({ color, label }: Make): Thing => [
  ...rise(roundedCorners(116, 66, 18), 24, INK),
  ...move(
    box(
      [116, 122, 70],
      color,
      {
        front: `<path fill="#FFF" fill-opacity=".7" d="M34-44h12v88H34z"/><path stroke="#3A3F47" stroke-width="2" d="M34-24h8M34-4h8M34 16h8"/>${print(label, 8, 24, 66, inkOn(color), -14)}`,
      },
      16,
    ),
    0,
    22,
  ),
  ...move(rod(27, 16, INK, 0.92), 0, 142),
  ...both((side) =>
    tube(bend([side * 34, 138, -36], [side * 44, 96, -92], [side * 38, 22, -36]), 13, INK),
  ),
  ...tube(bend([58, 14, 0], [128, 0, 10], [104, 66, 46]), 8, INK),
  ...bar([104, 60, 46], [104, 96, 46], 14, INK),
  ...tube(
    [
      [104, 96, 46],
      [104, 196, 40],
      [94, 210, 44],
    ],
    6,
    STEEL,
  ),
  ...move(rod(9, 9, color), 90, 208, 46),
];

/** It stands as if somebody were in it. */
export function buildSuit({ color }: Make): Thing {
  const cloth = mix(color, '#FFFFFF', 0.4);
  const zip =
    '<path stroke="#3F73A6" stroke-width="4" d="M0-44v88"/><path stroke="#0B0D12" stroke-opacity=".16" stroke-width="3" d="M-30 30h60"/>';
  // Neighbouring parts run into each other by 2 so that no gap shows: the legs end at 74 and the
  // trunk begins at 72, the trunk ends at 164 and the hood begins at 162. Changing one height
  // means shifting what stands above it.
  return [
    ...both((side) => [
      ...move(box([30, 12, 44], INK, {}, 4), side * 24, 0, 6),
      ...bar([side * 24, 20, 0], [side * 21, 74, 0], 34, cloth),
    ]),
    ...move(
      box(
        [82, 92, 44],
        cloth,
        {
          front: zip,
          back: '<path stroke="#0B0D12" stroke-opacity=".16" stroke-width="3" d="M-34-26h68M-30 30h60"/>',
        },
        14,
      ),
      0,
      72,
    ),
    ...both((side) => [
      ...tube(
        [
          [side * 44, 148, 0],
          [side * 62, 112, 4],
          [side * 64, 82, 14],
        ],
        25,
        cloth,
      ),
      ...bar([side * 64, 74, 16], [side * 64, 64, 18], 18, '#3F73A6'),
    ]),
    ...move(
      box(
        [50, 50, 42],
        cloth,
        {
          front:
            '<ellipse cy="2" rx="17" ry="19" fill="#3A3F47"/><path fill="#9DBBC7" d="M-14-6h28v10h-28z"/>',
        },
        20,
      ),
      0,
      162,
      2,
    ),
  ];
}

export function buildMask({ color }: Make): Thing {
  // The coloured lid is set 18 ahead of its dark holder before both are turned, so the pair swings
  // out as one piece. Side 1 and -1 give opposite turns of 38 degrees and opposite places.
  const filter = (side: 1 | -1): Thing =>
    move(
      turn(
        [
          ...lying('ahead', 20, 18, INK),
          ...move(
            lying(
              'ahead',
              34,
              22,
              color,
              `<circle r="27" fill="#0B0D12" fill-opacity=".18"/>${dots(8, 18, 3.5, '#F4F1EA')}${dots(1, 0, 4, '#F4F1EA')}`,
            ),
            0,
            0,
            18,
          ),
        ],
        'y',
        side * 38,
      ),
      side * 54,
      44,
      22,
    );
  // Both straps start and end at z -20, behind the face, and are bent by way of a middle point at
  // -120 or -130, which leaves the loop a head would fill.
  return [
    ...tube(bend([-40, 66, -20], [0, 130, -120], [40, 66, -20]), 8, '#5F636A'),
    ...tube(bend([-40, 34, -20], [0, 40, -130], [40, 34, -20]), 8, '#5F636A'),
    ...move(box([86, 84, 34], INK, {}, 30), 0, 6, -8),
    ...move(box([60, 66, 26], '#4A505A', {}, 22), 0, 14, 20),
    ...move(
      lying(
        'ahead',
        17,
        16,
        STEEL,
        `<path stroke="#3A3F47" stroke-width="3" d="M-9-5h18M-9 0h18M-9 5h18"/>`,
      ),
      0,
      34,
      40,
    ),
    ...filter(-1),
    ...filter(1),
  ];
}

/** Their fingers point up. */
export function buildGloves({ color }: Make): Thing {
  const finger = (from: Point, to: Point) => bar(from, to, 15, color);
  // The palm reaches from 72 to 128. The four fingers start at 120 to 124, inside it, so that
  // their roots don't show; the thumb leaves lower down, at 88, sideways and a little ahead. The
  // sleeve below narrows to 0.8 and meets the palm at about 74.
  const glove: Thing = [
    ...rise(roundedCorners(62, 40, 18), 74, mix(color, '#15161A', 0.12), 0.8),
    ...rise(roundedCorners(66, 44, 19), 8, mix(color, '#FFFFFF', 0.4)),
    ...move(box([58, 56, 24], color, {}, 14), 0, 72),
    ...finger([-21, 122, 0], [-27, 162, 0]),
    ...finger([-7, 124, 0], [-9, 176, 0]),
    ...finger([8, 124, 0], [9, 172, 0]),
    ...finger([21, 120, 0], [26, 156, 0]),
    ...finger([26, 88, 4], [50, 118, 10]),
  ];
  // One glove is built and placed twice, with other turns and 34 apart in depth.
  return [...move(turn(glove, 'y', 10), -46, 0, -14), ...move(turn(glove, 'y', -16), 52, 0, 20)];
}

/**
 * The list holds the x places; row and angle follow from the index. The fourth, 34, comes to y -7
 * and is turned by 141 degrees. With eight entries the rows run from -46 to 45, so more of them
 * would need a smaller step than 13.
 */
const BUGS = [-30, 22, -8, 34, -22, 10, 28, -34]
  .map(
    (x, index) =>
      `<g transform="translate(${x} ${index * 13 - 46}) rotate(${index * 47})"><ellipse rx="2.5" ry="4" fill="#3A2A1C"/><path stroke="#3A2A1C" d="M-5-3l10 6M-5 3l10-6"/></g>`,
  )
  .join('');

/** Insects like their colour. */
export function buildBoards(make: Make): Thing {
  // Half the goods' own colour and half yellow, so a board is yellowish whatever colour comes in.
  const color = mix(make.color, '#FFE14A', 0.5);
  const lines =
    '<path stroke="#0B0D12" stroke-opacity=".14" stroke-width="1.5" d="M-48-36h96M-48-12h96M-48 12h96M-48 36h96M-24-60V60M0-60V60M24-60V60"/>';
  // Lines of 96 by 120 grow to 120 by 144 here and stay inside the board of 122 by 150. The lying
  // boards use the same lines unscaled, as their top is 96 by 124.
  const board = `<path fill="${color}" d="M-61-75h122v150h-122z"/><g transform="scale(1.25 1.2)">${lines}${BUGS}</g>`;
  // The pile has boards 3 thick in steps of 4, so a thin gap shows between them. Coloured and pale
  // ones alternate, and the turn goes from 12 down to -3 for an untidy look.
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
  // Seven eggs to a row: index 9 is column 2 of row 1, at x -5 and y -1.4. The dot at y -25 is the
  // hole for the thread.
  const art = `<path fill="#F8F4EC" d="M-20-12h40v32h-40z"/><g fill="#5B4330">${repeat(35, (index) => `<circle cx="${(index % 7) * 5 - 15}" cy="${Math.floor(index / 7) * 5.6 - 7}" r="1.7"/>`)}</g><circle cy="-25" r="4" fill="#5B4330"/>`;
  const card = box([50, 68, 2], color, { front: art, back: art }, 4);
  // The outline begins at its stalk, on the origin. Tilting before the move therefore keeps the
  // stalk in place and lifts the tip.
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
  // The leaf at 36 is turned by 180 after its move and so ends up at -36, pointing left. A card
  // hung at 42 has its hole at 42 + 34 + 25 = 101, and its thread ends at 104, within the hole.
  // The middle thread and card both drop by 16; change the two together, or the card comes off its
  // thread.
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
