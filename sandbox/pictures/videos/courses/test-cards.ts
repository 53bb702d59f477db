/*
 * Draws a drone that sprays three paper cards in a field, which then get spotted with drops, and
 * an onlooker who comes to judge them. The drone's place is a function of time, and each card asks
 * for that place a little in the past to learn how wet it is. The field and the spots are laid out
 * once, when the module loads, so they stay put from frame to frame.
 */
import { drawTitle } from '../../covers/title';
import { drawOnlooker } from '../../onlookers';
import { RICE_PLANT } from '../../scenes/field-scenes';
import { repeat } from '../../scenes/ground';
import { type Clip, drawFlight, drawSpray, ease, fade, move } from '../motion';

const SECONDS = 6;
/** Middle of each card, where it stands and how large it is. */
const CARDS = [
  [92, 318, 0.92],
  [242, 334, 1.1],
  [392, 318, 0.92],
] as const;
/** Of the drone, from the left to the right. */
const wayAt = (time: number) => 88 + 620 * ease((time + 0.5) / 5.2);

const HILLS =
  '<path fill="#BAC8BC" d="M-10 150q60-44 130-22t120-20 110 12 140-16v70H-10z"/><path fill="#A3B69C" d="M-10 160q100-22 220-8t280-8v40H-10z"/>';
const ROWS = [
  [176, 0.26],
  [190, 0.36],
  [210, 0.5],
  [238, 0.7],
  [276, 0.96],
] as const;
/**
 * Far rows come first and each nearer band covers the foot of the one before. Odd rows are shifted
 * by half a gap. The extra plant fills the right edge: at size 0.5 the gap is 28, and 19 plants
 * reach 504.
 */
const FIELD = ROWS.map(
  ([y, size], row) =>
    `<path fill="${row % 2 ? '#83A173' : '#7C9A6C'}" d="M0 ${y - 6}h480v200H0z"/>${repeat(
      Math.ceil(480 / (56 * size)) + 1,
      (index) => move((index + (row % 2) / 2) * 56 * size, y + 18 * size, RICE_PLANT, size),
    )}`,
).join('');
const FRONT = repeat(8, (index) => move(index * 72 - 12, 388 + (index % 2) * 12, RICE_PLANT, 1.3));

/**
 * Fractions of multiples scatter the spots without chance. Centres keep 4 units from the yellow
 * paper's edge, and the largest radius is 1.6 + 4 * 0.6 = 4, so no spot sticks out. As 29 and 46
 * share no factor, each spot has its own turn in late, from 0 to 45/46.
 */
const DROPS = Array.from({ length: 46 }, (_, index) => ({
  x: ((index * 0.7549) % 1) * 70 - 35,
  y: ((index * 0.5698) % 1) * 50 - 95,
  size: 1.6 + ((index * 7) % 5) * 0.6,
  late: ((index * 29) % 46) / 46,
}));

/** Yellow paper that turns blue wherever a drop falls on it. */
function drawCard(time: number, [x, y, size]: (typeof CARDS)[number]) {
  // The drops need a while to come down.
  const wetness = ease((wayAt(time - 0.55) - x + 34) / 90);
  const drops = DROPS.filter(({ late }) => late < wetness).map(
    (drop) =>
      `<circle cx="${drop.x.toFixed(1)}" cy="${drop.y.toFixed(1)}" r="${drop.size.toFixed(1)}"/>`,
  );
  return move(
    x,
    y,
    `<path fill="#8F6238" d="M-3-44h6V40h-6z"/><path fill="#111318" fill-opacity=".16" d="M-38-98h84v64h-84z"/><path fill="#FBF8F1" d="M-44-104h88v68h-88z"/><path fill="#F0D264" d="M-39-99h78v58h-78z"/><g fill="#2C5C9C">${drops.join('')}</g>`,
    size,
  );
}

const CALL = `<path fill="#FFF" d="M-46-34h92q10 0 10 10v24q0 10-10 10h-54l-20 14 4-14h-22q-10 0-10-10v-24q0-10 10-10z"/>${drawTitle('喷匀了', 1, -4, 22, '#343942')}`;

function drawTestCards(time: number) {
  const x = wayAt(time);
  const y = 92 + 2.5 * Math.sin(time * 2.9);
  // The onlooker comes up from below by 3.9 s, before the words appear at 4.1 s.
  const looked = ease((time - 3.2) / 0.7);
  const said = ease((time - 4.1) / 0.25);
  return `<path fill="#E2E9E6" d="M0 0h480v360H0z"/><circle cx="406" cy="52" r="21" fill="#FBF3E4"/>${HILLS}${FIELD}
<ellipse cx="${x - 6}" cy="262" rx="74" ry="9" fill="#111318" fill-opacity=".16"/>${CARDS.map((card) => drawCard(time, card)).join('')}
${move(x - 6, y + 32, drawSpray(time, 0, 0), 1.5)}${drawFlight('orange', time, x, y, 1.5, 5)}${FRONT}${move(0, 120 * (1 - looked), drawOnlooker(0, 168, 376, 1.16))}${fade(said, move(236, 214, CALL, 0.8 + 0.2 * said))}`;
}

/** Whoever sprays clean water over them sees how even it falls. */
export const testCards: Clip = {
  seconds: SECONDS,
  draw: drawTestCards,
  sounds: { rotors: 0.6, water: 0.2, birds: 0.4 },
};
