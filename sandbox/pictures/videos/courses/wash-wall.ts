/*
 * Draws a drone that washes one lane of a wall from the top down, fed by a hose from a pump. One
 * height, the washing line, moves evenly down during the clip, and the dirt, the streams, the foam
 * and the jet all hang on it. The spot where the jet hits sways across the lane, and the drone
 * takes its place from that spot. Dirt is laid over the wall and its windows, so washing means
 * shrinking the dirt's outline.
 */
import { drawTitle } from '../../covers/title';
import { drawOnlooker } from '../../onlookers';
import { repeat } from '../../scenes/ground';
import { type Clip, drawFlight, move, sway } from '../motion';

const SECONDS = 7;
/**
 * The four lanes reach from 62 to 422; the windows, seams, numbers and dirt are all measured from
 * these values.
 */
const [LEFT, TOP, LANE, FOOT] = [62, 34, 90, 292];
/** The one that is washed now; those before it are done. */
const TURN = 1;

const PANES = repeat(4, (lane) =>
  repeat(4, (row) =>
    repeat(
      2,
      (column) => `M${LEFT + lane * LANE + 11 + column * 36} ${TOP + 34 + row * 56}h31v42h-31z`,
    ),
  ),
);
const NUMBERS = ['一', '二', '三', '四'].map((name, lane) =>
  drawTitle(name, LEFT + (lane + 0.5) * LANE + 1, TOP + 24, 18, '#5A5D60'),
);
const SEAMS = `<path stroke="#C9652A" stroke-width="3" stroke-dasharray="12 7" d="${[1, 2, 3].map((lane) => `M${LEFT + lane * LANE} ${TOP + 4}V${FOOT}`).join('')}"/>`;
const YARD = `<path fill="#DFE8EC" d="M0 0h480v360H0z"/><path fill="#F4F6F6" d="M-6 84q10-20 30-12 12-14 30 0v12zM424 58q12-22 34-12 14-12 36 4v8z"/><path fill="#A9BDA3" d="M0 250q30-22 64-10v60H0zM420 240q30-16 64 4v60h-64z"/>
<path fill="#CFC7BA" d="M0 ${FOOT}h480v80H0z"/><path fill="#BDB4A5" d="M0 ${FOOT}h480v7H0z"/>`;
const PUMP =
  '<path fill="#34506B" d="M-26-34h52v26h-52z"/><path fill="#283F55" d="M8-34h18v26H8z"/><path fill="#EDEBE6" d="M-18-44h24v10h-24z"/><circle cx="-15" cy="-6" r="7" fill="#17191E"/><circle cx="15" cy="-6" r="7" fill="#17191E"/>';

function drawWashWall(time: number) {
  const part = time / SECONDS;
  // Runs from 126 to 286, so it ends 6 above the foot and the streams keep a positive length.
  const line = TOP + 92 + part * 160;
  const [start, end] = [LEFT + TURN * LANE, LEFT + (TURN + 1) * LANE];
  const hit = (start + end) / 2 + sway(part, 4, 34);
  const [x, y] = [hit + 128 + sway(part, 4, 5, 0.2), line - 26 + sway(part, 3, 3)];
  // The nozzle. Its height is the washing line plus the drone's small bobbing, so the jet stays
  // nearly level.
  const lance = [x - 46, y + 26];
  // An outline in steps: this lane below the line, and the lanes to its right in full. At time 0
  // it is M152 126H242V34H422V292H152z, which leaves the first lane and the washed strip
  // uncovered.
  const dirt = `M${start} ${line}H${end}V${TOP}H${LEFT + 4 * LANE}V${FOOT}H${start}z`;
  const streams = repeat(11, (index) => {
    const left = start + 5 + index * 8;
    const length = 34 + ((index * 37) % 50) + sway(part, 5, 12, index * 0.29);
    // Cut off at the wall's foot, or the water would run over the yard as the line comes down.
    return `M${left} ${line}v${Math.min(length, FOOT - line).toFixed(1)}`;
  });
  const foam = repeat(15, (index) => {
    const left = start + 3 + index * 6;
    // The remainder varies the bubbles from 3 to 6; up to 7 more are added near the jet, falling
    // to nothing 34 units away.
    const size = 3 + ((index * 5) % 4) + 7 * Math.max(0, 1 - Math.abs(left - hit) / 34);
    return `<circle cx="${left}" cy="${(line + sway(part, 6, 1.5, index * 0.31)).toFixed(1)}" r="${size.toFixed(1)}"/>`;
  });
  const jet = 7 + sway(part, 30, 1.5);
  // The band for the numbers comes after the dirt and the seams, so the numbers stay readable
  // above the unwashed lanes.
  return `${YARD}<path fill="#F5F2EA" d="M${LEFT} ${TOP}h${4 * LANE}V${FOOT}H${LEFT}z"/><path fill="#8FBBD0" d="${PANES}"/>
<path fill="#FFF" fill-opacity=".35" d="M${LEFT + 52} ${TOP}h24L${LEFT + 10} ${FOOT}H${LEFT}V${FOOT - 60}z"/><path fill="#6B6350" fill-opacity=".48" d="${dirt}"/>
<path fill="none" stroke="#E4EFF3" stroke-opacity=".6" stroke-width="4" stroke-linecap="round" d="${streams}"/>${SEAMS}
<path fill="#D9D3C6" d="M${LEFT - 6} ${TOP - 8}h${4 * LANE + 12}v38H${LEFT - 6}z"/>${NUMBERS.join('')}<g fill="#FFF">${foam}</g>
<path fill="#FFF" fill-opacity=".8" d="M${lance.join(' ')}L${hit} ${line - jet}V${line + jet}z"/><circle cx="${hit}" cy="${line}" r="${9 + jet * 0.5}" fill="#FFF" fill-opacity=".85"/>
${move(404, FOOT + 24, PUMP)}<path fill="none" stroke="#3A3E47" stroke-width="3" d="M${x + 4} ${y + 22}C${x + 20 + sway(part, 2, 9)} ${y + 120} ${x + 60} ${FOOT + 26} 380 ${FOOT + 10}"/>
<path stroke="#111318" stroke-width="5" stroke-linecap="round" d="M${x} ${y + 24}L${lance.join(' ')}"/>${drawFlight('teal', time, x, y, 1.02, sway(part, 4, 4, 0.25))}
${drawOnlooker(1, 60, 388, 1.02)}${drawOnlooker(3, 156 + sway(part, 1, 2), 394, 1.06)}`;
}

/** A lane of the school's own wall for each student. */
export const washWall: Clip = {
  seconds: SECONDS,
  draw: drawWashWall,
  sounds: { rotors: 0.4, water: 0.8 },
};
