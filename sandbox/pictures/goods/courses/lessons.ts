/*
 * Builds the things that stand for the lessons of a course, one exported builder for each. A
 * builder takes a `Make`, draws flat SVG art for screens, papers and boards, lays it on faces of
 * boxes, and returns these solids together with the shared copter or with borrowed parts, scaled
 * down and moved into place. The art is centred on 0 of its face, while solids are placed by their
 * foot, with y upwards. `clipboard`, `ROWS`, `cone` and `TARGET` serve more than one lesson.
 */
import { repeat } from '../../scenes/ground';
import { isDark, mix } from '../colors';
import { bend, both, INK, lying, type Make, STEEL, WHITE } from '../parts/details';
import { buildHook } from '../parts/flight';
import { buildBattery } from '../parts/power';
import { buildAntenna, buildRemote } from '../parts/signal';
import { bar, box, move, ring, rod, scale, type Thing, tube, turn } from '../parts/solids';
import { print } from '../type-setting';
import { buildCopter } from './copter';

/**
 * Fills in the rest of a `Make` for parts borrowed from `../parts`. It is spread first and the
 * colour is added after it.
 */
const PLAIN = { label: '', form: 0 } as const;

export function buildClassroom({ color }: Make): Thing {
  // Sets no stroke of its own: it takes the chalk line from the group around it, so it has to stay
  // inside that group.
  const rotor = (x: number, y: number) =>
    `<g transform="translate(${x} ${y})"><circle r="15"/><path d="M-9-4l4-6 7 3"/></g>`;
  const chalk = `<path fill="#2F5B4E" d="M-92-56H92V56H-92z"/><g fill="none" stroke="#F4F1EA" stroke-width="3" stroke-linecap="round"><path d="M-66-26l52 48M-66 22l52-48"/>${rotor(-68, -28)}${rotor(-12, -28)}${rotor(-68, 24)}${rotor(-12, 24)}<path d="M34 32V-22M24-12l10-12 10 12M62-22v54M52 22l10 12 10-12"/></g>`;
  const page =
    '<path stroke="#8C949F" stroke-width="2" d="M-16-18h32M-16-10h28M-16-2h32M-16 6h24M-16 14h30"/>';
  // The two pages lean 5 degrees to opposite sides and turn by -10 like the cover below them.
  // Their offsets follow that turn: 23 sideways goes with 4 in depth, since 23 * sin 10° is about
  // 4. Turning the book further means changing both.
  return [
    ...both((side) => bar([side * 74, 0, -70], [side * 62, 160, -62], 8, '#B98A58')),
    ...move(box([200, 128, 6], '#B98A58', { front: chalk }, 3), 0, 42, -54),
    ...move(turn(scale(buildCopter(color), 0.78), 'y', 12), -44, 0, 26),
    ...move(turn(box([96, 5, 66], color, {}, 2), 'y', -10), 62, 0, 44),
    ...both((side) =>
      move(
        turn(turn(box([45, 4, 60], WHITE, { top: page }, 1), 'z', side * 5), 'y', -10),
        62 + side * 23,
        6,
        44 + side * 4,
      ),
    ),
  ];
}

export function buildSimulator({ color }: Make): Thing {
  // Dark colours are for the lessons in the evening.
  const [sky, far, near] = isDark(color)
    ? ['#2E4460', '#3E5A52', '#2F4A42']
    : [mix(color, '#FFFFFF', 0.62), '#8FA985', '#6A8760'];
  // Painted from back to front: sky, sun, far hills, near hills, runway, then the marks and the
  // copter. The art is 188 by 108 on a face of 204 by 124, which leaves an even rim of 8 as the
  // edge of the screen.
  const screen = `<path fill="${sky}" d="M-94-54H94V54H-94z"/><circle cx="62" cy="-32" r="9" fill="#FBF0E4"/><path fill="${far}" d="M-94 6q46-26 92-8t96-10v66H-94z"/><path fill="${near}" d="M-94 26q90-20 188-4v32H-94z"/><path fill="#E4DDD2" d="M-16 54L-4 20H6l14 34z"/>
<path fill="none" stroke="#FFF" stroke-width="3" d="M-84-2V-42M-84-22h10M84-2V-42M84-22H74"/><g fill="#1C1D20"><path d="M-14-18h28l-5 12H-9z"/><path d="M-38-18h76v4h-76z"/></g><path stroke="#1C1D20" stroke-width="3.5" stroke-linecap="round" d="M-54-22h34M20-22h34M-37-22v6M37-22v6M-9-6l-6 9M9-6l6 9"/>`;
  return [
    ...move(box([76, 5, 46], INK, {}, 2), 0, 0, -26),
    ...move(box([18, 44, 10], STEEL, {}, 2), 0, 4, -34),
    ...move(box([204, 124, 9], INK, { front: screen }, 5), 0, 34, -26),
    ...move(turn(scale(buildRemote({ ...PLAIN, color }), 0.56), 'x', -16), 8, 0, 58),
  ];
}

