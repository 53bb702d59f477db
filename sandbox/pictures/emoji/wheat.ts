/*
 * Draws the stickers of a character with a grain face in front of an ear of wheat and leaves for
 * arms. drawWheat joins legs, ear, head, face, worn things and leaves in that order, then lets
 * drawScene place them between behind and before. The ear is the same in every pose, so it is
 * worked out once when the module loads.
 */
import { drawScene, type Pose } from './character';
import { BLUSH, type BROWS, type EYES, features, type MOUTHS } from './features';
import { coins, paddle, snore, sparkle, strawHat } from './props';
import {
  BLUE,
  dot,
  drop,
  fill,
  GOLD,
  GOLD_SHADE,
  GRAIN,
  GRAIN_LIGHT,
  GREEN,
  GREEN_SHADE,
  heart,
  line,
  NIGHT,
  ORANGE,
  ORANGE_SHADE,
  oval,
  put,
  RED,
  SKY,
  STEEL,
  WHITE,
} from './shapes';

interface WheatPose extends Pose {
  eyes?: keyof typeof EYES;
  mouth: keyof typeof MOUTHS;
  brows?: keyof typeof BROWS;
  /** The face's colour and its shade. */
  tint?: readonly [string, string];
}

const PUDDLE = oval(SKY, 45, 81, 80, 13);
const STEAM = fill(
  STEEL,
  'M4 34a5 5 0 0 1 3-9 6 6 0 0 1 10 0 5 5 0 0 1 1 9zM72 34a5 5 0 0 1 1-9 6 6 0 0 1 10 0 5 5 0 0 1 3 9z',
);
/**
 * Covers the place of the eyes in rich, which names none.
 */
const GLASSES =
  fill(NIGHT, 'M25 47h40c0 7-2 11-9 11-5 0-8-3-9-7h-4c-1 4-4 7-9 7-7 0-9-4-9-11z') +
  line(WHITE, 'M31 50l3 3M52 50l3 3', 2);
const PILLOW = fill(
  '#DCE6F1',
  'M12 40c-4-5 3-9 8-6 16-3 34-3 50 0 5-3 12 1 8 6 2 10 2 20 0 30H12c-2-10-2-20 0-30z',
);
const QUILT =
  fill(ORANGE, 'M8 66c10-7 64-7 74 0l4 22H4z') +
  fill(ORANGE_SHADE, 'M70 62c5 1 9 2 12 4l4 22H70z') +
  line('#F6E3D0', 'M8 66c12-7 62-7 74 0', 7);
/**
 * The zero point is where handle and blade meet, so put turns the sickle around that joint.
 */
const SICKLE = line('#8A5A33', 'M0 0v14', 4.5) + line(STEEL, 'M0 0C-2-14 10-22 20-14', 4.5);
const DROUGHT =
  dot(GOLD, 74, 17, 9) +
  line(ORANGE, 'M74 3v.5M60 17h.5M64 7l.5.5M64 27l.5-.5M74 31v-.5M84 7l-.5.5M88 17h-.5', 3) +
  oval('#E6DCCD', 38, 82, 72, 12) +
  line('#B59F84', 'M12 82l8 1 4 4M20 83l4-4M54 82l8-3M58 81l4 4', 1.6);

export const WHEAT_POSES: Readonly<Record<string, WheatPose>> = {
  hello: {
    eyes: 'happy',
    mouth: 'laugh',
    hands: [16, 66, 78, 40],
    before: strawHat(72, 32, 0.65, 18),
  },
  love: {
    eyes: 'hearts',
    mouth: 'smile',
    hands: [32, 74, 58, 74],
    before: heart(45, 77, 2) + heart(12, 22, 1.1, -14) + heart(80, 26, 0.9, 14),
  },
  laugh: {
    eyes: 'squeezed',
    mouth: 'laugh',
    hands: [37, 76, 53, 76],
    at: [3, 6, 0.92, 16],
    before:
      drop(19, 48, 1.3) + drop(75, 62, 1.3) + line(ORANGE, 'M7 58q-4 7 0 14M82 34q5 6 3 13', 2.4),
  },
  cry: {
    eyes: 'closed',
    mouth: 'wail',
    hands: [20, 74, 70, 74],
    behind: PUDDLE,
    before: line(BLUE, 'M30 55C20 49 13 56 11 68M60 55C70 49 77 56 79 68', 4.5),
  },
  angry: {
    eyes: 'dots',
    mouth: 'clenched',
    brows: 'angry',
    hands: [14, 66, 76, 66],
    tint: ['#EE7A55', '#D25A38'],
    before: STEAM,
  },
  thirsty: {
    eyes: 'droopy',
    mouth: 'tongue',
    hands: [18, 74, 72, 74],
    at: [-5, 10, 0.88],
    behind: DROUGHT,
    before: drop(66, 46, 0.9),
  },
  harvest: {
    eyes: 'happy',
    mouth: 'laugh',
    hands: [10, 52, 76, 58],
    at: [10, 8, 0.88],
    worn: strawHat(45, 35, 1.02),
    before: put(SICKLE, 18, 46, 1, -24),
  },
  please: {
    eyes: 'shining',
    mouth: 'small',
    brows: 'worried',
    hands: [43, 74, 47, 74],
    before: sparkle(12, 30) + sparkle(78, 24, 0.8),
  },
  agreed: {
    eyes: 'wink',
    mouth: 'smile',
    hands: [16, 66, 74, 58],
    at: [-6, 2, 0.95],
    before: put(paddle(GREEN, 'M-6 0l4.5 5L7-5'), 74, 34),
  },
  'no-way': {
    eyes: 'flat',
    mouth: 'frown',
    hands: [16, 66, 74, 58],
    at: [-6, 2, 0.95, -5],
    before: put(paddle(RED, 'M-5-5L5 5M5-5L-5 5'), 74, 34),
  },
  rich: {
    mouth: 'smirk',
    hands: [12, 50, 78, 50],
    worn: GLASSES,
    before: coins([12, 46], [78, 46], [30, 78], [45, 79], [60, 78], [10, 12], [80, 14]),
  },
  sleepy: {
    eyes: 'closed',
    mouth: 'small',
    hands: [20, 70, 70, 70],
    behind: PILLOW,
    before: QUILT + snore(68, 20),
  },
};

