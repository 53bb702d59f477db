/*
 * Draws farmland as strings of SVG: flat land from ./ground, mostly with furrows, and on some of
 * it a crop, a patchwork or a survey route. Furrows, plants and fields take their places from the
 * same rows, so they narrow together towards the horizon. The strings are built once, when the
 * module loads, and joined in FIELD_SCENES, where the order counts: SVG paints what comes later
 * over what came before.
 */
import { drawLand, onRow, onRows, plot, repeat } from './ground';

/**
 * Rows -10 to 10. At 360 they are 78 apart and about three on each side of the middle are in view,
 * but at 206 they are 13 apart, so the outer ones are needed farther back. Row 0 is 237 to 243
 * wide at the top and 222 to 258 at the bottom.
 */
const FURROWS = repeat(21, (index) => {
  const row = index - 10;
  return plot(row - 0.23, row + 0.23, 206, 360);
});

const drawField = ({ rows, ...land }: Parameters<typeof drawLand>[0] & { rows: string }) =>
  `${drawLand(land)}<path fill="${rows}" d="${FURROWS}"/>`;

/** In ear; 80 high from 0 up. */
export const RICE_PLANT = `<g fill="none" stroke-linecap="round"><path stroke="#5E8A52" stroke-width="6.5" d="M0 0Q-6-26-24-38M0 0Q-3-32-12-52M0 0V-56M0 0Q4-32 14-50M0 0Q8-26 26-36"/>
<path stroke="#DDBF62" stroke-width="6.5" stroke-dasharray="3 6.5" d="M-5-56Q-20-78-33-40M4-60Q20-82 34-42"/></g>`;
/**
 * Heights go from far to near, so that nearer plants cover those behind. Plants at 224 get a scale
 * of 0.26, those at 340 one of 0.89.
 */
const RICE = onRows(
  [224, 242, 266, 298, 340],
  (place) => `<g transform="${place}">${RICE_PLANT}</g>`,
);

const MAIZE = onRows(
  [226, 246, 274, 314, 364],
  (place) =>
    `<g fill="none" stroke-linecap="round" transform="${place}"><path stroke="#4F7A3F" stroke-width="7" d="M0 0V-88"/><path stroke="#6F9A4C" stroke-width="8" d="M0-18Q-14-50-36-34M0-34Q16-66 36-48M0-56Q-14-84-32-68M0-66Q12-92 28-80"/>
<path stroke="#D9BE7E" stroke-width="4" d="M0-88V-106M0-90L-9-103M0-90L9-103"/><path stroke="#E8C250" stroke-width="12" d="M8-42L11-56"/></g>`,
);

const SPROUTS = onRows(
  [224, 244, 272, 308],
  (place) =>
    `<path fill="#6F9A55" transform="${place}" d="M-2 6Q-6-14-28-20q6 24 22 22zM-2 6q4-26 28-34-4 30-22 32z"/>`,
);

/** Heavy with grain, it bends to the right; its stalk stands 80 below 0. */
export const RICE_EAR = `<path fill="none" stroke="#7C9A4A" stroke-width="3.5" d="M0 80Q-4 10 5-18"/><path fill="#7C9A4A" d="M-1 54Q-8 6-26-30-22 18-2 70z"/>${repeat(
  13,
  (grain) => {
    const bend = grain / 12;
    const [x, y] = [5 + 22 * bend + 13 * bend ** 2, -18 - 70 * bend + 92 * bend ** 2];
    const lean = (Math.atan2(184 * bend - 70, 22 + 26 * bend) * 180) / Math.PI;
    return `<g fill="${grain % 2 ? '#EBD488' : '#D9B95A'}" transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${lean.toFixed()})"><ellipse cx="2" cy="-3.4" rx="5.6" ry="2.6" transform="rotate(-16)"/><ellipse cx="2" cy="3.4" rx="5.6" ry="2.6" transform="rotate(16)"/></g>`;
  },
)}`;
/**
 * Heights step through 296, 308, 320, 302 and 314 and start over, so the ears don't line up. A
 * stalk reaches 80 further down, to 376 at least, which keeps its end below the picture.
 */
const EARS = repeat(
  17,
  (index) =>
    `<g transform="translate(${index * 30 - 12} ${296 + ((index * 7) % 5) * 6})">${RICE_EAR}</g>`,
);

const CROPS = ['#8FA878', '#D9BE7E', '#6F8F63', '#B9C08A', '#A98A63', '#7F9D6C', '#E0CB92'];
const PATCHWORK = [
  [200, 216],
  [216, 242],
  [242, 284],
  [284, 360],
]
  .map(([far, near], depth) =>
    repeat(8, (index) => {
      // Seven colours taken in steps of 3 give seven neighbours in a band seven different ones,
      // and the 2 per band sets a field off from the one behind it. Field 2 of band 1 gets (6 + 2)
      // % 7, colour 1.
      const crop = CROPS[(index * 3 + depth * 2) % CROPS.length];
      const shape = plot(index * 2 - 8, index * 2 - 6, far, near);
      return `<path fill="${crop}" stroke="#F1EBDD" stroke-width="1.5" d="${shape}"/>`;
    }),
  )
  .join('');

/** Where the flight of a survey turns above the fields. */
const TURNS = [-5, -3, -1, 1, 3, 5].flatMap((row, index) => {
  // Turning round the odd ones makes the route go down one row and up the next: 137,224 to
  // -23,300, across to 82,300, then up to 178,224.
  const ends = [224, 300].map((y) => [onRow(row, y), y]);
  return index % 2 ? ends.reverse() : ends;
});
const SURVEY = `<path fill="none" stroke="#FFF" stroke-width="5" stroke-linejoin="round" d="M${TURNS.join('L')}"/>
<g fill="#C9652A" stroke="#FFF" stroke-width="3">${TURNS.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="${y / 40}"/>`).join('')}</g>`;

export const FIELD_SCENES = {
  paddy: drawField({ sky: '#DCE5E4', hills: '#AEBFB2', soil: '#87A07F', rows: '#6A8760' }),
  rice: drawField({ sky: '#DCE5E4', hills: '#AEBFB2', soil: '#BED3CD', rows: '#A5C2B6' }) + RICE,
  night: drawField({
    sky: '#263049',
    hills: '#38435C',
    soil: '#34473F',
    rows: '#26362F',
    sun: [240, 116, 84],
  }),
  sunset: drawField({
    sky: '#F0B27C',
    hills: '#A8603C',
    soil: '#6A4834',
    rows: '#553828',
    sun: [240, 140, 64],
  }),
  ripeningRice:
    drawField({ sky: '#EFEBDC', hills: '#B9C09E', soil: '#C9BE6C', rows: '#ABA954' }) + EARS,
  maize: drawField({ sky: '#E4EAE6', hills: '#AFC0AF', soil: '#8A9A5E', rows: '#74864C' }) + MAIZE,
  seedbed:
    drawField({ sky: '#E7E6DF', hills: '#B4BCA4', soil: '#AF8964', rows: '#8F6B4B' }) + SPROUTS,
  rapeseed: drawField({ sky: '#DDE6EA', hills: '#A9BDAF', soil: '#E3C24A', rows: '#B7A243' }),
  patchwork: drawLand({ sky: '#DFE7E8', hills: '#AEBFB2', soil: '#8FA878' }) + PATCHWORK + SURVEY,
};
