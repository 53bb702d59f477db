/*
 * Lays out single parts taken apart on a table: the opened body, what came out of it and often a
 * worn piece beside a new one. Each exported builder turns a make into one flat list of solids,
 * joined from smaller groups that are turned about the origin first and then moved into place. The
 * form picks a size or a small variation; it indexes arrays of three, so it must be 0, 1 or 2.
 * Screws, lids, boards and gears come from shared helpers, and some builders start from a finished
 * part drawn whole.
 */
import { repeat } from '../../scenes/ground';
import { BEARING } from '../parts/care';
import {
  BRASS,
  bend,
  both,
  dots,
  INK,
  lying,
  type Make,
  STEEL,
  sizeOf,
  slots,
  WHITE,
} from '../parts/details';
import { buildHook, buildLandingGear, propeller } from '../parts/flight';
import { buildBattery, buildGenerator } from '../parts/power';
import { buildRemote } from '../parts/signal';
import { bar, box, move, ring, rod, scale, type Thing, tube, turn } from '../parts/solids';
import { buildHose, buildJetNozzle, buildTank } from '../parts/spray';
import { print } from '../type-setting';

/**
 * Made once and shared by each call of screws, so nothing may change it in place.
 */
const SCREW: Thing = rod(
  5,
  5,
  STEEL,
  1,
  '<path stroke="#3A3E47" stroke-width="1.5" d="M-3 0h6M0-3v6"/>',
);
/**
 * Three to a row, with odd ones pushed 4 forward so that they look loosely dropped. The first lies
 * at the origin, so a caller's move places that corner and not the middle. For a count of 4, x and
 * z are 0 0, 15 4, 30 0 and 0 18; a count of 0 gives an empty list.
 */
const screws = (count: number): Thing =>
  Array.from({ length: count }, (_, index) =>
    move(SCREW, (index % 3) * 15, 0, Math.floor(index / 3) * 14 + (index % 2) * 4),
  ).flat();

/**
 * Spread first, so that the colour and form written after it win; spread last, it would set the
 * form back to 0. That 0 stays where a caller names no form, as openCase does for its remote.
 */
const PLAIN = { label: '', form: 0 } as const;

/** A lid that leans backwards behind what it covered. */
const lid = (width: number, height: number, color: string, art = ''): Thing =>
  turn(box([width, height, 7], color, { front: art }, 6), 'x', -20);

/** With chips and lines, as wide and deep as what it lies in. */
export const board = (width: number, depth: number): Thing => {
  // Nearly all measures are shares of the board, so one drawing serves each size. The first
  // stretch of a trace is 0.2, 0.32 or 0.44 of the width in turn. The four dots go by the shorter
  // side, which keeps them on a narrow board: 74 by 44 puts them about 18.5 from the middle.
  const lines = `<path fill="none" stroke="#7FB89A" stroke-width="1.5" d="${repeat(6, (index) => `M${-width * 0.44} ${(index - 2.5) * depth * 0.13}h${width * (0.2 + (index % 3) * 0.12)}l6 5h${width * 0.2}`)}"/>${dots(4, Math.min(width, depth) * 0.42, 3, BRASS)}`;
  // What sits on the board starts at 4, the board's own thickness. The chips grow with it, but the
  // two round pieces keep a radius of 5 and a distance of 13 at any size.
  return [
    ...box([width, 4, depth], '#2F6B4F', { top: lines }, 1),
    ...move(box([width * 0.24, 5, depth * 0.32], '#14161B', {}, 1), -width * 0.12, 4, 0),
    ...move(box([width * 0.14, 5, depth * 0.2], '#14161B', {}, 1), width * 0.18, 4, depth * 0.2),
    ...move(box([width * 0.1, 9, depth * 0.44], WHITE, {}, 1), width * 0.4, 4, -depth * 0.08),
    ...[0, 1].flatMap((index) =>
      move(
        rod(5, 12, '#3F6284', 1, '<circle r="3.5" fill="#C9CED6"/>'),
        width * 0.14 + index * 13,
        4,
        -depth * 0.28,
      ),
    ),
  ];
};

