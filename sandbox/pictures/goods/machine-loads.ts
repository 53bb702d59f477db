/*
 * Draws what a machine carries, from tanks and hung goods to cameras and lamps. LOADS ties each
 * kind to a drawing function and to a height for it; z points up, the ground is near 0 and the
 * front is towards negative y. The functions pick their variants from `dice` by remainders, so the
 * same dice give the same variant, and several add sprays, beams or a hanging hose when `isFlying`
 * is set. Shapes are mostly stacks of rings from `barrel` or blocks from `cuboid`, drawn inside
 * `stage.part`.
 */
import type { MachineLook } from '../../world/goods/looks';
import { isDark, mix } from './colors';
import { CARBON, type Style } from './machine-frame';
import { refine } from './machine-shells';
import { type Point, plus, ring, type Stage } from './stage';

/**
 * `height` and `draw` belong together: the drawing functions subtract fixed amounts from the
 * height they get, so a smaller number brings the load nearer to the ground. `room` holds half
 * sizes, so [38, 40] means 76 wide and 80 long.
 */
interface Load {
  /** How high the body is above the ground. */
  height: number;
  /** Half the room that it takes between the legs. */
  room: readonly [wide: number, long: number];
  /** Draws it below the body's middle. */
  draw: (stage: Stage, style: Style, height: number) => void;
  /** It hangs in the air over its load. */
  hovers?: boolean;
}

const MILK = '#EEF0EC';
const STEEL = '#B9BEC5';

/** A standing body with corners as round as `power` leaves them. */
const barrel = (
  [x, y]: readonly [number, number],
  slices: readonly (readonly [height: number, wide: number, long: number])[],
  power: number,
  count = 24,
) => slices.map(([height, wide, long]) => ring([x, y, height], wide, long, power, count));

/**
 * x and y are the middle but z is the underside; `wide` and `long` are half sizes while `high` is
 * whole. So ([0, 0, 4], 25, 18, 30) gives 50 by 36, from 4 up to 34.
 */
const cuboid = ([x, y, z]: Point, wide: number, long: number, high: number) => {
  const at = (height: number): Point[] => [
    [x - wide, y - long, height],
    [x + wide, y - long, height],
    [x + wide, y + long, height],
    [x - wide, y + long, height],
  ];
  return [at(z), at(z + high)] as const;
};

function drawTank(stage: Stage, { look, dice, isFlying }: Style, height: number) {
  const [top, bottom] = [height - 9, height - 52];
  // One die decides twice: its remainder by 2 sets the shape, by 3 the liquid. A 4 gives a round
  // tank with the first tint, a 9 a squarer one with the second.
  const isRound = dice[12] % 2 === 0;
  const [wide, long] = isRound ? [34, 40] : [37, 36];
  const liquid = mix(MILK, dice[12] % 3 ? '#9CC3C9' : '#B8CDA0', 0.55);
  stage.part([0, 0, bottom + 16], () => {
    const slices = [
      [bottom, wide * 0.6, long * 0.6],
      [bottom + 3, wide * 0.84, long * 0.84],
      [bottom + 8, wide * 0.96, long * 0.96],
      [bottom + 14, wide, long],
      [bottom + 22, wide, long],
      [bottom + 22.5, wide, long],
      [top - 8, wide, long],
      [top - 3, wide * 0.94, long * 0.94],
      [top, wide * 0.84, long * 0.84],
    ] as const;
    const rings = barrel([0, -8], slices, isRound ? 2.6 : 5, 28);
    // Layer n lies between slices n and n + 1, so layers 0 to 3 show the liquid up to bottom + 22,
    // about half of the 43 in height. A slice added below that line means a new limit here.
    stage.loft(rings, (_, layer) => (layer < 4 ? liquid : MILK), 0.5);
    const [x, y] = [isRound ? 0 : 18, -long + 4];
    stage.loft(
      barrel(
        [x, y],
        [
          [top - 3, 8, 8],
          [top + 2, 8, 8],
          [top + 3, 6.5, 6.5],
        ],
        2,
        14,
      ),
      look.colors[1],
    );
    // The tank's middle is at y -8, so its front surface is at -long - 8, where these marks lie.
    // The one at 0.6 is 10 long, the others 6.
    for (const share of [0.3, 0.45, 0.6, 0.75]) {
      const z = bottom + (top - bottom) * share;
      stage.stroke(
        [
          [-13, -long - 8, z],
          [share === 0.6 ? -3 : -7, -long - 8.5, z],
        ],
        '#6C7A80',
        1,
      );
    }
  });
  for (const side of [-1, 1]) {
    // Half the boom is 78, 86 or 94 long, with the sign of its side. The nozzles sit at shares of
    // it and move outwards with it: 78 gives about 51, 65 and 78.
    const end = side * (78 + (dice[13] % 3) * 8);
    const rod = bottom + 10;
    stage.part([side * 60, 0, rod], () => {
      stage.tube(
        [
          [side * wide * 0.9, 0, rod + 4],
          [end, 0, rod],
        ],
        1.7,
        CARBON,
      );
      stage.tube(
        [
          [side * wide * 0.8, 0, rod + 14],
          [side * (wide + 12), -1, rod + 9],
          [end * 0.8, -1, rod + 3],
        ],
        0.9,
        look.colors[1],
      );
      for (const share of [0.66, 0.83, 1]) {
        const x = end * share;
        stage.loft(
          barrel(
            [x, 0],
            [
              [rod - 8, 1.6, 1.6],
              [rod - 5, 3, 3],
              [rod + 2, 3, 3],
            ],
            2,
            10,
          ),
          look.colors[1],
        );
        if (isFlying) stage.beyond(() => drawMist(stage, [x, 0, rod - 8]));
      }
    });
  }
}

