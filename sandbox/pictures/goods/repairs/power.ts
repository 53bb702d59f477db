/*
 * Builds the pictures of motors, batteries, chargers and generators while they are being repaired
 * or tested. Each function takes a color and a form and returns one flat list of solids: the main
 * body stands towards the back, and loose parts, cables or tools lie in front of it. The form
 * picks the measures, and most offsets of the main parts follow from them. The tested battery and
 * the generator start from the finished thing, while the others are put together here from bare
 * solids.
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
} from '../parts/details';
import { buildBattery, buildGenerator } from '../parts/power';
import { box, move, rod, scale, type Thing, tube, turn } from '../parts/solids';
import { print } from '../type-setting';
import { board, lid, PLAIN } from './pieces';

/** The coils stand, and the bell with its magnets lies beside them. */
export function openMotor({ color, form }: Make): Thing {
  // The coils, the bell and the starts of both cables are all measured from this radius, so a
  // change here keeps them together.
  const radius = sizeOf(form, 56, 48, 62);
  // Art for the open end of the bell: a dark disc, sixteen steel dots near its rim for the
  // magnets, and the hub with its hole.
  const magnets = `<circle r="${radius}" fill="#14161B"/>${dots(16, radius * 0.88, radius * 0.11, STEEL)}<circle r="${radius * 0.5}" fill="#2E333D"/><circle r="8" fill="${STEEL}"/>`;
  // Twelve coils are moved out to 0.74 of the radius and only then turned in steps of 30 degrees,
  // which spreads them in a circle. The bell is raised by 1.14 of the radius, the radius of its
  // widest band, so that the band touches the floor: 63.84 for a radius of 56.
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

/** The cells can be seen, and a board that watches them lies in front. */
export function openBattery({ color, form }: Make): Thing {
  const [width, height, depth] = sizeOf(form, [146, 76, 92], [122, 96, 92], [168, 64, 92]);
  // One column for about 29 of width: 146 gives 5, 122 gives 4 and 168 gives 6. The cells are then
  // set 27 apart, which leaves a margin at the sides.
  const columns = Math.round(width / 29);
  // Three rows of cells, centered on the lid opening. With 5 columns, index 7 is column 2 of row 1
  // and so lands at 0, 0. The cell at form + 4 is painted red, so a different one is weak in each
  // form. The two strips come last and therefore lie over the cells.
  const cells = `<path fill="#14161B" d="M${6 - width / 2}-40h${width - 12}v80H${6 - width / 2}z"/>${repeat(
    columns * 3,
    (index) => {
      const x = ((index % columns) - (columns - 1) / 2) * 27;
      const y = (Math.floor(index / columns) - 1) * 26;
      const isWeak = index === form + 4;
      return `<circle cx="${x}" cy="${y}" r="12" fill="${isWeak ? '#B83F38' : '#4F8FC0'}"/><circle cx="${x}" cy="${y}" r="7" fill="#D5D2CB"/>`;
    },
  )}<path stroke="#C9CED6" stroke-width="5" d="M${-width * 0.36}-26h${width * 0.72}M${-width * 0.36} 26h${width * 0.72}"/>`;
  // Both cables start at the height of the case, so that they leave its top in every form, and end
  // low in front, by the board.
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

/** Closed, with the leads of a meter on it. */
export function testBattery({ color, form }: Make): Thing {
  // The reading and the needle are picked by the same form and so change together: form 1 shows
  // 52.3 with the needle to the left. A form outside 0 to 2 would print undefined.
  const screen = `<path fill="#CDE6DA" d="M-20-38h40v22h-40z"/>${print(['51.8', '52.3', '49.6'][form], -21, 16, 36, '#1C3A2C')}<circle cy="14" r="15" fill="#14161B"/><path stroke="#F4F1EA" stroke-width="3" d="M0 14L${[8, -8, 0][form]} 3"/>`;
  // The battery keeps the label of PLAIN, but takes the color and form given here.
  return [
    ...move(buildBattery({ ...PLAIN, color, form }), -44, 0, -20),
    ...move(turn(box([56, 92, 20], '#E0AE3A', { front: screen }, 8), 'x', -22), 76, 0, 20),
    ...tube(bend([68, 8, 32], [40, 4, 100], [-10, 4, 66]), 4, '#B03A2E'),
    ...tube(bend([84, 8, 32], [70, 4, 120], [10, 4, 84]), 4, '#14161B'),
    ...move(turn(lying('right', 5, 40, '#B03A2E'), 'y', 20), -30, 5, 72),
    ...move(turn(lying('right', 5, 40, INK), 'y', 10), -10, 5, 92),
  ];
}

/** Its fans are what fails first. */
export function openCharger({ color, form }: Make): Thing {
  const width = [170, 150, 186][form];
  // Drawn around 0, as art on a front is, so that one string serves both fans.
  const fan =
    '<circle r="23" fill="#14161B"/><path stroke="#8C949F" stroke-width="6" d="M-17-9L17 9M-17 9L17-9M0-19v38"/><circle r="8" fill="#5F636A"/>';
  // The tray is 34 high and the board on it 4 thick, which is why the loose blocks on the board
  // start at 38. The fans are 54 wide and stand 72 apart, leaving a gap of 18 between them.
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
