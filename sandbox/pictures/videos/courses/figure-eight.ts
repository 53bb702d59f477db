/*
 * Draws a drone that flies one round of a figure eight above a training field, as SVG for any
 * given time. Places are a side and a depth on the ground, which see turns into picture points and
 * a size through the shared EYE. Drone, shadow and line all ask turnAt for their place, so they
 * stay together.
 */
import { drawOnlooker } from '../../onlookers';
import { repeat } from '../../scenes/ground';
import { drawRows, outline, see } from '../depth';
import { type Clip, drawFlight, move, sway } from '../motion';

const SECONDS = 8;
const EYE = { horizon: 124, height: 158, focus: 300, middle: 240 };
const DEPTH = 356;

/** Where on the eight it is after a part of the round, from the crossing and back to it. */
const turnAt = (part: number) => [
  158 * Math.sin(2 * Math.PI * part),
  DEPTH - 76 * Math.sin(4 * Math.PI * part),
];
/** In front, where it is seen best before anything moves. */
const START = 0.15;
/**
 * Draws a part of the eight from START on, as 80 equal steps between 81 points. A length of 1
 * gives the whole eight; with the part flown so far, the line ends right where the drone is.
 */
const drawLine = (length: number) =>
  outline(
    Array.from({ length: 81 }, (_, index) => {
      const [side, depth] = turnAt(START + (index / 80) * length);
      return see(EYE, side, depth);
    }),
  );

const HILLS =
  '<path fill="#B3C3B6" d="M-20 128q70-52 130-26t110-18 120 12 160-14v60H-20z"/><path fill="#9DB39A" d="M-20 130q90-26 180-12t140-10 200 6v30H-20z"/>';
const SCHOOL = `<path fill="#EFE7DA" d="M0-38h150V0H0z"/><path fill="#C9652A" d="M-6-46h162v9H-6z"/><path fill="#5F7686" d="${repeat(5, (index) => `M${10 + index * 28}-28h18v14h-18z`)}"/><path fill="#D8CDBB" d="M0-6h150v6H0z"/>`;
const BARREL =
  '<ellipse rx="15" ry="4" fill="#2F4538" fill-opacity=".3"/><path fill="#C9652A" d="M-11-34h22V0h-22z"/><path fill="#F8F4EC" d="M-11-24h22v9h-22z"/><ellipse cy="-34" rx="11" ry="3.5" fill="#E38A52"/>';
/**
 * One stands inside each loop: at 96 to the side the line passes about 73 before and behind it.
 */
const BARRELS = [-96, 96].map((side) => {
  const [x, y, size] = see(EYE, side, DEPTH);
  return move(x, y, BARREL, size);
});

/** It tells the wind, and swings with it. */
const drawWindsock = (time: number) =>
  `<path stroke="#8C949F" stroke-width="3" d="M0 0V-84"/>${move(
    0,
    -80,
    '<path fill="#C9652A" d="M0-7l14 1v12L0 7zM28-5l13 1v8l-13 1z"/><path fill="#F8F4EC" d="M14-6l14 1V5L14 6z"/>',
    1,
    14 + 7 * Math.sin(time * 2.3) + 3 * Math.sin(time * 5.1),
  )}`;

function drawFigureEight(time: number) {
  // Runs from 0 to 1 in the length of the clip, so the drone ends on the eight where it began.
  // START + part goes past 1, which the sines in turnAt take as the next round.
  const part = time / SECONDS;
  // At time 0 this is about 128 to the side and 284 away.
  const [side, depth] = turnAt(START + part);
  const [x, y, size] = see(EYE, side, depth, 88 + sway(part, 3, 3));
  // The same place without the height, for the shadow.
  const [, ground] = see(EYE, side, depth);
  // Follows the speed to the side: about 5 at the start, up to 9 at the crossing, 0 at the outer
  // ends, and negative on the way back to the left.
  const lean = 9 * Math.cos(2 * Math.PI * (START + part));
  return `<path fill="#DDE7E8" d="M0 0h480v360H0z"/><circle cx="404" cy="46" r="20" fill="#FBF3E4"/>
${move(sway(part, 0.5, 16) - 8, 0, '<path fill="#F4F6F5" d="M60 52q12-22 38-14 16-16 44-6 26 0 26 20z"/>')}${HILLS}${move(52, 132, SCHOOL, 0.8)}
<path fill="#8FAF74" d="M0 ${EYE.horizon + 6}h480v240H0z"/>${drawRows(EYE, 64, 31, '#86A66B')}${move(424, 186, drawWindsock(time))}
<g fill="none" stroke-linejoin="round"><path stroke="#F8F4EC" stroke-width="6" d="${drawLine(1)}"/><path stroke="#C9652A" stroke-width="6" stroke-linecap="round" d="${drawLine(part)}"/></g>
<ellipse cx="${x}" cy="${ground}" rx="${40 * size}" ry="${8 * size}" fill="#2F4538" fill-opacity=".35"/>${BARRELS.join('')}
${drawFlight('orange', time, x, y, size * 1.16, lean)}
${drawOnlooker(1, 46 + sway(part, 1, 1.5), 398, 1.06)}${drawOnlooker(3, 440, 402 + sway(part, 2, 1), 1.1)}`;
}

/** The exercise on which most exams are failed. */
export const figureEight: Clip = {
  seconds: SECONDS,
  draw: drawFigureEight,
  sounds: { rotors: 0.5, birds: 0.4, wind: 0.2 },
};
