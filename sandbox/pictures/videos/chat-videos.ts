/*
 * Draws the frames of two short videos, each as SVG worked out from the time alone, so frames can
 * be drawn in any order. In one a drone sprays while the land slides past it, faster the nearer it
 * is; in the other a camera follows a drone with a load up a hillside. What doesn't change with
 * time is built once, when the module loads.
 */
import { drawHangingCargo } from '../cargo';
import { drawOnlooker } from '../onlookers';
import { drawOldTree, drawPickup } from '../posts/things';
import { RICE_PLANT } from '../scenes/field-scenes';
import { repeat } from '../scenes/ground';
import { drawFlight, drawSpray, ease, move, pass, UPRIGHT, type Video } from './motion';

/**
 * Starts and ends at 50 and level, so that copies set 480 apart, as drawSpraying asks of pass,
 * join without a step.
 */
const HILLS = 'M0 50C60 50 80 14 140 14S220 44 270 40 340 4 390 10 430 50 480 50V90H0z';
const FAR_TREES = `${drawOldTree(40, 0, 0.22)}${drawOldTree(64, 0, 0.3)}${drawOldTree(210, 0, 0.26)}
<path fill="#EDE6DA" d="M120-16h34V0h-34z"/><path fill="#A2522A" d="M115-15l8-11h28l8 11z"/>`;
/** Height of each row of the crop, and how large it is there. */
const ROWS = [
  [162, 0.2],
  [176, 0.3],
  [194, 0.44],
  [218, 0.62],
  [252, 0.88],
  [296, 1.2],
] as const;
/**
 * Speed and spacing both grow with size, so plants go by at the same rate in each row, about four
 * a second. The farthest moves 50 a second with 12.4 between plants, the nearest 300 with 74.4.
 */
const drawRow = (time: number, [y, size]: (typeof ROWS)[number]) =>
  `<path fill="#7C9A70" d="M0 ${y - 2}h480v${(size * 15).toFixed(1)}H0z"/>${pass(time * 250 * size, 62 * size, y, `<g transform="scale(${size})">${RICE_PLANT}</g>`)}`;

function drawSpraying(time: number) {
  // Comes in from the left: x is about -84 when ease gives 0 and 246 when it gives 1. The added
  // 0.5 means that it is on its way by the first frame.
  const x = 246 - 330 * (1 - ease((time + 0.5) / 1.7)) + 7 * Math.sin(time * 1.3);
  const y = 78 + 2.5 * Math.sin(time * 2.9);
  // Shadow, spray and drone are painted between the two groups, so the two nearest rows stand
  // before them.
  const [behind, before] = [ROWS.slice(0, 4), ROWS.slice(4)];
  return `<path fill="#DCE5E4" d="M0 0h480v270H0z"/><circle cx="392" cy="48" r="20" fill="#FBF0E4"/>
${pass(time * 9, 480, 76, `<path fill="#AEBFB2" d="${HILLS}"/>`)}<path fill="#9DB38F" d="M0 138h480v132H0z"/>
${pass(time * 30, 300, 142, FAR_TREES)}<path fill="#8CA681" d="M0 148h480v122H0z"/>
${behind.map((row) => drawRow(time, row)).join('')}
<ellipse cx="${x - 10}" cy="206" rx="62" ry="7" fill="#111318" fill-opacity=".2"/>
${drawSpray(time, x - 4, y + 36)}${drawFlight('orange', time, x, y, 1.55, 5)}
${before.map((row) => drawRow(time, row)).join('')}`;
}