/**
 * A flat fan, 44 wide and up to 101 deep, lowest in the middle. Nozzles on one side stand 13 to 16
 * apart, so neighbouring fans overlap.
 */
const drawMist = (stage: Stage, at: Point) =>
  stage.face(
    [at, plus(at, [-22, 0, -95]), plus(at, [0, 0, -101]), plus(at, [22, 0, -95])],
    '#FFFFFF',
    ' fill-opacity=".5"',
  );

function drawSpreader(stage: Stage, { look, dice, isFlying }: Style, height: number) {
  const [top, bottom] = [height - 9, height - 60];
  const power = dice[12] % 2 ? 2.2 : 5;
  const color = dice[12] % 3 ? mix(look.colors[1], '#FFFFFF', 0.12) : MILK;
  stage.part([0, 0, bottom + 20], () => {
    const disc = barrel(
      [0, 0],
      [
        [bottom, 23, 23],
        [bottom + 3, 24, 24],
        [bottom + 4, 8, 8],
      ],
      2,
    );
    stage.loft(disc, STEEL, 0.7);
    // Six vanes from 200 to 340 degrees, where the sine is negative: only the front half of the
    // disc gets them.
    for (let angle = 200; angle <= 340; angle += 28) {
      const [x, y] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
      stage.stroke(
        [
          [x * 7, y * 7, bottom + 5],
          [x * 22, y * 22, bottom + 5],
        ],
        '#6C717A',
        1.6,
      );
    }
    stage.loft(
      barrel(
        [0, 0],
        [
          [bottom + 5, 9, 9],
          [bottom + 12, 10, 10],
        ],
        2,
        16,
      ),
      CARBON,
    );
    const hopper = [
      [bottom + 12, 12, 12],
      [bottom + 24, 29, 30],
      [bottom + 27, 33, 35],
      [top - 3, 36, 39],
      [top - 2, 39, 42],
      [top, 39, 42],
    ] as const;
    stage.loft(barrel([0, 0], hopper, power, 28), (_, layer) => (layer > 2 ? CARBON : color), 0.4);
    if (!isFlying) {
      // Grains lie 26 to 56 from the middle. 2.4 radians is close to the golden angle, so grains
      // don't line up in spokes, and the squared index scatters the distance: index 2 gives 28 %
      // 31, so 54. Without random numbers, a redraw keeps them in place.
      for (let index = 0; index < 44; index++) {
        const [turn, far] = [index * 2.4, 26 + ((index * index * 7) % 31)];
        const grain: Point = [Math.cos(turn) * far, Math.sin(turn) * far, 0.5];
        stage.sprite(
          grain,
          (x, y) =>
            `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="1.7" ry="1.2" fill="#C99A4A"/>`,
        );
      }
    } else {
      for (let index = 0; index < 64; index++) {
        const [turn, fall] = [index * 2.4, 6 + ((index * 37) % 90)];
        // The cloud widens as it falls. Index 1 has a fall of 43 and spreads 20 + 43 * 0.9 * 0.75,
        // about 49, at 38.7 below the disc. The `index * 13` part roughens the edge.
        const spread = 20 + fall * 0.9 * (0.6 + ((index * 13) % 10) / 20);
        const grain: Point = [
          Math.cos(turn) * spread,
          Math.sin(turn) * spread * 0.6,
          bottom - fall * 0.9,
        ];
        stage.sprite(
          grain,
          (x, y) => `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="1.7" fill="#F1DDA6"/>`,
        );
      }
    }
  });
}