/** The coils stand, and the bell with its magnets lies beside them. */
export function openMotor({ color, form }: Make): Thing {
  const radius = sizeOf(form, 56, 48, 62);
  // Later shapes cover earlier ones, so the magnets come after the dark disc. They sit at 0.88 of
  // the radius and are 0.11 in radius themselves, so they reach 0.99, just inside the disc. The
  // bell is 1.1, which leaves a rim around it.
  const magnets = `<circle r="${radius}" fill="#14161B"/>${dots(16, radius * 0.88, radius * 0.11, STEEL)}<circle r="${radius * 0.5}" fill="#2E333D"/><circle r="8" fill="${STEEL}"/>`;
  // Each coil is moved out to 0.74 of the radius and then turned by its multiple of 30 degrees,
  // which makes the ring; turned first, all twelve would stand in one spot. The bell lies on its
  // side around its axis, so it is raised by the 1.14 of its widest ring: with a radius of 56 that
  // is about 63.8, and the ring just touches the table.
  return [
    ...move(
      [
        ...rod(radius, 9, INK),
        ...move(rod(radius * 0.55, 32, STEEL, 1, '<circle r="12" fill="#14161B"/>'), 0, 9),
        ...Array.from({ length: 12 }, (_, index) =>
          turn(
            move(box([radius * 0.3, 27, radius * 0.3], BRASS, {}, 5), 0, 9, radius * 0.74),
            'y',
            index * 30,
          ),
        ).flat(),
        ...tube(bend([-radius, 6, 6], [-radius - 40, 4, 10], [-radius - 30, 4, 56]), 6, '#B03A2E'),
        ...tube(bend([-radius, 6, -6], [-radius - 56, 4, 0], [-radius - 46, 4, 50]), 6, '#D9A441'),
      ],
      -64,
    ),
    ...move(
      turn(
        [
          ...lying('ahead', radius * 1.1, 34, INK, magnets),
          ...move(lying('ahead', radius * 1.14, 9, color), 0, 0, -18),
        ],
        'y',
        -14,
      ),
      72,
      radius * 1.14,
      -26,
    ),
    ...move(BEARING, 18, 0, 72),
    ...move(BEARING, 74, 0, 66),
  ];
}

/** Its head is off; the worn diaphragm lies beside the new one. */
export function openPump({ color, form }: Make): Thing {
  // The motor's middle stays at -54, so whatever joins its ends is worked out from the length.
  // With 92 the leads start at -100, and the end plate, 12 thick around -2, begins at -8 where the
  // motor stops.
  const length = [92, 80, 106][form];
  // The shaded round has the diaphragm's radius of 30, and its three hollows answer to the three
  // marks there. The six dots outside it match the six loose screws.
  const chambers = `<circle r="30" fill="#0B0D12" fill-opacity=".3"/>${dots(3, 15, 10)}${dots(6, 33, 3, '#D5D2CB')}`;
  const diaphragm = (rubber: string, mark: string): Thing => [
    ...rod(30, 5, rubber, 1, dots(3, 14, 9, mark)),
  ];
  // Lying at a height of 42, the motor's coloured ring of 33.5 comes down to 8.5, just above the
  // feet, which are 8 high.
  return [
    ...both((side) => move(box([22, 8, 84], '#14161B', {}, 2), side * 34 - 50, 0, -24)),
    ...move(lying('right', 32, length, INK), -54, 42, -24),
    ...move(lying('right', 33.5, 14, color), -74, 42, -24),
    ...move(lying('right', 30, 12, STEEL, dots(3, 16, 6)), length / 2 - 48, 42, -24),
    ...tube(bend([-54 - length / 2, 46, -24], [-140, 50, -10], [-124, 4, 40]), 7, '#B03A2E'),
    ...tube(bend([-54 - length / 2, 36, -20], [-128, 30, 0], [-106, 4, 46]), 7, '#14161B'),
    ...move(turn(box([76, 26, 76], color, { top: chambers }, 6), 'y', -16), 78, 0, -22),
    ...move(diaphragm('#8C7A62', '#5C4B38'), -34, 0, 62),
    ...move(diaphragm('#F4F1EA', '#CFCAC0'), 38, 0, 66),
    ...move(screws(6), 92, 0, 56),
  ];
}