/**
 * Lines on a clipboard, 17 apart, for the answers of the exam and the checks of the workshop.
 */
const ROWS = [0, 1, 2, 3, 4, 5];

/** Papers on a board, with a clip. */
export const clipboard = (art: string, color: string): Thing =>
  turn(
    [
      ...box([112, 152, 5], '#B98A58', {}, 5),
      ...move(box([98, 132, 2], '#FBF8F1', { front: art }, 1), 0, 6, 4),
      ...move(box([44, 16, 8], color, {}, 3), 0, 138, 6),
    ],
    'x',
    -16,
  );

/**
 * `form` has to be 0, 1 or 2. It picks what stands beside the paper (clock, books or copter) and
 * also changes the pattern of the answers.
 */
export function buildExam({ color, form }: Make): Thing {
  const answers = ROWS.map((row) => {
    const marks = [0, 1, 2, 3].map((place) => {
      // The remainder by 4 matches exactly one `place`, so each row gets one filled circle. In row
      // 2 of form 1 it is 4 * 2 + 2 + 1 = 11, and 11 % 4 = 3 fills the last circle.
      const isChosen = (row * row * (form + 1) + row + form) % 4 === place;
      return `<circle cx="${place * 17 - 12}" cy="${row * 17 - 30}" r="5.5" fill="${isChosen ? '#2E333D' : 'none'}" stroke="#8C949F" stroke-width="1.5"/>`;
    });
    // The bar in the colour is 6 high and starts at `row * 17 - 33`, so its middle is level with
    // the circles at `row * 17 - 30`.
    return `${marks.join('')}<path fill="${color}" d="M-38 ${row * 17 - 33}h12v6h-12z"/>`;
  });
  const beside = [buildClock(color), buildBooks(color), scale(buildCopter(color), 0.7)][form];
  return [
    ...move(
      clipboard(print('理论考试', -46, 15, 80, '#1C1D20') + answers.join(''), color),
      -36,
      0,
      -20,
    ),
    ...move(beside, 66, 0, 24),
    ...turn(move(lying('right', 4.5, 96, '#E0AE3A'), -20, 5, 78), 'y', 6),
    ...turn(move(lying('right', 4.5, 14, '#E8D3B0', '', 0.2), 35, 5, 78), 'y', 6),
  ];
}

/**
 * The bells sit on the rim of the case: 24 aside and 76 - 46 = 30 up is about 38.4 from its
 * middle, just within the radius of 39. A larger case needs them moved outwards.
 */
function buildClock(color: string): Thing {
  const face = `<circle r="32" fill="#FBF8F1"/><g stroke="#2E333D" stroke-linecap="round"><path stroke-width="3" d="M0-27v4M27 0h-4M0 27v-4M-27 0h4"/><path stroke-width="4" d="M0 0V-17M0 0l13 7"/></g>`;
  return [
    ...both((side) => [
      ...bar([side * 14, 12, 0], [side * 24, 2, 0], 7, INK),
      ...move(turn(rod(13, 9, STEEL, 0.6), 'z', side * -32), side * 24, 76),
    ]),
    ...move(lying('ahead', 39, 24, color, face), 0, 46),
  ];
}

/** With a mug on them, for a long evening. */
const buildBooks = (color: string): Thing => [
  ...[color, WHITE, '#D8682B', '#E0AE3A'].flatMap((cover, index) =>
    move(
      turn(
        box([84, 14, 62], cover, { front: '<path fill="#F8F4EC" d="M-38-3h76v7h-76z"/>' }, 2),
        'y',
        index * 9 - 14,
      ),
      0,
      index * 14,
    ),
  ),
  ...move(rod(15, 30, color, 1.08, '<circle r="13" fill="#5B3A22"/>'), 6, 56),
  ...move(turn(ring(9, 5, color), 'x', 90), 26, 71),
];

