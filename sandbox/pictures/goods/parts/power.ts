/*
 * Assembles models of power gear, its storage and its packaging from simple solids with SVG
 * drawings on their faces. A builder settles its measures, writes the drawings as strings and
 * spreads the placed parts into one flat Thing. Boxes and rods start centred on 0 and stand on it,
 * so parts are stacked by moving them up by the height of what lies below. A drawing has its
 * origin in the middle of its face and y grows downwards, which on a top face means towards the
 * viewer. No state is kept between calls.
 */
import { print } from '../type-setting';
import type { Point } from '../vectors';
import {
  BOLT,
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
  WHITE,
} from './details';
import { box, move, rod, type Thing, tube, turn } from './solids';

/**
 * The posts are 10 wide and centred 5 in from the ends, so they are flush with the grip: at width
 * 80 they sit at -35 and 35. The grip starts at 18 while the posts reach 20, and this overlap
 * leaves no gap.
 */
const handle = (width: number, color = INK): Thing => [
  ...both((side) => move(box([10, 20, 14], color, {}, 2), side * (width / 2 - 5))),
  ...move(box([width, 9, 16], color, {}, 4), 0, 18),
];

export function buildBattery({ color, label, form }: Make): Thing {
  const [width, height, depth] = sizeOf(form, [124, 124, 84], [98, 156, 78], [156, 98, 92]);
  // The coloured panel ends at y 6 whatever the height, since -height / 2 + 10 plus height * 0.5 -
  // 4 is 6. The label and the lights below it move with the height.
  const front = `<rect x="${8 - width / 2}" y="${-height / 2 + 10}" width="${width - 16}" height="${height * 0.5 - 4}" rx="6" fill="${color}"/>
<g transform="translate(0 ${-height * 0.17})">${BOLT}</g>${print(label, height * 0.27, 17, width - 22)}
<g fill="#7FD08A"><circle cx="-18" cy="${height * 0.38}" r="4"/><circle cx="-6" cy="${height * 0.38}" r="4"/><circle cx="6" cy="${height * 0.38}" r="4"/></g><circle cx="18" cy="${height * 0.38}" r="4" fill="#6B7280"/>`;
  // The lid is 4 wider and deeper than the body and so juts out by 2 on each side. The handle
  // starts on its upper side, at height + 16.
  return [
    ...box(
      [width, height, depth],
      INK,
      { front, back: plate(label), right: slots(6, 44), left: slots(6, 44) },
      10,
    ),
    ...move(box([width + 4, 16, depth + 4], color, {}, 5), 0, height),
    ...move(handle(width * 0.72), 0, height + 16),
  ];
}

export function buildCharger({ color, label, form }: Make): Thing {
  const fan = (x: number) =>
    `<g transform="translate(${x} 0)"><circle r="25" fill="#14161B"/><circle r="17" fill="none" stroke="#6B7280" stroke-width="3"/><circle r="25" fill="none" stroke="#6B7280" stroke-width="3"/><path stroke="#6B7280" stroke-width="3" d="M-25 0h50M0-25v50"/><circle r="6" fill="#6B7280"/></g>`;
  const width = [190, 150, 210][form];
  // The second fan of form 2 sits 58 to the left of the first, which leaves 8 between discs of
  // radius 25. At width 210 they are at 69 and 11, and the display ends at -33.
  const front = `${fan(width / 2 - 36)}${form === 2 ? fan(width / 2 - 94) : ''}<g transform="translate(${38 - width / 2} 0)"><rect x="-24" y="-26" width="58" height="30" rx="4" fill="#CDE6DA"/>${print('98%', -4, 18, 50, '#1C3A2C', 5)}
<circle cx="-16" cy="18" r="6" fill="${color}"/><circle cx="4" cy="18" r="6" fill="#6B7280"/><circle cx="24" cy="18" r="6" fill="#6B7280"/></g>`;
  // The cable ends at z 66, just inside the plug, which is 26 deep around 78 and so begins at 65.
  // Moving one without the other opens a gap.
  const plug = (x: number, wire: string): Thing => [
    ...tube(bend([x, 18, -50], [x + 60, 0, -30], [x + 34, 6, 66]), 8, wire),
    ...move(box([20, 14, 26], '#D9A441', {}, 3), x + 34, 0, 78),
  ];
  // The body is lifted by 6 to rest on its feet, so its top is at 84, where the handle begins. The
  // handle is set back by 28 to keep clear of the label near the front edge.
  return [
    ...move(
      box(
        [width, 78, 120],
        form === 1 ? color : INK,
        {
          front,
          back: plate(label),
          top: `<g transform="translate(0 16)">${print(label, 26, 19, width - 30)}</g>`,
          right: slots(6, 80),
        },
        9,
      ),
      0,
      6,
    ),
    ...both((side) => move(box([20, 6, 100], '#14161B', {}, 2), side * (width / 2 - 24))),
    ...move(box([width + 2, 8, 122], color, {}, 2), 0, 64),
    ...move(turn(handle(110), 'y', 0), 0, 84, -28),
    ...plug(width / 2, '#B03A2E'),
  ];
}

