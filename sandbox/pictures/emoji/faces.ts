/*
 * Draws round faces as SVG text of 40 by 40. A face is a record of choices: names that pick eyes,
 * brows and mouth from shared features, plus free drawings and a tint. drawFace stacks them from
 * back to front: head, under, features, over. That order decides what hides what, so a hand or a
 * mask belongs in over.
 */
import { BLUSH, type BROWS, type EYES, features, type MOUTHS, TEARS } from './features';
import { OPEN_HAND } from './hands';
import { sparkle } from './props';
import {
  BLUE,
  drop,
  fill,
  GRAIN,
  GRAIN_SHADE,
  heart,
  INK,
  limb,
  line,
  NIGHT,
  ORANGE,
  picture,
  put,
  RED,
  SKY,
  STEEL,
  WHITE,
} from './shapes';

/**
 * The feature names come from the tables themselves, so a misspelt one does not compile, and a
 * missing one draws nothing. cool names no eyes because its glasses cover their place, and mask
 * names no mouth for the same reason.
 */
interface Face {
  eyes?: keyof typeof EYES;
  brows?: keyof typeof BROWS;
  mouth?: keyof typeof MOUTHS;
  /** Drawn on the features, such as a hand or tears. */
  over?: string;
  /** Drawn beneath the features. */
  under?: string;
  /** The head's colour and its shade. */
  tint?: readonly [string, string];
}

const GLASSES =
  fill(NIGHT, 'M3.5 14.5h33c0 7-2 11-8 11-5 0-7-3-7.5-7h-2c-.5 4-2.5 7-7.5 7-6 0-8-4-8-11z') +
  line(WHITE, 'M9 18l3.5 3.5M25 18l3.5 3.5', 1.8);
const QUESTION_MARK = 'M27.5 7c0-6 9.5-6 9.5 0 0 4-4 3.5-4 7M33 19.5v.1';
/**
 * The same path is stroked twice, white at 6.6 and then blue at 3.8, which leaves a white rim of
 * 1.4 on both sides. The stroke of .1 becomes the mark's dot through the round line caps that
 * picture sets.
 */
const QUESTION = line(WHITE, QUESTION_MARK, 6.6) + line(BLUE, QUESTION_MARK, 3.8);
const ZZ = line(BLUE, 'M27 3h5l-5 6h5M34 10h4l-4 5h4', 2.4);

/**
 * The keys become file names, and over uses the face's own coordinates. In proud, the sparkle's
 * points reach 7 from its middle: at 0.93 that is 6.51, so from a height of 6.5 it just touches
 * the top edge.
 */
