/*
 * Draws a hopper over a spinning disc with vanes, with a label on the side that is seen. In flight
 * grains fall from the disc; otherwise they lie on the floor around it. Their places come from the
 * index alone, so the same machine is drawn the same way each time.
 */
import { inkOn, mix } from '../../colors';
import type { Point } from '../../vectors';
import type { Stage } from '../stage';
import { CARBON } from '../style';
import { barrel, type Load, MILK, STEEL } from './load';

export const SPREADER: Load = {
  height: 72,
  room: [40, 42],
  closeUp: [150, 0],
  draw: (stage, style, height) => {
    const { look, dice, size, isFlying } = style;
    const top = height - 9;
    const bottom = top - 51 * size;
    // The die is used twice: 6 gives the milky colour and a boxy hopper, 7 a tint of the brand's
    // colour and a rounder one.
    const color = dice[12] % 3 ? mix(look.colors[1], '#FFFFFF', 0.1) : MILK;
    stage.part([0, 0, bottom + 20], () => {
      stage.loft(barrel([0, 0], [bottom, bottom + 3, bottom + 4], [23, 24, 8]), STEEL, 0.7);
      const vanes = Array.from({ length: 12 }, (_, turn): [Point, Point] => {
        // 12 / 1.91 is about 6.28, a full turn, so the vanes are evenly spaced.
        const [x, y] = [Math.cos(turn / 1.91), Math.sin(turn / 1.91)];
        return [
          [x * 7, y * 7, bottom + 4.5],
          [x * 22, y * 22, bottom + 4],
        ];
      });
      stage.lines(vanes, '#7A8089', 1.4);
      stage.loft(barrel([0, 0], [bottom + 5, bottom + 12], [9, 10], { count: 16 }), CARBON);
      const hopper = barrel(
        [0, 0],
        [bottom + 12, bottom + 25, bottom + 28, top - 4, top - 3, top],
        [0.33, 0.82, 0.9, 0.98, 1.06, 1.06],
        { wide: 36 * size, long: 39 * size, power: dice[12] % 2 ? 2.3 : 5, count: 28 },
      );
      stage.loft(hopper, (layer) => (layer > 2 ? CARBON : color), 0.4);
      const { side } = stage;
      const place: Point = [0, side * 37 * size, bottom + 37 * size];
      const label = style.drawLabel(inkOn(color), 60);
      // Down also leads slightly inwards, as the hopper narrows towards its bottom.
      stage.decal(place, [-side * 0.7, 0, 0], [0, -side * 0.04, -0.7], label);
      if (isFlying) drawSeeds(stage, bottom);
    });
    // The very low middle counts as far off when the camera looks down, so the grains are painted
    // before the machine.
    if (!isFlying) stage.part([0, 0, -400], () => drawSpilt(stage));
  },
};

const drawGrain = (stage: Stage, at: Point, color: string) =>
  stage.sprite(
    at,
    (x, y) => `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="17" ry="13" fill="${color}"/>`,
  );

function drawSeeds(stage: Stage, from: number) {
  for (let index = 0; index < 64; index++) {
    const fall = 6 + ((index * 37) % 90);
    // The deeper a grain has fallen, the farther out it tends to be: index 1 falls 43 and lands
    // about 49 from the middle before y is flattened.
    const far = 20 + fall * 0.9 * (0.6 + ((index * 13) % 10) / 20);
    const [x, y] = [Math.cos(index * 2.4) * far, Math.sin(index * 2.4) * far * 0.6];
    drawGrain(stage, [x, y, from - fall * 0.9], '#F1DDA6');
  }
}

/** What it has thrown on the studio's floor. */
function drawSpilt(stage: Stage) {
  for (let index = 0; index < 48; index++) {
    const far = 24 + ((index * index * 7) % 37);
    drawGrain(stage, [Math.cos(index * 2.4) * far, Math.sin(index * 2.4) * far, 0], '#C99A4A');
  }
}
