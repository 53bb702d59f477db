/*
 * Builds gear to be worn or carried for spraying, as flat lists of parts around a common middle.
 * Pairs come from one recipe with `side` as -1 or 1, which mirrors x and, for the mask's filters,
 * the turn as well. Stacked parts overlap so that no gap opens between them: the sprayer's tank
 * starts at 22 on a foot 24 high, and its cap at 142, just under the tank's top of 144.
 */
import { inkOn, mix } from '../colors';
import { bend, both, dots, INK, lying, type Make, STEEL } from '../parts/details';
import { bar, box, move, rise, rod, roundedCorners, type Thing, tube, turn } from '../parts/solids';
import { print } from '../type-setting';
import type { Point } from '../vectors';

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
  // Pieces overlap by 2 where they meet: the legs reach 74 and the body starts at 72; the body
  // ends at 164 and the hood starts at 162.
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

/**
 * A face piece with a filter on either cheek and two straps behind. `color` shows on the filter
 * discs only; the other parts keep fixed colours.
 */
export function buildMask({ color }: Make): Thing {
  // Neck and disc are turned together round their own origin and only then moved to the cheek.
  // Moving first would swing them round the mask's middle instead.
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
  // Finger roots lie at 120 to 124, inside the palm, which spans 72 to 128; the thumb starts
  // lower, at 88. Roots are 13 to 15 apart for fingers 15 thick, so they touch there and spread
  // towards the tips.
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
  // Both come from one glove, so `turn` and `move` must leave the list they are given as it was.
  return [...move(turn(glove, 'y', 10), -46, 0, -14), ...move(turn(glove, 'y', -16), 52, 0, 20)];
}