/** The rows of the ear from its tip: how high, how far from the middle, how much to the side. */
const ROWS = [
  [25, 5, 14],
  [36, 10, 20],
  [48, 15, 27],
  [60, 18, 34],
  [71, 16, 44],
] as const;

/** One side of the ear, the lower grains over the higher ones; 1 is the right side. */
const half = (side: 1 | -1, color: string) => {
  const grains = ROWS.map(([y, away, degrees]) => {
    const turn = (degrees * Math.PI) / 180;
    // Turns a point of an upright grain by the row's degrees, moves it away from the middle and
    // mirrors it with side. For the first row and side 1, at(0, 29) gives 45 + 5 + 29 × 0.242 = 57
    // and 25 - 29 × 0.970 = -3; side -1 gives 33 and -3.
    const at = (across: number, up: number) =>
      [
        45 + side * (away + across * Math.cos(turn) + up * Math.sin(turn)),
        y - up * Math.cos(turn) + across * Math.sin(turn),
      ]
        .map(Math.round)
        .join(' ');
    // The line from 29 to 20 is the bristle; the two curves then run down one side of the grain to
    // -3 and back up the other.
    return `<path d="M${at(0, 29)}L${at(0, 20)}Q${at(12, 7)} ${at(0, -3)} ${at(-12, 7)} ${at(0, 20)}"/>`;
  });
  return `<g fill="${color}" stroke="#C27A1B" stroke-width="1.4">${grains.join('')}</g>`;
};

/**
 * The triangle lies behind the grains to close gaps between the two sides, and the middle grain
 * comes last, over the inner ends near the tip.
 */
const EAR =
  fill(GOLD_SHADE, 'M45 14l14 26H31z') +
  line('#C27A1B', 'M45 6V1', 1.4) +
  half(1, GOLD_SHADE) +
  half(-1, GOLD) +
  `<path fill="${GOLD}" stroke="#C27A1B" stroke-width="1.4" d="M45 27C37 21 38 12 45 5 52 12 53 21 45 27z"/>`;

const HEAD = 'M45 31c13 0 22.5 10 22.5 23S58 76.5 45 76.5 22.5 67 22.5 54 32 31 45 31z';
/**
 * Shares the head's edge from 67.5 54 to 45 76.5, so that part must change along with HEAD.
 */
const SHADE =
  'M57 34c6.5 4 10.5 11.5 10.5 20 0 13-9.5 22.5-22.5 22.5-5 0-10-1.5-13.5-4C49 74 63 59 57 34z';

/**
 * The curve's control point lies halfway to the hand and 4 below it. For the left hand 16 66 that
 * is 20.5 70, so the leaf sags.
 */
const leaf = (shoulder: number, x: number, y: number) =>
  line(GREEN, `M${shoulder} 66Q${(shoulder + x) / 2} ${y + 4} ${x} ${y}`, 5.5);

export function drawWheat(pose: WheatPose) {
  // The default place leaves room at the top: the highest bristles reach -3, and 4 - 3 × 0.95 =
  // 1.15 is inside the picture.
  const { eyes, mouth, brows, tint = [GRAIN_LIGHT, GRAIN], worn = '', at = [2, 4, 0.95] } = pose;
  const [leftX, leftY, rightX, rightY] = pose.hands;
  const legs = line(GREEN_SHADE, 'M38 72v11h-4M52 72v11h4', 4.5);
  const head = fill(tint[0], HEAD) + fill(tint[1], SHADE);
  // At 1.08 the middle of the 40-wide face falls at 23.4 + 21.6 = 45, the middle of the head.
  const face = put(features(eyes, mouth, brows) + BLUSH, 23.4, 30.5, 1.08);
  const leaves = leaf(25, leftX, leftY) + leaf(65, rightX, rightY);
  // at must follow the spread pose, since without it drawScene would use its own default of 0 0 at
  // full size.
  return drawScene(legs + EAR + head + face + worn + leaves, { ...pose, at });
}
