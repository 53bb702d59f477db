/*
 * Builds the pictures of opened remotes, flight controllers, radars, cameras and antennas. Each
 * function returns one flat list of solids, with the opened body towards the back and the part
 * that came off, the screws or the tools beside or in front of it. The form changes widths in some
 * of them, and in the camera and the antenna it only changes how far the part that came off is
 * turned. Circuit boards, lids and screws come from the shared pieces and are placed here.
 */
import { repeat } from '../../scenes/ground';
import { BRASS, bend, both, dots, INK, lying, type Make, STEEL, WHITE } from '../parts/details';
import { buildRemote } from '../parts/signal';
import { bar, box, move, rod, scale, type Thing, tube, turn } from '../parts/solids';
import { board, lid, PLAIN, screws } from './pieces';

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
  // The lid, the tray, the board and the starts of the wires all follow this width. It is looked
  // up by form, so a form outside 0 to 2 would leave it undefined and turn the measures into NaN.
  const width = [150, 128, 166][form];
  // Three wires leave each side at the edge of the tray, at its height of 14, and sink to 4 while
  // they run 36 outwards: for a width of 150 they go from 75 to 111. The soldering iron is made of
  // a tip, a handle and a cable that share their end points, so moving one end means changing the
  // same point in the next piece.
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
  // The housing, its foot, the cover and the start of the cable are measured from this width.
  const width = [150, 124, 138][form];
  // Fifteen squares in five columns and three rows. The columns are 0.15 of the width apart, the
  // rows 22, and the 6 taken off centers each square of 12 on its place: index 7 is column 2 of
  // row 1 and so sits in the middle.
  const fields = `<path fill="#2F6B4F" d="M${12 - width / 2}-38h${width - 24}v76H${12 - width / 2}z"/><g fill="${BRASS}">${repeat(
    15,
    (index) =>
      `<path d="M${((index % 5) - 2) * width * 0.15 - 6} ${(Math.floor(index / 5) - 1) * 22 - 6}h12v12h-12z"/>`,
  )}</g>`;
  // The housing stands 36 left of the middle, so its right edge is at half the width less 36. The
  // cable starts 2 beyond that: at 41 for a width of 150, where the edge is at 39. The foot is 7
  // high and the housing starts at 6, so the two overlap a little and no gap opens under the tilt.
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
 * Rings around 0 with a highlight up and to the left. The minus signs are written into the string,
 * so the radius has to be positive. For 25 the inner glass is 17.5 wide from the middle and the
 * highlight, of radius 5, sits at -7.5, -7.5; on a barrel of 27 this leaves a rim of 2.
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
