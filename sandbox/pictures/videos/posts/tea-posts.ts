/*
 * Draws a drone that carries posts up a tea slope and overtakes a mule on the path. Most of the
 * slope is drawn level inside a group turned by ANGLE around (0, 322); the walkers are placed by
 * the same turn worked out by hand, so both must change together. drawTransport stacks far hills,
 * posts, upper bushes, path, walkers, lower bushes and drone in that order. The layers that repeat
 * move by whole gaps in a loop, so its end meets its start.
 */
import { drawFlight, move, pass, sway, type Video } from '../motion';
import { drawPerson } from '../people';

const SECONDS = 9.6;
/** Of the slope, up to the right. */
const ANGLE = -21;

/** Distance below the ridge, size of the bushes, and how many of them pass in a loop. */
const ROWS = [
  [16, 0.5, 30],
  [40, 0.66, 26],
  [112, 1, 22],
  [152, 1.25, 20],
  [202, 1.55, 18],
  [264, 1.9, 16],
  [338, 2.3, 15],
] as const;
/**
 * Room for one bush along the row, at size 1. Times size and count it gives the way in a loop: 30
 * * 20 = 600 for the top row and 15 * 92 = 1380 for the lowest, so near rows pass faster.
 */
const BUSH = 40;

function drawRow(part: number, [y, size, count]: (typeof ROWS)[number]) {
  const gap = BUSH * size;
  // Each bush is one dash of a long line, so a whole row costs one path. The round caps add half
  // the stroke's width at both ends: the dark dash of 17 becomes 17 + 22 = 39 of 40, and the
  // bushes nearly touch. Dash and space must add up to BUSH, or the row would jump at the end of
  // the loop. A growing offset moves the dashes to the left.
  const line = (color: string, width: number, length: number, up: number, start: number) =>
    `<path stroke="${color}" stroke-width="${width * size}" stroke-dasharray="${length * size} ${(BUSH - length) * size}" stroke-dashoffset="${(part * count * gap + start * size).toFixed(2)}" d="M-200 ${y - up * size}H460"/>`;
  // The fill hides all that lies below the row's line, so rows have to be drawn from the ridge
  // downwards.
  return `<path fill="#648E57" d="M-200 ${y}H460v400H-200z"/><path stroke="#4F7A46" stroke-width="${8 * size}" d="M-200 ${y + 10 * size}H460"/>
<g stroke-linecap="round">${line('#47703F', 22, 17, 0, 0)}${line('#7FA763', 12, 11, 5, -2)}</g>`;
}

const STANDING_POST =
  '<path fill="#D5D0C6" d="M-6 -74H6V0H-6z"/><path fill="#AAA498" d="M1 -74h5V0H1z"/>';
const BUNDLE = `<path fill="none" stroke="#232832" stroke-width="2" d="M0 0V34M0 34L-36 78M0 34L36 78"/>
${[0, 1, 2].map((row) => `<path fill="${['#D5D0C6', '#C4BEB2', '#B4AEA2'][row]}" d="M-64 ${78 + row * 9}H64v9H-64z"/><path fill="#8E887C" d="M58 ${78 + row * 9}h6v9h-6z"/>`).join('')}<path stroke="#C9652A" stroke-width="4" d="M-36 77v29M36 77v29"/>`;

/** It carries two posts up the path, 90 high. */
function drawMule(step: number) {
  // The hip stays in place while the knee swings by 7 and the foot by 11. The phases of the two
  // hind legs differ by 3.1, about half a turn, and so do those of the front legs, so each pair
  // steps in turn. The far legs come before the body in the text, the near ones after it.
  const leg = (x: number, phase: number, color: string) =>
    `<path fill="none" stroke="${color}" stroke-width="8" stroke-linecap="round" d="M${x}-40L${(x + 7 * Math.sin(step + phase)).toFixed(1)}-20L${(x + 11 * Math.sin(step + phase)).toFixed(1)} 0"/>`;
  return `${leg(-30, 0, '#4E3B2C')}${leg(26, 2, '#4E3B2C')}<path fill="none" stroke="#3A2C24" stroke-width="5" stroke-linecap="round" d="M-42-60q-12 8-9 30"/>
<path fill="#7A5A43" d="M-44-58q2-14 22-14h40q10-2 18-18l10-14q6-8 10 2l18 18q4 8-4 10l-16-3q-6 18-16 30-6 11-26 11h-36q-20 0-20-22z"/><path fill="#5A4030" d="M44-100l-4-20q10 4 10 20zM52-101l3-20q7 8 3 22z"/><circle cx="60" cy="-94" r="2" fill="#17191E"/><path fill="#D9C6B0" d="M68-88l6 4q4 8-4 10l-6-2z"/>
${leg(-22, 3.1, '#6A4A35')}${leg(34, 5.1, '#6A4A35')}<path fill="#A2522A" d="M-22-74h40v22h-40z"/><path fill="#D5D0C6" d="M-62-68H50v8H-62z"/><path fill="#B4AEA2" d="M-62-60H50v7H-62z"/>`;
}

