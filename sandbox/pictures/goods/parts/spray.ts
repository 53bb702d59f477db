/*
 * Assembles models of spraying and spreading gear from rods, boxes, tubes and flat outlines.
 * Upright objects are stacks: a part's lift sums up the heights beneath it, often as a plain
 * number, so changing one height means changing the lifts above it. A piece that occurs repeatedly
 * is built once around 0 and then placed with move and turn, which return new solids and leave the
 * original as it is. Lists of such copies are flattened, because a Thing is a single flat list of
 * solids.
 */
import { print } from '../type-setting';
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
  sticker,
  WHITE,
} from './details';
import { box, move, ring, rise, rod, roundedCorners, type Thing, tube, turn } from './solids';

/** A nipple with ribs, on which a hose is pushed; it points up. */
const nipple = (color: string): Thing => [
  ...rod(8, 22, color),
  ...move(rod(10, 5, color, 0.8), 0, 8),
  ...move(rod(10, 5, color, 0.8), 0, 16),
];

export function buildPump({ color, label, form }: Make): Thing {
  const length = [92, 76, 110][form];
  const cover = `<circle r="28" fill="none" stroke="#0B0D12" stroke-opacity=".3" stroke-width="4"/>${dots(6, 31, 3.5, '#D5D2CB')}${print(label, 4, 13, 46)}`;
  // The two cables start at -22 - length * 0.5, which is -68 for a length of 92 and -77 for 110,
  // while their other ends are fixed. The nipples are lifted by 86, the top of the box they stand
  // on, 10 + 76.
  return [
    ...both((side) => move(box([24, 8, 90], '#14161B', {}, 2), side * 40)),
    ...move(box([130, 5, 60], STEEL, {}, 2), 0, 8),
    ...move(lying('right', 32, length, INK), -22 - length * 0.1, 46),
    ...move(lying('right', 33, 14, color), -24 - length * 0.3, 46),
    ...move(
      box([44, 76, 78], color, { right: cover, front: dots(4, 26, 3.5, '#D5D2CB') }, 8),
      48,
      10,
    ),
    ...both((side) => move(nipple(INK), 48, 86, side * 20)),
    ...tube(bend([-22 - length * 0.5, 50, 0], [-110, 60, 10], [-96, 4, 56]), 7, '#B03A2E'),
    ...tube(bend([-22 - length * 0.5, 42, 8], [-100, 40, 20], [-78, 4, 62]), 7, '#14161B'),
  ];
}

/** A spinning disc breaks the water into drops. */
export function buildNozzle({ color, label, form }: Make): Thing {
  const radius = [42, 36, 48][form];
  // The lifts add up the heights below: 7, 17, 33, 67, 77 and 87, for a total of 92. The coloured
  // band has a radius of 24.5 between parts of 24, so it stands out a little instead of sharing
  // their surface.
  return [
    ...rod(radius, 7, color, 1, dots(16, radius - 8, 2.5)),
    ...move(rod(30, 10, WHITE, 0.7), 0, 7),
    ...move(rod(20, 16, INK), 0, 17),
    ...move(rod(24, 34, INK), 0, 33),
    ...move(rod(24.5, 10, color), 0, 67),
    ...move(rod(24, 10, INK), 0, 77),
    ...move(rod(24, 5, INK, 0.84, print(label, 3, 9, 34)), 0, 87),
    ...move(lying('right', 6, 26, STEEL), 34, 48),
    ...tube(bend([-20, 70, 0], [-66, 80, 10], [-70, 4, 44]), 6, '#14161B'),
  ];
}

export function buildFanNozzles({ color }: Make): Thing {
  // A taper above 1 widens the upper end, here from 9 to 11.7. The dark hole is drawn on the last
  // part, which ends at 40.
  const tip: Thing = [
    ...rod(9, 8, WHITE, 1.3),
    ...move(rod(18, 20, color), 0, 8),
    ...move(rod(13, 12, WHITE, 1, '<circle r="7" fill="#0B0D12"/>'), 0, 28),
  ];
  // Two rows of five: index 7 gives 7 % 5 - 2 = 0, so it stands in the middle, and as it is not
  // below 5 it goes to the front row. Columns 44 apart leave 8 between tips that are 36 wide.
  return Array.from({ length: 10 }, (_, index) =>
    move(tip, ((index % 5) - 2) * 44, 0, index < 5 ? -26 : 26),
  ).flat();
}

/** For water under high pressure. */
export const buildJetNozzle = ({ color, label }: Make): Thing =>
  move(
    [
      ...move(lying('right', 8, 66, STEEL), -70),
      ...move(lying('right', 14, 20, BRASS), -100),
      ...move(lying('right', 26, 64, color), -6),
      ...move(lying('right', 29, 12, INK), 32),
      ...move(
        lying('right', 26, 24, STEEL, `<circle r="12" fill="#0B0D12"/>${dots(3, 15, 3)}`, 0.8),
        50,
      ),
      ...move(sticker(label, 44), -6, -10, 27),
    ],
    0,
    29,
  );