function drawHook(stage: Stage, { look, dice }: Style, height: number) {
  const winch = height - 18;
  stage.part([0, 0, winch], () => {
    stage.block(...cuboid([0, 0, winch - 2], 17, 9, 9), CARBON);
    stage.tube(
      [
        [-13, -3, winch - 6],
        [13, -3, winch - 6],
      ],
      7.5,
      look.colors[1],
    );
    stage.tube(
      [
        [-9, -3, winch - 6],
        [9, -3, winch - 6],
      ],
      6,
      STEEL,
    );
    // The rope ends at a fixed 62, inside the hook, since the goods stand on the ground whatever
    // the height of the body. With the table's 128 it starts at 102; a height below 88 would put
    // its start under its end.
    stage.stroke(
      [
        [-2, -7, winch - 8],
        [0, 0, 62],
      ],
      '#3A3E47',
      1.3,
    );
  });
  stage.part([0, 0, 14], () => {
    // dice[12] has to be a whole number: 6 picks entry 2, the timber, but 6.5 finds no entry and
    // the call throws.
    HUNG[dice[12] % HUNG.length](stage);
    // Slings run from 35, the shared height of the goods, up to the hook. Goods added to HUNG must
    // keep to that height and reach about 25 by 18, or the slings end in the air.
    for (const corner of [
      [-25, 18],
      [25, 18],
      [-25, -18],
      [25, -18],
    ] as const) {
      stage.stroke(
        [
          [...corner, 35],
          [0, 0, 58],
        ],
        look.colors[1],
        1.7,
      );
    }
    const hook = [
      [56, 3, 3],
      [58, 5, 5],
      [65, 5, 5],
      [67, 2.4, 2.4],
    ] as const;
    stage.loft(barrel([0, 0], hook, 2, 10), '#D0493A');
  });
}

/** What hangs on a hook; each stands on the ground, 35 high. */
const HUNG = [drawCrate, drawBigBag, drawTimber, drawDrums];

function drawCrate(stage: Stage) {
  stage.block(...cuboid([0, 0, 4], 25, 18, 30), '#B98449');
  for (const z of [3, 14, 25]) stage.block(...cuboid([0, 0, z], 26, 19, 9), '#DDB27C');
  for (const [x, y] of [
    [-23, -20],
    [23, -20],
    [-23, 20],
    [23, 20],
  ] as const) {
    stage.part([x, y, 18], () => stage.block(...cuboid([x, y, 1], 3, 1, 34), '#C4925A'));
  }
}

function drawBigBag(stage: Stage) {
  const slices = [
    [1, 22, 16],
    [4, 26, 19],
    [16, 28, 21],
    [28, 27, 20],
    [33, 25, 18],
    [35, 21, 15],
  ] as const;
  stage.loft(refine(barrel([0, 0], slices, 4)), '#EFE9DC', 0.05);
  for (const x of [-15, 15])
    stage.stroke(
      [
        [x, -20, 6],
        [x, -21.5, 16],
        [x, -19, 33],
      ],
      '#4C708F',
      2.6,
    );
}

