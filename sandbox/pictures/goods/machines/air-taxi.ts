/*
 * Draws the machine that carries passengers: rotors on arms around a short mast, skids, and a
 * cabin lofted from a table of rings. The cabin can also be drawn alone, which lets a close view
 * measure it without the rotors. Windows and doors are patches addressed by ring and by place on
 * the ring, so they depend on the table's row count.
 */
import { isDark } from '../colors';
import type { Point } from '../vectors';
import { drawArms, drawLegs, placeRotors } from './frame';
import { drawWear } from './shells';
import { refine, ring, type Stage } from './stage';
import { CARBON, type Style } from './style';

/** A cabin for passengers below its rotors. */
export function drawAirTaxi(stage: Stage, style: Style) {
  const middle: Point = [0, 0, 107];
  const rotors = placeRotors(style, 112, 106);
  // The arms start at the same distance from the mast whatever their angle.
  drawArms(stage, style, rotors, middle, () => 14);
  drawLegs(stage, style, [24, 0], [36, 60]);
  stage.part([0, 0, 106], () => {
    const mast = [
      [94, 20],
      [104, 19],
      [111, 17],
      [113, 13],
    ].map(([z, size]) => ring([0, 0, z], size, size, 3, 20));
    stage.loft(mast, CARBON);
  });
  drawCabin(stage, style);
}

export function drawCabin(stage: Stage, style: Style) {
  const { look } = style;
  const [body, detail] = look.colors;
  // Refining turns 11 rows into 21 rings. Ring 9 lies between the rows at 44 and 54, at about
  // 48.9.
  const rings = refine(
    CABIN.map(([z, size, back]) => ring([0, back - 10, z], 46 * size, 76 * size, 2.8, 60)),
  );
  const glass = isDark(body) ? '#A9C4D2' : '#34495C';
  stage.part([0, 0, 70], () => {
    stage.loft(rings, (layer) => (layer === 5 || layer === 6 ? detail : body), 0.6);
    stage.patch(rings, [9, 17], [39, 51], glass);
    stage.patch(rings, [12, 17], [41, 44], '#FFFFFF', ' fill-opacity=".22"');
    for (const { door, pane, rear } of CABIN_SIDES) {
      stage.patch(
        rings,
        [3, 17],
        door,
        body,
        ' fill-opacity=".16" stroke="#17181D" stroke-width="9"',
      );
      stage.patch(rings, [9, 16], pane, glass);
      stage.patch(rings, [9, 16], rear, glass);
      stage.patch(rings, [7, 8], [door[1] - 2, door[1] - 1], '#17181D');
    }
    // Comes last, so that wear lies over paint and glass.
    drawWear(stage, style, rings);
  });
}

/** From where to where on its rings they reach. */
const CABIN_SIDES = [
  { door: [53, 61], pane: [54, 60], rear: [63, 67] },
  { door: [29, 37], pane: [30, 36], rear: [23, 27] },
] as const;

/** Heights of its rings, how large they are, and how far to the back. */
const CABIN = [
  [12, 0.55, 0],
  [16, 0.8, 0],
  [24, 0.95, 0],
  [34, 1, 0],
  [44, 1, 0],
  [54, 0.97, 2],
  [66, 0.89, 7],
  [78, 0.79, 13],
  [88, 0.68, 18],
  [96, 0.54, 21],
  [101, 0.36, 23],
] as const;