export const FACES: Readonly<Record<string, Face>> = {
  smile: { eyes: 'dots', mouth: 'smile', over: BLUSH },
  grin: { eyes: 'dots', mouth: 'teeth' },
  joy: { eyes: 'squeezed', mouth: 'laugh', over: TEARS },
  wink: { eyes: 'wink', mouth: 'smile' },
  naughty: { eyes: 'dots', mouth: 'tongue' },
  adore: { eyes: 'hearts', mouth: 'laugh' },
  kiss: { eyes: 'wink', mouth: 'kiss', over: heart(32, 31, 1.2, 12) },
  shy: { eyes: 'closed', mouth: 'small', over: line('#E2604A', 'M7 26.5h5M28 26.5h5', 6) },
  proud: {
    eyes: 'happy',
    mouth: 'cat',
    over: sparkle(33, 6.5, 0.93),
  },
  smirk: { eyes: 'sly', brows: 'angry', mouth: 'smirk' },
  cool: { mouth: 'smirk', over: GLASSES },
  think: {
    eyes: 'up',
    brows: 'raised',
    mouth: 'askew',
    over: limb('M11 37V27.5', 4.4) + limb('M12 37h10', 4.8),
  },
  doubt: { eyes: 'dots', mouth: 'askew', over: QUESTION },
  surprise: { eyes: 'wide', mouth: 'round' },
  scared: { eyes: 'wide', mouth: 'wavy', tint: ['#BBD3EA', '#93B4D6'] },
  speechless: { eyes: 'flat', mouth: 'flat' },
  'eye-roll': { eyes: 'up', mouth: 'flat' },
  sweat: { eyes: 'dots', mouth: 'wavy', over: drop(34, 9, 1.4) },
  facepalm: { mouth: 'smile', over: put(OPEN_HAND, 0, 26, 0.8, -70) },
  peek: {
    eyes: 'aside',
    over:
      fill(NIGHT, 'M3 27h34a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3v-7a3 3 0 0 1 3-3z') +
      limb('M8 26v4M13 26v4M27 26v4M32 26v4', 3.4),
  },
  hush: { eyes: 'dots', mouth: 'flat', over: limb('M20 25v9', 4.4) + limb('M19 37h8', 5) },
  zipped: {
    eyes: 'dots',
    over:
      line(STEEL, 'M10 29h20', 5) +
      line(INK, 'M12 27v4M16 27v4M20 27v4M24 27v4', 1.6) +
      line(ORANGE, 'M29.5 29v5', 4),
  },
  sad: { eyes: 'dots', brows: 'worried', mouth: 'frown' },
  cry: { eyes: 'dots', brows: 'worried', mouth: 'frown', over: drop(11, 29, 1.3) },
  sob: { eyes: 'closed', mouth: 'wail', over: line(BLUE, 'M10 24v11M30 24v11', 5) },
  angry: { eyes: 'dots', brows: 'angry', mouth: 'frown' },
  rage: { eyes: 'dots', brows: 'angry', mouth: 'clenched', tint: ['#E5604A', '#C4402F'] },
  dizzy: { eyes: 'spirals', mouth: 'wavy' },
  sick: {
    eyes: 'droopy',
    mouth: 'frown',
    tint: ['#C9CF8E', '#A5AF66'],
    over: line(WHITE, 'M22 30l11-6', 4.5) + line(RED, 'M22 30l6-3', 2),
  },
  mask: {
    eyes: 'dots',
    over:
      line(SKY, 'M4 22l6 4M36 22l-6 4', 2) +
      fill('#E9F2FB', 'M8.5 25c7-2.5 16-2.5 23 0 0 7-3 12-11.5 12S8.5 32 8.5 25z') +
      line(BLUE, 'M13 29h14M14 32.5h12', 1.6),
  },
  drool: { eyes: 'shining', mouth: 'laugh', over: drop(28, 33, 1.2) },
  yawn: {
    eyes: 'closed',
    mouth: 'yawn',
    over: limb('M37 36L29 30', 4.4) + limb('M35 38L27 34', 4.4),
  },
  sleep: { eyes: 'closed', mouth: 'small', over: ZZ },
  tired: {
    eyes: 'sly',
    mouth: 'frown',
    under: line('#A8716F', 'M8.5 23.5c2 2.5 6 2.5 8 0M23.5 23.5c2 2.5 6 2.5 8 0', 2.6),
  },
  hug: { eyes: 'happy', mouth: 'smile', over: limb('M5 35l6-5M35 35l-6-5', 7) },
};

const HEAD = 'M20 4.5c10 0 17.5 7.5 17.5 18s-7 16-17.5 16-17.5-5.5-17.5-16S10 4.5 20 4.5z';
/**
 * Follows the head's outline from 37.5 22.5 to 20 38.5, so a change to HEAD there needs the same
 * change here, or the shade no longer meets the edge.
 */
const SHADE =
  'M29 7c5.5 3 8.5 8.8 8.5 15.5 0 10.5-7 16-17.5 16-5.5 0-10-1.5-13-4.5C21 37.5 35 30 29 7z';
const LEAF = 'M18.5 7.5C17 3 20 0 26.5.5 26.5 5 23.5 7.5 18.5 7.5z';

export function drawFace({
  eyes,
  brows,
  mouth,
  over = '',
  under = '',
  tint = [GRAIN, GRAIN_SHADE],
}: Face) {
  const head = fill(tint[0], HEAD) + fill(tint[1], SHADE) + fill(ORANGE, LEAF);
  return picture(40, 40, head + under + features(eyes, mouth, brows) + over);
}
