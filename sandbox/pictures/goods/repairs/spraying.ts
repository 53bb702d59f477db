/*
 * Builds the pictures of pumps, nozzles, hoses, tanks and spreaders taken apart. The jet nozzle,
 * the hose and the tank start from the finished thing, which is turned or made smaller and set
 * towards the back; the pump, the other nozzle and the spreader are assembled here from rods,
 * boxes and gears. Worn parts share one brown and lie near their replacements, which are white or
 * have the color of the thing. The form changes sizes, except in the spreader, which takes only a
 * color.
 */
import { BRASS, bend, both, dots, INK, lying, type Make, STEEL, WHITE } from '../parts/details';
import { box, move, ring, rod, scale, type Thing, tube, turn } from '../parts/solids';
import { buildHose, buildJetNozzle, buildTank } from '../parts/spray';
import { gear, PLAIN, screws } from './pieces';

/** Its head is off; the worn diaphragm lies beside the new one. */
export function openPump({ color, form }: Make): Thing {
  // Only the motor changes its length with the form. Its middle stays at -54, so both of its ends
  // move, and whatever touches an end has to be worked out from this value.
  const length = [92, 80, 106][form];
  // Art for the top of the pump head: a shaded disc, three chambers near the middle and six pale
  // screw holes further out. The chambers sit at 15 from the middle, close to the 14 used for the
  // marks on the diaphragm, so the two look as if they fit onto each other.
  const chambers = `<circle r="30" fill="#0B0D12" fill-opacity=".3"/>${dots(3, 15, 10)}${dots(6, 33, 3, '#D5D2CB')}`;
  // Worn and new differ only in the two colors passed in. The shape is shared, so that the one can
  // be seen to replace the other.
  const diaphragm = (rubber: string, mark: string): Thing => [
    ...rod(30, 5, rubber, 1, dots(3, 14, 9, mark)),
  ];
  // The motor lies with its axis at 42. Its radius of 32 puts the underside at 10, just above the
  // feet, which are 8 high, and the colored band of 33.5 comes down to 8.5. The steel plate is 12
  // thick and centered at half the length less 48, so it begins exactly where the motor ends: for
  // a length of 92 the motor ends at -8 and the plate runs from -8 to 4. Both cables start at the
  // other end, at -54 less half the length, and so follow the form as well.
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