export function buildGenerator({ color, label, form }: Make): Thing {
  // Here x and z are half the width and half the depth of the frame, while y is the full height of
  // its upper pipes.
  const [x, y, z] = [form === 1 ? 108 : 96, 128, 62];
  const pipe = (...line: Point[]) => tube(line, 9, form === 2 ? STEEL : INK);
  const socket =
    '<circle r="9" fill="#ECEAE5"/><path stroke="#1C1D20" stroke-width="2.5" d="M-4-3l2 5M4-3l-2 5"/>';
  const panel = `<g transform="translate(-20 -10)">${socket}</g><g transform="translate(4 -10)">${socket}</g><circle cx="24" cy="-10" r="5" fill="#B03A2E"/>${print(label, 18, 12, 66)}`;
  // The side loops repeat their first point, because a tube joins only the points it is given. The
  // coloured box spans 86 to 120 and its cap ends at 128, level with the upper pipes.
  return [
    ...both((side) => [
      ...pipe(
        [-x, 5, side * z],
        [-x, y, side * z],
        [x, y, side * z],
        [x, 5, side * z],
        [-x, 5, side * z],
      ),
    ]),
    ...both((side) => [
      ...pipe([side * x, y, -z], [side * x, y, z]),
      ...pipe([side * x, 5, -z], [side * x, 5, z]),
    ]),
    ...move(
      box([x * 1.5, 34, 96], color, { front: `<g transform="scale(.6)">${BOLT}</g>` }, 12),
      0,
      86,
    ),
    ...move(rod(11, 8, INK), 34, 120),
    ...move(
      box([78, 74, 78], STEEL, { front: slots(7, 60), left: slots(7, 60), back: slots(7, 60) }, 6),
      -44,
      10,
    ),
    ...move(lying('right', 34, 78, '#6B7280', dots(8, 22, 4)), 38, 46),
    ...move(box([74, 52, 8], INK, { front: panel }, 4), 42, 20, 44),
    ...move(lying('ahead', 9, 30, '#6B7280', '<circle r="6" fill="#14161B"/>'), -66, 30, 50),
  ];
}