export function buildCertificate({ color }: Make): Thing {
  // The paper is 168 by 112 on a board of 192 by 136, so a frame of 12 stays visible on every
  // side.
  const art = `<path fill="#FBF8F1" d="M-84-56H84V56H-84z"/><path fill="none" stroke="${color}" stroke-width="5" d="M-77-49H77V49H-77z"/>${print('操控员执照', -22, 22, 120, '#1C1D20')}
<path fill="${mix(color, '#FFFFFF', 0.55)}" d="M-62-6h34v42h-34z"/><g fill="#5F636A"><circle cx="-45" cy="8" r="8"/><path d="M-59 36q2-18 14-18t14 18z"/></g><path stroke="#8C949F" stroke-width="3" d="M-14 0h66M-14 12h52M-14 24h34"/>
<g transform="translate(50 26)"><circle r="17" fill="#C8413A" fill-opacity=".85"/><path stroke="#FBF8F1" stroke-width="3" d="M-8-8L8 8M8-8L-8 8"/><g fill="#FBF8F1"><circle cx="-8" cy="-8" r="4"/><circle cx="8" cy="-8" r="4"/><circle cx="-8" cy="8" r="4"/><circle cx="8" cy="8" r="4"/></g></g>`;
  return [
    ...move(turn(box([192, 136, 7], '#8F6238', { front: art }, 3), 'x', -12), 0, 0, -36),
    ...move(turn(scale(buildCopter(color), 0.72), 'y', 10), 56, 0, 58),
  ];
}

/** Grass with lines on it. */
const lawn = (width: number, depth: number, art: string): Thing =>
  box([width, 6, depth], '#86A56B', { top: art }, 1);

/**
 * Three bands with one outline: 10 * 0.72 gives the 7.2 of the white band, and 7.2 * 0.78 about
 * the 5.6 of the tip. Each also starts at the height where the last one ends, at 3, 15 and 23.
 */
const cone = (color: string): Thing => [
  ...box([24, 3, 24], INK, {}, 1),
  ...move(rod(10, 12, color, 0.72), 0, 3),
  ...move(rod(7.2, 8, WHITE, 0.78), 0, 15),
  ...move(rod(5.6, 11, color, 0.4), 0, 23),
];

/**
 * Its loops reach from 0 to 84 on either side, so their middles are at 42, where `buildField` puts
 * two cones.
 */
const EIGHT =
  '<path fill="none" stroke="#F8F4EC" stroke-width="6" d="M0 0C-24-44-84-40-84 0S-24 44 0 0 84-40 84 0 24 44 0 0z"/>';
/**
 * Also painted on the smaller lawn of `buildLifting`, at nine tenths of this size.
 */
const TARGET =
  '<g fill="none" stroke="#F8F4EC" stroke-width="6"><circle r="58"/><circle r="30"/><path d="M-14-12v24M14-12v24M-14 0h28"/></g>';
const SQUARE =
  '<path fill="none" stroke="#F8F4EC" stroke-width="6" stroke-dasharray="18 9" d="M-78-44H78V44H-78z"/>';

/**
 * `form` selects the figure on the grass: 0 the eight, 1 the landing target, 2 the square, and no
 * other value has one. Four cones mark the corners in each case. Form 0 adds a cone within each
 * loop and centres the copter between them, while the others move it 8 aside.
 */
export const buildField = ({ color, form }: Make): Thing => [
  ...lawn(250, 170, [EIGHT, TARGET, SQUARE][form]),
  ...both((x) => both((z) => move(cone(color), x * 100, 6, z * 62))),
  ...(form === 0 ? both((side) => move(cone(color), side * 42, 6)) : []),
  ...move(turn(buildCopter(color), 'z', -7), form === 0 ? 0 : 8, 78),
];

