/*
 * Draws a round-cornered box as one loft, then adds a label and a small block on whichever side
 * the camera sees. It is measured down from the body, so a larger size brings its bottom nearer
 * the ground.
 */
import { inkOn, isDark } from '../../colors';
import { CARBON } from '../style';
import { barrel, cuboid, type Load } from './load';

const WHITE = '#E9E7E1';

export const BOX: Load = {
  height: 66,
  room: [36, 40],
  closeUp: [140, 0],
  draw: (stage, style, height) => {
    const { look, dice, size } = style;
    const top = height - 11;
    const bottom = top - 43 * size;
    const [, detail] = look.colors;
    const color = dice[12] % 2 || isDark(detail) ? WHITE : detail;
    const trim = color === WHITE ? detail : CARBON;
    const [wide, long] = [33 * size, (31 + (dice[13] % 2) * 8) * size];
    stage.part([0, 0, bottom + 16], () => {
      const box = barrel(
        [0, 0],
        [bottom, bottom + 2, top - 13, top - 12.5, top - 9, top - 8.5, top],
        [0.94, 1, 1, 1.03, 1.03, 1, 0.98],
        { wide, long, power: 11, count: 36 },
      );
      // Layer 3 runs from ring 3 to ring 4, top - 12.5 to top - 9, so just the band that stands
      // out a little takes the trim colour.
      stage.loft(box, (layer) => (layer === 3 ? trim : color), 0.3);
      const { side } = stage;
      const [step, front] = [1.05 * size, side * (long + 0.3)];
      const label = style.drawLabel(inkOn(color), 50);
      stage.decal([0, front, bottom + 15 * size], [-side * step, 0, 0], [0, 0, -step], label);
      stage.block(...cuboid([0, side * (long + 1), top - 16], 5, 1, 8), '#4A4F58');
    });
  },
};