export function buildTank({ color, label, form }: Make): Thing {
  const [width, height, depth] = sizeOf(form, [176, 120, 116], [140, 144, 120], [204, 96, 124]);
  // The label gets the same offset of -width * 0.12 as the lid, which leaves room for the marks on
  // the right. At width 176 these start at about 63 and the long ones run left to 41.
  const marks = `<path stroke="#5F636A" stroke-width="2.500" d="M${width * 0.36}-${height * 0.2}h-22M${width * 0.36} 0h-14M${width * 0.36} ${height * 0.2}h-22"/>${print(label, 12, 28, width * 0.5, '#3A3F47', -width * 0.12)}`;
  // The base widens from 0.72 to 0.936 of the tank's width and ends at 24, while the tank begins
  // at 22. The ring under the lid likewise starts 2 below the tank's top, at height + 20. These
  // overlaps keep the joints closed.
  return [
    ...move(rise(roundedCorners(width * 0.72, depth * 0.72, 18), 14, WHITE, 1.3), 0, 10),
    ...move(
      box(
        [width, height, depth],
        '#F0EEE8',
        {
          front: marks,
          back: plate(label),
          right: '<path fill="#0B0D12" fill-opacity=".1" d="M-30-26h60v40h-60z"/>',
        },
        20,
      ),
      0,
      22,
    ),
    ...move(rod(38, 8, WHITE), -width * 0.12, height + 20),
    ...move(
      rod(
        33,
        16,
        color,
        0.94,
        `<path stroke="#FFF" stroke-opacity=".8" stroke-width="7" stroke-linecap="round" d="M-18 0h36"/>`,
      ),
      -width * 0.12,
      height + 28,
    ),
    ...move(
      lying('ahead', 11, 22, INK, '<circle r="7" fill="#0B0D12"/>'),
      width * 0.32,
      36,
      depth / 2 + 10,
    ),
    ...move(rod(7, 10, INK), width * 0.34, height + 20, -20),
  ];
}

export function buildSpreader({ color, label, form }: Make): Thing {
  // The pairs hold a width and a taper. Their product is the width of the hopper's upper end:
  // 142.6, 128 and 150.8.
  const [width, taper] = sizeOf(form, [92, 1.55], [80, 1.6], [104, 1.45]);
  // The taper acts on the outline alone and not on the drawing, so the drawing multiplies by it
  // itself. With an upper end of 142.6 the dark opening is about 125 wide and leaves a rim of some
  // 8.6 to either side.
  const hopper = rise(
    roundedCorners(width, width * 0.8, 10),
    96,
    color,
    taper,
    `<rect x="${-width * taper * 0.44}" y="${-width * taper * 0.35}" width="${width * taper * 0.88}" height="${width * taper * 0.7}" rx="12" fill="#0B0D12" fill-opacity=".55"/>
<rect x="${-width * taper * 0.36}" y="${-width * taper * 0.27}" width="${width * taper * 0.72}" height="${width * taper * 0.54}" rx="14" fill="#E0C084"/>`,
  );
  // From the ground up the disc ends at 6, the shaft at 26, the housing at 60 and the hopper at
  // 156. The housing is 6 wider than the hopper's foot and juts out by 3 on either side.
  return [
    ...rod(
      62,
      6,
      STEEL,
      1,
      `<path stroke="#6B7280" stroke-width="5" d="M-52 0h104M0-52v104"/>${dots(4, 30, 4)}`,
    ),
    ...move(rod(16, 20, INK), 0, 6),
    ...move(
      box(
        [width + 6, 34, width * 0.8 + 6],
        INK,
        { front: print(label, 6, 16, width - 6), back: plate(label, 50) },
        6,
      ),
      0,
      26,
    ),
    ...move(hopper, 0, 60),
  ];
}

export function buildHose({ color, label, form }: Make): Thing {
  const [radius, width] = sizeOf(form, [74, 13], [66, 18], [80, 10]);
  // The coil aims at a height of 56 in whole layers: widths of 13, 18 and 10 give 4, 3 and 6
  // layers, so the real height is 52, 54 or 60. The clips have to use that height, not 56.
  const count = Math.round(56 / width);
  // A ring's line runs through its middle, so the added 0.5 makes the lowest layer rest on the
  // ground. The inner ring is one width smaller in radius and lies right beside the outer one.
  const coil = Array.from({ length: count }, (_, index) => [
    ...move(ring(radius - width, width, color), 0, width * (index + 0.5)),
    ...move(ring(radius, width, color), 0, width * (index + 0.5)),
  ]).flat();
  const top = count * width;
  // The clips are moved out to the middle between both rings before they are turned, so the turn
  // carries them around the coil; turned first, they would end up in one place. The label also
  // turns after its move and lands between the clips at 280 and 40 degrees.
  return [
    ...coil,
    ...[40, 160, 280].flatMap((angle) =>
      turn(
        move(box([12, top + 4, width * 2 + 5], INK, {}, 2), 0, 0, radius - width / 2),
        'y',
        angle,
      ),
    ),
    ...tube(
      bend([0, width / 2, radius], [70, width / 2, radius + 6], [104, width / 2, radius + 24]),
      width,
      color,
    ),
    ...move(lying('right', width * 0.62, 26, BRASS), 114, width * 0.62, radius + 26),
    ...turn(move(sticker(label, 50), 0, 12, radius + width / 2 + 2), 'y', -22),
  ];
}

