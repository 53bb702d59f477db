/*
 * Draws a river valley in perspective, where a rowing boat comes from far away and passes below.
 * `bend` gives the middle of the river at a depth; the water, fields, trees, glitter, wake and
 * boat all take their place from it and are projected by `see` with the same EYE, so they stay
 * together if the course changes. The landscape is built once when the module loads. drawRiver
 * adds what moves and decides which layer covers which.
 */
import { repeat } from '../../scenes/ground';
import { outline, type Place, see } from '../depth';
import { fade, move, sway, type Video } from '../motion';

const SECONDS = 11;
/**
 * The hills and the ground in drawRiver are drawn by hand to meet at 118, so another horizon has
 * to be changed there too.
 */
const EYE = { horizon: 118, height: 190, focus: 300 };
/** Of the river's middle: it winds more the farther it is. */
const bend = (depth: number) => 34 + 118 * Math.sin(depth / 118 + 0.5) * Math.min(1.5, depth / 420);
/**
 * Half the width of the water, since `water` goes this far to both sides of the middle.
 */
const WIDTH = 74;
/**
 * DEPTHS squares its steps between these two, so the points lie closest near the eye, where bends
 * show most: the first two are 0.3 apart, the last two 55.
 */
const [NEAR, FAR] = [120, 2600];

/** Along the river, from near to far. */
const DEPTHS = Array.from({ length: 90 }, (_, index) => NEAR + (FAR - NEAR) * (index / 89) ** 2);
const bank = (side: number) => DEPTHS.map((depth) => see(EYE, bend(depth) + side, depth));
/**
 * Goes out along one bank and back along the other. Without `reverse` the outline would cross
 * itself.
 */
const water = (width: number) => `${outline([...bank(-width), ...bank(width).reverse()])}z`;
const RIVER = `<path fill="#A9B77F" d="${water(WIDTH + 16)}"/><path fill="#A7BFC3" d="${water(WIDTH)}"/><path fill="#C3D0CD" d="${water(WIDTH * 0.55)}"/>`;

/**
 * 17 fields on each side, at depths from 170 to 1162. They are 46 deep in steps of 62, so none
 * covers another, and they start 114 from the middle, outside the shore at 90.
 */
const FIELDS = repeat(34, (index) => {
  const depth = 170 + (index % 17) * 62;
  const side = index < 17 ? -1 : 1;
  const edge = bend(depth) + side * (WIDTH + 40);
  const corners = [
    [edge, depth],
    [edge + side * 130, depth],
    [edge + side * 130, depth + 46],
    [edge, depth + 46],
  ].map(([x, away]) => see(EYE, x, away));
  return `<path fill="${['#B7B374', '#9DAA6E', '#C6B97C', '#8FA068'][(index * 5) % 4]}" d="${outline(corners)}z"/>`;
});

const POPLAR =
  '<path fill="#5A4030" d="M-2 0h4v-14h-4z"/><path fill="#5E7650" d="M0-78q18 34 8 66H-8q-10-32 8-66z"/><path fill="#4A6042" d="M0-78q18 34 8 66H0z"/>';
/**
 * From far to near, so that a near tree covers a far one. The sides alternate, 108 from the
 * middle.
 */
const TREES = [980, 860, 760, 640, 560, 470, 400, 330, 280]
  .map((depth, index) => {
    const [x, y, size] = see(EYE, bend(depth) + (index % 2 ? 1 : -1) * (WIDTH + 34), depth);
    return `<ellipse cx="${x - 16 * size}" cy="${y}" rx="${18 * size}" ry="${4 * size}" fill="#3E4A30" fill-opacity=".3"/>${move(x, y, POPLAR, size)}${move(x + 17 * size, y + 3 * size, POPLAR, size * 0.8)}`;
  })
  .join('');

const HILLS = `<path fill="#DDB9A4" d="M0 118V84q40-34 80-10t70-26 60 18 60-8v70H0z"/><path fill="#C7A58E" d="M0 124V104q50-20 100-4t90-12 80 4v34H0z"/>`;

/** A boat's hull from above, its bow at the top. */
const HULL = [
  [0, 46],
  [9, 26],
  [11, -6],
  [8, -36],
  [-8, -36],
  [-11, -6],
  [-9, 26],
] as const;

/** Along the river's bends, until the water is calm again. */
const drawWake = (depth: number) =>
  [-1, 1]
    .map((side) => {
      // The boat comes nearer, so what it leaves behind lies at a greater depth. Both edges of the
      // foam start 6 from the middle; 120 behind the boat they are at 42 and 32.4, still within
      // the water's 74.
      const edge = (spread: number) =>
        [0, 20, 40, 60, 80, 100, 120].map((lag) =>
          see(EYE, bend(depth + lag) + side * (6 + lag * spread), depth + lag),
        );
      return `<path fill="#FFF7EC" fill-opacity=".75" d="${outline([...edge(0.3), ...edge(0.22).reverse()])}z"/>`;
    })
    .join('');

