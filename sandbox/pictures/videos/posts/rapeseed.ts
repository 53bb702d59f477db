/*
 * Draws a drone that sprays rape fields, as SVG text for one moment of a loop. drawBlossom turns
 * the time into a part from 0 to 1 and stacks the layers from the sky to the nearest flowers, so
 * later text covers earlier text. The passing layers take their shift from this same part, and the
 * nearest rows cover the most distance. No state is kept here between calls.
 */
import { drawHouse } from '../../scenes/country-scenes';
import { repeat } from '../../scenes/ground';
import { drawFlight, drawSpray, move, pass, sway, type Video } from '../motion';

/** With these, all that passes moves by whole pixels, which keeps the file small. */
const SECONDS = 8;

const HILLS = 'M0 50C30 50 50 10 100 10S170 46 210 36 250 20 270 24V130H0z';
/**
 * Repeated every 200, so its lines end at the heights where they began: 52, 68 and 86. The fill
 * starts at -1 to overlap its neighbour and hide the seam.
 */
const TERRACES = `<path fill="#C9B75A" d="M-1 52H0Q40 8 92 30T200 52V120H-1z"/><path fill="none" stroke="#8F9F5A" stroke-width="4" d="M0 68Q40 26 92 46T200 68M0 86Q40 46 92 64T200 86"/>`;
const VILLAGE = `${drawHouse(70, 0, 0.5)}${drawHouse(126, 4, 0.62)}${drawHouse(200, 0, 0.46)}<circle cx="24" cy="-14" r="16" fill="#6F8F63"/><circle cx="164" cy="-12" r="14" fill="#5F7F55"/>`;
const HIVES = [0, 34, 68]
  .map(
    (x) =>
      `<path fill="#8F6238" d="M${x + 2}-4h4v8h-4zM${x + 18}-4h4v8h-4z"/><path fill="#D9A96F" d="M${x}-24h24v20H${x}z"/><path fill="#34506B" d="M${x - 2}-28h28v5H${x - 2}z"/><path fill="#5A4030" d="M${x + 7}-10h10v3H${x + 7}z"/>`,
  )
  .join('');

const PETALS =
  'M0 0Q-8-12 0-13 8-12 0 0Q12-8 13 0 12 8 0 0Q8 12 0 13-8 12 0 0Q-12 8-13 0-12-8 0 0z';

/** Plants in flower that hide each other, 60 wide. */
const drawBlooms = (color: string) =>
  `<path fill="${color}" d="M-33 60V-42Q-30-62-16-60-10-80 4-78 17-76 19-58 31-60 33-42V60z"/><g fill="#F6DB68">${[
    [2, -62, 0.8],
    [-18, -44, 0.7],
    [20, -40, 0.7],
    [1, -30, 0.6],
  ]
    .map(([x, y, size]) => `<path transform="translate(${x} ${y}) scale(${size})" d="${PETALS}"/>`)
    .join('')}</g>`;

/** Rape from so near that each flower shows. */
const NEAR_BLOOM = `<path fill="none" stroke="#6F8F4C" stroke-width="3" d="M0 60Q-3 0-13-40M0 60V-62M0 60Q7 0 18-36"/><path fill="#6F8F4C" d="M-1 6q-22-4-28-22 22 2 28 22zM1 14q18-6 24-24-20 2-24 24z"/>
<path fill="#B9B94A" d="M-4-80h8v14h-8zM-16-58h6v10h-6zM16-56h6v10h-6z"/>${[
  [-20, -46, '#E3BE38'],
  [-6, -40, '#E3BE38'],
  [9, -44, '#E3BE38'],
  [24, -40, '#E3BE38'],
  [-13, -56, '#F0CF4A'],
  [17, -54, '#F0CF4A'],
  [2, -58, '#F7DC62'],
  [-5, -70, '#F0CF4A'],
  [7, -72, '#F7DC62'],
]
  .map(
    ([x, y, color]) =>
      `<path fill="${color}" transform="translate(${x} ${y}) scale(.72)" d="${PETALS}"/>`,
  )
  .join('')}`;

/** Height of each row, how large it is there, and how many pixels it moves from picture to picture. */
const ROWS = [
  [264, 0.34, 4],
  [287, 0.54, 4],
  [322, 0.84, 7],
  [368, 1.2, 7],
  [436, 1.25, 11],
  [500, 1.8, 11],
] as const;
/**
 * One for each of the first four ROWS. The rows after them get NEAR_BLOOM, so adding or removing a
 * color moves that border.
 */
