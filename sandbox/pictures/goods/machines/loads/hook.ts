/*
 * Draws a winch under the body and, near the ground, one of four cargoes picked by a die. The
 * winch's line comes down to height 62, inside the red weight where the four ropes of the cargo
 * meet. Winch and cargo are separate parts, so the stage sorts them by depth.
 */
import { mix } from '../../colors';
import type { Point } from '../../vectors';

import { refine, type Stage } from '../stage';
import { CARBON } from '../style';
import { barrel, cuboid, type Load, STEEL } from './load';

export const HOOK: Load = {
  height: 128,
  room: [30, 34],
  closeUp: [190, 0],
  hovers: true,
  draw: (stage, { look, dice }, height) => {
    const winch = height - 18;
    stage.part([0, 0, winch], () => {
      stage.block(...cuboid([0, 0, winch - 2], 17, 9, 9), CARBON);
      // The steel bar on the same axis is shorter and thinner, 18 by 6 against 26 by 7.5, so the
      // coloured ends stay in sight as rims.
      stage.bar([-13, -3, winch - 6], [13, -3, winch - 6], 7.5, look.colors[1]);
      stage.bar([-9, -3, winch - 6], [9, -3, winch - 6], 6, STEEL);
      stage.line([-2, -7, winch - 8], [0, 0, 62], '#3A3E47', 1.3);
    });
    stage.part([0, 0, 14], () => {
      // A die of 6 leaves 2, the timber, whose ropes start 24 to the sides and 21 to the front and
      // back.
      const { drawCargo, corner } = HUNG[dice[9] % HUNG.length];
      drawCargo(stage);
      const [x, y, z] = corner;
      const rope = mix(look.colors[1], CARBON, 0.35);
      for (const [wide, long] of CORNERS) {
        stage.line([wide * x, long * y, z], [0, 0, 58], rope, 1.7);
      }
      stage.loft(barrel([0, 0], [56, 58, 65, 67], [3, 5, 5, 2.4], { count: 10 }), '#D0493A');
    });
  },
};

/**
 * `HOOK` names this and `HUNG` before they exist, which works as long as `draw` is not called
 * while the module loads.
 */
const CORNERS = [
  [-1, 1],
  [1, 1],
  [-1, -1],
  [1, -1],
] as const;

/** What hangs on a hook, 35 high, and where its ropes are tied. */
const HUNG: { drawCargo: (stage: Stage) => void; corner: Point }[] = [
  { drawCargo: drawCrate, corner: [25, 18, 35] },
  { drawCargo: drawBag, corner: [19, 14, 35] },
  { drawCargo: drawTimber, corner: [24, 21, 35] },
  { drawCargo: drawDrums, corner: [31, 18, 3] },
];

function drawCrate(stage: Stage) {
  stage.block(...cuboid([0, 0, 4], 25, 18, 30), '#B98449');
  for (const z of [3, 14, 25]) stage.block(...cuboid([0, 0, z], 26, 19, 9), '#DDB27C');
  for (const [x, y] of CORNERS) {
    const post = [x * 23, y * 20] as const;
    // A part within a part is stored with its own depth, so the posts on the far side can go
    // behind the boards and the near ones over them.
    stage.part([...post, 18], () => stage.block(...cuboid([...post, 1], 3, 1, 34), '#C4925A'));
  }
}

function drawBag(stage: Stage) {
  const sizes = [0.78, 0.93, 1, 0.97, 0.9, 0.74];
  const bag = barrel([0, 0], [1, 4, 16, 28, 33, 35], sizes, { wide: 28, long: 21, power: 4 });
  stage.loft(refine(bag), '#EAE3D4', 0.05);
  const y = stage.side * 20.5;
  for (const x of [-15, 15]) stage.line([x, y, 5], [x, y, 31], '#4C708F', 2.6);
}

function drawTimber(stage: Stage) {
  const { side } = stage;
  // The far row comes first and each row is built upwards, since nothing within a part is sorted.
  for (const y of [-side * 11, side * 11]) {
    for (const z of [1, 12.5, 24]) {
      stage.block(...cuboid([0, y, z], 44, 10.2, 10.6), '#DEB582');
    }
  }
  for (const x of [-24, 24]) {
    stage.line([x, side * 21.6, 2], [x, side * 21.6, 35], '#3A3E47', 2.2);
    stage.line([x, -21.6, 35], [x, 21.6, 35], '#3A3E47', 2.2);
  }
}

function drawDrums(stage: Stage) {
  stage.block(...cuboid([0, 0, 0], 31, 18, 4), '#B98449');
  const heights = [4, 14, 15, 16, 25, 26, 27, 35];
  for (const x of [-15, 15]) {
    const drum = barrel([x, 0], heights, [14, 14, 15, 14, 14, 15, 14, 14], { count: 18 });
    stage.loft(drum, '#3F6F8C', 0.5);
  }
}