/** Without its disc, which lies beside a new one. */
export const openNozzle = ({ color, form }: Make): Thing => [
  ...move(
    [
      ...rod(24, 8, INK),
      ...move(rod(24, 44, INK), 0, 8),
      ...move(rod(25, 12, color), 0, 52),
      ...move(rod(22, 12, INK, 0.7), 0, 64),
      ...move(rod(5, 26, STEEL), 0, 76),
      ...move(lying('right', 6, 26, STEEL), 34, 34),
      ...tube(bend([-22, 30, 0], [-72, 40, 6], [-66, 4, 50]), 6, '#14161B'),
    ],
    -58,
    0,
    -26,
  ),
  ...move(rod(32, 12, WHITE, 0.7, '<circle r="7" fill="#14161B"/>'), 20, 0, -44),
  ...move(
    rod(
      [42, 38, 46][form],
      7,
      '#8C7A62',
      1,
      `${dots(16, 32, 2.5, '#5C4B38')}<path stroke="#5C4B38" stroke-width="3" d="M-8-26L6-12M16 20l12-6"/>`,
    ),
    -10,
    0,
    54,
  ),
  ...move(
    rod([42, 38, 46][form], 7, color, 1, `${dots(16, 32, 2.5)}<circle r="9" fill="#14161B"/>`),
    84,
    0,
    22,
  ),
  ...move(screws(3), 34, 0, 84),
];

/** It is pressed full of air, and the gauge tells whether it holds. */
export const openTank = ({ color, form }: Make): Thing => [
  ...move(scale(buildTank({ ...PLAIN, color, form }), 0.9), -34, 0, -20),
  ...move(
    [
      ...rod(16, 8, INK),
      ...move(rod(5, 40, STEEL), 0, 8),
      ...move(
        lying(
          'ahead',
          30,
          14,
          BRASS,
          '<circle r="25" fill="#FBF8F1"/><path fill="none" stroke="#2E333D" stroke-width="3" stroke-dasharray="3 6" d="M-15 12A19 19 0 1 1 15 12"/><path stroke="#B83F38" stroke-width="3.500" stroke-linecap="round" d="M0 2L9-13"/>',
        ),
        0,
        74,
      ),
    ],
    98,
    0,
    28,
  ),
  ...tube(bend([98, 12, 28], [70, 4, 96], [8, 28, 52]), 8, color),
  ...move(ring(14, 5, '#B83F38'), -84, 3, 74),
  ...move(ring(14, 5, INK), -48, 3, 82),
];

/**
 * A tooth is 9 deep and centred on the rim, so half of it is sunk in the disc and the gear reaches
 * 4.5 past its radius. The count stays at twelve: at radius 24 the teeth are about 12.6 apart, at
 * 13 about 6.8, close to their width of 7, so a much smaller gear would lose its gaps.
 */
const gear = (radius: number, color: string): Thing => [
  ...Array.from({ length: 12 }, (_, index) =>
    turn(move(box([7, 9, 9], color, {}, 1), 0, 0, radius), 'y', index * 30),
  ).flat(),
  ...rod(
    radius,
    11,
    color,
    1,
    `${dots(5, radius * 0.55, radius * 0.16)}<circle r="${radius * 0.22}" fill="#14161B"/>`,
  ),
];

