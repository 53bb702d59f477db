/*
 * Counts down three words on a nine-second clock, then lets four drones rise one after another,
 * spray and shrink into the distance while the view tilts upward. Drones, shadows and field rows
 * go through the same EYE, so they share one ground. The two far drones stand first in the list
 * and are painted first, which lets the near ones cover them.
 */
import { drawTitle } from '../../covers/title';
import { drawOnlooker } from '../../onlookers';
import { RICE_EAR } from '../../scenes/field-scenes';
import { repeat } from '../../scenes/ground';
import { drawRows, see } from '../depth';
import { drawFlight, drawSpray, ease, fade, joinEnds, move, type Video } from '../motion';

const SECONDS = 9;
const EYE = { horizon: 184, height: 118, focus: 300 };
/** Where each stands, how high it flies and how late it starts. */
const DRONES = [
  [-86, 345, 150, 0.1],
  [22, 345, 158, 0.34],
  [-42, 256, 96, 0.24],
  [62, 256, 88, 0],
] as const;
const START = 1.9;

const HILLS =
  '<path fill="#B9C09E" d="M0 150q50-34 90-14t70-12 60 8 50-16v80H0z"/><path fill="#A6AF88" d="M0 172q60-18 120-6t150-8v40H0z"/>';
/** What comes out of the radio. */
const drawCall = (time: number) => {
  // Each word lasts 0.6 seconds: at 1.3 the index is 2 and the last one shows. From 1.8 on the
  // index runs past the list and nothing is drawn, just before START at 1.9.
  const word = ['三', '二', '一'][Math.floor(time / 0.6)];
  if (!word) return '';
  return move(
    212,
    374,
    `<path fill="#FFF" d="M-26-46h52q10 0 10 10v30q0 10-10 10H0L-18 18-14 4h-12q-10 0-10-10v-30q0-10 10-10z"/>${drawTitle(word, 0, -9, 32, '#C9652A')}`,
    ease((time % 0.6) / 0.12) * 0.2 + 0.8,
  );
};

function drawDroneOf(time: number, [side, depth, height, late]: (typeof DRONES)[number]) {
  // Seconds since this drone left, held at 0 until then; the one that is 0.34 late starts counting
  // at 2.24.
  const flown = Math.max(0, time - START - late);
  const up = 14 + (height - 14) * ease(flown / 2.2);
  // The clamp is needed because a negative base with the exponent 2.6 gives NaN. Three seconds
  // after leaving, the drone is 60 further away, after four about 364.
  const away = depth + 60 * Math.max(0, flown - 2) ** 2.6;
  const [x, y, size] = see(EYE, side * (1 + 0.1 * Math.max(0, flown - 2)), away, up);
  const [, ground] = see(EYE, side, away);
  const dust = repeat(5, (puff) => {
    const spread = (flown * 60 + puff * 3) * (puff - 2) * 0.5;
    return `<ellipse cx="${spread.toFixed(1)}" cy="${-flown * 5}" rx="${12 + flown * 14}" ry="${5 + flown * 5}"/>`;
  });
  // The dust can stop at 1.4 without a jump because its fade, 0.7 - flown * 0.5, has reached 0
  // there.
  const blown = flown > 0 && flown < 1.4 ? `<g fill="#F3E7D6">${dust}</g>` : '';
  const spray =
    flown > 2.7
      ? fade((flown - 2.7) * 2, move(x, y + 15 * size, drawSpray(time, 0, 0), size * 0.56))
      : '';
  return `<ellipse cx="${x}" cy="${ground}" rx="${38 * size}" ry="${6 * size}" fill="#5A3E1C" fill-opacity=".28"/>${move(x, ground, fade(0.7 - flown * 0.5, blown), size)}
${spray}${drawFlight('white', time > 0.5 ? time : 0, x, y, size * 0.78, flown > 2 ? 0 : Math.sin(time * 3 + side) * Math.min(1, flown) * 2)}`;
}

const EARS = repeat(10, (index) =>
  move(index * 31 - 6, 424 + ((index * 7) % 5) * 7, RICE_EAR, 0.9),
);

function drawStart(time: number) {
  // The land moves by the whole of this and the foreground by half, which gives the picture depth.
  const look = 26 * ease((time - START) / 2.4);
  return `<path fill="#EFEBDC" d="M0 0h270v480H0z"/><circle cx="206" cy="${78 + look}" r="24" fill="#FFF8EA"/>
${move(
  0,
  look,
  `${HILLS}<path fill="#C9BE6C" d="M0 ${EYE.horizon}h270v400H0z"/>${drawRows(EYE, 30, 61, '#ABA954')}
<path fill="#DCCBA9" d="M-10 264q150-8 290 0v300H-10z"/><path fill="#CDB995" d="M-10 390q150-8 290 0v200H-10z"/>${DRONES.map((drone) => drawDroneOf(time, drone)).join('')}`,
)}
${move(0, look * 0.5, `${EARS}${drawOnlooker(0, 148, 490, 1.1)}${drawOnlooker(4, 56, 498, 1.15)}<path fill="#17191E" d="M180 402h13v30h-13zM183 386h3v17h-3z"/><path fill="#E6B78F" d="M176 418h16q6 8 0 16h-16z"/>`)}${drawCall(time)}`;
}

export const fourDrones: Video = {
  seconds: SECONDS,
  cover: 4,
  draw: joinEnds(SECONDS, drawStart),
  sounds: { rotors: 0.8, wind: 0.2 },
};