export function buildFilter({ color, label }: Make): Thing {
  // A white part of 26 and a grey one of 3 repeat every 29, so four pairs starting at 10 end at
  // 126, where the upper cap sits. Another number of pairs needs another lift for the cap.
  const cartridge: Thing = [
    ...rod(27, 10, color),
    ...[0, 1, 2, 3].flatMap((index) => [
      ...move(rod(25, 26, WHITE), 0, 10 + index * 29),
      ...move(rod(23, 3, '#B9B5AC'), 0, 36 + index * 29),
    ]),
    ...move(rod(27, 10, color, 1, '<circle r="12" fill="#14161B"/>'), 0, 126),
    ...move(sticker(label, 32), 0, 42, 25),
  ];
  // The second cartridge turns on its own axis before it is moved, so only its label looks to the
  // right and its place stays as given.
  return [...move(cartridge, -34, 0, -10), ...move(turn(cartridge, 'y', 30), 36, 0, 18)];
}

export function buildStrainers({ color }: Make): Thing {
  const mesh =
    '<path stroke="#FFF" stroke-opacity=".5" stroke-width="1.5" d="M-14-7h28M-15 0h30M-14 7h28M-7-14v28M0-15v30M7-14v28"/>';
  // The mesh follows the grey circle because later SVG shapes cover earlier ones. The cup widens
  // from 16 to 20 beneath a rim of 25.
  const cup: Thing = [
    ...rod(16, 40, STEEL, 1.25),
    ...move(rod(25, 7, color, 1, `<circle r="17" fill="#5F636A"/>${mesh}`), 0, 40),
  ];
  // The order of the numbers matters: the first three go to the back row and the last two to the
  // front, where -33 and 33 fall midway between the cups behind.
  return [-66, 0, 66, -33, 33].flatMap((x, index) => move(cup, x, 0, index < 3 ? -28 : 30));
}

/** Strains the water of a pond. */
export const buildBucket = ({ color, label }: Make): Thing => [
  ...rod(58, 110, color, 1.14),
  ...move(
    rod(
      69,
      9,
      color,
      1,
      `<circle r="61" fill="#3A3E47"/><path stroke="#A3AAB4" stroke-width="2.5" d="M-56-22h112M-60 0h120M-56 22h112M-22-56v112M0-60v120M22-56v112"/>`,
    ),
    0,
    110,
  ),
  ...tube(bend([-68, 112, 0], [0, 230, 0], [68, 112, 0]), 6, STEEL),
  ...move(lying('ahead', 10, 26, INK, '<circle r="6" fill="#0B0D12"/>'), 0, 22, 68),
  ...move(turn(sticker(label, 46), 'x', 4), 0, 54, 63),
];

/** Throws seeds or fertilizer. */
export const buildDisc = ({ color, label, form }: Make): Thing => [
  ...rod(84, 6, form === 1 ? STEEL : color, 1, dots(8, 70, 4)),
  ...[0, 1, 2, 3, 4, 5].flatMap((index) =>
    turn(move(box([50, 16, 5], form === 1 ? color : WHITE, {}, 1), 50, 6), 'y', index * 60),
  ),
  ...move(rod(22, 20, INK, 0.8, print(label, 3, 9, 30)), 0, 6),
];

export function buildCoupling({ color, label }: Make): Thing {
  const half: Thing = [
    ...rod(24, 20, STEEL),
    ...move(rod(33, 26, color), 0, 20),
    ...move(rod(26, 16, STEEL, 1, '<circle r="18" fill="#14161B"/>'), 0, 46),
  ];
  // The rings in front have radii of 15, 18 and 21 at x -40, 4 and 48. Their lift of 3 is half
  // their width, which lays them on the ground. The label is placed at 25, on the coloured collar
  // that spans 20 to 46.
  return [
    ...move(half, -40, 0, -14),
    ...move(lying('ahead', 24, 44, STEEL, '<circle r="17" fill="#14161B"/>'), 40, 24, -20),
    ...move(lying('ahead', 15, 24, STEEL, '<circle r="10" fill="#14161B"/>'), 40, 24, 14),
    ...[0, 1, 2].flatMap((index) => move(ring(15 + index * 3, 6, color), index * 44 - 40, 3, 66)),
    ...move(turn(sticker(label, 40), 'y', -12), -46, 25, 18),
  ];
}
