/*
 * Builds the packs that farm goods come in, and a set of measuring jugs. For most of them the form
 * picks one of three sizes, and solids and label art are both reckoned from that size. Parts are
 * stacked by adding up the heights below them, often sunk in by 1 or 2 so that no gap shows, so a
 * changed height has to be carried into the parts above. Colours follow the form too, and the
 * label relies on having the goods' colour behind it.
 */
import { repeat } from '../../scenes/ground';
import { inkOn, mix } from '../colors';
import { both, type Make, sizeOf, WHITE } from '../parts/details';
import {
  box,
  isTube,
  mapPoints,
  move,
  rise,
  rod,
  roundedCorners,
  type Thing,
  turn,
} from '../parts/solids';
import { print } from '../type-setting';

/** What stands on its label. */
export interface Labelled extends Make {
  /**
   * Set larger than the figure, and squeezed into the width of the label by print.
   */
  name: string;
  /**
   * An SVG fragment within 20 around 0, without a wrapper of its own.
   */
  emblem: string;
}

/** What nobody reads, on its back. */
const drawSmallPrint = (width: number, height: number) =>
  `<path fill="#E9E6DF" d="M${-width * 0.3}-${height * 0.3}h${width * 0.6}v${height * 0.6}h-${width * 0.6}z"/><path stroke="#5F636A" stroke-width="2" stroke-dasharray="14 3 20 3" d="${repeat(5, (row) => `M${-width * 0.24} ${(height * (row - 2)) / 10}h${width * 0.48}`)}"/>`;

/** Its upright edges are round; stands on 0. */
function body(
  [width, height, depth]: readonly [number, number, number],
  radius: number,
  color: string,
  front = '',
  taper = 1,
): Thing {
  // Tubes, and bodies without a front, pass unchanged. The other solids get two prints, label and
  // small print, in the middle of the front and back; the back one runs towards negative x, or it
  // would read mirrored from behind. The prints are upright at half the full depth, which fits
  // straight walls, so the calls with a taper leave the front empty.
  return rise(roundedCorners(width, depth, radius), height, color, taper).map((solid) =>
    isTube(solid) || !front
      ? solid
      : {
          ...solid,
          prints: [
            { art: front, middle: [0, height / 2, depth / 2], right: [1, 0, 0], down: [0, -1, 0] },
            {
              art: drawSmallPrint(width, height),
              middle: [0, height / 2, -depth / 2],
              right: [-1, 0, 0],
              down: [0, -1, 0],
            },
          ],
        },
  );
}

/** Name, emblem and figure on a ground of their own, one above the other. */
function drawLabel({ name, label, emblem, color }: Labelled, width: number, height: number) {
  // Bounded by both sides, so that neither a wide nor a tall label overflows. For 108 by 90 it is
  // 72: the disc gets a radius of 18.7 and the emblem a scale of 0.78, which brings its 20 to
  // under 16, inside the disc.
  const size = Math.min(width, height * 0.8);
  return `<g transform="translate(0 ${(-height * 0.2).toFixed(1)})"><circle r="${(size * 0.26).toFixed(1)}" fill="#F8F4EC"/><g transform="scale(${(size / 92).toFixed(2)})">${emblem}</g></g>
${print(name, height * 0.27, size * 0.27, width * 0.86, inkOn(color))}${print(label, height * 0.43, size * 0.14, width * 0.8, inkOn(color))}`;
}

/**
 * The cap starts at 6 on a neck 8 high, so it hides the upper end of the neck.
 */
const cap = (radius: number, height: number, color: string): Thing => [
  ...rod(radius * 0.8, 8, WHITE),
  ...move(
    rod(
      radius,
      height,
      color,
      0.96,
      `<circle r="${radius * 0.6}" fill="#0B0D12" fill-opacity=".12"/>`,
    ),
    0,
    6,
  ),
];