/** The hopper is off, so that the gears can be cleaned. */
export const openSpreader = ({ color }: Make): Thing => [
  ...move(
    [
      ...rod(56, 6, STEEL, 1, dots(8, 46, 3)),
      ...move(rod(16, 14, INK), 0, 6),
      ...move(box([92, 30, 74], INK, {}, 6), 0, 20),
      ...move(gear(22, BRASS), -16, 50),
      ...move(gear(13, STEEL), 24, 50, 8),
    ],
    -56,
    0,
    -16,
  ),
  ...move(
    turn(rod(44, 76, color, 1.5, '<circle r="60" fill="#0B0D12" fill-opacity=".55"/>'), 'y', 20),
    82,
    0,
    -34,
  ),
  ...move(gear(20, '#8C7A62'), 22, 0, 68),
  ...move(screws(4), 66, 0, 66),
];

/** The cells can be seen, and a board that watches them lies in front. */
export function openBattery({ color, form }: Make): Thing {
  const [width, height, depth] = sizeOf(form, [146, 76, 92], [122, 96, 92], [168, 64, 92]);
  // Cells are set 27 apart; dividing by 29 leaves some room for the walls. Widths of 146, 122 and
  // 168 give 5, 4 and 6 columns, so 15, 12 or 18 cells in three rows.
  const columns = Math.round(width / 29);
  // Cells are counted row by row, and half of columns - 1 is taken off to centre them: five
  // columns run from -54 to 54. The red cell is index form + 4, which is the last of the first row
  // for form 0, and the second or the first of the middle row for forms 1 and 2. The strips come
  // last so that they lie over the two outer rows.
  const cells = `<path fill="#14161B" d="M${6 - width / 2}-40h${width - 12}v80H${6 - width / 2}z"/>${repeat(
    columns * 3,
    (index) => {
      const x = ((index % columns) - (columns - 1) / 2) * 27;
      const y = (Math.floor(index / columns) - 1) * 26;
      const isWeak = index === form + 4;
      return `<circle cx="${x}" cy="${y}" r="12" fill="${isWeak ? '#B83F38' : '#4F8FC0'}"/><circle cx="${x}" cy="${y}" r="7" fill="#D5D2CB"/>`;
    },
  )}<path stroke="#C9CED6" stroke-width="5" d="M${-width * 0.36}-26h${width * 0.72}M${-width * 0.36} 26h${width * 0.72}"/>`;
  // Two leads start at the box's height, so they stay on its top for each form, and end just over
  // the board in front; if the board moves, those ends must follow. The loose cells have a radius
  // of 9 and are raised by 9, so they rest on the table.
  return [
    ...move(lid(width, 84, color, slots(5, width * 0.5)), 6, 0, -78),
    ...move(
      box(
        [width, height, depth],
        INK,
        {
          front: `<path fill="${color}" d="M${10 - width / 2}-8h${width - 20}v16H${10 - width / 2}z"/>`,
          top: cells,
        },
        4,
      ),
      0,
      0,
      -10,
    ),
    ...move(turn(board(74, 44), 'y', 8), -26, 0, 74),
    ...tube(bend([-52, height, 34], [-66, height, 70], [-50, 6, 70]), 5, '#B03A2E'),
    ...tube(bend([-40, height, 34], [-50, height, 78], [-38, 6, 66]), 5, '#E9E6DF'),
    ...move(turn(lying('right', 9, 44, '#4F8FC0'), 'y', 14), 54, 9, 66),
    ...move(turn(lying('right', 9, 44, '#4F8FC0'), 'y', -4), 58, 9, 92),
  ];
}