const COLORS = ['#E8CB58', '#DDBB45', '#E9C84E', '#CFA93A'];
/**
 * 200 pictures. The rows stretch their way with this number, but the fixed ways of 200, 400 and
 * 500 in drawBlossom do not.
 */
const FRAMES = SECONDS * 25;

/** The camera flies to the left, so all that it passes goes to the right. */
function drawRow(part: number, [y, size, step]: (typeof ROWS)[number], index: number) {
  const way = (step / 2) * FRAMES;
  // Plants stand about 58 of their own units apart, rounded so that a whole number of gaps fits
  // the way; otherwise the row would jump when the loop restarts. In the third row 700 / 48.72 is
  // 14.4, which gives 14 gaps of 50.
  const gap = way / Math.round(way / (58 * size));
  const near = index >= COLORS.length;
  const plants = near ? NEAR_BLOOM : drawBlooms(COLORS[index]);
  // The near plants leave holes between their stems, so this color fills the picture behind them,
  // from 436 - 30 = 406 downwards for the fifth row.
  const stalks = `<path fill="#A9A144" d="M0 ${(y - 24 * size).toFixed(1)}h270V480H0z"/>`;
  return `${near ? stalks : ''}${pass((1 - part) * way, gap, y, `<g transform="scale(${size})">${plants}</g>`, 400)}`;
}
/**
 * `slice` counts from 0 again; adding `from` restores the index in ROWS, on which the color and
 * the kind of plant depend.
 */
const drawRows = (part: number, from: number, to: number) =>
  ROWS.slice(from, to)
    .map((row, index) => drawRow(part, row, from + index))
    .join('');

const drawBees = (part: number) =>
  repeat(6, (index) => {
    const x = 40 + index * 36 + sway(part, 2, 22, index * 0.23);
    // The remainder scatters the bees over two bands: 0, 31, 2, 33, 4 and 35 below 322.
    const y = 322 + ((index * 31) % 60) + sway(part, 3, 14, index * 0.41);
    const wings = 2.5 + sway(part, 40, 1.5, index * 0.3);
    return move(
      x,
      y,
      `<ellipse cy="-4" rx="${wings.toFixed(1)}" ry="4" fill="#FFF" fill-opacity=".8"/><ellipse rx="5" ry="3.4" fill="#5A4030"/><path stroke="#E3A03F" stroke-width="1.800" d="M-1-3v6M2-3v6"/>`,
    );
  });

function drawBlossom(time: number) {
  const part = time / SECONDS;
  const x = 128 + sway(part, 1, 12);
  const y = 168 + sway(part, 2, 4);
  // It falls from 1 to 0, which sends the layers to the right. Each way below equals its gap, so
  // the end matches the start.
  const back = 1 - part;
  // The rows are split so that the hives stand behind the second row and the drone flies between
  // the third and the fourth. The three ranges must cover ROWS without overlap.
  return `<path fill="#DDE6EA" d="M0 0h270v480H0z"/><circle cx="60" cy="70" r="21" fill="#FBF5E6"/>
<path fill="#F2F5F5" d="M150 92q8-18 30-12 12-20 36-8 22-4 26 20z"/>
${move(0, 140, `<path fill="#A9BDAF" d="${HILLS}"/>`)}${pass(back * 200, 200, 176, TERRACES, 270)}
<path fill="#A9B765" d="M0 236h270v60H0z"/>${pass(back * 400, 400, 240, VILLAGE, 270)}${drawRows(part, 0, 1)}
${pass(back * 500, 500, 258, HIVES, 270)}${drawRows(part, 1, 3)}
<ellipse cx="${x}" cy="318" rx="54" ry="6" fill="#5A4A10" fill-opacity=".28"/>${move(x, y + 26, `<g transform="scale(-1 1)">${drawSpray(time, 0, 0)}</g>`, 1.05)}
${drawFlight('orange', time, x, y, 1.42, -5 + sway(part, 2, 1.5))}${drawRows(part, 3, 6)}${drawBees(part)}`;
}

export const rapeseed: Video = {
  seconds: SECONDS,
  cover: 2.2,
  draw: drawBlossom,
  sounds: { rotors: 0.6, wind: 0.2, birds: 0.3 },
};
