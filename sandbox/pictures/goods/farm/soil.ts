/*
 * Builds models for covering, planting and testing soil, each a flat list of parts that starts at
 * floor height 0. Words and charts are SVG strings laid on the faces of boxes. Where upright parts
 * join, one is sunk a little into the next: the auger's shaft starts at 20 in soil that reaches
 * 22, and its neck ends at 200, inside a grip of radius 12 around 206.
 */
import { repeat } from '../../scenes/ground';
import { mix } from '../colors';
import { both, INK, lying, type Make, STEEL, sticker } from '../parts/details';
import { box, move, rod, scale, type Thing, tube, turn } from '../parts/solids';
import { print } from '../type-setting';
import type { Labelled } from './packs';

/** Its end lies on the floor. */
export const buildFilm = ({ color, label, name }: Labelled): Thing => {
  const end = `<circle r="40" fill="none" stroke="#0B0D12" stroke-opacity=".16" stroke-width="3"/><circle r="30" fill="none" stroke="#0B0D12" stroke-opacity=".16" stroke-width="3"/><circle r="19" fill="#B98A58"/><circle r="13" fill="#3A2A1C"/>`;
  // The roll has radius 48 and is lifted by 48, so it just touches the floor. The loose sheet in
  // front is as wide as the roll, 190.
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
  // 10 columns and 6 rows, counted from the top left: index 23 is column 3, row 2, so x -33, y
  // -15.
  const holes = repeat(
    60,
    (index) =>
      `<rect x="${(index % 10) * 17 - 84}" y="${Math.floor(index / 10) * 16 - 47}" width="14" height="13" rx="2"/>`,
  );
  // A tray is 12 high plus a rim of 5, hence the step of 17; three of them end at 51, where the
  // soil starts.
  return [
    ...[0, 1, 2].flatMap((index) => [
      ...move(box([176, 12, 100], '#3A3F47', {}, 2), 0, index * 17),
      ...move(box([186, 5, 108], '#4A505A', {}, 2), 0, index * 17 + 12),
    ]),
    ...move(box([176, 3, 100], '#4A505A', { top: `<g fill="#5B4330">${holes}</g>` }, 1), 0, 51),
    ...Array.from({ length: 24 }, (_, index) => {
      const [x, z] = [(index % 8) * 22 - 77, Math.floor(index / 8) * 36 - 36];
      // Two leaves are one bent tube: tip, foot, tip. The foot at 53 sits inside the soil, which
      // reaches 54. The remainders vary the tips without chance, from 76 to 86 on one side and
      // from 80 to 92 on the other.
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
  // The four bars share the base line y 34, so their height is the way up from it: the second runs
  // 48, from 34 to -14.
  const report = `<path fill="${color}" d="M-46-60h92v18h-92z"/>${print('土壤报告', -46, 13, 84)}<path fill="#8F6238" d="M-34 34V4h12v30z"/><path fill="#D9A441" d="M-14 34v-48h12v48z"/><path fill="${color}" d="M6 34V14h12v20z"/><path fill="#3F73A6" d="M26 34V-6h12v40z"/><path stroke="#5F636A" stroke-width="2" d="M-38 36h80"/>`;
  const sheet = box([96, 124, 3], '#FBF8F1', { front: report, back: HOW_TO_DIG }, 2);
  // Bags are 46 wide and 54 apart, which leaves 8 between them; the middle one stands 10 further
  // back, as 2 % 2 is 0.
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