export function buildStation({ color }: Make): Thing {
  // The circles repeat the corners of the route, so a waypoint that moves has to be changed in the
  // path and in its circle.
  const map = `<path fill="#B9C9A4" d="M-72-44H72V44H-72z"/><path fill="#8FB3C4" d="M-72-10q40-16 70 4t74-8v16q-40 18-74 4t-70 0z"/><path fill="#9DB285" d="M10-44h62v22L20-26zM-72 20l50 8-6 16h-44z"/><path fill="none" stroke="${color}" stroke-width="4" d="M-56 32L-40-28-8-32 4 26 34 30 52-30"/><g fill="#FFF" stroke="${color}" stroke-width="3"><circle cx="-56" cy="32" r="5"/><circle cx="-40" cy="-28" r="5"/><circle cx="-8" cy="-32" r="5"/><circle cx="4" cy="26" r="5"/><circle cx="34" cy="30" r="5"/><circle cx="52" cy="-30" r="5"/></g>`;
  // The keys are dashed lines: 9 drawn and 3 left out make a key every 12, with no shape for each
  // key.
  const keys = `<path fill="#14161B" d="M-66-40H66V8H-66z"/><path stroke="#6B7280" stroke-width="7" stroke-dasharray="9 3" d="M-62-31H62M-62-19H62M-62-7H62M-62 4H62"/><path fill="#6B7280" d="M-20 16h40v22h-40z"/>`;
  return [
    ...move(box([158, 7, 100], STEEL, { top: keys }, 2), -24, 0, 34),
    ...move(turn(box([158, 102, 5], INK, { front: map }, 4), 'x', -14), -24, 6, -18),
    ...move(scale(buildAntenna({ ...PLAIN, color }), 0.86), 108, 0, -30),
  ];
}

/** It rises like a copter and travels like a plane. */
export const buildPlane = ({ color }: Make): Thing => [
  ...both((side) => [
    ...bar([side * 14, 24, 20], [side * 26, 3, 34], 5, INK),
    ...bar([side * 14, 24, -26], [side * 26, 3, -38], 5, INK),
  ]),
  ...move(lying('ahead', 17, 100, color), 0, 32, 0),
  ...move(lying('ahead', 17, 34, INK, '', 0.4), 0, 32, 67),
  ...move(lying('ahead', 10, 34, color, '', 1.7), 0, 32, -67),
  ...move(
    box(
      [230, 6, 36],
      '#F0EEE8',
      { top: `<path fill="${color}" d="M-115-18h26v36h-26zM89-18h26v36h-26z"/>` },
      2,
    ),
    0,
    48,
    6,
  ),
  ...both((side) => [
    ...move(lying('ahead', 5, 190, INK), side * 58, 44, -12),
    ...both((end) => [
      ...move(rod(8, 14, INK), side * 58, 48, end * 80 - 10),
      ...move(
        turn(box([76, 2, 8], STEEL, {}, 0.9), 'y', side * 30 + end * 24),
        side * 58,
        63,
        end * 80 - 10,
      ),
    ]),
    ...move(box([5, 40, 26], color, {}, 1), side * 58, 48, -112),
  ]),
  ...move(box([122, 5, 24], '#F0EEE8', {}, 2), 0, 86, -114),
];

/** The teacher's remote control can take over from the student's. */
export const buildInstructor = ({ color }: Make): Thing => [
  ...move(turn(scale(buildRemote({ ...PLAIN, color }), 0.7), 'y', 8), -84, 0, 20),
  ...move(turn(scale(buildRemote({ ...PLAIN, color: '#D8682B' }), 0.7), 'y', -8), 84, 0, 20),
  ...tube(bend([-30, 12, 30], [0, 2, 110], [30, 12, 30]), 7, '#E0AE3A'),
  ...move(scale(buildCopter(color), 0.9), 0, 122, -30),
];

const SOIL = '#8F6F50';

/**
 * The 5 keeps the sum from falling below 0 (-2 - 3 + 5 = 0), as the remainder of a negative number
 * would be negative in JavaScript. The plants are thus 20, 23 or 26 high and end at 36 at most,
 * below the spray, which stops at 46. `row % 2` is -1 for row -1, which still counts as true, so
 * the greens alternate on both sides of the middle. Each hose ends at 112, the very point from
 * which its three jets fan out.
 */
export const buildSpraying = ({ color }: Make): Thing => [
  ...box([230, 10, 150], SOIL, {}, 1),
  ...[-2, -1, 0, 1, 2].flatMap((row) =>
    [-3, -2, -1, 0, 1, 2, 3].flatMap((place) =>
      move(
        rod(11, 20 + ((row + place + 5) % 3) * 3, row % 2 ? '#6E9A4A' : '#7DA855', 0.55),
        place * 32,
        10,
        row * 30,
      ),
    ),
  ),
  ...both((side) =>
    [-14, 0, 14].flatMap((lean) =>
      bar([side * 48, 112, 8], [side * 48 + lean, 46, 8], 4, '#D5E8F0'),
    ),
  ),
  ...move(
    box([40, 28, 46], WHITE, { front: `<path fill="${color}" d="M-20-4h40v9h-40z"/>` }, 7),
    0,
    118,
  ),
  ...both((side) =>
    tube(
      [
        [side * 14, 128, 8],
        [side * 48, 122, 8],
        [side * 48, 112, 8],
      ],
      5,
      INK,
    ),
  ),
  ...move(buildCopter(color), 0, 122),
];