/** Its fans are what fails first. */
export function openCharger({ color, form }: Make): Thing {
  const width = [170, 150, 186][form];
  // Three crossing strokes make six blades, and the hub is drawn after them to cover the crossing.
  const fan =
    '<circle r="23" fill="#14161B"/><path stroke="#8C949F" stroke-width="6" d="M-17-9L17 9M-17 9L17-9M0-19v38"/><circle r="8" fill="#5F636A"/>';
  // Heights add up: the box is 34 and the board on it 4, so the blocks on top start at 38. The fan
  // on the negative side is brown for worn. The two are 54 wide and 72 apart, which leaves 18
  // between them.
  return [
    ...move(lid(width, 96, color, slots(6, width * 0.56)), 0, 0, -84),
    ...move(box([width, 34, 110], INK, { front: slots(3, width * 0.6) }, 5), 0, 0, -10),
    ...move(board(width - 14, 98), 0, 34, -10),
    ...move(box([40, 30, 34], BRASS, { top: slots(4, 26, 6) }, 3), -width * 0.3, 38, -34),
    ...move(box([34, 24, 30], '#D9A441', {}, 3), -width * 0.3, 38, 18),
    ...both((side) =>
      move(box([54, 54, 15], side < 0 ? '#8C7A62' : INK, { front: fan }, 5), side * 36 + 8, 0, 78),
    ),
  ];
}

/** With a new spark plug and oil. */
export const openGenerator = ({ color, form }: Make): Thing => [
  ...move(scale(buildGenerator({ ...PLAIN, color, form }), 0.94), -30, 0, -24),
  ...move(
    [
      ...box([46, 62, 28], '#E0AE3A', { front: print('机油', 4, 16, 40, '#1C1D20') }, 6),
      ...move(rod(8, 12, '#B83F38'), 10, 62),
    ],
    104,
    0,
    20,
  ),
  ...[0, 1].flatMap((index) =>
    move(
      [
        ...lying('right', 6, 26, '#F4F1EA'),
        ...move(lying('right', 9, 12, STEEL), 18),
        ...move(lying('right', 5, 16, index ? STEEL : '#5C4B38'), 30),
      ],
      10 + index * 8,
      9,
      66 + index * 26,
    ),
  ),
  ...move(box([56, 16, 40], '#D9A441', { top: slots(5, 40, 7) }, 3), -72, 0, 74),
];

/** The front stands behind the half that holds the board. */
export const openRemote = ({ color, form }: Make): Thing => [
  ...move(scale(buildRemote({ ...PLAIN, color, form }), 0.86), 0, 0, -54),
  ...move(
    turn(
      [
        ...box([150, 14, 92], INK, {}, 5),
        ...move(board(116, 76), 0, 14),
        ...both((side) => move(rod(11, 14, color, 0.8), side * 66, 14, -20)),
      ],
      'y',
      -6,
    ),
    0,
    0,
    56,
  ),
  ...tube(bend([20, 40, -40], [50, 50, 0], [30, 20, 34]), 9, '#D9A441'),
];

/** Under the soldering iron. */
export function openController({ color, form }: Make): Thing {
  const width = [150, 128, 166][form];
  // The three leads on each side start at the box's wall, wherever the width puts it. The iron
  // does not follow the width: its tip and handle share the point 46 58 34, and its handle and
  // cable share 88 108 70, so a joint has to be changed in both pieces or they come apart.
  return [
    ...move(
      lid(
        width,
        80,
        color,
        `<path stroke="#0B0D12" stroke-opacity=".3" stroke-width="5" d="${repeat(8, (index) => `M${(index - 3.5) * width * 0.11}-34v68`)}"/>`,
      ),
      -6,
      0,
      -70,
    ),
    ...box([width, 14, 96], INK, {}, 3),
    ...move(board(width - 10, 86), 0, 14),
    ...both((side) =>
      [-24, 0, 24].flatMap((z) =>
        tube(
          bend(
            [(side * width) / 2, 14, z],
            [side * (width / 2 + 30), 18, z],
            [side * (width / 2 + 36), 4, z + 20],
          ),
          6,
          side < 0 ? '#B03A2E' : '#3F6284',
        ),
      ),
    ),
    ...bar([20, 26, 10], [46, 58, 34], 4, STEEL),
    ...bar([46, 58, 34], [88, 108, 70], 13, '#D8682B'),
    ...tube(bend([88, 108, 70], [120, 150, 90], [136, 4, 96]), 5, '#14161B'),
  ];
}

