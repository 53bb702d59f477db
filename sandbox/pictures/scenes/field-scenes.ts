import { drawLand, onRow, onRows, plot, repeat } from './ground';

const FURROWS = repeat(21, (index) => {
  const row = index - 10;
  return plot(row - 0.23, row + 0.23, 206, 360);
});

const drawField = ({ rows, ...land }: Parameters<typeof drawLand>[0] & { rows: string }) =>
  `${drawLand(land)}<path fill="${rows}" d="${FURROWS}"/>`;

const RICE = onRows(
  [224, 242, 266, 298, 340],
  (place) =>
    `<path fill="none" stroke="#5E8A52" stroke-width="6.5" stroke-linecap="round" transform="${place}" d="M0 0Q-6-26-24-38M0 0Q-3-32-12-52M0 0V-56M0 0Q4-32 14-50M0 0Q8-26 26-36"/>`,
);

const SPROUTS = onRows(
  [224, 244, 272, 308],
  (place) =>
    `<path fill="#6F9A55" transform="${place}" d="M-2 6Q-6-14-28-20q6 24 22 22zM-2 6q4-26 28-34-4 30-22 32z"/>`,
);

const GRAINS = repeat(
  4,
  (grain) => `M0 ${-grain * 10}q-12-3-10-17 10 3 10 17 0-14 10-17 2 14-10 17z`,
);
const EARS = repeat(
  17,
  (index) => `<g transform="translate(${index * 30} ${292 + ((index * 7) % 5) * 6})">
<path stroke="#A87B38" stroke-width="3" d="M0 0v80"/><path fill="#F5DDA6" d="${GRAINS}M0-38q-7-9 0-20 7 11 0 20z"/></g>`,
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
      const crop = CROPS[(index * 3 + depth * 2) % CROPS.length];
      const shape = plot(index * 2 - 8, index * 2 - 6, far, near);
      return `<path fill="${crop}" stroke="#F1EBDD" stroke-width="1.5" d="${shape}"/>`;
    }),
  )
  .join('');

/** Where the flight of a survey turns above the fields. */
const TURNS = [-5, -3, -1, 1, 3, 5].flatMap((row, index) => {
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
  wheat: drawField({ sky: '#F3E7D6', hills: '#C9BC96', soil: '#D9AE66', rows: '#C39249' }) + EARS,
  seedbed:
    drawField({ sky: '#E7E6DF', hills: '#B4BCA4', soil: '#AF8964', rows: '#8F6B4B' }) + SPROUTS,
  rapeseed: drawField({ sky: '#DDE6EA', hills: '#A9BDAF', soil: '#E3C24A', rows: '#B7A243' }),
  patchwork: drawLand({ sky: '#DFE7E8', hills: '#AEBFB2', soil: '#8FA878' }) + PATCHWORK + SURVEY,
};
