/*
 * Builds goods for the upkeep and carrying of machines, each from a color and mostly a printed
 * label. A builder puts boxes, rods, rings and tubes into one flat list of solids, with x to the
 * right, y up and z ahead. Solids are made at 0 and then moved or turned into place, so the order
 * of these steps matters.
 */
import { repeat } from '../../scenes/ground';
import { print } from '../type-setting';
import { BRASS, bend, both, dots, INK, lying, type Make, STEEL, sticker, WHITE } from './details';
import { box, move, ring, rod, type Thing, tube, turn } from './solids';

/**
 * The nine dots reach from 11.5 to 17.5 (14.5 give or take 3), so they stay within the dark ring
 * between the circles of 10 and 19. Later circles cover earlier ones, so their order counts.
 */
export const BEARING = rod(
  24,
  13,
  STEEL,
  1,
  `<circle r="19" fill="#5F636A"/>${dots(9, 14.5, 3, '#E9E6DF')}<circle r="10" fill="#A3AAB4"/><circle r="7" fill="#14161B"/>`,
);

export function buildBearings({ color, label }: Make): Thing {
  return [
    ...Array.from({ length: 8 }, (_, index) =>
      move(BEARING, ((index % 4) - 1.5) * 54, 0, index < 4 ? -30 : 26),
    ).flat(),
    ...move(lying('right', 14, 90, WHITE), -30, 14, 76),
    ...move(lying('right', 8, 20, color), 24, 14, 76),
    ...move(box([50, 14, 1], color, { front: print(label, 4, 10, 46, '#1C1D20') }, 1), -30, 7, 90),
  ];
}

/** Keeps a machine clean and free of mice over the winter. */
export function buildCoverKit({ color, label }: Make): Thing {
  const bag = box([38, 5, 50], WHITE, { top: print('干燥剂', 3, 11, 32, '#3F73A6') }, 1);
  // The band is 99 deep and ends at 50, while the covers are 96 deep and end at 32 + 15 = 47, so
  // it stands out around them.
  return [
    ...[0, 16, 32].flatMap((height) =>
      move(box([150 - height / 4, 15, 96], color, {}, 7), 0, height, -20),
    ),
    ...move(box([30, 50, 99], '#C9652A', { front: print(label, 4, 10, 28) }, 3), 0, 0, -20),
    ...[0, 1, 2].flatMap((index) => move(turn(bag, 'y', index * 12 - 10), index * 46 - 76, 0, 74)),
    ...[0, 1, 2, 3].flatMap((index) =>
      move(rod(8, 14, '#C9652A', 0.8), 72 + (index % 2) * 22, 0, 50 + Math.floor(index / 2) * 24),
    ),
  ];
}

/** To walk up a hill with a machine on the back. */
export const buildCarrier = ({ color, label }: Make): Thing => [
  ...both((side) =>
    tube(
      [
        [side * 44, 6, 40],
        [side * 44, 6, 0],
        [side * 44, 190, -14],
      ],
      10,
      STEEL,
    ),
  ),
  ...[60, 120, 180].flatMap((height) =>
    move(lying('right', 4, 88, STEEL), 0, height, -height / 14),
  ),
  ...move(box([96, 6, 46], INK, {}, 2), 0, 8, 22),
  ...move(box([84, 92, 14], color, { back: print(label, 6, 18, 70) }, 12), 0, 74, 4),
  ...both((side) =>
    tube(bend([side * 30, 172, 0], [side * 42, 130, 84], [side * 36, 44, 12]), 15, INK),
  ),
  ...move(box([104, 20, 12], color, {}, 6), 0, 36, 10),
];

export function buildSling({ color, label }: Make): Thing {
  // The brass sleeve sits 24 nearer the middle than its ring: for x = 62 it lies from 27 to 49,
  // which hides the end of the cord at 40.
  const eye = (x: number): Thing => [
    ...move(turn(ring(13, 7, STEEL), 'x', 90), x, 17, 96),
    ...move(lying('right', 8, 22, BRASS), x + (x > 0 ? -24 : 24), 12, 94),
  ];
  // The straps are moved out to 62, midway between the rings of 56 and 68, before the turn carries
  // them round. Turned first, they would all land at the front.
  return [
    ...[0, 1, 2, 3].flatMap((index) => [
      ...move(ring(56, 9, index % 2 ? color : WHITE), 0, 5 + index * 9),
      ...move(ring(68, 9, index % 2 ? WHITE : color), 0, 5 + index * 9),
    ]),
    ...[30, 150, 270].flatMap((angle) =>
      turn(move(box([12, 42, 28], INK, {}, 2), 0, 0, 62), 'y', angle),
    ),
    ...tube(bend([-66, 6, 20], [-70, 6, 80], [-40, 10, 94]), 9, color),
    ...tube(bend([66, 6, 20], [70, 6, 80], [40, 10, 94]), 9, color),
    ...eye(-62),
    ...eye(62),
    ...turn(move(sticker(label, 44), 0, 8, 74), 'y', -6),
  ];
}

/** Filled, as it hangs below a machine. */
export function buildNet({ color }: Make): Thing {
  const mesh = `<path stroke="${color}" stroke-width="4" d="${repeat(9, (index) => `M${index * 22 - 88}-88v176M-88 ${index * 22 - 88}h176`)}"/>`;
  const fruit = `<g fill="#E0B84A" stroke="#B98A2E" stroke-width="2">${repeat(12, (index) => `<circle cx="${(index % 4) * 16 - 24}" cy="${Math.floor(index / 4) * 20 - 20}" r="9"/>`)}</g>`;
  const slats = '<path stroke="#8F6238" stroke-width="4" d="M-40-9h80M-40 8h80"/>';
  const crate = box(
    [76, 48, 66],
    '#C9A374',
    { front: slats, right: slats, left: slats, top: fruit },
    1,
  );
  // The cords meet at 150, the lower edge of a ring of 12 around 162. They bend at 60, above the
  // crates, which end at 50.
  return [
    ...box([180, 2, 180], '#EFEBE4', { top: mesh }, 0.5),
    ...both((side) => move(crate, side * 42, 2)),
    ...both((x) =>
      both((z) =>
        tube(
          [
            [x * 88, 4, z * 88],
            [x * 66, 60, z * 52],
            [0, 150, 0],
          ],
          6,
          color,
        ),
      ),
    ),
    ...move(turn(ring(12, 7, STEEL), 'x', 90), 0, 162),
  ];
}
