/*
 * Follows a drone down a mountainside until it sets a crate on a pile, then lets it climb away
 * without its load. heightOf gives the drone's height for the moment, and the camera, rope and
 * crate follow from that. Until 8.7 seconds the crate is drawn on the rope and from then on as
 * part of the pile, so both places have to agree to the pixel.
 */
import { drawCargo, drawHangingCargo } from '../../cargo';
import { drawPickup } from '../../posts/things';
import { repeat } from '../../scenes/ground';
import { drawPearTree } from '../../scenes/orchard-scenes';
import { drawFlight, ease, move, type Video } from '../motion';
import { drawPerson } from '../people';

const SECONDS = 12;
const YARD = 760;
const CRATE = 0.42;
/** From the drone's middle down to the crate's bottom. */
const ROPE = 112;
/** Out of the picture. */
const TOP = -210;
/** On top of the pile that stands there already. */
const PLACE = [184, YARD - 46] as const;

/** The pile's rows from the ground up; the twelfth crate is still in the air. */
const PILE = [
  [5, 58],
  [4, 79],
  [2, 100],
]
  .map(([count, left], row) =>
    repeat(count, (index) =>
      move(left + index * 42, YARD - row * 23, drawCargo('fruit', 0, 0), CRATE),
    ),
  )
  .join('');

const PATH = 'M74 176L30 232 104 296 36 366 132 430 48 500 168 566 84 628 190 690';
/**
 * Sorted from top to bottom, so that lower trees cover the ones behind them.
 */
const TREES = [
  [40, 168, 15],
  [14, 206, 15],
  [88, 224, 16],
  [30, 290, 17],
  [76, 346, 17],
  [12, 352, 17],
  [58, 422, 18],
  [14, 470, 19],
  [116, 496, 19],
  [74, 562, 20],
  [20, 566, 20],
  [150, 626, 21],
  [36, 640, 22],
] as const;
const MOUNTAIN = `<path fill="#7F9673" d="M-20 196C20 120 70 130 96 190S128 300 150 350 190 440 206 510 250 620 300 720V1300H-20z"/>
<path fill="#6E8465" d="M-20 250C20 260 14 330 40 390S60 480 86 540 110 650 130 740H-20z"/>
<path fill="none" stroke="#D9CBAE" stroke-width="7" stroke-linejoin="round" stroke-linecap="round" d="${PATH}"/>
${TREES.map(([x, y, size]) => move(x, y, drawPearTree([0, 0, 36]), size / 36)).join('')}`;
const BASKET =
  '<path fill="#A9773F" d="M-32-80h22l-3 34h-16z"/><circle cx="-26" cy="-82" r="6" fill="#E5C765"/><circle cx="-16" cy="-82" r="6" fill="#E5C765"/>';

const FAR = `<path fill="#C3CDC6" d="M-40 330L40 210l60 60 70-110 130 150v500H-40z"/><path fill="#AAB9AD" d="M170 160l60 70-26 60q-6-60-34-130zM40 210l34 34-18 40q-4-40-16-74z"/>`;
const MIST =
  '<g fill="#FFF" fill-opacity=".5"><ellipse cx="210" cy="400" rx="110" ry="22"/><ellipse cx="240" cy="428" rx="120" ry="24"/></g>';

/** It waits above the pile until the crate hangs still; these seconds are worth most. */
function heightOf(time: number) {
  // With the crate's place at 714 and a rope of 112 the drone ends at 602. It waits at 572 from
  // 4.8 to 7.8, sinks the last 30 by 8.6 and climbs from 9 on.
  const above = PLACE[1] - ROPE;
  if (time < 7.8) return TOP + (above - 30 - TOP) * ease((time + 1) / 5.8);
  if (time < 9) return above - 30 + 30 * ease((time - 7.8) / 0.8);
  return above + (TOP - above) * ease((time - 9) / (SECONDS - 9));
}

function drawFruitLift(time: number) {
  // This comes after the sinking ends at 8.6. The crate then stands at 184, 714, the free third
  // slot of the top row: 100 + 2 * 42 and 760 - 2 * 23.
  const landed = time > 8.7;
  const y = heightOf(time);
  const x = PLACE[0] + 22 * (1 - ease(time / 5.4)) + (landed ? 50 * ease((time - 9.4) / 2.6) : 0);
  // Keeps the drone 150 below the picture's top once it is that low, but stops at 415; over the
  // pile the drone therefore sinks to 187.
  const camera = Math.min(YARD - 345, Math.max(0, y - 150));
  // The swinging dies down between 4.4 and 7.4, before the last sinking starts at 7.8.
  const calm = 1 - ease((time - 4.4) / 3);
  const swing = 9 * Math.sin(time * 3.1) * calm * ease(time);
  // The load is hung 14 below the drone's middle and the crate 98 below that, which together make
  // ROPE. The division undoes the scale that the load gets when it is drawn.
  const crate = drawHangingCargo('fruit', 0, 98 / (CRATE / 1.3));
  const rope = `<path stroke="#232832" stroke-width="1.5" d="M0 0v${landed ? 50 : 57}"/>`;
  const load = landed ? rope : `${rope}${move(0, 0, crate, CRATE / 1.3)}`;
  // The walker's slope of 0.55 is that of the PATH stretch from 48, 500 to 168, 566, so he stays
  // on it.
  const walked = time * 5;
  return `<path fill="#E9E8E1" d="M0 0h270v480H0z"/><circle cx="216" cy="74" r="20" fill="#FBF0E4"/>
${move(0, -camera * 0.25, FAR + MIST)}
${move(
  0,
  -camera,
  `${MOUNTAIN}${move(86 + walked, 521 + walked * 0.55, drawPerson(0.5 * Math.sin(time * 6), { cloth: '#34506B', hat: '#D9B26B', load: BASKET }), 0.3)}
<path fill="#CDBB9C" d="M-20 ${YARD - 58}q150-22 310 0v300H-20z"/><path fill="#BFAB8A" d="M-20 ${YARD + 30}q150-22 310 0v300H-20z"/>
${drawPickup(226, YARD - 38, 0.56)}<ellipse cx="142" cy="${YARD}" rx="112" ry="8" fill="#111318" fill-opacity=".2"/>${PILE}
${landed ? move(PLACE[0], PLACE[1], drawCargo('fruit', 0, 0), CRATE) : ''}${move(26, YARD + 14, drawPerson(0.1, { cloth: '#C9652A', hat: '#D9B26B' }), 0.82)}
${move(x, y + 14, load, 1, swing)}${drawFlight('orange', time, x, y, 1.05, 2.5 * Math.sin(time * 1.9))}`,
)}`;
}

export const fruitLift: Video = {
  seconds: SECONDS,
  cover: 6.4,
  draw: drawFruitLift,
  sounds: { rotors: 0.5, wind: 0.4, birds: 0.3 },
};
