/*
 * Holds the drawings of loads and tools, and places them either on the ground or hanging from
 * ropes. Each drawing has its origin at the middle of its base, so a caller gives the point where
 * the thing stands. The repeated parts, pears and bricks, are computed as text once while the
 * module loads and then set into the table of drawings.
 */
import { repeat } from './scenes/ground';

/**
 * Middles of the pears, lower row first, so that the upper row lies over it. The crate is painted
 * afterwards and hides the lower halves. The darker side of each starts 3 right of the middle,
 * where a circle of radius 11 is about 10.5 high, and so stays on its outline.
 */
const PEARS = [
  [-36, -42],
  [-18, -46],
  [0, -44],
  [18, -46],
  [36, -42],
  [-27, -56],
  [-9, -60],
  [9, -60],
  [27, -56],
]
  .map(
    ([x, y]) =>
      `<circle cx="${x}" cy="${y}" r="11" fill="#E5C765"/><path fill="#C6A347" d="M${x + 3} ${y - 10.5}a11 11 0 0 1 0 21q9-10 0-21z"/>`,
  )
  .join('');

/**
 * One path for all bricks. Rows are 14 apart and bricks 12 high, which leaves 2 of the lighter
 * ground between them as a joint.
 */
const BRICKS = repeat(4, (row) =>
  repeat(6, (index) => {
    // Odd rows shift left by 10 for the bond, and both ends are clipped to the stack from -50 to
    // 50. In an odd row index 0 would run from -60 to -42 and is cut to -50 to -42.
    const left = Math.max(-50, index * 20 - 50 - (row % 2) * 10);
    // In an even row index 5 starts at 50 and is clipped to end at 50, so it has no width and is
    // left out. In an odd row it fills the gap from 40 to 50.
    const right = Math.min(50, index * 20 - 32 - (row % 2) * 10);
    return right > left ? `M${left} ${-22 - row * 14}H${right}v12H${left}z` : '';
  }),
);

/** What drones carry or work with; each stands on 0 and is about 100 wide. */
const CARGO = {
  crate: `<path fill="#C9652A" d="M-38-48h76l-6 48h-64z"/><path fill="#AA501E" d="M6-48h32l-6 48H6z"/>
<path fill="#8D4520" d="M-44-54h88v10h-88z"/>`,
  fruit: `${PEARS}<path fill="#5F7F55" d="M-10-70q-12-8-20 0 10 8 20 0zM8-70q8-12 20-8-6 12-20 8z"/>
<path fill="#8F6238" d="M-50-40H50L44 0h-88z"/><path fill="#D9A96F" d="M-52-42h72v12h-71zM-50-27h70v11h-68zM-47-13h67V0h-64z"/>
<path fill="#BC8A52" d="M20-42h32l-1 12H20zM20-27h30l-2 11H20zM20-13h27L44 0H20z"/>`,
  bricks: `<path fill="#E4CDB8" d="M-52-66H52v58H-52z"/><path fill="#B9603C" d="${BRICKS}"/>
<path fill="#5A2E1E" fill-opacity=".3" d="M20-66h32v58H20z"/><path fill="#8F6238" d="M-58-9H58v5H-58zM-52-4h14v6h-14zM-7-4H7v6H-7zM38-4h14v6H38z"/>
<path stroke="#232832" stroke-width="4" d="M-28-66v58M28-66v58"/>`,
  cable: `<ellipse cx="18" cy="-37" rx="30" ry="37" fill="#8F6238"/><path fill="#232832" d="M-14-64h32v54h-32z"/>
<path stroke="#4C5560" stroke-width="2" d="M14-64v54M20-62v50"/><ellipse cx="-14" cy="-37" rx="30" ry="37" fill="#D9A96F"/>
<ellipse cx="-14" cy="-37" rx="22" ry="28" fill="none" stroke="#BC8A52" stroke-width="3"/><ellipse cx="-14" cy="-37" rx="7" ry="9" fill="#5A4030"/>`,
  relief: `<path fill="#3E7C5F" d="M-44-52h88V0h-88z"/><path fill="#2E6049" d="M18-52h26V0H18z"/><path fill="#28533F" d="M-48-56h96v10h-96z"/>
<path fill="#FFF" d="M-18-42h12v12H6v12H-6v12h-12v-12h-12v-12h12z"/>`,
  canisters: `<path fill="#EDEBE6" d="M-46-42l8-10h24l8 10V0h-40zM2-42l8-10h24l8 10V0H2z"/><path fill="#C9C4BA" d="M-18-52h4l8 10V0h-12zM30-52h4l8 10V0H30z"/>
<path fill="#C9652A" d="M-34-60h14v8h-14zM14-60h14v8H14z"/><path fill="#5F7F55" d="M-40-30h18v16h-18zM8-30h18v16H8z"/>`,
  sacks: `<path fill="#D9C29B" d="M-48-26q-4 14 0 26h54q4-12 0-26zM-4-26q-4 14 0 26h50q5-12 0-26z"/><path fill="#E9D7B5" d="M-26-54q-4 15 0 28h52q4-13 0-28z"/>
<path fill="#C0A67B" d="M12-54h14q4 14 0 28H12q4-14 0-28zM32-26h14q5 14 0 26H32q4-12 0-26z"/><path fill="#5F7F55" d="M-12-34q-2-14 14-14 0 14-14 14z"/>`,
  water: `<path fill="#8FBBD0" d="M-44-62h88V-6h-88z"/><path fill="#6F9FB7" d="M16-62h28V-6H16z"/><path fill="#DCEBF1" d="M-44-62h88v12h-88z"/>
<path fill="none" stroke="#5F636A" stroke-width="3" d="M-44-62h88V-6h-88zM-22-62v56M0-62v56M22-62v56M-44-34h88"/><path fill="#8F6238" d="M-48-6h96v6h-96z"/><path fill="#3A3E47" d="M-8-70H8v8H-8z"/>`,
  station: `<path stroke="#3A3E47" stroke-width="4" stroke-linecap="round" d="M0-62L-26 0M0-62L26 0M0-62V-2"/>
<path fill="#C9652A" d="M-8-70H8v12H-8z"/><path fill="#EDEBE6" d="M-20-72q0-20 20-20t20 20z"/><path fill="#C9C4BA" d="M8-90q12 4 12 18H6q4-8 2-18z"/>`,
} as const;

/**
 * Follows the table, so a new drawing there can be named by callers at once.
 */
export type CargoName = keyof typeof CARGO;

export const drawCargo = (name: CargoName, x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${CARGO[name]}</g>`;

/** Its ropes meet 131 above it. */
export const drawHangingCargo = (name: CargoName, x: number, y: number) =>
  `<g transform="translate(${x} ${y}) scale(1.3)"><path stroke="#232832" stroke-width="2.5" fill="none" d="M-40-40L0-101 40-40"/>${CARGO[name]}</g>`;