export function buildBottle(make: Labelled): Thing {
  const { color, form } = make;
  const [width, height, depth] = sizeOf(form, [86, 92, 54], [70, 104, 66], [102, 84, 56]);
  // Form 1 is dark plastic with a white cap; the others are pale with a cap in the goods' colour.
  const plastic = form === 1 ? mix(color, '#15161A', 0.35) : '#F0EEE8';
  const radius = depth * 0.32;
  // Up to the cap the heights add up: 14 for the foot, then the labelled part, 10 for the band and
  // 26 for the shoulder, which ends at height + 50. The cap starts 2 below that. The labelled part
  // is 1 wider and deeper than the plastic, so its faces don't coincide with those around it.
  return [
    ...body([width, 14, depth], radius, plastic),
    ...move(
      body([width + 1, height, depth + 1], radius, color, drawLabel(make, width - 16, height)),
      0,
      14,
    ),
    ...move(body([width, 10, depth], radius, plastic), 0, 14 + height),
    ...move(body([width, 26, depth], radius, plastic, '', 0.44), 0, 24 + height),
    ...move(cap(17, 22, form === 1 ? WHITE : color), 0, 48 + height),
  ];
}

/** Five litres with a handle. */
export function buildCanister(make: Labelled): Thing {
  const { color, form } = make;
  const [width, height, depth] = sizeOf(form, [124, 132, 84], [112, 146, 88], [136, 122, 84]);
  const plastic = form === 1 ? color : '#F0EEE8';
  // The paper takes 0.84 of the width and 0.8 of the height; the label is reckoned with 0.78 of
  // both and stays on it.
  const paper = `<rect x="${-width * 0.42}" y="${-height * 0.4}" width="${width * 0.84}" height="${height * 0.8}" rx="5" fill="${form === 1 ? mix(color, '#15161A', 0.3) : color}"/>`;
  // The handle's posts start 1 inside the body and end at height + 19, where the grip, which
  // begins at height + 17, takes them in. The handle sits left of the middle to leave room for the
  // cap on the right.
  return [
    ...box(
      [width, height, depth],
      plastic,
      {
        front: paper + drawLabel(make, width * 0.78, height * 0.78),
        back: drawSmallPrint(width, height),
        right: '<path fill="#0B0D12" fill-opacity=".08" d="M-26-40h52v80h-52z"/>',
      },
      13,
    ),
    ...both((side) =>
      move(box([14, 20, 20], plastic, {}, 3), -width * 0.12 + side * 32, height - 1),
    ),
    ...move(box([80, 13, 22], plastic, {}, 5), -width * 0.12, height + 17),
    ...move(cap(16, 18, form === 1 ? WHITE : color), width * 0.34, height - 2),
  ];
}

/** Thinner towards its upper end. */
const pinch = (thing: Thing, height: number, share: number) =>
  mapPoints(
    thing,
    ([x, y, z]) => [x, y, z * (1 + ((share - 1) * y) / height)],
    (direction) => direction,
  );

/** Of foil, it stands by itself. */
export function buildPouch(make: Labelled): Thing {
  const { color, form } = make;
  const [width, height, depth] = sizeOf(form, [112, 142, 50], [98, 150, 46], [126, 132, 54]);
  const shine = `<path fill="#FFF" fill-opacity=".16" d="M${-width * 0.5}-${height * 0.5}h${width * 0.14}v${height}h-${width * 0.14}z"/>`;
  // Its upper edge sags in the middle. At a height of 142 it starts at y 51 and ends at 69, 2
  // short of the lower edge.
  const foot = `<path fill="${mix(color, '#15161A', 0.25)}" d="M${-width / 2} ${height * 0.36}q${width / 2} ${height * 0.1} ${width} 0v${height * 0.14 - 2}h-${width}z"/>`;
  // The front is painted foot, shine, label, so nothing covers the words. Pinching shrinks the
  // depth evenly with height: a pouch 50 deep is 29 deep halfway up and 8 at the top, just enough
  // to carry the sealed strip of 6.
  return [
    ...pinch(
      box(
        [width, height, depth],
        color,
        {
          back: drawSmallPrint(width, height),
          front:
            foot +
            shine +
            `<g transform="translate(0 -4)">${drawLabel(make, width * 0.8, height * 0.7)}</g>`,
        },
        3,
      ),
      height,
      0.16,
    ),
    ...move(
      box(
        [width, 15, 6],
        mix(color, '#FFFFFF', 0.35),
        {
          front: `<path stroke="#0B0D12" stroke-opacity=".25" stroke-width="2" d="M${-width / 2}-3h${width}M${-width / 2} 2h${width}"/>`,
        },
        1,
      ),
      0,
      height,
    ),
  ];
}