function drawBoat(time: number, depth: number) {
  const step = 6;
  // Direction of the river at the boat, measured from 6 behind it to 6 ahead. Ahead means a
  // smaller depth, and 0 means straight towards the eye.
  const angle = Math.atan2(bend(depth - step) - bend(depth + step), 2 * step);
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  // Turns a place on the boat by that angle around its centre, then projects it. At angle 0 the
  // bow, 46 ahead, lies at depth - 46.
  const at = (side: number, ahead: number, up = 0): Place =>
    see(EYE, bend(depth) + side * cos + ahead * sin, depth - ahead * cos + side * sin, up);
  const hull = (up: number, size: number) =>
    `${outline(HULL.map(([side, ahead]) => at(side * size, ahead * size, up)))}z`;
  const [x, y, size] = at(0, -14, 6);
  const rower = `<path stroke="#8F6238" stroke-width="2" stroke-linecap="round" d="M${4 + Math.sin(time * 2.4) * 5}-22L26 12"/><path fill="#2F5D50" d="M-6 0q-2-20 6-22 8 2 6 22z"/><circle cy="-26" r="5" fill="#D29E75"/><path fill="#E3C283" d="M-12-27q12-12 24 0z"/>`;
  return `<path fill="#6A4A35" d="${hull(0, 1)}"/><path fill="#8F6238" d="${hull(6, 1)}"/><path fill="#C99A62" d="${hull(6, 0.74)}"/>${move(x, y, rower, size * 1.15)}`;
}

/**
 * Three ellipses lie inside each other. The group's fill-opacity of .24 counts for each of them,
 * so the mist grows from .24 at the rim to about .56 in the middle, which makes the edge soft.
 */
const drawMist = (part: number) =>
  [
    [60, 150, 120, 11, 0],
    [220, 176, 110, 13, 0.4],
    [90, 214, 130, 15, 0.7],
    [250, 262, 100, 17, 0.2],
  ]
    .map(([x, y, width, height, start]) =>
      [1, 0.82, 0.6]
        .map(
          (size) =>
            `<ellipse cx="${(x + sway(part, 1, 34, start)).toFixed(1)}" cy="${y}" rx="${width * size}" ry="${height * size}"/>`,
        )
        .join(''),
    )
    .join('');

/** The sun on the water. */
const drawGlitter = (part: number) =>
  repeat(16, (index) => {
    const [x, y, size] = see(
      EYE,
      bend(150 + index * 34) + ((index * 53) % 70) - 35,
      150 + index * 34,
    );
    // Half the length of a line. With 35 as the greatest offset and 15 + 9 as the greatest half
    // length, a line ends at most 59 from the middle, so it stays on the water.
    const width = (15 + sway(part, 5, 9, index * 0.37)) * size;
    return `M${(x - width).toFixed(1)} ${y.toFixed(1)}h${(width * 2).toFixed(1)}`;
  });

const BIRD = 'M-9-3Q-4-6 0 0 4-6 9-3';

function drawRiver(time: number) {
  const part = time / SECONDS;
  // It comes out of the mist and passes below the camera.
  const depth = 36 + 898 * (1 - part) ** 1.25;
  // They start right of the picture, at 300 to 352, and end left of it, at -60 to -8, so the jump
  // back is not seen. The third flies highest, its neighbours 7 lower for each place.
  const birds = repeat(5, (index) => {
    const x = 300 - part * 360 + index * 13;
    return move(
      x,
      56 + Math.abs(index - 2) * 7 + sway(part, 6, 2, index / 5),
      `<path fill="none" stroke="#6A4A45" stroke-width="2" stroke-linecap="round" d="${BIRD}"/>`,
      0.8 + sway(part, 16, 0.12, index / 3),
    );
  });
  // The bow reaches 46 ahead, so the boat is left out from a depth of 60 on, before any of it gets
  // to the eye, where it could not be projected. For about the last 0.6 seconds the wake is alone.
  // Trees and mist come after the boat, so they can hide it.
  return `<path fill="#F3D3BE" d="M0 0h270v480H0z"/><path fill="#F8E2CD" d="M0 60h270v70H0z"/><circle cx="66" cy="62" r="21" fill="#FFF4E2"/>${HILLS}
<path fill="#B6BB89" d="M0 118h270v400H0z"/>${FIELDS}${RIVER}<path stroke="#FBEBDC" stroke-width="2" stroke-linecap="round" d="${drawGlitter(part)}"/>${fade(time * 1.2, drawWake(depth) + (depth > 60 ? drawBoat(time, depth) : ''))}${TREES}<g fill="#FFF6EC" fill-opacity=".24">${drawMist(part)}</g>${birds}`;
}

export const riverBend: Video = {
  seconds: SECONDS,
  cover: 7,
  draw: drawRiver,
  sounds: { water: 1, birds: 0.9, wind: 0.4 },
};
