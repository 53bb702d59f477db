/*
 * Draws the stickers of the drone character. A pose chooses the face, hands, props and place;
 * drawRotor builds the drone from back to front and passes it to drawScene, which moves, scales
 * and turns it with what it wears. Drawings in behind and before stay in the picture's own space,
 * so a prop for a hand must be placed where that hand ends up.
 */
import { drawScene, type Pose } from './character';
import { type EYES, features, type MOUTHS } from './features';
import { question, snore, sparkle, waving } from './props';
import {
  BLUE,
  dot,
  fill,
  GOLD,
  GREEN,
  line,
  NIGHT,
  ORANGE,
  ORANGE_SHADE,
  oval,
  put,
  RED,
  ROSE,
  SKY,
  STEEL,
  WHITE,
} from './shapes';
import { FLOWER } from './things';

interface RotorPose extends Pose {
  eyes: keyof typeof EYES;
  mouth: keyof typeof MOUTHS;
  /** Its rotors stand still. */
  resting?: boolean;
}

const SPROUT =
  line(GREEN, 'M14 86v-4') +
  fill(GREEN, 'M14 83C13 77 9 75 4 75 4 80 8 83 14 83zM14 83C15 77 19 75 24 75 24 80 20 83 14 83z');
const SPROUTS = `<g id="sprout">${SPROUT}</g><use href="#sprout" x="31"/><use href="#sprout" x="62"/>`;
/**
 * x % 20 is 0 just for the drop at 20, which starts at 63, while the other three start at 57. q
 * draws one side of a drop 7 down and t mirrors it back up.
 */
const RAIN = [20, 30, 61, 71].map((x) => `M${x} ${x % 20 ? 57 : 63}q5 7 0 7t0-7z`).join('');
const MIST = fill('#D5E6F8', 'M24 50l16 26H9zM66 50l16 26H50z');
const PAD =
  oval('#E6DCCD', 45, 79, 76, 16) + oval(ORANGE, 45, 79, 62, 12) + oval('#E6DCCD', 45, 79, 56, 8);
/**
 * The zero point is the tip, so put(PIN, 76, 54) points at exactly that spot.
 */
const PIN = fill(RED, 'M0 0C-4-6-9-10-9-16a9 9 0 0 1 18 0C9-10 4-6 0 0z') + dot(WHITE, 0, -16, 3.6);
const SCARF = fill(RED, 'M24 59c12 7 30 7 42 0v6c-12 7-30 7-42 0zM28 61L4 56l5 6-7 5 24 2z');
const PUFF = fill(
  '#D9CDBD',
  'M2 84a6 6 0 0 1 5-9 8 8 0 0 1 14-1 6 6 0 0 1 7 10zM60 84a6 6 0 0 1 5-9 8 8 0 0 1 14-1 6 6 0 0 1 7 10z',
);
const NIGHTCAP =
  fill(BLUE, 'M28 30C31 12 48 5 64 13c-5 3-6 9-2 17-10-4-24-4-34 0z') +
  line(WHITE, 'M28 31c10-5 24-5 34 0', 5) +
  dot(GOLD, 65, 13, 4.5);
const PARTY_HAT =
  fill(ROSE, 'M34 29L45 5l11 24c-6-3-16-3-22 0z') +
  line(WHITE, 'M40 20l10-3M37 26l16-3', 2.4) +
  dot(GOLD, 45, 5, 4);
const CLIPBOARD =
  fill('#B97B45', 'M-12-14h24v30h-24z') +
  fill(WHITE, 'M-9-10H9v23H-9z') +
  fill(STEEL, 'M-5-17H5v6H-5z') +
  line(GREEN, 'M-5 2l4 4.5L6-4', 4);

/**
 * Hands use the drone's coordinates before at applies. In take-off, the left hand 13 46 lands at 5
 * + 0.88 × 13 = 16.4 and -5 + 0.88 × 46 = 35.5. In done, the right hand lands near 69.8 65.4,
 * beside the clipboard's middle at 72 66.
 */
