/*
 * Draws a pump block, a long lance towards the front and a hose. In flight a jet leaves the lance
 * and the hose hangs out of the picture; on the ground there is no jet and the hose ends at a coil
 * beside the machine. The three are separate parts because they lie at different depths.
 */
import { mix } from '../../colors';
import type { Point } from '../../vectors';
import { ring, type Stage } from '../stage';
import { CARBON, type Style } from '../style';
import { cuboid, type Load, STEEL } from './load';

/** It washes with a lance, and its hose comes up from the ground. */
export const LANCE: Load = {
  height: 56,
  room: [30, 36],
  closeUp: [190, -20],
  draw: (stage, style, height) => {
    const { look, dice, isFlying } = style;
    const level = height - 21;
    // Front is negative: a die of 5 leaves 2 and puts the tip at -148, the farthest of three
    // reaches.
    const tip = -132 - (dice[13] % 3) * 8;
    stage.part([0, -4, level], () => {
      stage.block(...cuboid([0, -2, level - 9], 20, 20, 18), mix(look.colors[0], CARBON, 0.25));
      stage.block(...cuboid([0, -14, level - 7], 12, 10, 10), look.colors[1]);
    });
    stage.part([0, -90, level], () => {
      stage.bar([0, -20, level], [0, tip, level], 2.6, STEEL);
      stage.bar([0, -24, level], [0, -48, level], 3.8, look.colors[1]);
      if (dice[12] % 2) drawRake(stage, look.colors[1], tip, level);
      else {
        stage.bar([0, tip + 4, level], [0, tip - 10, level], 4.4, CARBON);
        stage.bar([0, tip - 8, level], [0, tip - 13, level], 3, look.colors[1]);
      }
      // The jet runs 80 past the nozzle; `beyond` restores the bounds afterwards, so it can't make
      // the picture wider.
      if (isFlying) stage.beyond(() => drawJet(stage, tip - 10, level));
    });
    drawHose(stage, style, level);
  },
};

function drawRake(stage: Stage, color: string, tip: number, level: number) {
  stage.bar([-17, tip, level], [17, tip, level], 2.4, CARBON);
  for (const x of [-15, -5, 5, 15]) stage.bar([x, tip, level], [x, tip - 7, level], 1.6, color);
}

function drawJet(stage: Stage, from: number, level: number) {
  // The narrow jet lies over the wide one, so their white adds up to about 80% in the middle and
  // stays 55% at the edges.
  for (const wide of [26, 12]) {
    const end = from - 80;
    const jet: Point[] = [
      [0, from, level],
      [-wide, end, level + 17],
      [wide, end, level - 13],
    ];
    stage.face(jet, '#FFFFFF', ' fill-opacity=".55"');
  }
}

function drawHose(stage: Stage, { look, isFlying }: Style, level: number) {
  const color = look.colors[1];
  const start: Point = [8, 14, level - 3];
  stage.part([44, 30, 4], () => {
    // Returns early, so a flying machine gets no coil.
    if (isFlying) {
      const hanging: Point[] = [start, [18, 30, level - 21], [22, 36, level - 85], [20, 36, -190]];
      return stage.beyond(() => stage.tube(hanging, 1.7, color, true));
    }
    for (const lift of [0, 1, 2]) {
      const coil = ring([62, 20, 1.5 + lift * 3.6], 24 - lift, 24 - lift);
      // A ring doesn't repeat its first point, so that is added to close the loop.
      stage.tube([...coil, coil[0]], 2, color, true);
    }
    const end: Point[] = [
      [40, 40, level * 0.6],
      [50, 42, level * 0.28],
      [62, 40, 5],
    ];
    stage.tube([start, [24, 30, level - 7], ...end], 2, color, true);
  });
}