export function buildCase({ color, label, form }: Make): Thing {
  const [width, height, depth] = sizeOf(form, [200, 118, 84], [168, 128, 96], [220, 92, 100]);
  const latch = (x: number) =>
    `<rect x="${x - 9}" y="-13" width="18" height="26" rx="3" fill="${color === INK ? STEEL : '#14161B'}"/><path stroke="#6B7280" stroke-width="3" d="M${x - 5} 6h10"/>`;
  // The minus before the second number is text: it separates the coordinates as well as negating,
  // so height / 2 has to stay positive. At 200 by 118 the first rib starts at "-84-59", which is x
  // -84 and y -59.
  const ribs = `<path stroke="#0B0D12" stroke-opacity=".25" stroke-width="7" d="M${-width * 0.42}-${height / 2}v${height}M${width * 0.42}-${height / 2}v${height}"/>`;
  const seam = `<path stroke="#0B0D12" stroke-opacity=".6" stroke-width="3" d="M${-width / 2}-12h${width}"/>`;
  const front = `${ribs}${seam}<g transform="translate(0 -12)">${latch(-width * 0.29)}${latch(width * 0.29)}</g>
<rect x="-34" y="12" width="68" height="24" rx="3" fill="#ECEAE5"/>${print(label, 29, 14, 62, '#1C1D20')}`;
  // The side faces draw the seam again across the depth, at the same -12 as front and back, so it
  // runs around the case at one height.
  return [
    ...box(
      [width, height, depth],
      color,
      {
        front,
        back: ribs + seam + plate(label),
        right: `<path stroke="#0B0D12" stroke-opacity=".6" stroke-width="3" d="M-${depth / 2}-12h${depth}"/>`,
        left: `<path stroke="#0B0D12" stroke-opacity=".6" stroke-width="3" d="M-${depth / 2}-12h${depth}"/>`,
      },
      12,
    ),
    ...move(handle(80, '#14161B'), 0, height),
  ];
}

/** Where batteries spend the winter. */
export function buildCabinet({ color }: Make): Thing {
  // A door reaches from y - 12 to y + 34, so rows 52 apart leave 6 between them. The join matters:
  // an array put straight into a template would bring commas between the tags.
  const doors = [-52, 0, 52]
    .flatMap((y) =>
      [-27, 27].map(
        (x) =>
          `<rect x="${x - 24}" y="${y - 12}" width="48" height="46" rx="3" fill="#0B0D12" fill-opacity=".12"/><circle cx="${x + 15}" cy="${y + 11}" r="3.5" fill="#5F636A"/><circle cx="${x - 15}" cy="${y - 3}" r="3" fill="#4A8B5C"/>`,
      ),
    )
    .join('');
  const front = `<rect x="-51" y="-94" width="102" height="22" rx="3" fill="#2E333D"/>${print('22 ℃', -78, 14, 90, '#9FE0B4')}${doors}`;
  return [
    ...both((side) => move(box([14, 8, 80], INK, {}, 2), side * 44)),
    ...move(box([116, 200, 92], color, { front, right: slots(8, 56) }, 5), 0, 8),
  ];
}

/** What it is sent in. */
export function buildCarton([width, height, depth]: Point, title: string): Thing {
  const tape = `<path fill="#E3CFA9" d="M-${width / 2}-8h${width}v16h-${width}z"/>`;
  // The bars are one thick line cut up by its dashes. The stroke width gives their height, and the
  // pattern adds up to 12, so at width 120 the line of 72 repeats it six times.
  const front = `<path fill="#E3CFA9" d="M-8-${height / 2}H8v${height * 0.22}H-8z"/><rect x="${-width * 0.38}" y="-${height * 0.14}" width="${width * 0.76}" height="${height * 0.44}" rx="2" fill="#F8F4EC"/>${print(title, height * 0.03, 14, width * 0.7, '#1C1D20')}
<path stroke="#1C1D20" stroke-width="${height * 0.12}" stroke-dasharray="2 1 1 2 3 1 1 1" d="M${-width * 0.3} ${height * 0.18}h${width * 0.6}"/>`;
  const side = `<g fill="none" stroke="#8F6238" stroke-width="2.5"><path d="M-20-4l6-8 6 8M-14-12v18M8-4l6-8 6 8M14-12v18M-22 12h44"/></g>`;
  return box(
    [width, height, depth],
    '#C9A374',
    { front, top: tape, right: side, left: side, back: side },
    1.5,
  );
}

/**
 * The radius of 1 matters: half the height is 2, and with the default radius of 5 the outline
 * would cross itself.
 */
export const buildManual = (): Thing =>
  box(
    [54, 4, 74],
    WHITE,
    {
      top: `<path fill="#C9652A" d="M-27-37h54v16h-54z"/>${print('说明书', 2, 12, 50, '#1C1D20')}<path stroke="${BRASS}" stroke-width="2" d="M-14 12h28M-14 19h20"/>`,
    },
    1,
  );