function drawTimber(stage: Stage) {
  // A beam is 20.4 by 10.6 at steps of 22 and 11.5, so thin gaps part them and the stack ends at
  // 34.6, just under the straps at 35.
  for (const y of [11, -11]) {
    for (const z of [1, 12.5, 24]) stage.block(...cuboid([0, y, z], 44, 10.2, 10.6), '#DEB582');
  }
  for (const x of [-24, 24])
    stage.stroke(
      [
        [x, -21.6, 2],
        [x, -21.6, 35],
        [x, 21, 35],
      ],
      '#3A3E47',
      2.2,
    );
}

function drawDrums(stage: Stage) {
  stage.block(...cuboid([0, 0, 0], 31, 18, 4), '#B98449');
  for (const x of [-15, 15]) {
    const slices = [
      [4, 14, 14],
      [14, 14, 14],
      [15, 15, 15],
      [16, 14, 14],
      [25, 14, 14],
      [26, 15, 15],
      [27, 14, 14],
      [35, 14, 14],
    ] as const;
    stage.loft(barrel([x, 0], slices, 2, 18), '#3F6F8C', 0.5);
  }
}

function drawBox(stage: Stage, { look, dice }: Style, height: number) {
  const [top, bottom] = [height - 11, height - 54];
  // An odd die or a dark second colour gives the pale box. The trim is chosen after it: the
  // machine's colour on a pale box, carbon on a coloured one.
  const color = dice[12] % 2 || isDark(look.colors[1]) ? '#F1EFEA' : look.colors[1];
  const [wide, long] = [33, 31 + (dice[13] % 2) * 8];
  const trim = color === '#F1EFEA' ? look.colors[1] : CARBON;
  stage.part([0, 0, bottom + 16], () => {
    const slices = [
      [bottom, wide * 0.94, long * 0.94],
      [bottom + 2, wide, long],
      [top - 13, wide, long],
      [top - 12.5, wide * 1.03, long * 1.03],
      [top - 9, wide * 1.03, long * 1.03],
      [top - 8.5, wide, long],
      [top, wide * 0.98, long * 0.98],
    ] as const;
    // Layer 3 is the band between top - 12.5 and top - 9, which is 3 percent wider than the walls,
    // so the trim colours the raised edge.
    stage.loft(barrel([0, 0], slices, 11, 36), (_, layer) => (layer === 3 ? trim : color), 0.3);
    const front = -long - 0.4;
    stage.face(
      [
        [-6, front, top - 15],
        [6, front, top - 15],
        [6, front, top - 8],
        [-6, front, top - 8],
      ],
      '#3A3E47',
    );
    stage.decal([0, front, (bottom + top - 13) / 2], [0.95, 0, 0], [0, 0, -0.95], style_mark(trim));
  });
}
const style_mark = (color: string) =>
  `<path fill="${color}" d="M-9-7L0-11 9-7V5L0 10-9 5z"/><path fill="#FFF" fill-opacity=".35" d="M0-2L9-7V5L0 10z"/>`;

