/*
 * Builds models of control and positioning gear, cameras and their accessories as flat lists of
 * solids, with measures or even the whole shape picked by `form`. Parts are first placed upright;
 * where an object leans, the finished group is turned around 0 and only then moved, because a turn
 * also swings whatever is away from its axis. Drawings belong to their boxes and rods and follow
 * these turns. The sun shade wraps the result of buildRemote, so changes to form 1 of the remote
 * show there too.
 */
import { print } from '../type-setting';
import {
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
import { bar, box, move, rod, type Thing, tube, turn } from './solids';

export function buildRemote({ color, label, form }: Make): Thing {
  const width = [196, 176, 214][form];
  const half = width * 0.29;
  // The screen stretches sideways with `half`, about 57 at width 196, while its heights stay fixed
  // because the body is 122 high in every form.
  const screen = `<rect x="${-half - 5}" y="-46" width="${half * 2 + 10}" height="82" rx="6" fill="#0B0D12"/><path fill="#8FA985" d="M${-half}-41H${half}V31H${-half}z"/>
<path fill="#6A8760" d="M${-half}-41h${half}L${-half * 0.4} 31H${-half}z"/><path fill="none" stroke="#FFF" stroke-width="3" d="M${-half * 0.6} 18v-44h16v44h16v-44h16v44h16v-44"/><circle cx="${half * 0.5}" cy="-4" r="6" fill="${color}"/>
<path fill="#0B0D12" fill-opacity=".6" d="M${-half}-41H${half}v12H${-half}z"/><g fill="#6B7280"><circle cx="-24" cy="50" r="5"/><circle cy="50" r="5"/><circle cx="24" cy="50" r="5" fill="${color}"/></g>`;
  // The three parts step forward from 16 to 36, in front of the body's face at 14. They are placed
  // before the body leans, so they tilt along with it.
  const stick = (side: 1 | -1): Thing => [
    ...move(lying('ahead', 17, 5, '#14161B'), side * width * 0.4, 84, 16),
    ...move(lying('ahead', 5, 20, STEEL), side * width * 0.4, 84, 24),
    ...move(lying('ahead', 8, 7, color), side * width * 0.4, 84, 36),
  ];
  // The two upper blocks are turned before they are moved, so they pivot on their foot and lean
  // outwards. They start at 118, inside the body.
  const body: Thing = [
    ...box([width, 122, 28], INK, { front: screen, back: plate(label) }, 18),
    ...both(stick),
    ...both((side) => move(box([18, 66, 22], color, {}, 8), side * (width / 2 + 3), 24, -1)),
    ...both((side) =>
      move(turn(box([13, 64, 9], INK, {}, 4), 'z', side * -14), side * width * 0.3, 118, -4),
    ),
  ];
  // Leaning back by 24 degrees pushes the lower back edge down to about -5.7, and the lift of 10
  // brings it above the ground again.
  return move(turn(body, 'x', -24), 0, 10);
}

/** To be screwed on a remote control, one lies and one stands. */
export function buildWhips({ color }: Make): Thing {
  // Each part starts where the one below ends: 16, then 38, then 48, which makes the whole 168
  // long.
  const whip: Thing = [
    ...rod(9, 16, '#C99B45'),
    ...move(rod(10, 22, INK), 0, 16),
    ...move(rod(8, 10, color), 0, 38),
    ...move(rod(8, 120, INK, 0.75), 0, 48),
  ];
  // The second copy turns around its foot before it is moved, so its tip swings about 23 to the
  // left while the foot stays near 24.
  return [...move(whip, -34), ...move(turn(whip, 'z', 8), 24, 0, 20)];
}

/** Tells machines to the centimetre where they are. */
export function buildAntenna({ color, label, form }: Make): Thing {
  // Radii and tapers are chained to avoid steps in the dome: 60 * 0.88 is 52.8, the next radius,
  // and 52.8 * 0.74 is about 39. Changing one means adapting the part above.
  const dome: Thing = [
    ...rod(58, 12, INK),
    ...move(rod(61, 8, color), 0, 12),
    ...move(rod(60, 16, WHITE), 0, 20),
    ...move(rod(60, 12, WHITE, 0.88), 0, 36),
    ...move(rod(52.8, 9, WHITE, 0.74), 0, 48),
    ...move(rod(39, 5, WHITE, 0.6, print(label, 4, 12, 40, '#5F636A')), 0, 57),
  ];
  const height = [120, 96, 140][form];
  return [
    ...[90, 210, 330].flatMap((angle) => {
      // Math takes radians. An angle of 90 gives x 0 and z 1, so the first leg points at the
      // viewer and the others go back to the left and right.
      const [x, z] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
      return bar([0, height * 0.8, 0], [70 * x, 4, 70 * z], 8, STEEL);
    }),
    ...move(rod(8, height * 0.6, INK), 0, height * 0.4),
    ...move(dome, 0, height),
  ];
}

export function buildRadar({ color, label, form }: Make): Thing {
  // Form 1 is a separate round body and ends here; the code below serves the other forms.
  if (form === 1)
    return [
      ...rod(52, 14, INK),
      ...move(rod(46, 16, color), 0, 14),
      ...move(rod(46, 54, INK), 0, 30),
      ...move(rod(48, 10, INK, 0.9, `${dots(4, 34, 4)}${print(label, 6, 16, 50)}`), 0, 84),
      ...tube(bend([44, 8, 20], [100, 4, 30], [92, 4, 70]), 7, '#14161B'),
    ];
  const width = form === 0 ? 150 : 116;
  const front = `<rect x="${12 - width / 2}" y="-34" width="${width - 24}" height="56" rx="8" fill="#14161B"/><g fill="none" stroke="${color}" stroke-width="4" stroke-linecap="round"><path d="M-8 6q8-8 16 0M-18-5q18-17 36 0M-28-16q28-25 56 0"/></g>${print(label, 38, 13, width - 30)}`;
  // The base plate reaches width / 2 + 12 to either side and so carries the arms, which end at
  // width / 2 + 11. The leaning body has its lowest edge near 13.6, clear of the plate's 7.
  return [
    ...both((side) =>
      move(
        box([10, 70, 36], STEEL, { right: dots(2, 8, 4), left: dots(2, 8, 4) }, 3),
        side * (width / 2 + 6),
      ),
    ),
    ...move(box([width + 24, 7, 60], STEEL, { top: dots(4, 22, 3) }, 2), 0, 0),
    ...move(turn(box([width, 92, 34], INK, { front, back: plate(label) }, 12), 'x', -8), 0, 16),
    ...move(box([width * 0.6, 6, 36], color, {}, 2), 0, 106, -8),
    ...tube(bend([0, 40, -20], [60, 10, -60], [width / 2 + 40, 4, -20]), 7, '#14161B'),
  ];
}

export function buildCamera({ color, label, form }: Make): Thing {
  // The minus signs before the highlight's numbers are text, so the radius has to be positive.
  const glass = (radius: number) =>
    `<circle r="${radius}" fill="#0B0D12"/><circle r="${radius * 0.7}" fill="#274860"/><circle r="${radius * 0.4}" fill="#14232F"/><circle cx="-${radius * 0.3}" cy="-${radius * 0.34}" r="${radius * 0.18}" fill="#CFE3EC"/>`;
  const lens = (radius: number, x: number, y: number): Thing => [
    ...move(lying('ahead', radius, 18, '#14161B'), x, y, 44),
    ...move(lying('ahead', radius + 2, 8, color, glass(radius)), x, y, 56),
  ];
  const [width, height] = sizeOf(form, [92, 76], [112, 78], [80, 88]);
  // The bracket has fixed heights: its crossbar begins at 120 and the body at 8, so a body higher
  // than 112 would run into it. Sideways the bracket follows the width.
  return [
    ...move(
      box(
        [width, height, 70],
        INK,
        { top: print(label, 30, 10, width - 10), back: plate(label, 60), right: slots(5, 40) },
        14,
      ),
      0,
      8,
    ),
    ...(form === 1 ? [...lens(24, -24, 48), ...lens(14, 28, 48)] : lens(27, 0, 50)),
    ...both((side) =>
      move(lying('right', 20, 14, color, dots(4, 12, 2.5)), side * (width / 2 + 8), 46),
    ),
    ...both((side) => move(box([11, 88, 26], STEEL, {}, 4), side * (width / 2 + 20), 34)),
    ...move(box([width + 52, 11, 30], STEEL, {}, 4), 0, 120),
    ...move(rod(20, 16, INK), 0, 131),
    ...move(box([86, 8, 66], INK, { top: dots(4, 30, 5, STEEL) }, 3), 0, 147),
  ];
}

/** Keeps the sun off a remote control. */
export function buildSunShade(make: Make): Thing {
  // The panels reach from 42 to 130, where the roof starts. Their outer sides are at 70, flush
  // with a roof 140 wide.
  const side = (x: number): Thing => move(box([4, 88, 64], make.color, {}, 1), x, 42, 34);
  // Colour and form come after the spread in order to override it: the remote is grey and 176 wide
  // whatever was asked for, and the shade takes the requested colour.
  return [
    ...buildRemote({ ...make, color: '#6B7280', form: 1 }),
    ...both((to) => side(to * 68)),
    ...move(box([140, 4, 64], make.color, {}, 1), 0, 130, 34),
  ];
}

/**
 * Leaning back lowers the back edge by about 2.9, which the lift of 4 makes up for. The cable ends
 * at z 66, inside the plug that starts at 65.
 */
export const buildPowerBank = ({ color, label }: Make): Thing => [
  ...move(
    turn(
      box(
        [84, 136, 24],
        color,
        {
          front: `<rect x="-30" y="-52" width="60" height="60" rx="6" fill="#0B0D12" fill-opacity=".12"/><g transform="translate(0 -22)"><path fill="#C9652A" d="M5-22l-18 25H0l-5 19L13-4H1z"/></g>${print(label, 36, 15, 70, '#1C1D20')}<g fill="#4A8B5C"><circle cx="-15" cy="52" r="4"/><circle cx="-5" cy="52" r="4"/><circle cx="5" cy="52" r="4"/></g><circle cx="15" cy="52" r="4" fill="#9AA1AB"/>`,
          back: plate(label),
        },
        12,
      ),
      'x',
      -14,
    ),
    0,
    4,
  ),
  ...tube(bend([42, 30, 0], [96, 6, 20], [62, 4, 66]), 6, INK),
  ...move(box([14, 8, 22], INK, {}, 2), 58, 0, 76),
];

/** Spare glass for a camera. */
export function buildLens({ color }: Make): Thing {
  const glass =
    '<circle r="44" fill="#9DBBC7"/><path fill="#D7E6EC" d="M-38 10L10-38l14 8L-30 26z"/><circle r="44" fill="none" stroke="#0B0D12" stroke-opacity=".4" stroke-width="3"/>';
  const disc = rod(54, 8, color, 1, glass);
  // Turned by 62 degrees, the disc's lower edge drops by 54 * sin 62, about 47.7, so a lift of 48
  // just stands it on the ground with the glass towards the viewer.
  return [...disc, ...move(turn(disc, 'x', 62), 46, 48, -46)];
}
