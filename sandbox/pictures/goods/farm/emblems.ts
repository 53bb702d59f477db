/*
 * Picks the small drawing for a label by the words found in a title. Pairs of pattern and SVG are
 * tried from top to bottom, so a narrow word has to stand before a wider one that fits the same
 * title, and a title that fits none gets the leaf. Ears and flowers come from helpers that repeat
 * an ellipse; the other drawings are written out as paths and circles. The result is a bare
 * fragment around 0, which the label has to move, scale and put on a ground.
 */
import { repeat } from '../../scenes/ground';

/** Grains to both sides of a stalk that leans by some degrees. */
const ear = (color: string, lean: number, awns = '') =>
  `<g transform="rotate(${lean})"><path stroke="#7C8B3A" stroke-width="2" d="M0 20V-12"/>${awns}<g fill="${color}">${repeat(
    5,
    (row) =>
      `<ellipse cx="-5" cy="${row * 6 - 13}" rx="3.4" ry="5.4" transform="rotate(-24 -5 ${row * 6 - 13})"/><ellipse cx="5" cy="${row * 6 - 13}" rx="3.4" ry="5.4" transform="rotate(24 5 ${row * 6 - 13})"/>`,
  )}<ellipse cy="-18" rx="3.2" ry="5.4"/></g></g>`;

/** It hangs, since it is ripe. */
const RICE = `<path fill="none" stroke="#6E8F3A" stroke-width="2.5" d="M-13 19C-13-4-6-17 5-15S15-4 14 4"/><path fill="none" stroke="#6E8F3A" stroke-width="3" stroke-linecap="round" d="M-13 12Q-5 6 0 8"/><g fill="#D9A441">${[
  [-4, -15, -60],
  [1, -9, -20],
  [8, -18, -70],
  [6, -7, 0],
  [15, -13, -30],
  [10, 0, 10],
  [18, -4, -10],
  [13, 8, 8],
  [19, 5, -6],
]
  .map(
    ([x, y, turn]) =>
      `<ellipse cx="${x}" cy="${y}" rx="3" ry="5.5" transform="rotate(${turn} ${x} ${y})"/>`,
  )
  .join('')}</g>`;

/**
 * The ear puts these between its stalk and its grains, so the grains cover the lower ends and the
 * awns seem to grow out from behind them. They lie inside the rotated group and therefore lean
 * with the ear.
 */
const AWNS =
  '<path stroke="#C8963A" stroke-width="1.2" d="M-6-14l-6-9M6-14l6-9M0-18v-9M-6-6l-8-7M6-6l8-7"/>';

/**
 * An ellipse reaches from 0 up to twice the length, and is then rotated around 0, so the inner
 * ends of all petals meet in the middle. Nine petals of length 8 stand 40 degrees apart and reach
 * 16 out. A length above 10 would leave the 20 that an emblem may take. A second, shorter ring or
 * a circle written after the first one is painted over it.
 */
const petals = (count: number, color: string, length: number) =>
  `<g fill="${color}">${repeat(count, (index) => `<ellipse cy="${-length}" rx="${length * 0.62}" ry="${length}" transform="rotate(${(index * 360) / count})"/>`)}</g>`;

/**
 * What a label shows when no pattern fits, so that a picture is there for whatever title comes in.
 */
const LEAF =
  '<path fill="#4A8B5C" d="M-15 15C-20-8-2-20 17-17 19 4 4 20-15 15z"/><path stroke="#DCE8CF" stroke-width="2" fill="none" d="M-15 15L9-9M-4 4l-1-9M-4 4l9 1"/>';

