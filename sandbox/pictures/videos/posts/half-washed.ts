/*
 * Shows a drone washing its way down a glass wall in a loop: the drone stays near one place and
 * the storeys rise past it. Points on the wall are given as an x and a number of storeys from eye
 * level, which onWall turns into pixels, so panes, dirt and foam share one perspective. After ten
 * seconds six storeys have passed and the first picture fits on again.
 */
import { repeat } from '../../scenes/ground';
import { drawFlight, move, sway, type Video } from '../motion';

const SECONDS = 10;
/** So many storeys pass in a loop. */
const STOREYS = 6;
const EYE_LEVEL = 214;
/** Edges of the wall's columns; it runs away to the left. */
const COLUMNS = [98, 124, 157, 199, 252, 320];
/**
 * Height of one storey in pixels at this x: 44 at the far edge, 98, and about 93 at 320.
 */
const storey = (x: number) => 44 + (x - 98) * 0.22;
/**
 * The floor may be a fraction or negative. At x 199 a storey is 66.22 high, so floor 0.5 gives y
 * 247.1; floor 0 stays level at 214 wherever x is.
 */
const onWall = (x: number, floor: number) =>
  `${x.toFixed(1)} ${(EYE_LEVEL + floor * storey(x)).toFixed(1)}`;
const area = (left: number, right: number, top: number, bottom: number) =>
  `M${onWall(left, top)}L${onWall(right, top)}L${onWall(right, bottom)}L${onWall(left, bottom)}z`;

const CITY = `<path fill="#CBD6DD" d="M-20 236h34v-22h26v40h22v-26h30v30h40v240H-20z"/><path fill="#B6C4CE" d="M-20 300h30v-26h30v44h26v-20h40v200H-20z"/>
<path fill="#9FB0BC" d="M-20 372h44v-24h28v50h60v100H-20z"/><path fill="#8FA878" d="M-20 440q50-20 130-6v60H-20z"/>`;

const WORKER = `<path fill="#EDEBE6" d="M-26 0q0-30 16-34h20q16 4 16 34z"/><path fill="#34506B" d="M-3-34h6l3 20-6 8-6-8z"/><path fill="#E6B78F" d="M-7-44H7v12q-7 6-14 0z"/>
<circle cy="-54" r="14" fill="#E6B78F"/><path fill="#1B1D22" d="M-15-54q-2-18 15-18t15 18q-6-8-15-8t-15 8z"/>`;
const SALUTE =
  '<path fill="none" stroke="#EDEBE6" stroke-width="9" stroke-linecap="round" stroke-linejoin="round" d="M20-24L34-36 22-50"/><path stroke="#E6B78F" stroke-width="7" stroke-linecap="round" d="M22-50L13-60"/>';
const PLANT =
  '<path fill="#4E7A4A" d="M0-14q-22-10-20-34 18 6 20 22 0-22 8-34 12 12 4 36 8-14 20-14-2 20-18 24z"/><path fill="#C9652A" d="M-12-16h26L10 0H-8z"/>';
/** Who works behind the panes, by storey and column. */
const INSIDE = [
  [1, 3, WORKER + SALUTE, 0.62],
  [3, 2, PLANT, 0.6],
  [4, 4, WORKER, 0.74],
  [5, 3, PLANT, 0.8],
] as const;

/**
 * The floor, 0 to 5, picks who is inside; the place tells how many storeys below eye level it is
 * drawn just now.
 */
function drawStorey(floor: number, place: number) {
  const panes = COLUMNS.slice(1).map((right, column) => {
    // The first edge was sliced off above, so the same index finds the left edge of this pane.
    const left = COLUMNS[column];
    const gap = (right - left) * 0.06;
    return area(left + gap, right - gap, place + 0.07, place + 0.93);
  });
  const people = INSIDE.filter(([on]) => on === floor).map(([, column, drawing, size]) => {
    const x = (COLUMNS[column] + COLUMNS[column + 1]) / 2;
    return move(x, EYE_LEVEL + (place + 0.92) * storey(x), drawing, size);
  });
  return `<path fill="#8FBBD0" d="${panes.join('')}"/>${people.join('')}`;
}

