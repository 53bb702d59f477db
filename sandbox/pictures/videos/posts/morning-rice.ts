/*
 * Looks straight down on a drone that sprays a lane of rice while the land slides down the picture
 * beneath it. Drone, glint and the tint of the sprayed lanes keep their places; the paddies and
 * what stands on them are a strip that is drawn twice. They are two layers because the tint has to
 * lie on the paddies but under rows, dams and trees.
 */
import { repeat } from '../../scenes/ground';
import { fade, move, sway, type Video } from '../motion';

const SECONDS = 8;
/** What passes below the drone in a loop: whole pixels from picture to picture, which keeps the file small. */
const LENGTH = 600;
/** The lane that is sprayed just now; those to its left are done. */
const [LANE, WIDTH] = [142, 74];

const PLOTS = ['#A9B86E', '#BDBE78', '#9DB26A', '#B2BB74', '#C4C07C', '#A3B56C'];
/** Where dams cross the paddies, and how much lower they are at the right. */
const DAMS = [
  [0, 26],
  [176, -18],
  [330, 12],
  [480, -22],
] as const;

const PADDIES = DAMS.map(([top, lean], index) => {
  // The last paddy runs to LENGTH and borrows the lean of the first dam, so its lower edge meets
  // the upper edge of the next copy: 626 on the right, where the copy begins with 26.
  const [next, nextLean] = DAMS[index + 1] ?? [LENGTH, DAMS[0][1]];
  const cut = [92, 196, 40, 150][index];
  return `<path fill="${PLOTS[index]}" d="M-10 ${top}L280 ${top + lean}V${next + nextLean}L-10 ${next}z"/><path fill="${PLOTS[(index + 3) % 6]}" d="M${cut} ${top + lean / 2}L280 ${top + lean}V${next + nextLean}L${cut} ${next + nextLean / 2}z"/>
<path stroke="#A9A27C" stroke-width="5" d="M${cut} ${top}V${next + 6}"/>`;
}).join('');
const ROWS = `<path stroke="#7E9A4C" stroke-width="8" stroke-dasharray="4 10" stroke-linecap="round" d="${repeat(19, (row) => `M${row * 15 + 2} 0V${LENGTH}`)}"/>`;
const DAM_LINES = DAMS.map(
  ([top, lean]) =>
    `<path stroke="#8C8A62" stroke-width="11" d="M-10 ${top + 2}L280 ${top + lean + 2}"/><path stroke="#B9B083" stroke-width="8" d="M-10 ${top}L280 ${top + lean}"/>`,
).join('');

const drawTreetop = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    '<path fill="#2F4538" fill-opacity=".3" d="M0-17L-70 8q-22 14-8 26 10 8 30-2L8 16z"/><circle r="19" fill="#56784E"/><circle cx="5" cy="-5" r="12" fill="#7C9A62"/>',
    size,
  );
const drawFarmer = (x: number, y: number) =>
  move(
    x,
    y,
    '<path fill="#2F4538" fill-opacity=".3" d="M0-5L-40 12l3 9L4 6z"/><ellipse cx="-1" cy="2" rx="10" ry="7" fill="#34506B"/><circle r="8" fill="#E3C283"/><circle r="3" fill="#C9A25E"/>',
  );
const LAND = `${ROWS}${DAM_LINES}${drawTreetop(232, 192, 1)}${drawTreetop(248, 168, 0.8)}${drawTreetop(30, 500, 1.1)}${drawTreetop(254, 520, 0.9)}${drawFarmer(226, 339)}${drawFarmer(40, 18)}`;

/** On the dew; it stays with whoever looks at it. */
const SUN =
  '<circle cx="218" cy="92" r="60" fill="#FFE3BE" fill-opacity=".3"/><circle cx="218" cy="92" r="30" fill="#FFF4DE" fill-opacity=".3"/>';

/** The drone from above, 120 wide. */
function drawFromAbove(time: number) {
  // 2700 degrees a second make 60 full turns in eight seconds, so the blades close the loop. The
  // two rotors on the left turn against the two on the right.
  const rotors = [
    [-40, -34],
    [40, -34],
    [-40, 36],
    [40, 36],
  ].map(([x, y], index) =>
    move(
      x,
      y,
      `<circle r="25" fill="#4C5058" fill-opacity=".3"/><path stroke="#4C5058" stroke-width="3" stroke-linecap="round" d="M-24 0h48"/><circle r="5" fill="#111318"/>`,
      1,
      ((index % 2 ? 1 : -1) * time * 2700 + index * 40) % 360,
    ),
  );
  return `<path stroke="#1C1D20" stroke-width="7" stroke-linecap="round" d="M-40-34L40 36M40-34L-40 36"/><path stroke="#232832" stroke-width="4" d="M-52 30H52"/>
<rect x="-19" y="-25" width="38" height="52" rx="13" fill="#232832"/><rect x="-14" y="-4" width="28" height="27" rx="8" fill="#C9652A"/><path fill="#8C4C26" d="M-14 12h28v3q0 8-8 8H-6q-8 0-8-8z"/><path fill="#EDEBE6" d="M-6-20H6v5H-6z"/>${rotors.join('')}`;
}
/**
 * Repeats the arms and rotor places of drawFromAbove, so the two have to be changed together.
 */
