/*
 * Draws a round scanner under a finned block, and in flight a see-through beam down to the ground.
 * The beam comes first so that the block and the scanner cover its tip.
 */
import { mix } from '../../colors';
import type { Point } from '../../vectors';
import { CARBON } from '../style';
import { barrel, cuboid, type Load, STEEL } from './load';

const GLASS = '#2A1F33';

/** A scanner that measures the ground. */
export const LASER: Load = {
  height: 54,
  room: [30, 32],
  closeUp: [120, 0],
  draw: (stage, { look, dice, isFlying }, height) => {
    const [y, z] = [-16, height - 40];
    const size = 15 + (dice[12] % 3) * 1.5;
    stage.part([0, y, z], () => {
      if (isFlying) {
        const beam: Point[] = [
          [0, y, z],
          [-130, y, -190],
          [130, y, -190],
        ];
        stage.beyond(() => stage.face(beam, '#E2703A', ' fill-opacity=".24"'));
      }
      stage.block(...cuboid([0, y + 3, z + 17], 13, 13, 14), mix(look.colors[0], '#FFFFFF', 0.1));
      for (const lift of [20, 23, 26]) {
        const fin: Point = [-9, y - 10.2, z + lift];
        // Lines aren't hidden by what is before them in the same part, so the fins are left out
        // when the front is turned away.
        if (Math.abs(stage.camera.yaw) < 80) stage.line(fin, [9, y - 10.2, z + lift], CARBON, 1.1);
      }
      const heights = [-2, 0, 3.5, 4, 12, 12.5, 17, 18].map((lift) => z + lift);
      const sizes = [0.9, 1, 1, 0.95, 0.95, 1, 1, 0.92];
      const puck = barrel([0, y], heights, sizes, { wide: size, count: 32 });
      // Layer 3 is the tall dark window from 4 to 12, and layer 5 the coloured band from 12.5 to
      // 17.
      stage.loft(
        puck,
        (layer) => (layer === 3 ? GLASS : layer === 5 ? look.colors[1] : STEEL),
        0.8,
      );
      stage.patch(puck, [3, 4], [21, 23], '#8C3F5C');
    });
  },
};