function drawLance(stage: Stage, { look, dice, isFlying }: Style, height: number) {
  const [level, tip] = [height - 16, -138 - (dice[13] % 3) * 8];
  stage.part([0, -4, level], () => {
    stage.block(...cuboid([0, -2, level - 14], 20, 20, 18), mix(look.colors[0], CARBON, 0.25));
    stage.block(...cuboid([0, -14, level - 12], 12, 10, 10), look.colors[1]);
  });
  stage.part([0, -90, level], () => {
    stage.tube(
      [
        [0, -20, level - 5],
        [0, tip, level - 5],
      ],
      2.6,
      STEEL,
    );
    stage.tube(
      [
        [0, -24, level - 5],
        [0, -48, level - 5],
      ],
      3.8,
      look.colors[1],
    );
    if (dice[12] % 2) {
      stage.tube(
        [
          [-17, tip, level - 5],
          [17, tip, level - 5],
        ],
        2.4,
        CARBON,
      );
      for (const x of [-15, -5, 5, 15])
        stage.tube(
          [
            [x, tip, level - 5],
            [x, tip - 7, level - 5],
          ],
          1.6,
          look.colors[1],
        );
    } else {
      stage.tube(
        [
          [0, tip + 4, level - 5],
          [0, tip - 10, level - 5],
        ],
        4.4,
        CARBON,
      );
      stage.tube(
        [
          [0, tip - 8, level - 5],
          [0, tip - 13, level - 5],
        ],
        3,
        look.colors[1],
      );
    }
    if (isFlying) {
      const jet = (wide: number): Point[] => [
        [0, tip - 10, level - 5],
        [-wide, tip - 90, level + 12],
        [wide, tip - 90, level - 18],
      ];
      stage.beyond(() => {
        stage.face(jet(26), '#FFFFFF', ' fill-opacity=".55"');
        stage.face(jet(12), '#FFFFFF', ' fill-opacity=".5"');
      });
    }
  });
  const hose = look.colors[1];
  const floor = isFlying ? -190 : 1.5;
  stage.part([44, 30, 4], () => {
    const path: Point[] = [
      [8, 14, level - 8],
      [24, 30, level - 12],
      [40, 40, level * 0.55],
      [50, 42, level * 0.25],
      [62, 40, 5],
    ];
    if (isFlying) {
      const hanging: Point[] = [
        [8, 14, level - 8],
        [18, 30, level - 26],
        [22, 36, level - 90],
        [20, 36, floor],
      ];
      // Leaves only this callback. In the air the hose hangs down to -190, so the coil on the
      // ground and the run to it are skipped.
      return stage.beyond(() => stage.tube(hanging, 1.7, hose, true));
    }
    for (const lift of [0, 3.6, 7.2]) {
      // The extra point at the ring's right edge, 62 + 24 = 86 for the lowest, closes the loop.
      // Each loop is 1.2 smaller in radius than the one below.
      stage.tube(
        [
          ...ring([62, 20, floor + lift], 24 - lift / 3, 24 - lift / 3, 2, 24),
          [86 - lift / 3, 20, floor + lift],
        ],
        2,
        hose,
        true,
      );
    }
    stage.tube(path, 2, hose, true);
  });
}

function drawCamera(stage: Stage, { look, dice }: Style, height: number) {
  const [y, z] = [-36, height - 24];
  const size = 14 + (dice[12] % 3);
  stage.part([0, y, z], () => {
    stage.tube(
      [
        [0, y, height - 9],
        [0, y, z + size + 4],
      ],
      4,
      CARBON,
    );
    stage.tube(
      [
        [0, y + 4, z + size + 3],
        [size + 5, y + 4, z + size + 1],
        [size + 6, y, z - 2],
      ],
      2.4,
      look.colors[1],
      true,
    );
    if (dice[12] % 2) {
      // The radius follows from the circle: share 0.5 at size 14 gives 0.866 * 14 + 0.5, about
      // 12.6. Shares must stay within -1 and 1, or the root is NaN. The added 0.5 keeps the lowest
      // ring from shrinking to a point.
      const ball = [-1, -0.86, -0.5, 0, 0.5, 0.86, 0.99].map(
        (share) =>
          [
            z + share * size,
            Math.sqrt(1 - share ** 2) * size + 0.5,
            Math.sqrt(1 - share ** 2) * size + 0.5,
          ] as const,
      );
      stage.loft(barrel([0, y], ball, 2, 20), '#3A3E47', 0.9);
    } else {
      stage.loft(
        barrel(
          [0, y],
          [
            [z - size * 0.8, size, size * 0.8],
            [z + size * 0.8, size, size * 0.8],
          ],
          6,
          24,
        ),
        '#3A3E47',
        0.6,
      );
    }
    // The ball reaches `size` forward but the box only 0.8 of it, so each has its own offset; 0.84
    // puts the lens just before the box.
    drawLens(stage, [0, y - size * (dice[12] % 2 ? 1 : 0.84), z], size * 0.72);
  });
}

