/*
 * Hangs a camera in front of the body's middle, on a mount with an arm at one side. The same die
 * picks its size and whether it is a ball with one lens or a case with three. The lenses are flat
 * discs added after the body, because a part paints in the order of its calls.
 */
import { type Point, plus } from '../../vectors';

import { refine, ring, type Stage } from '../stage';
import { CARBON } from '../style';
import { barrel, type Load } from './load';

export const CAMERA: Load = {
  height: 52,
  room: [28, 30],
  closeUp: [112, 0],
  draw: (stage, { look, dice }, height) => {
    const [y, z] = [-36, height - 27];
    // A die of 7 gives size 15 and a ball; 8 gives 16 and a case.
    const size = 14 + (dice[12] % 3);
    const isBall = dice[12] % 2 === 1;
    stage.part([0, y, z], () => {
      const arm = size + 2.5;
      stage.loft(barrel([0, y], [z + size + 3, z + size + 7, height - 8], [9, 9, 7]), CARBON);
      stage.tube(
        [
          [0, y, z + size + 3],
          [arm, y, z + size + 1],
          [arm, y, z - 3],
        ],
        2.6,
        look.colors[1],
        true,
      );
      const body = isBall
        ? refine(
            barrel(
              [0, y],
              [-1, -0.8, -0.45, 0, 0.45, 0.8, 1].map((share) => z + share * size),
              [0.15, 0.6, 0.89, 1, 0.89, 0.6, 0.15],
              { wide: size, count: 28 },
            ),
          )
        : barrel(
            [0, y],
            [z - size * 0.8, z - size * 0.7, z + size * 0.7, z + size * 0.8],
            [0.94, 1, 1, 0.94],
            { wide: size, long: size * 0.8, power: 6, count: 28 },
          );
      stage.loft(body, '#4A4F58', 0.5);
      // The case's front is exactly 0.8 of its size away. A ball curves back from 1 to about 0.78
      // at the lens's rim, so 0.86 sets the disc between the two.
      const front = y - size * (isBall ? 0.86 : 0.8);
      if (isBall) drawLens(stage, [0, front, z], size * 0.62);
      else {
        drawLens(stage, [-size * 0.3, front, z], size * 0.54);
        drawLens(stage, [size * 0.56, front, z + size * 0.3], size * 0.26);
        drawLens(stage, [size * 0.56, front, z - size * 0.32], size * 0.2);
      }
    });
  },
};

/** Looks to the front. */
function drawLens(stage: Stage, at: Point, size: number) {
  // `face` paints a shape whichever way it looks, so without this the lens would show through the
  // body from behind.
  if (Math.abs(stage.camera.yaw) > 80) return;
  const circle = (radius: number, out: number) =>
    ring([0, 0, 0], radius, radius, 2, 32).map(([x, z]) => plus(at, [x, -out, z]));
  const rims = [
    [1, 0, '#1B1D22'],
    [1, 3, '#6C717A'],
    [0.9, 3.2, '#1B1D22'],
    [0.7, 2.4, '#26324A'],
    [0.5, 1.8, '#34557E'],
    [0.26, 1.2, '#0E1320'],
  ] as const;
  // From the widest to the narrowest, or the large discs would cover the small ones.
  for (const [share, out, color] of rims) stage.face(circle(size * share, out), color);
  const gleam = ring([0, 0, 0], size * 0.16, size * 0.11, 2, 12);
  stage.face(
    gleam.map(([x, z]) => plus(at, [x - size * 0.3, -3, z + size * 0.36])),
    '#DCE9F5',
  );
}
