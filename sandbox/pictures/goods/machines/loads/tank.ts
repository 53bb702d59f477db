/*
 * Draws a tank with a visible level of liquid, a lid, marks and a label, and then a boom with two
 * nozzles to each side. One die decides the tank's form and the liquid's tint, another the length
 * of the booms. The booms are parts of their own, so the far one can go behind the tank.
 */
import { mix } from '../../colors';
import { type Point, plus } from '../../vectors';
import type { Stage } from '../stage';
import { CARBON, type Style } from '../style';
import { barrel, type Load, MILK } from './load';

export const TANK: Load = {
  height: 64,
  room: [38, 40],
  closeUp: [170, 26],
  draw: (stage, style, height) => {
    const { look, dice, size } = style;
    const [top, high] = [height - 9, 43 * size];
    const bottom = top - high;
    const isRound = dice[12] % 2 === 0;
    const [wide, long] = isRound ? [34 * size, 40 * size] : [37 * size, 36 * size];
    const liquid = mix(MILK, dice[12] % 3 ? '#8FBBC4' : '#B3C795', 0.6);
    stage.part([0, 0, bottom + high / 3], () => {
      const heights = [0, 0.07, 0.18, 0.34, 0.52, 0.53, 0.82, 0.93, 1];
      const rings = barrel(
        [0, -8],
        heights.map((share) => bottom + share * high),
        [0.6, 0.84, 0.96, 1, 1, 1, 1, 0.94, 0.84],
        { wide, long, power: isRound ? 2.6 : 5, count: 28 },
      );
      // The first four layers end at 0.52 of the height, which is where the liquid stands; at size
      // 1 that is about 34 above the ground.
      stage.loft(rings, (layer) => (layer < 4 ? liquid : MILK), 0.5);
      const lid = [isRound ? 0 : 18, 4 - long] as const;
      stage.loft(barrel(lid, [top - 3, top + 2, top + 3], [8, 8, 6.5]), look.colors[1]);

      const { side } = stage;
      // The tank's middle is 8 to the front, so its two faces are not alike: with a length of 40
      // they lie at -48.4 and 32.4.
      const front = side * (long + 0.4) - 8;
      // Short and long by turns, from 0.2 to 0.5 of the height, so all four lie below the liquid's
      // level.
      const marks = [5, 8, 5, 8].map((length, index): [Point, Point] => {
        const mark: Point = [side * wide * 0.42, front, bottom + high * (0.2 + index / 10)];
        return [mark, plus(mark, [-side * length, 0, 0])];
      });
      stage.lines(marks, '#6C7A80', 0.9);
      const place: Point = [-side * wide * 0.2, front, bottom + high * 0.72];
      const label = style.drawLabel('#4D565C', 46);
      stage.decal(place, [-side * 0.7, 0, 0], [0, 0, -0.7], label);
    });
    for (const side of [-1, 1]) drawBoom(stage, style, side, wide, bottom + 10);
  },
};

function drawBoom(stage: Stage, style: Style, side: number, wide: number, height: number) {
  const { look, dice, isFlying } = style;
  // A die of 5 leaves 2 and gives a reach of 94; the shortest is 78.
  const end = side * (78 + (dice[13] % 3) * 8);
  stage.part([side * 60, 0, height], () => {
    // Starts at 0.9 of the tank's half width, inside its wall, so that no gap shows.
    stage.bar([side * wide * 0.9, 0, height + 4], [end, 0, height], 1.7, CARBON);
    const bend: Point = [side * (wide + 12), -1, height + 9];
    stage.tube(
      [[side * wide * 0.8, 0, height + 14], bend, [end * 0.8, -1, height + 3]],
      0.9,
      look.colors[1],
    );
    for (const share of [0.68, 1]) {
      const x = end * share;
      stage.loft(
        barrel([x, 0], [height - 8, height - 5, height + 2], [1.6, 3, 3], { count: 10 }),
        look.colors[1],
      );
      // The mist falls about 100 below the nozzle and must not count towards the picture's bounds.
      if (isFlying) stage.beyond(() => drawMist(stage, [x, 0, height - 8]));
    }
  });
}

const drawMist = (stage: Stage, from: Point) =>
  stage.face(
    [from, plus(from, [-22, 0, -95]), plus(from, [0, 0, -101]), plus(from, [22, 0, -95])],
    '#FFFFFF',
    ' fill-opacity=".5"',
  );
