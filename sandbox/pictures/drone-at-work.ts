/*
 * Draws the drone with what it is doing, or the drone alone. The shape is read once from an SVG
 * fragment and recoloured by replacing text. A drawing of the work goes beneath it, and when it
 * lifts, so does the hanging load. The tables for work and place share their keys, so each kind of
 * work has its own position and scale.
 */
import { readFileSync } from 'node:fs';
import { type CargoName, drawHangingCargo } from './cargo';
import { repeat } from './scenes/ground';

/**
 * The path counts from the working directory, so the process must start in the folder above
 * sandbox. The read happens at import, and a missing file stops every module that imports this
 * one.
 */
const DRONE = readFileSync('sandbox/pictures/drone.svg', 'utf8');
/**
 * Drops each whole line that mentions fill-opacity, so such shapes must keep a line of their own
 * in the drawing.
 */
const PARKED_DRONE = DRONE.replace(/^.*fill-opacity.*\n/gm, '');

/**
 * Nine rows of six seeds.
 */
const SEEDS = repeat(54, (index) => {
  const fall = Math.floor(index / 6);
  // Runs from -2.5 to 2.5, which keeps a row even on both sides of the middle.
  const spread = (index % 6) - 2.5;
  // Rows widen as they fall: the first spans 200 to 280, the ninth 80 to 400. Odd rows shift by 8
  // so that seeds don't line up.
  return `<circle cx="${Math.round(240 + spread * (16 + fall * 6) + (fall % 2) * 8)}" cy="${172 + fall * 13 + (index % 3) * 4}" r="3.5"/>`;
});

const SPRAY = [176, 240, 304]
  .map((x) => `<path fill="#FFF" fill-opacity=".5" d="M${x} 168l-30 104q30 12 60 0z"/>`)
  .join('');
/**
 * Lies along y 270 to 282, where the spray ends.
 */
const SUDS = repeat(
  9,
  (index) =>
    `<circle cx="${122 + index * 30}" cy="${270 + (index % 3) * 6}" r="${9 + ((index * 5) % 7)}" fill="#FFF"/>`,
);

/** What the drone does, drawn beneath it. */
const WORK = {
  parked: `<ellipse cx="250" cy="304" rx="176" ry="38" fill="#B4562A"/>
<ellipse cx="250" cy="300" rx="176" ry="38" fill="#EFE7DD"/>
<ellipse cx="250" cy="300" rx="158" ry="32" fill="none" stroke="#C9652A" stroke-width="4"/>
<ellipse cx="256" cy="302" rx="96" ry="11" fill="#111318" fill-opacity=".28"/>`,
  spraying: SPRAY,
  seeding: `<g fill="#F6E7C6">${SEEDS}</g>`,
  lifting: '<path stroke="#232832" stroke-width="3" d="M244 150v41"/>',
  cleaning: `<path fill="#111318" d="M226 168h58l8 5-8 5h-58z"/><path fill="#FFF" fill-opacity=".7" d="M292 173l60-36v72z"/>
<path stroke="#3A3E47" stroke-width="4" fill="none" d="M198 182c-10 60 30 90 10 180"/>
<g fill="#FFF"><circle cx="334" cy="160" r="10"/><circle cx="350" cy="154" r="14"/><circle cx="368" cy="162" r="10"/></g>`,
  rinsing: SPRAY + SUDS,
  inspecting: `<path fill="#FFF" fill-opacity=".3" d="M240 164l-56 98h112z"/><path fill="#E2703A" d="M203 268h80l9 26H192z"/>
<path fill="none" stroke="#FFF" stroke-width="6" d="M168 278v-26h28M288 252h28v26M316 286v26h-28M196 312h-28v-26"/>`,
  surveying: '<path fill="#FFF" fill-opacity=".3" d="M240 164L96 318q144 44 288 0z"/>',
} as const;

/** Left upper corner of the drone, and how large it is. */
const PLACES: Record<keyof typeof WORK, readonly [number, number, number]> = {
  parked: [62, 134, 3.3],
  spraying: [58, 20, 3.2],
  seeding: [58, 20, 3.2],
  lifting: [80, 22, 2.8],
  cleaning: [44, 46, 2.6],
  rinsing: [58, 20, 3.2],
  inspecting: [80, 20, 2.8],
  surveying: [80, 40, 2.8],
};

/**
 * A new kind of work also needs an entry among the places, or the types don't match.
 */
export type DroneWork = keyof typeof WORK;
export type TankColor = keyof typeof TANKS;

/** Colours of the drone's tank, in the light and in the shade. */
const TANKS = {
  orange: ['#C9652A', '#8C4C26'],
  white: ['#EDEBE6', '#B9B5AC'],
  teal: ['#3E7C74', '#2C5A54'],
  blue: ['#4C708F', '#34506B'],
  yellow: ['#D9A441', '#A5762A'],
} as const;

/** A drone and what it does; `cargo` is what it lifts. */
export function drawDroneAtWork(work: DroneWork, tank: TankColor, cargo: CargoName = 'crate') {
  const drone = paint(work === 'parked' ? PARKED_DRONE : DRONE, tank);
  const [x, y, scale] = PLACES[work];
  // The ropes meet 131 above 322, at 191, exactly where the line of the lifting drawing ends.
  // Cargo is ignored for other work.
  const load = work === 'lifting' ? drawHangingCargo(cargo, 244, 322) : '';
  return `${WORK[work]}${load}<g transform="translate(${x} ${y}) scale(${scale})">${drone}</g>`;
}

/** A flying drone alone, 114 wide at scale 1, with its middle at a point. */
export const drawDrone = (tank: TankColor, x: number, y: number, scale: number, tilt = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${tilt}) scale(${scale}) translate(-57 -26)">${paint(DRONE, tank)}</g>`;

function paint(drone: string, tank: TankColor) {
  const [light, shade] = TANKS[tank];
  // Matches the exact spelling of both colours in the drawing. No light colour may equal #8C4C26,
  // or the second replacement would darken it too.
  return drone.replaceAll('#C9652A', light).replaceAll('#8C4C26', shade);
}
