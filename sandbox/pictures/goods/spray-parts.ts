/*
 * Builds a sprayer's pump, nozzle, tank, spreader, hose and filter out of simple solids. A draw
 * function takes a `Make`, lets `form` pick proportions or an arrangement, and returns one flat
 * list of moved, turned and joined pieces; no state is kept between calls. Heights are stacked by
 * hand: a piece is lifted by the heights of those below it, so a change to one height must be
 * carried into the lifts above. Labels and marks are SVG strings handed to a solid for one of its
 * sides.
 */
import { mix } from './colors';
import { BRASS, bend, both, dots, INK, lying, type Make, plate, STEEL, WHITE } from './shape';
import { box, move, ring, rise, rod, roundedCorners, type Thing, tube, turn } from './solids';
import { print } from './type-setting';

/** A nipple with ribs, on which a hose is pushed; it points up. */
const nipple = (color: string): Thing => [
  ...rod(8, 22, color),
  ...move(rod(10, 5, color, 0.8), 0, 8),
  ...move(rod(10, 5, color, 0.8), 0, 16),
];

export function drawPump({ color, label, form }: Make): Thing {
  // The two hoses start at -22 - length * 0.5, so -68 for 92 and -77 for 110, while their far ends
  // stay fixed; a much longer body would run past them.
  const length = [92, 76, 110][form];
  const cover = `<circle r="28" fill="none" stroke="#0B0D12" stroke-opacity=".3" stroke-width="4"/>${dots(6, 31, 3.5, '#D5D2CB')}${print(label, 4, 13, 46)}`;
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

export function drawNozzle({ color, label, form }: Make): Thing {
  // The lifts are running sums of the heights: 7, 7 + 10 = 17, then 33, 67, 77 and 87. The bar at
  // the side stands outside this stack.
  const spinning = (): Thing => [
    ...rod(42, 7, color, 1, dots(16, 34, 2.5)),
    ...move(rod(30, 10, WHITE, 0.7), 0, 7),
    ...move(rod(20, 16, INK), 0, 17),
    ...move(rod(24, 34, INK), 0, 33),
    ...move(rod(24.5, 10, color), 0, 67),
    ...move(rod(24, 10, INK), 0, 77),
    ...move(rod(24, 5, INK, 0.84, print(label, 3, 9, 34)), 0, 87),
    ...move(lying('right', 6, 26, STEEL), 34, 48),
  ];
  const tip = (tipColor: string): Thing => [
    ...rod(9, 8, WHITE, 1.3),
    ...move(rod(20, 22, tipColor), 0, 8),
    ...move(rod(15, 14, INK), 0, 30),
    ...move(rod(17, 10, INK, 1, '<circle r="9" fill="#0B0D12"/>'), 0, 44),
    ...move(nipple(STEEL), 0, 54),
  ];
  if (form === 0) return [...move(spinning(), -48, 0, -10), ...move(spinning(), 48, 0, 14)];
  // Four tips in a slanting row: x of -66 gives a z of 11, and 66 gives -11. Those with an odd
  // index get the lighter colour.
  if (form === 1)
    return [-66, -22, 22, 66].flatMap((x, index) =>
      move(tip(index % 2 ? mix(color, '#FFFFFF', 0.4) : color), x, 0, -x / 6),
    );
  return spinning();
}

export function drawTank({ color, label, form }: Make): Thing {
  const [width, height, depth] = (
    [
      [176, 120, 116],
      [140, 144, 120],
      [204, 96, 124],
    ] as const
  )[form];
  // The minus before the height both separates the numbers and makes y negative: 176 by 120 starts
  // with `M63.36-24`. The label shares its x, -width * 0.12, with the neck and cap above.
  const marks = `<path stroke="#5F636A" stroke-width="2.500" d="M${width * 0.36}-${height * 0.2}h-22M${width * 0.36} 0h-14M${width * 0.36} ${height * 0.2}h-22"/>${print(label, 12, 28, width * 0.5, color, -width * 0.12)}`;
  // Neighbours overlap by 2 so that no gap shows: the foot spans 10 to 24 and the body starts at
  // 22; the neck starts at height + 20, though the body ends at height + 22.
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

export function drawSpreader({ color, label, form }: Make): Thing {
  const [width, taper] = (
    [
      [92, 1.55],
      [80, 1.6],
      [104, 1.45],
    ] as const
  )[form];
  // Both rectangles are measured on the widened top, width * taper, and centred by starting at
  // minus half their size. For 92 and 1.55 the top is 142.6 wide and the dark opening 125.5.
  const hopper = rise(
    roundedCorners(width, width * 0.8, 10),
    96,
    color,
    taper,
    `<rect x="${-width * taper * 0.44}" y="${-width * taper * 0.35}" width="${width * taper * 0.88}" height="${width * taper * 0.7}" rx="12" fill="#0B0D12" fill-opacity=".55"/>
<rect x="${-width * taper * 0.36}" y="${-width * taper * 0.27}" width="${width * taper * 0.72}" height="${width * taper * 0.54}" rx="14" fill="#E0C084"/>`,
  );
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

export function drawHose({ color, label, form }: Make): Thing {
  const [radius, width] = (
    [
      [74, 13],
      [66, 18],
      [80, 10],
    ] as const
  )[form];
  // Keeps the coil near 56 high whatever the hose's width: 13 gives 4 layers and 52, 18 gives 3
  // and 54, 10 gives 6 and 60.
  const count = Math.round(56 / width);
  // Two rings lie side by side in a layer. Their middles are half a width up, 6.5, 19.5 and so on
  // for 13, so the lowest layer rests on the ground.
  const coil = Array.from({ length: count }, (_, index) => [
    ...move(ring(radius - width, width, color), 0, width * (index + 0.5)),
    ...move(ring(radius, width, color), 0, width * (index + 0.5)),
  ]).flat();
  const top = count * width;
  // A strap is moved out before it is turned, which carries it round the coil; turned first, all
  // three would be moved to the same spot.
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
    ...turn(
      move(
        box([50, 30, 2], '#F8F4EC', { front: print(label, 5, 15, 46, '#1C1D20') }, 2),
        0,
        12,
        radius + width / 2 + 2,
      ),
      'y',
      -22,
    ),
  ];
}

export function drawFilter({ color, label, form }: Make): Thing {
  const height = [78, 60, 96][form];
  // The bands are 17.6 wide against the rod's 17, or they would vanish inside it. For a height of
  // 78 they sit at 21.6, 37.2 and 52.8, below the cap at 68.4.
  const mesh: Thing = [
    ...rod(20, 6, color),
    ...move(rod(17, height * 0.8, STEEL), 0, 6),
    ...[0.2, 0.4, 0.6].flatMap((part) => move(rod(17.6, 2, '#6B7280'), 0, 6 + height * part)),
    ...move(rod(20, 6, color, 1, '<circle r="12" fill="#14161B"/>'), 0, 6 + height * 0.8),
  ];
  return [
    ...move(
      [
        ...rod(20, 12, color, 1.4),
        ...move(rod(29, height, '#C4D9E0'), 0, 12),
        ...move(rod(36, 14, color), 0, 12 + height),
        ...move(rod(32, 26, INK, 1, print(label, 5, 14, 50)), 0, 26 + height),
        ...both((side) => move(turn(nipple(INK), 'z', side * -90), side * 30, 40 + height)),
      ],
      -34,
    ),
    ...move(mesh, 54, 0, 24),
  ];
}