/** Woven, as heavy as one can carry; some stand before others that lie. */
export function buildSack(make: Labelled): Thing {
  const { color, form } = make;
  const [width, height, depth] = sizeOf(form, [122, 110, 62], [108, 122, 62], [112, 108, 58]);
  const cloth = form === 1 ? color : '#EFEBE2';
  // The label's ink is chosen for the goods' colour, so that colour has to lie beneath it. Cloth
  // of form 1 has it already; pale cloth needs this panel, wider than the label.
  const panel =
    form === 1
      ? ''
      : `<path fill="${color}" d="M${-width * 0.42}-${height / 2}h${width * 0.84}v${height}h-${width * 0.84}z"/>`;
  const seam = `<path stroke="#B03A2E" stroke-width="2.5" stroke-dasharray="6 4" d="M${-width * 0.45} 0h${width * 0.9}"/>`;
  // The foot starts at 0.92 of the width and widens by 1.12, to about the full width where the
  // body begins. Above, the neck is pinched to a fifth of its depth, and the sewn strip starts 2
  // below its end.
  const standing = [
    ...body([width * 0.92, 18, depth * 0.84], 20, cloth, '', 1.12),
    ...move(
      body([width, height, depth], 22, cloth, panel + drawLabel(make, width * 0.74, height * 0.94)),
      0,
      18,
    ),
    ...move(pinch(body([width, 26, depth], 22, cloth), 26, 0.2), 0, 18 + height),
    ...move(box([width * 0.94, 18, 8], cloth, { front: seam, back: seam }, 1), 0, 42 + height),
  ];
  // Form 2 alone gets the pile behind it.
  if (form !== 2) return standing;
  // The lower half widens from 138 to about 146 and the upper one narrows again, which gives a
  // bulging sack 32 high; the pile below steps by that height.
  const lying = [
    ...rise(roundedCorners(138, 84, 18), 16, mix(color, '#15161A', 0.12), 1.06),
    ...move(rise(roundedCorners(146, 89, 20), 16, color, 0.86), 0, 16),
  ];
  return [
    ...[0, 1, 2].flatMap((row) => move(turn(lying, 'y', row * 4 - 4), 54, row * 32, -86)),
    ...move(standing, -30),
  ];
}

/** A paper bag with a window, and some of what is in it. */
export function buildSeeds(make: Labelled): Thing {
  const { color, emblem, name, label, form } = make;
  const [width, height, depth] = sizeOf(form, [110, 150, 60], [120, 140, 56], [104, 158, 62]);
  const seed = form === 1 ? '#8C5A2B' : '#3B2F2A';
  // The remainders push grains out of line by up to 2, the same way each time. Index 14 is column
  // 4 of row 1 and lands at x -1.6, y -3.
  const grains = repeat(
    40,
    (index) =>
      `<circle cx="${(index % 10) * 5.6 - 26 + (index % 3)}" cy="${Math.floor(index / 10) * 6 - 9 + (index % 2) * 2}" r="3"/>`,
  );
  // The window has to come before the grains, or it would hide them. Their group is moved down by
  // another 14, half the window's height, to its middle.
  const front = `<path fill="${color}" d="M${-width / 2}-${height * 0.2}h${width}v${height * 0.36}h-${width}z"/>${print(name, height * 0.07, 30, width * 0.84, inkOn(color))}
<g transform="translate(0 ${-height * 0.34}) scale(.92)">${emblem}</g><rect x="-33" y="${height * 0.2}" width="66" height="28" rx="13" fill="#D9C9A8"/><g fill="${seed}" transform="translate(0 ${height * 0.2 + 14})">${grains}</g>${print(label, height * 0.47, 11, 80, '#3A3F47')}`;
  // The loose seeds lie on the floor from 14 ahead of the bag on; the remainder of 26 scatters
  // them in depth.
  return [
    ...pinch(
      box([width, height, depth], '#D9BE93', { front, back: drawSmallPrint(width, height) }, 2),
      height,
      0.4,
    ),
    ...move(box([width + 2, 16, 28], '#C8AB7C', {}, 2), 0, height - 2),
    ...[-18, -8, 1, 12, 22, 32, 41].flatMap((x, index) =>
      move(rod(3.6, 4, seed), x + 34, 0, depth / 2 + 14 + ((index * 17) % 26)),
    ),
  ];
}