/** Its cover is off, and the golden fields that listen can be seen. */
export const openRadar = ({ color, form }: Make): Thing => {
  const width = [150, 124, 138][form];
  // Fifteen fields in three rows of five. The 6 taken off is half a field, which centres each on
  // its place; at a width of 150 the middles run from -45 to 45.
  const fields = `<path fill="#2F6B4F" d="M${12 - width / 2}-38h${width - 24}v76H${12 - width / 2}z"/><g fill="${BRASS}">${repeat(
    15,
    (index) =>
      `<path d="M${((index % 5) - 2) * width * 0.15 - 6} ${(Math.floor(index / 5) - 1) * 22 - 6}h12v12h-12z"/>`,
  )}</g>`;
  // The cable starts at width / 2 - 34, just 2 past the right edge of the plate, whose middle is
  // at -36, so the two stay joined for each form.
  return [
    ...move(turn(box([width, 92, 26], INK, { front: fields }, 10), 'x', -10), -36, 6, -30),
    ...move(box([width + 16, 7, 52], STEEL, { top: dots(4, 20, 3) }, 2), -36, 0, -30),
    ...tube(bend([width / 2 - 34, 30, -36], [90, 8, -50], [76, 4, -6]), 7, '#14161B'),
    ...move(
      turn(
        box(
          [width, 12, 86],
          color,
          {
            top: `<path fill="none" stroke="#0B0D12" stroke-opacity=".35" stroke-width="5" d="M${10 - width / 2}-34h${width - 20}v68H${10 - width / 2}z"/>`,
          },
          5,
        ),
        'y',
        -18,
      ),
      64,
      0,
      58,
    ),
    ...move(screws(4), -72, 0, 46),
  ];
};

/**
 * A radius of 25 gives rings of 25 and 17.5 and a glint of 5 at -7.5. The minus is part of the
 * text, so the radius must be positive; a negative one would write two signs and no valid number.
 */
const lensArt = (radius: number) =>
  `<circle r="${radius}" fill="#0B0D12"/><circle r="${radius * 0.7}" fill="#274860"/><circle cx="-${radius * 0.3}" cy="-${radius * 0.3}" r="${radius * 0.2}" fill="#CFE3EC"/>`;

/** The lens is off, and the sensor looks out. */
export const openCamera = ({ color, form }: Make): Thing => [
  ...move(
    [
      ...box(
        [100, 78, 62],
        INK,
        {
          front: `<circle r="30" fill="#14161B"/>${dots(4, 34, 3, STEEL)}<path fill="#2F6B4F" d="M-20-16h40v32h-40z"/><path fill="#6B5B95" d="M-14-11h28v22h-28z"/><path fill="#B9A7DA" d="M-14-11h12l-8 22h-4z"/>`,
        },
        12,
      ),
      ...both((side) => move(box([10, 92, 24], STEEL, {}, 4), side * 62, 14)),
      ...move(box([134, 10, 26], STEEL, {}, 4), 0, 104),
      ...move(rod(17, 12, color), 0, 114),
    ],
    -40,
    0,
    -34,
  ),
  ...move(
    turn(
      [
        ...lying('ahead', 27, 34, '#14161B', lensArt(25)),
        ...move(lying('ahead', 29, 8, color), 0, 0, -8),
      ],
      'y',
      form * 8 - 20,
    ),
    64,
    29,
    8,
  ),
  ...move(
    rod(
      26,
      3,
      STEEL,
      1,
      '<circle r="22" fill="#9DBBC7"/><path fill="#D7E6EC" d="M-18 6L6-18l8 4L-14 16z"/>',
    ),
    4,
    0,
    64,
  ),
  ...move(scale(board(70, 50), 0.9), -66, 0, 66),
  ...move(screws(3), 56, 0, 72),
];