export function buildLifting({ color }: Make): Thing {
  const slats = '<path stroke="#8F6238" stroke-width="4" d="M-30-9h60M-30 8h60"/>';
  // Four in a row and three rows: index 6 has 6 % 4 = 2 and a quotient of 1, so it lies at x 7 and
  // y 0.
  const fruit = `<g fill="#E0B84A" stroke="#B98A2E" stroke-width="2">${repeat(12, (index) => `<circle cx="${(index % 4) * 14 - 21}" cy="${Math.floor(index / 4) * 15 - 15}" r="8"/>`)}</g>`;
  // The load hangs in a chain of matching heights. The crate reaches from 34 to 74, four ropes run
  // from its upper corners to one point at 112, and the line goes on from there to 172, close
  // under the body of the copter. Raising the crate means raising the lower ends of the ropes too.
  return [
    ...lawn(170, 130, `<g transform="scale(.9)">${TARGET}</g>`),
    ...both((side) => move(cone(color), side * 68, 6, 46)),
    ...move(
      box([62, 40, 52], '#C9A374', { front: slats, right: slats, left: slats, top: fruit }, 1),
      0,
      34,
    ),
    ...both((x) => both((z) => bar([x * 29, 74, z * 24], [0, 112, 0], 3, INK))),
    ...bar([0, 112, 0], [0, 172, 0], 4, color),
    ...move(turn(ring(6, 4, STEEL), 'x', 90), 0, 113),
    ...move(buildCopter(color), 0, 150),
  ];
}

/** One half of the wall is clean. */
export function buildWashing({ color }: Make): Thing {
  // The dull pane is painted over the whole width first, and the bright one then covers it up to x
  // = 14. The foam comes last and hides part of that edge.
  const glass = `<path fill="#7E99A6" d="M-82-92H82V92H-82z"/><path fill="#C4DEEA" d="M-82-92H14V92H-82z"/><path fill="#E6F3F8" d="M-70 40L-20-80H2L-48 40z"/><path stroke="#F0EEE8" stroke-width="6" d="M-82-31H82M-82 31H82M-27-92V92M28-92V92"/><g fill="#FFF"><circle cx="16" cy="-6" r="13"/><circle cx="30" cy="6" r="10"/><circle cx="6" cy="10" r="9"/><circle cx="22" cy="20" r="7"/></g>`;
  // The wall is 196 high, so the middle of its art is at 98. The lance lies at that height and at
  // x = 16, which points it at the foam. Hose and copter share this x and have to move with it.
  return [
    ...move(box([176, 196, 14], '#D8D3C7', { front: glass }, 1), 0, 0, -60),
    ...move(lying('ahead', 3.5, 70, STEEL), 16, 98, -8),
    ...tube(bend([16, 92, 40], [30, 20, 40], [84, 4, 56]), 6, color),
    ...move(scale(buildCopter(color), 0.84), 16, 78, 54),
  ];
}

export function buildWorkshop({ color }: Make): Thing {
  // The first four checks have green ticks and the last two grey ones. The lines beside them
  // alternate between 40 and 50, to look like writing.
  const list = ROWS.map(
    (row) =>
      `<path fill="none" stroke="${row < 4 ? '#4A8B5C' : '#B9B5AC'}" stroke-width="4" d="M-38 ${row * 17 - 30}l5 5 9-11"/><path stroke="#8C949F" stroke-width="3" d="M-14 ${row * 17 - 30}h${row % 2 ? 50 : 40}"/>`,
  );
  return [
    ...move(clipboard(print('检查表', -46, 15, 80, '#1C1D20') + list.join(''), color), 0, 0, -40),
    ...move(scale(buildBattery({ ...PLAIN, color: '#4A8B5C' }), 0.62), -82, 0, 28),
    ...move(scale(buildHook({ ...PLAIN, color: '#D8682B' }), 0.72), 84, 0, 24),
  ];
}