/** Looks to the front. */
function drawLens(stage: Stage, at: Point, size: number) {
  const circle = (radius: number, out: number) =>
    ring([0, 0, 0], radius, radius, 2, 20).map(([x, z]) => plus(at, [x, -out, z]));
  // The discs face forward, so they are left out once the camera has turned more than 80 degrees
  // to either side.
  if (stage.camera.yaw < -80 || stage.camera.yaw > 80) return;
  stage.face(circle(size, 0), '#16171B');
  stage.face(circle(size, 3), '#54585F');
  stage.face(circle(size * 0.84, 3.4), '#15161A');
  stage.face(circle(size * 0.6, 3.5), '#2F4E74');
  stage.face(circle(size * 0.34, 3.6), '#0E1320');
  stage.sprite(
    plus(at, [-size * 0.25, -4, size * 0.3]),
    (x, y, scale) =>
      `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${(size * 0.15 * scale).toFixed(1)}" fill="#E5F0FF"/>`,
  );
}

function drawLaser(stage: Stage, { look, dice, isFlying }: Style, height: number) {
  const [y, z] = [-14, height - 38];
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
    stage.block(...cuboid([0, y + 3, z + 17], 13, 13, 12), mix(look.colors[0], '#FFFFFF', 0.1));
    const slices = [
      [z - 2, size * 0.9, size * 0.9],
      [z, size, size],
      [z + 3.5, size, size],
      [z + 4, size * 0.95, size * 0.95],
      [z + 12, size * 0.95, size * 0.95],
      [z + 12.5, size, size],
      [z + 17, size, size],
      [z + 18, size * 0.92, size * 0.92],
    ] as const;
    // Layers 3 and 4 are the groove from z + 4 to z + 12.5, drawn as a dark window with another
    // tint between 240 and 285 degrees; the other layers are steel.
    stage.loft(
      barrel([0, y], slices, 2, 24),
      (angle, layer) =>
        layer === 3 || layer === 4 ? (angle > 240 && angle < 285 ? '#7A3144' : '#231A2B') : STEEL,
      1,
    );
  });
}

function drawLights(stage: Stage, { look, dice, isFlying }: Style, height: number) {
  const [z, size, count] = [height - 30, 44, 10 + (dice[12] % 3) * 2];
  const glow = mix(look.colors[1], '#FFFFFF', 0.25);
  const hoop = ring([0, 0, z], size, size, 2, 24);
  for (let quarter = 0; quarter < 4; quarter++) {
    // A quarter takes 7 of the 24 points, so it shares its end with the next. The last runs from
    // 18 to 24, and % 24 brings that back to 0, which closes the hoop. piece[3] is its middle,
    // where the strut starts.
    const piece = Array.from({ length: 7 }, (_, step) => hoop[(quarter * 6 + step) % 24]);
    stage.part(piece[3], () => {
      stage.tube([piece[3], [piece[3][0] * 0.3, piece[3][1] * 0.3, height - 8]], 1.2, CARBON);
      stage.tube(piece, 1.8, CARBON, true);
    });
  }
  ring([0, 0, z - 3], size, size, 2, count).forEach((bulb) => {
    stage.part(plus(bulb, [0, 0, 1]), () =>
      stage.sprite(bulb, (x, y, scale) => {
        const circle = (radius: number, fill: string, more = '') =>
          `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${(radius * scale).toFixed(1)}" fill="${fill}"${more}/>`;
        // In SVG later shapes cover earlier ones, so the wide glow comes first, then the bulb,
        // then its bright core.
        return (
          circle(isFlying ? 17 : 11, glow, ` fill-opacity="${isFlying ? 0.3 : 0.22}"`) +
          circle(5.2, look.colors[1]) +
          circle(3.6, mix(glow, '#FFFFFF', 0.75))
        );
      }),
    );
  });
}

/**
 * The type asks for an entry for each load but 'cabin', so a new kind fails to compile until it is
 * added here, and 'cabin' has to be ruled out before a lookup.
 */
export const LOADS: Record<Exclude<MachineLook['load'], 'cabin'>, Load> = {
  tank: { height: 64, room: [38, 40], draw: drawTank },
  spreader: { height: 72, room: [40, 42], draw: drawSpreader },
  hook: { height: 128, room: [30, 34], draw: drawHook, hovers: true },
  box: { height: 66, room: [36, 40], draw: drawBox },
  hose: { height: 52, room: [30, 36], draw: drawLance },
  camera: { height: 50, room: [28, 30], draw: drawCamera },
  laser: { height: 52, room: [30, 32], draw: drawLaser },
  lights: { height: 46, room: [0, 0], draw: drawLights },
};