export const ROTOR_POSES: Readonly<Record<string, RotorPose>> = {
  hello: {
    eyes: 'happy',
    mouth: 'open',
    hands: [15, 64, 76, 46],
    at: [5, 7, 0.88, -7],
    before: waving(72, 42, -12),
  },
  'take-off': {
    eyes: 'dots',
    mouth: 'open',
    hands: [13, 46, 77, 46],
    at: [5, -5, 0.88],
    behind: PUFF + line(STEEL, 'M34 70v10M45 73v11M56 70v10', 3),
  },
  'on-my-way': {
    eyes: 'dots',
    mouth: 'smile',
    hands: [22, 62, 82, 52],
    at: [9, 3, 0.86, 12],
    worn: SCARF,
    behind: line(SKY, 'M2 26h12M0 40h14M4 76h18', 3.4),
  },
  arrived: {
    eyes: 'happy',
    mouth: 'smile',
    hands: [14, 62, 76, 52],
    at: [5, 6, 0.9],
    behind: PAD,
    before: put(PIN, 76, 54),
  },
  spraying: {
    eyes: 'happy',
    mouth: 'smile',
    hands: [20, 64, 70, 64],
    at: [8, -6, 0.83],
    behind: MIST + SPROUTS,
    before: fill(BLUE, RAIN),
  },
  done: {
    eyes: 'wink',
    mouth: 'smile',
    hands: [14, 60, 74, 66],
    at: [1, 4, 0.93],
    before: put(CLIPBOARD, 72, 66, 1, 8),
  },
  'low-battery': {
    eyes: 'droopy',
    mouth: 'wavy',
    hands: [16, 72, 74, 72],
    at: [0, 10, 1, 0],
    resting: true,
    before: put(line(RED, 'M-10-5h19v10h-19zM13-1.5v3', 3) + fill(RED, 'M-7-2.5h4v5h-4z'), 45, 14),
  },
  'too-windy': {
    eyes: 'squeezed',
    mouth: 'wavy',
    hands: [10, 68, 90, 57],
    at: [6, 17, 0.8, -14],
    behind:
      line(STEEL, 'M80 87V5', 4) +
      fill(RED, 'M80 4L46 9v6l34 5z') +
      fill(WHITE, 'M71 5.3v13.4l-8-1.2V6.5z') +
      line(SKY, 'M4 12h24c6 0 5-8 0-8M2 84h20', 3.2),
  },
  thanks: {
    eyes: 'happy',
    mouth: 'smile',
    hands: [16, 64, 76, 64],
    at: [0, 8, 0.86, 8],
    before: put(FLOWER, 52, 34, 1.05, 10),
  },
  'good-night': {
    eyes: 'closed',
    mouth: 'small',
    hands: [18, 66, 72, 66],
    at: [2, 12, 0.94],
    resting: true,
    worn: NIGHTCAP,
    before: snore(70, 13) + fill(GOLD, 'M16 3a9 9 0 1 0 9 13A9.5 9.5 0 0 1 16 3z'),
  },
  questions: {
    eyes: 'dots',
    mouth: 'askew',
    hands: [14, 62, 56, 64],
    at: [4, 12, 0.86, 8],
    before: question(47, 13) + question(18, 15, 0.7, -16) + question(76, 15, 0.7, 16),
  },
  celebrate: {
    eyes: 'happy',
    mouth: 'open',
    hands: [12, 42, 78, 42],
    at: [2, 5, 0.95],
    worn: PARTY_HAT,
    before:
      sparkle(14, 10) +
      line(RED, 'M24 6l3 4M84 60l-3 4', 3) +
      line(BLUE, 'M68 8l4-4M6 62l4 3', 3) +
      line(GREEN, 'M82 12l3 4M14 76l4-3', 3),
  },
};

const BLADE = 'M0 0C3-6 11-6 15-2 11 3 4 3 0 0z';
/**
 * A blade runs to one side of zero, so a second one turned by 180 degrees makes the other half,
 * and the hub covers the joint.
 */
const BLADES = fill(ORANGE, BLADE) + put(fill(STEEL, BLADE), 0, 0, 1, 180) + dot(NIGHT, 0, 0, 3);
const WHIRL = '<ellipse fill="#B4BAC4" opacity=".5" rx="16" ry="4.5"/>';

/**
 * A resting rotor loses its whirl and tilts by 24 degrees, the two in opposite directions, so that
 * their outer ends hang down.
 */
const rotors = (resting?: boolean) => {
  const droop = resting ? 24 : 0;
  // The id stands on the inner group, without the left rotor's place and tilt, so that the copy
  // can have its own.
  const rotor = `<g id="rotor">${resting ? '' : WHIRL}${BLADES}</g>`;
  return put(rotor, 16, 22, 1, -droop) + put('<use href="#rotor"/>', 74, 22, 1, droop);
};

const BODY = 'M45 26c15 0 24 8 24 20.5S60 68 45 68 21 59 21 46.5 30 26 45 26z';
const BODY_SHADE =
  'M58 28.5c7 3.5 11 9.5 11 18C69 59 60 68 45 68c-6 0-11-1.5-15-4 18 2 34-10 28-35.5z';

const SCREEN = 'M37 36h16a9 9 0 0 1 9 9v5a9 9 0 0 1-9 9H37a9 9 0 0 1-9-9v-5a9 9 0 0 1 9-9z';

const arm = (shoulder: number, x: number, y: number) =>
  line(NIGHT, `M${shoulder} 56L${x} ${y}`, 4) + dot(NIGHT, x, y, 5.4) + dot('#EC955A', x, y, 3.8);

export function drawRotor(pose: RotorPose) {
  const { eyes, mouth, resting, worn = '' } = pose;
  const [leftX, leftY, rightX, rightY] = pose.hands;
  const frame =
    line(NIGHT, 'M32 34L16 23M58 34L74 23', 5) +
    rotors(resting) +
    line(NIGHT, 'M36 66v7h-6M54 66v7h6', 4);
  const body =
    fill(ORANGE, BODY) +
    fill(ORANGE_SHADE, BODY_SHADE) +
    line('#E9935C', 'M27 37c2-3.5 5-5.5 9-6.5', 2.6);
  // This colour replaces the dark one from picture, so the features show on the dark screen. The
  // face is 40 wide, and at 0.9 its middle falls at 27 + 18 = 45, the middle of the body.
  const face = `<g color="#FFE9CC">${put(features(eyes, mouth), 27, 28, 0.9)}</g>`;
  const arms = arm(25, leftX, leftY) + arm(65, rightX, rightY);
  // The body covers the inner ends of the frame's struts, and the arms go last, over whatever is
  // worn.
  return drawScene(frame + body + fill(NIGHT, SCREEN) + face + worn + arms, pose);
}