/** Where the clean part ends, in storeys below the drone. */
const LINE = 0.5;

function drawWashing(time: number) {
  const part = time / SECONDS;
  const passed = part * STOREYS;
  const wall = repeat(13, (index) => {
    // Six storeys above the current one and six below it. The number is negative at first, hence
    // the double remainder below, which turns -5 into 1.
    const floor = Math.floor(passed) + index - 6;
    return drawStorey(((floor % STOREYS) + STOREYS) % STOREYS, floor - passed);
  });
  const hit = 190 + sway(part, 2, 34);
  const [x, y] = [66 + sway(part, 2, 9), 178 + sway(part, 3, 3)];
  // The jet strikes a tenth of a storey above the edge of the dirt and follows the slant of that
  // edge.
  const target = EYE_LEVEL + (LINE - 0.1) * storey(hit);
  const streams = repeat(15, (index) => {
    const left = 102 + index * 12.5;
    const top = EYE_LEVEL + LINE * storey(left);
    const length = 50 + ((index * 37) % 70) + sway(part, 4, 16, index * 0.29);
    // Six falls in a loop, a whole number, so the drops are back where they began when it starts
    // again.
    const drop = top + ((part * 6 + index * 0.37) % 1) * 230;
    return `<path stroke-width="${3 + (index % 3) * 1.6}" d="M${left} ${top}v${length.toFixed(1)}M${left + 4} ${drop.toFixed(1)}v12"/>`;
  });
  const foam = repeat(26, (index) => {
    const left = 100 + index * 7.4;
    // This is 1 where the jet hits and 0 from 44 pixels away; it swells the foam there by up to 7
    // before scaling.
    const near = Math.max(0, 1 - Math.abs(left - hit) / 44);
    const size = (3.4 + ((index * 5) % 4) + near * 7) * (storey(left) / 66);
    return `<circle cx="${left.toFixed(1)}" cy="${(EYE_LEVEL + LINE * storey(left) + sway(part, 5, 1.6, index * 0.31)).toFixed(1)}" r="${size.toFixed(1)}"/>`;
  });
  const lance = [x + 52, y + 27];
  const jet = 7 + sway(part, 30, 1.5);
  // The dirt is a half transparent sheet from LINE downward, laid over the finished wall. It stays
  // with the drone, so the storeys come out clean as they rise past its edge.
  return `<path fill="#E3E8EB" d="M0 0h270v480H0z"/><path fill="#F3F5F5" d="M-10 92q10-20 34-14 14-22 40-8 24-4 26 22z"/>${CITY}
<path fill="#EEF3F4" d="${area(98, 320, -6, 7)}"/>${wall}
<path fill="#FFF" fill-opacity=".26" d="M150 0h34L112 214H98v-52zM236 0h16l-80 214h-16z"/>
<path fill="#5C5A4E" fill-opacity=".5" d="${area(98, 320, LINE, 7)}"/><g fill="none" stroke="#DDEBF1" stroke-opacity=".6" stroke-linecap="round">${streams}</g>
<g fill="#FFF">${foam}</g><path fill="#FFF" fill-opacity=".75" d="M${lance.join(' ')}L${hit} ${target - jet}V${target + jet}z"/>
<circle cx="${hit}" cy="${target}" r="${10 + jet * 0.5}" fill="#FFF" fill-opacity=".8"/>
<path fill="none" stroke="#3A3E47" stroke-width="3" d="M${x - 6} ${y + 22}q${-14 + sway(part, 2, 8, 0.3)} 150 4 320"/>
<path stroke="#111318" stroke-width="5" stroke-linecap="round" d="M${x} ${y + 24}L${lance.join(' ')}"/>${drawFlight('teal', time, x, y, 1.12, sway(part, 2, 3, 0.25))}`;
}

export const halfWashed: Video = {
  seconds: SECONDS,
  cover: 3.1,
  draw: drawWashing,
  sounds: { rotors: 0.4, water: 0.7, street: 0.3 },
};