/** Terraces of tea from the top of the hill at 0 down to its foot. */
const drawTerrace = (index: number) => {
  // Terraces are 62 apart but filled 90 down, so each must be painted after the one above it to
  // cover the rest.
  const y = index * 62;
  const bend = index % 2 ? 26 : -22;
  const edge = `M-20 ${y}q80 ${bend} 155 6t155-4`;
  return `<path fill="${index % 2 ? '#5B8450' : '#648E57'}" d="${edge}v90H-20z"/><g fill="none" stroke-linecap="round">
<path stroke="#47703F" stroke-width="19" stroke-dasharray="15 21" transform="translate(0 27)" d="${edge}"/><path stroke="#7FA763" stroke-width="11" stroke-dasharray="9 27" transform="translate(1 22)" d="${edge}"/>
<path stroke="#D9CBAE" stroke-width="4" transform="translate(0 50)" d="${edge}"/></g>`;
};
/**
 * Kept apart from terrace 0 so that an onlooker can be painted in between, with these in front of
 * the feet.
 */
const LOWER_TERRACES = repeat(14, (index) => drawTerrace(index + 1));
const PAVILION = `<path fill="#8F6238" d="M-44-56h7V0h-7zM37-56h7V0h-7zM-16-54h5V0h-5zM11-54h5V0h-5z"/><path fill="#6A4A35" d="M-48-14h96v6h-96z"/>
<path fill="#A2522A" d="M-70-50q34-6 52-38h36q18 32 52 38z"/><path fill="#8A4423" d="M12-88h6q18 32 52 38H28q-10-16-16-38z"/><path fill="#5A4030" d="M-5-98H5v12H-5z"/>`;
const FOOT = 880;

function drawLifting(time: number) {
  const climbed = ease((time - 0.5) / 4.4);
  // The camera looks up a moment later than the drone rises.
  const camera = FOOT - 360 - (FOOT - 110) * ease((time - 0.8) / 4.3);
  // Heights here count from the top of the hill. The drone goes from 690 to -130 and the camera
  // from 520 to -250, so in the picture it starts at 170 and ends near 120, getting ahead of the
  // camera on the way.
  const drone = FOOT - 190 - (FOOT - 60) * climbed + 3 * Math.sin(time * 2.7);
  const x = 118 + 34 * climbed + 4 * Math.sin(time * 1.1);
  // The second factor lets the swing grow over the first 1.5 seconds, so the load starts out
  // hanging straight.
  const swing = 4.5 * Math.sin(time * 2.2) * ease(time / 1.5);
  const load = `<g transform="translate(${x.toFixed(2)} ${(drone + 14).toFixed(2)}) rotate(${swing.toFixed(2)}) scale(.62)"><path stroke="#232832" stroke-width="3" d="M0 0v62"/>${drawHangingCargo('crate', 0, 193)}</g>`;
  const world = `${move(66, 10, PAVILION)}${drawOldTree(240, 30, 0.8)}${drawTerrace(0)}${drawOnlooker(0, 226, 66, 0.62)}${LOWER_TERRACES}
<path fill="#CDBB9C" d="M-20 ${FOOT - 16}q150-20 310 0v200H-20z"/>${drawPickup(206, FOOT + 26, 0.62)}${drawOnlooker(3, 56, FOOT + 121, 1.05)}
${load}${drawFlight('orange', time, x, drone, 1.25, 2 * Math.sin(time * 1.7))}`;
  // The mountains take 0.12 of the camera's way: they sink by about 92 while the hillside moves
  // 770, which makes them look far off.
  return `<path fill="#E3E6E4" d="M0 0h270v480H0z"/><circle cx="212" cy="70" r="20" fill="#FBF0E4"/>
${move(0, 190 - camera * 0.12, '<path fill="#B7C3BB" d="M0 60L60-20l50 46L176-44l94 90v260H0z"/><path fill="#94A597" d="M176-44l38 36-20 44q-2-40-18-80zM60-20l28 26-16 26q0-30-12-52z"/>')}
${move(0, -camera, world)}`;
}

/** What people send each other. */
export const CHAT_VIDEOS: Record<
  string,
  Video & { width: number; shown: readonly [width: number, height: number] }
> = {
  spraying: { seconds: 5, cover: 2.4, draw: drawSpraying, width: 768, shown: [480, 270] },
  lifting: { seconds: 6, cover: 4.9, draw: drawLifting, width: 540, shown: UPRIGHT },
};
