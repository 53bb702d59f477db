/*
 * Builds the views from straight above, as SVG text on a ground of 480 by 360: a flight map, field
 * plots, ponds and a heat picture. Repeated parts are computed from a running index, which gives
 * the column by remainder and the line by division. Everything is put together once as the module
 * loads, so the pieces have to stand above the views that use them.
 */
import { repeat } from '../scenes/ground';

const GREENS = ['#8FA878', '#6F8F63', '#A5B784', '#7F9D6C', '#C2BC82', '#5F8A58'];

/** Plots between ridges, each with the lines of its rows. */
const PLOTS = repeat(28, (index) => {
  const [column, line] = [index % 4, Math.floor(index / 4)];
  const [x, y] = [column * 170 - 90 + ((line * 47) % 90), line * 78 - 54];
  const rows = repeat(9, (row) => `M${x + 14 + row * 17} ${y + 4}v62`);
  return `<path fill="${GREENS[(index * 5 + line) % GREENS.length]}" d="M${x} ${y}h163v70H${x}z"/><path stroke="#40603A" stroke-opacity=".28" stroke-width="5" d="${rows}"/>`;
});

/**
 * Drawn around 0 0, so that a view can place and scale it with a group.
 */
const SHADOW =
  '<path fill="none" stroke="#111318" stroke-opacity=".35" stroke-width="5" stroke-linecap="round" d="M-24-24l48 48M24-24l-48 48"/><g fill="#111318" fill-opacity=".3"><circle cx="-26" cy="-26" r="15"/><circle cx="26" cy="-26" r="15"/><circle cx="-26" cy="26" r="15"/><circle cx="26" cy="26" r="15"/><circle r="11"/></g>';

const PONDS = repeat(9, (index) => {
  // Steps of 156 and 116 against ponds of 140 by 98 leave dams 16 and 18 wide. The planted middle
  // is set in by 18, which leaves a ring of open water.
  const [x, y] = [(index % 3) * 156 + 14, Math.floor(index / 3) * 116 + 12];
  return `<path fill="#7FAEBD" d="M${x} ${y}h140v98H${x}z"/><path fill="${GREENS[index % 3]}" d="M${x + 18} ${y + 18}h104v62H${x + 18}z"/>
<path stroke="#5E8A52" stroke-width="5" stroke-dasharray="3 9" d="M${x + 26} ${y + 30}h92M${x + 26} ${y + 44}h92M${x + 26} ${y + 58}h92M${x + 26} ${y + 70}h92"/>`;
});

/**
 * Cell numbers in lines of ten. Cell 35 has its spot at 267 183, inside the white corners that the
 * heat view draws from 224 150 to 304 220; move them together.
 */
const HOT = new Set([11, 22, 23, 35, 48, 52]);
const CELLS = repeat(70, (index) => {
  const [x, y] = [(index % 10) * 48 + 3, Math.floor(index / 10) * 52 + 3];
  // Ten cells a line and three colours: each line starts one colour further, so no column has a
  // single colour.
  const color = ['#4A2F6B', '#553575', '#43295F'][(index * 7) % 3];
  const spot = `<circle cx="${x + 24}" cy="${y + 24}" r="15" fill="#E0702F"/><circle cx="${x + 26}" cy="${y + 26}" r="8" fill="#FBE3A0"/>`;
  return `<path fill="${color}" d="M${x} ${y}h42v46H${x}z"/>${HOT.has(index) ? spot : ''}`;
});

const FONT =
  'font-family="PingFang SC, Noto Sans SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif"';
/**
 * One unbroken path, up one lane and down the next. Lane 0 gives M150 284H150V78, lane 1
 * V78H172V284. With nine lanes it ends at 326 78, under the orange dot of the map; an even number
 * would end at the bottom.
 */
const LANES = repeat(9, (lane) => {
  const x = 150 + lane * 22;
  return lane % 2 ? `V78H${x}V284` : `${lane ? 'V284' : 'M150 284'}H${x}V78`;
});
/** The map of a drone's controller after the work; the corner in orange was sprayed twice. */
const TRACK = `<path fill="#7F9D6C" d="M0 0h480v360H0z"/><path fill="#A5B784" d="M90 0h40l14 360H90zM356 0h40v360h-24z"/><path stroke="#D8CBA8" stroke-width="9" d="M132 0l14 360"/>
<path fill="#BFD09F" stroke="#FFF" stroke-width="3" stroke-linejoin="round" d="M142 68H340l-2 226H142z"/><path fill="#5E8A52" fill-opacity=".45" d="M142 68H340l-2 226H142z"/>
<path fill="#E2703A" fill-opacity=".6" d="M142 68h76v74h-76z"/><path fill="none" stroke="#FFF" stroke-width="3.500" stroke-linejoin="round" d="${LANES}"/>
<circle cx="150" cy="284" r="8" fill="#2F5D50" stroke="#FFF" stroke-width="3"/><circle cx="326" cy="78" r="8" fill="#C9652A" stroke="#FFF" stroke-width="3"/>
<path fill="#1C1D20" d="M0 0h480v44H0zM0 314h480v46H0z"/><g ${FONT} fill="#FFF"><text x="119" y="28" font-size="15" font-weight="700">桃园西片 · 航迹</text><text x="361" y="28" font-size="12" text-anchor="end" fill="#E9A27C">补喷 5 亩</text>
<text x="119" y="342" font-size="12">已喷 12 亩</text><text x="240" y="342" font-size="12" text-anchor="middle">用药 72 升</text><text x="361" y="342" font-size="12" text-anchor="end">用时 31 分</text></g>`;

/** What a drone's camera sees straight below, as large as the scenes. */
export const VIEWS_FROM_ABOVE = {
  track: TRACK,
  plots: `<path fill="#D8CBA8" d="M0 0h480v360H0z"/><g transform="rotate(-16 240 180)">${PLOTS}</g><path fill="none" stroke="#D8CBA8" stroke-width="34" d="M-10 250q150-60 240 0t260-30"/>
<path fill="none" stroke="#7FAEBD" stroke-width="22" d="M-10 250q150-60 240 0t260-30"/><g transform="translate(300 120)">${SHADOW}</g>`,
  ponds: `<path fill="#A5B784" d="M0 0h480v360H0z"/>${PONDS}<g transform="translate(246 128) scale(.8)">${SHADOW}</g>`,
  heat: `<path fill="#20143A" d="M0 0h480v360H0z"/>${CELLS}<path fill="none" stroke="#FFF" stroke-width="3" d="M224 150h16M224 150v16M304 150h-16M304 150v16M224 220h16M224 220v-16M304 220h-16M304 220v-16"/>`,
};