const SHADOW =
  '<path stroke="#2F4538" stroke-width="7" stroke-linecap="round" d="M-40-34L40 36M40-34L-40 36"/><g fill="#2F4538"><circle cx="-40" cy="-34" r="20"/><circle cx="40" cy="-34" r="20"/><circle cx="-40" cy="36" r="20"/><circle cx="40" cy="36" r="20"/><circle r="20"/></g>';

/**
 * The wing stretches the spread and must not be negative: the path writes some minus signs itself,
 * and a second one would break it.
 */
const EGRET = (wing: number) =>
  `<path fill="#FFF" d="M0-12q4 8 3 14l-3 12-3-12q-1-6 3-14zM2-3q${14 * wing}-8 ${26 * wing} 3-14 0-${26 * wing} 5zM-2-3q-${14 * wing}-8-${26 * wing} 3 14 0 ${26 * wing} 5z"/>`;

function drawLanes(time: number) {
  // While this goes from 0 to 1 the two copies of the land move from -640 and -40 to -40 and 560,
  // so the end shows what the start did.
  const part = time / SECONDS;
  const [x, y] = [LANE + WIDTH / 2 + sway(part, 2, 3), 196 + sway(part, 1, 10)];
  // The dams lean, so the land begins a little above the picture.
  const passing = (drawing: string) =>
    move(0, (part - 1) * LENGTH - 40, drawing) + move(0, part * LENGTH - 40, drawing);
  // Drops fall 1.5 times a second, which is 12 times in a loop, so the end meets the start. The
  // step of 0.381 spreads them over the fall; on its way down a drop moves outward, shrinks and
  // pales.
  const drops = repeat(34, (index) => {
    const fall = (time * 1.5 + index * 0.381) % 1;
    const side = (((index * 29) % 67) - 33) * (0.8 + fall * 0.35);
    return `<circle cx="${(x + side).toFixed(1)}" cy="${(y + 26 + fall * 84).toFixed(1)}" r="${(2.4 - fall).toFixed(1)}" fill-opacity="${(0.95 - fall * 0.8).toFixed(2)}"/>`;
  });
  const birds = [0, 1, 2].map((index) => {
    // The first bird goes from -90 to 470 and the third from -158 to 402. They begin and end
    // outside the picture, so the restart doesn't show.
    const flown = part * 560 - 90 - index * 34;
    const wing = 0.8 + sway(part, 14, 0.25, index / 3);
    const [left, top] = [flown, 380 - flown * 0.62 + (index % 2) * 30];
    // The shadow is the same bird in another colour; replace changes the first match, and EGRET
    // holds just one.
    return `${move(left - 34, top + 26, fade(0.2, EGRET(wing).replace('#FFF', '#2F4538')), 0.8, 58)}${move(left, top, EGRET(wing), 0.9, 58)}`;
  });
  // The lanes on the left are tinted over the full height, the current one from 34 below the
  // drone's middle downward, since the land it has sprayed moves that way.
  const done = `M0 0H${LANE}V${y + 34}H${LANE + WIDTH}V480H0z`;
  return `${passing(PADDIES)}${SUN}<path fill="#5C9A52" fill-opacity=".5" d="${done}"/>${passing(LAND)}
${move(x - 62, y + 52, fade(0.24, SHADOW), 0.86)}<path fill="#FFF" fill-opacity=".32" d="M${x - 34} ${y + 26}h68l8 62q-42 40-84 0z"/><g fill="#FFF">${drops}</g>
${move(x, y, drawFromAbove(time), 1, sway(part, 2, 2.5, 0.25))}${birds.join('')}<path fill="#F2A878" fill-opacity=".08" d="M0 0h270v480H0z"/>`;
}

export const morningRice: Video = {
  seconds: SECONDS,
  cover: 3.4,
  draw: drawLanes,
  sounds: { rotors: 0.4, birds: 0.6 },
};