/**
 * 480 wide, with the same height of 90 at both ends, so that copies join. NEAR_HILLS keeps to this
 * too, with 60, 84 and 110.
 */
const HILLS = `<path fill="#BDCBBB" d="M-1 90H0L60 30 110 66 180-10 246 50 306 16 384 86 430 60 480 90V400H-1z"/>`;
const NEAR_HILLS =
  '<path fill="#9DB39A" d="M-1 60H0Q60 0 120 26T250 10 370 34 480 60V400H-1z"/><path fill="none" stroke="#87A184" stroke-width="6" d="M0 84Q60 24 120 50T250 34 370 58 480 84M0 110Q60 50 120 76T250 60 370 84 480 110"/>';

const [SIN, COS] = [Math.sin((ANGLE * Math.PI) / 180), Math.cos((ANGLE * Math.PI) / 180)];

/** They walk on the path, 84 below the ridge, and the drone overtakes them. */
function drawWalkers(time: number, part: number) {
  // Both ends lie outside the picture: x runs from about 338 to -278. So the steps need not fit
  // the loop. 660 is less than the 880 of the bushes just below, which makes the walkers advance
  // up the path.
  const along = 330 - part * 660;
  const owner = drawPerson(0.5 * Math.sin(time * 6), { cloth: '#34506B', hat: '#D9B26B' });
  // The point (along, 84) of the slope, turned by ANGLE and moved down by 322. Because this is
  // outside the turned group, the owner stays upright while the mule leans by only 0.8 of the
  // angle.
  return move(
    along * COS - 84 * SIN,
    322 + along * SIN + 84 * COS,
    move(0, 0, drawMule(time * 7), 0.72, ANGLE * 0.8) + move(70, -24, owner, 0.68),
  );
}

function drawTransport(time: number) {
  const part = time / SECONDS;
  const [x, y] = [126 + sway(part, 1, 8), 112 + sway(part, 2, 5)];
  const [ridge, lower] = [ROWS.slice(0, 2), ROWS.slice(2)];
  // Turned back by -ANGLE, so they stand upright on the slope. Their feet at 20 are below the
  // first row's line at 16, and the bushes cover them. 900 is six gaps of 150.
  const posts = pass(part * 900, 150, 20, move(0, 0, STANDING_POST, 0.62, -ANGLE));
  // The shadow drops by 0.38 for each unit of x, close to the tangent of 21 degrees, so it follows
  // the slope as the drone sways.
  return `<path fill="#E6EAE2" d="M0 0h270v480H0z"/><circle cx="58" cy="66" r="20" fill="#FBF5EA"/>${pass(part * 480, 480, 150, HILLS)}${pass(part * 960, 480, 216, NEAR_HILLS)}
<g transform="translate(0 322) rotate(${ANGLE})"><path fill="#5B8450" d="M-200 0H460v400H-200z"/>${move(-120, 0, posts)}${ridge.map((row) => drawRow(part, row)).join('')}
<path fill="#5B8450" d="M-200 58H460v60H-200z"/><path stroke="#D9CBAE" stroke-width="17" d="M-200 82H460"/><path stroke="#C4B48F" stroke-width="4" d="M-200 91H460"/></g>
${drawWalkers(time, part)}<g transform="translate(0 322) rotate(${ANGLE})">${lower.map((row) => drawRow(part, row)).join('')}</g>
<ellipse rx="62" ry="8" fill="#111318" fill-opacity=".2" transform="translate(${x} ${372 - x * 0.38}) rotate(${ANGLE})"/>${move(x, y + 18, BUNDLE, 0.94, sway(part, 4, 4) - 3)}${drawFlight('white', time, x, y, 1.36, 5 + sway(part, 2, 2))}`;
}

export const teaPosts: Video = {
  seconds: SECONDS,
  cover: 4.1,
  draw: drawTransport,
  sounds: { rotors: 0.6, wind: 0.4, birds: 0.2 },
};