/** On the balance: the heavier side sinks. */
export const openPropeller = ({ color, form }: Make): Thing => [
  ...box([120, 9, 84], '#B98A58', {}, 2),
  ...both((end) => [
    ...move(box([10, 96, 12], STEEL, {}, 2), 0, 9, end * 28),
    ...move(box([16, 8, 16], INK, {}, 2), 0, 105, end * 28),
  ]),
  ...move(lying('ahead', 4, 74, '#D5D2CB'), 0, 117),
  ...move(turn(turn(propeller(2, 108, color), 'x', 90), 'z', sizeOf(form, 9, -8, 14)), 0, 117, 42),
  ...move(
    box([44, 3, 26], '#F4F1EA', { top: print('0.2 克', 4, 12, 40, '#1C1D20') }, 1),
    70,
    0,
    72,
  ),
];

/** Its cover is off; one of the gears is worn. */
export const openHook = ({ color, form }: Make): Thing => [
  ...move(scale(buildHook({ ...PLAIN, color, form }), 1.2), -50, 0, -20),
  ...move(turn(box([66, 8, 72], color, { top: dots(4, 28, 4) }, 3), 'y', -14), 44, 0, -26),
  ...move(gear(24, BRASS), 18, 0, 50),
  ...move(gear(24, '#8C7A62'), 80, 0, 42),
  ...move(screws(4), -40, 0, 74),
];

/** Closed, with the leads of a meter on it. */
export function testBattery({ color, form }: Make): Thing {
  // The form picks both the figure and the needle's tip: right of the middle for 51.8, left for
  // 52.3 and upright for 49.6. They are separate lists, each needing an entry for every form.
  const screen = `<path fill="#CDE6DA" d="M-20-38h40v22h-40z"/>${print(['51.8', '52.3', '49.6'][form], -21, 16, 36, '#1C3A2C')}<circle cy="14" r="15" fill="#14161B"/><path stroke="#F4F1EA" stroke-width="3" d="M0 14L${[8, -8, 0][form]} 3"/>`;
  // The leads end where the probes begin. The red probe is 40 long around -30 and turned by 20
  // degrees, so its near end comes to about -11, and the red lead stops at -10.
  return [
    ...move(buildBattery({ ...PLAIN, color, form }), -44, 0, -20),
    ...move(turn(box([56, 92, 20], '#E0AE3A', { front: screen }, 8), 'x', -22), 76, 0, 20),
    ...tube(bend([68, 8, 32], [40, 4, 100], [-10, 4, 66]), 4, '#B03A2E'),
    ...tube(bend([84, 8, 32], [70, 4, 120], [10, 4, 84]), 4, '#14161B'),
    ...move(turn(lying('right', 5, 40, '#B03A2E'), 'y', 20), -30, 5, 72),
    ...move(turn(lying('right', 5, 40, INK), 'y', 10), -10, 5, 92),
  ];
}

/** For walls and panes: its worn core lies beside a new one. */
export const openJetNozzle = ({ color, form }: Make): Thing => [
  ...move(turn(buildJetNozzle({ ...PLAIN, color, form }), 'y', 12), 0, 0, -34),
  ...[BRASS, '#F4F1EA', '#8C7A62'].flatMap((paint, index) =>
    move(
      rod(16, 14 + index * 3, paint, 0.8, '<circle r="5" fill="#14161B"/>'),
      index * 44 - 56,
      0,
      44,
    ),
  ),
  ...move(ring(13, 5, color), 76, 3, 40),
  ...move(ring(13, 5, INK), 94, 3, 62),
];