/** Open, with its sachets looking out. */
export function buildCarton(make: Labelled): Thing {
  const { color, emblem } = make;
  const art = `<g transform="translate(0 -7) scale(.8)">${emblem}</g><path fill="${color}" d="M-21 14h42v14h-42z"/>`;
  const paper = mix(color, '#FFFFFF', 0.78);
  const lying = box([44, 4, 58], paper, { top: art }, 1);
  // The dark sheet on top makes the closed box look open. Sachets stand on it from 94 on, two to a
  // row, and each row is 14 further back and 2 lower than the one before. Two shades take turns,
  // so the rows can be told apart.
  return [
    ...box([136, 92, 74], color, { front: drawLabel(make, 108, 90) }, 2),
    ...move(box([126, 2, 64], '#3A3F47', {}, 1), 0, 92),
    ...[0, 1, 2, 3].flatMap((row) =>
      both((side) =>
        move(
          box([54, 30 - row * 2, 5], row % 2 ? paper : mix(color, '#FFFFFF', 0.6), {}, 1),
          side * 29,
          94,
          20 - row * 14,
        ),
      ),
    ),
    ...move(turn(lying, 'y', 24), 84, 0, 74),
    ...move(turn(lying, 'y', -14), 30, 0, 92),
  ];
}

export const buildJugs = ({ color }: Make): Thing =>
  (
    [
      [44, 104, -58, -16],
      [33, 76, 36, -6],
      [23, 50, 2, 62],
    ] as const
  ).flatMap(([radius, height, x, z]) => {
    // Five lines, long and short in turn, from 0.3 of the height below the middle to 0.3 above. On
    // the jug of 104 they are 15.6 apart.
    const marks = `<path stroke="${color}" stroke-width="2.5" d="${repeat(5, (row) => `M${-radius * 0.3} ${height * (0.3 - row * 0.15)}h${row % 2 ? 10 : 18}`)}"/>`;
    // The wall starts at 0.82 of the radius and widens by 1.22, so the rim has the full radius and
    // the circles on top fit inside it. The plate with the marks is tilted by 5 to follow that
    // slope.
    const jug: Thing = [
      ...rod(
        radius * 0.82,
        height,
        '#DCE7EC',
        1.22,
        `<circle r="${radius * 0.9}" fill="#AFC3CD"/><circle r="${radius * 0.76}" cy="${radius * 0.1}" fill="${mix(color, '#FFFFFF', 0.45)}"/>`,
      ),
      ...move(
        turn(box([radius * 1.1, height * 0.74, 1], '#E8F0F3', { front: marks }, 1), 'x', 5),
        0,
        height * 0.1,
        radius * 0.92,
      ),
      ...[0.25, 0.8].flatMap((share) =>
        move(box([26, 9, 12], color, {}, 2), radius + 8, height * share),
      ),
      ...move(box([9, height * 0.66, 12], color, {}, 3), radius + 24, height * 0.22),
    ];
    return move(jug, x, 0, z);
  });