/** What a label shows of what it is for, within 20 around 0. The first that fits the title counts. */
const EMBLEMS: [RegExp, string][] = [
  [
    /虾/,
    '<path fill="none" stroke="#D8682B" stroke-width="9" stroke-linecap="round" d="M-9 12C12 16 17-4 2-10"/><path stroke="#F6E3D3" stroke-width="1.6" d="M-2 8l1 10M6 5l6 7M8-2l8 1M4-7l5-7"/><path fill="#D8682B" d="M-8 8l-10-3 4 7-6 5 12 1z"/><path fill="none" stroke="#B84F1C" stroke-width="1.6" d="M0-12C-6-18-12-16-17-10M0-10c-6-2-10 0-14 5"/>',
  ],
  [
    /葡萄/,
    `<path stroke="#7A5A36" stroke-width="2.5" d="M0-12v-8"/><path fill="#4A8B5C" d="M1-14c4-7 12-7 16-2-4 5-11 6-16 2z"/><g fill="#7A4B86">${[-10, -3.4, 3.4, 10].map((x) => `<circle cx="${x}" cy="-7" r="4.6"/>`).join('')}<circle cx="-6.6" cy="0" r="4.6"/><circle cy="0" r="4.6"/><circle cx="6.6" cy="0" r="4.6"/><circle cx="-3.4" cy="7" r="4.6"/><circle cx="3.4" cy="7" r="4.6"/><circle cy="14" r="4.6"/></g>`,
  ],
  [
    /草莓/,
    '<path fill="#C8413A" d="M0 19C-14 10-18-2-13-9-8-14 8-14 13-9 18-2 14 10 0 19z"/><path fill="#4A8B5C" d="M0-8l-11-6 7-1 4-5 4 5 7 1z"/><g fill="#F4DFA8"><circle cx="-6" cy="-1" r="1.5"/><circle cx="6" cy="-1" r="1.5"/><circle cy="4" r="1.5"/><circle cx="-5" cy="9" r="1.5"/><circle cx="5" cy="9" r="1.5"/></g>',
  ],
  [/红花草/, `${petals(9, '#C65C8A', 8)}${petals(7, '#E3A3BF', 4.5)}`],
  [/油菜/, `${petals(4, '#E8B93A', 9)}<circle r="4" fill="#8C9A3A"/>`],
  [/小麦/, ear('#DDA945', 8, AWNS)],
  [/稻|穗|叶面肥|秧/, RICE],
  [
    /牛/,
    '<path fill="#8F6238" d="M-11-8C-20-8-20-16-16-19-14-14-9-13-7-13H7C9-13 14-14 16-19 20-16 20-8 11-8l-1 14H-10z"/><ellipse cy="10" rx="11" ry="8" fill="#E8C9AE"/><g fill="#3A2A1C"><circle cx="-4" cy="10" r="1.8"/><circle cx="4" cy="10" r="1.8"/><circle cx="-6" cy="-4" r="2"/><circle cx="6" cy="-4" r="2"/></g>',
  ],
  [
    /助剂|展着/,
    '<path fill="#4C8DB8" d="M0-20C9-8 13-2 13 6A13 12.500 0 0 1-13 6C-13-2-9-8 0-20z"/><path fill="none" stroke="#DCECF5" stroke-width="3" stroke-linecap="round" d="M-7 6q0 6 6 7"/>',
  ],
  [
    /除草/,
    '<path fill="none" stroke="#6E8F3A" stroke-width="3.5" stroke-linecap="round" d="M0 16V-12M0 16Q-3 0-13-6M0 16Q3 0 13-6"/><path stroke="#C8413A" stroke-width="4" stroke-linecap="round" d="M-15 15L15-15"/>',
  ],
  [
    /复合肥|播撒|尿素/,
    '<g fill="#D8682B"><circle cx="-9" cy="8" r="6"/><circle cx="8" cy="-5" r="5"/></g><g fill="#3F73A6"><circle cx="5" cy="9" r="6.5"/><circle cx="-2" cy="-12" r="4.5"/></g><g fill="#4A8B5C"><circle cx="-6" cy="-3" r="5.5"/><circle cx="15" cy="4" r="4"/></g>',
  ],
  [
    /萝卜/,
    '<path fill="none" stroke="#4A8B5C" stroke-width="5" stroke-linecap="round" d="M0-6V-18M0-6Q-4-14-11-16M0-6Q4-14 11-16"/><path fill="#C94F6D" d="M0 20C-6 14-14 8-13 0-12-8 12-8 13 0 14 8 6 14 0 20z"/><path fill="#F8E9EA" d="M0 20C-4 16-9 12-11 8H11C9 12 4 16 0 20z"/>',
  ],
  [
    /豆/,
    '<path fill="#5E9A52" d="M-19-9C-10 12 10 14 19-9 21 14 6 19-2 17-14 15-20 4-19-9z"/><g fill="#A9CF7C"><circle cx="-9" cy="7" r="4.6"/><circle cx="1" cy="11" r="4.8"/><circle cx="11" cy="6" r="4.4"/></g>',
  ],
  [
    /蒜|葱/,
    '<path fill="none" stroke="#4A8B5C" stroke-width="4" stroke-linecap="round" d="M-2-8Q-6-14-7-20M2-8Q5-14 9-19"/><path fill="#8A4F7D" d="M0-11C3-3 15-1 14 8 13 16 6 18 0 18S-13 16-14 8C-15-1-3-3 0-11z"/><path fill="none" stroke="#D9BCD3" stroke-width="1.6" d="M-1-6Q-9 6-4 17M1-6Q9 6 4 17"/>',
  ],
  [/菊/, `${petals(10, '#4C7FC0', 8)}<circle r="4.5" fill="#2E4460"/>`],
  [
    /菜|上海青|雪里蕻|茼蒿/,
    '<path fill="#3F7F4F" d="M-4 10C-24 6-22-14-11-15-4-14-2-2 0 8 2-2 4-14 11-15 22-14 24 6 4 10z"/><path fill="#5FA35C" d="M0 8C-11-2-9-19 0-20 9-19 11-2 0 8z"/><path fill="#F1F3E4" d="M-9 19C-10 10-7 5-5-2L0 4 5-2C7 5 10 10 9 19 4 21-4 21-9 19z"/>',
  ],
];

/**
 * A pattern may match anywhere in the title, and the first entry that does wins. A title with 油菜
 * gets the yellow flower although the 菜 further down would fit as well, and one with both 稻 and 除草
 * gets the rice, not the struck-out weed. When adding an entry, check which later ones it now
 * hides. The patterns carry no g flag; with it, test would remember its last position and the
 * answer for one title would depend on the title before.
 */
export const findEmblem = (title: string) =>
  EMBLEMS.find(([words]) => words.test(title))?.[1] ?? LEAF;