/** Cut where it burst, with a new joint. */
export const openHose = ({ color, form }: Make): Thing => [
  ...move(scale(buildHose({ ...PLAIN, color, form }), 0.86), -34, 0, -30),
  ...tube(bend([-104, 6, 62], [-70, 6, 92], [-34, 6, 74]), 12, '#8C7A62'),
  ...move(lying('right', 9, 30, BRASS), 4, 9, 76),
  ...move(lying('right', 12, 10, STEEL), 4, 12, 76),
  ...tube(bend([28, 6, 76], [70, 6, 60], [104, 6, 84]), 12, color),
  ...move(ring(10, 4, STEEL), 62, 3, 36),
  ...move(ring(10, 4, STEEL), 88, 3, 42),
];

/** Without its dome, so that the plate which hears the satellites can be seen. */
export const openAntenna = ({ color, form }: Make): Thing => [
  ...move(
    [
      ...rod(58, 12, INK),
      ...move(rod(61, 8, color), 0, 12),
      ...move(rod(56, 4, '#2F6B4F', 1, dots(12, 48, 3, BRASS)), 0, 20),
      ...move(
        box([52, 9, 52], WHITE, { top: `<path fill="${BRASS}" d="M-20-20h40v40h-40z"/>` }, 1),
        0,
        24,
      ),
    ],
    -56,
    0,
    -20,
  ),
  ...move(
    turn(
      [
        ...rod(60, 18, WHITE),
        ...move(rod(60, 12, WHITE, 0.86), 0, 18),
        ...move(rod(51.6, 8, WHITE, 0.7), 0, 30),
      ],
      'y',
      form * 20,
    ),
    76,
    0,
    -34,
  ),
  ...tube(bend([-56, 6, 38], [-40, 4, 100], [20, 4, 70]), 6, INK),
  ...move(lying('right', 7, 22, BRASS), 32, 7, 70),
  ...move(screws(4), 70, 0, 60),
];

/** One leg is new, the bent one lies in front. */
export const openLandingGear = ({ color, form }: Make): Thing => [
  ...move(buildLandingGear({ ...PLAIN, color, form }), 0, 0, -40),
  ...tube(
    [
      [-100, 6, 76],
      [-20, 6, 70],
      [20, 6, 96],
      [96, 6, 92],
    ],
    11,
    '#8C7A62',
  ),
];

/** With a bed for everything that travels in it. */
export function openCase({ color, form }: Make): Thing {
  const width = [210, 190, 226][form];
  // The hollow on the left keeps its size, while the two on the right grow with the case and end
  // 10 before the lining does. At a width of 210 they are 71 wide, from 16 to 87, and the lining
  // ends at 97.
  const beds = `<path fill="#3A3E47" d="M${8 - width / 2}-54h${width - 16}V54H${8 - width / 2}z"/><g fill="#14161B"><circle cx="-46" r="30"/><path d="M-92-6h92V6h-92zM-52-44h12v88h-12z"/><rect x="16" y="-42" width="${width / 2 - 34}" height="40" rx="8"/><rect x="16" y="10" width="${width / 2 - 34}" height="28" rx="8"/></g>`;
  // The lid is tilted at the origin and then lifted behind the box. The box is 120 deep, so its
  // front is at 60, and the remote and the block at 92 lie on the table before it.
  return [
    ...move(
      turn(
        box(
          [width, 110, 22],
          color,
          {
            front: `<path fill="#5F636A" d="M${10 - width / 2}-46h${width - 20}v92H${10 - width / 2}z"/>`,
          },
          10,
        ),
        'x',
        -16,
      ),
      0,
      44,
      -76,
    ),
    ...box(
      [width, 52, 120],
      color,
      { top: beds, front: `<path fill="${STEEL}" d="M-62-20h18v20h-18zM44-20h18v20H44z"/>` },
      8,
    ),
    ...move(scale(buildRemote({ ...PLAIN, color: '#D8682B' }), 0.42), 46, 0, 92),
    ...move(turn(box([70, 10, 30], '#5F636A', {}, 3), 'y', 12), -50, 0, 92),
  ];
}
