/*
 * Draws a looping scene of ten seconds: a drone circles a tower with freshly cleaned windows while
 * a passer-by stops to ask a question. The share of the loop that has passed drives the drone, the
 * cars and the reflection, whereas the passer-by and the speech bubble follow fixed seconds. What
 * moves either comes full circle or is out of sight at the seam, so the end runs into the start.
 * Depth comes from the drawing order alone, with the drone painted before or after the house.
 */
import { drawTitle } from '../../covers/title';
import { drawOnlooker } from '../../onlookers';
import { repeat } from '../../scenes/ground';
import { drawFlight, ease, fade, move, sway, type Video } from '../motion';

const SECONDS = 10;
const [LEFT, TOP, WIDTH, STOREY] = [52, 62, 160, 31];
const STOREYS = 9;
const FOOT = TOP + STOREYS * STOREY;

/**
 * Serves as the clip for the reflection, so there is glass only where a pane is. The middle one on
 * the lowest floor is left out for the door.
 */
const PANES = repeat(STOREYS, (floor) =>
  repeat(5, (column) =>
    floor === STOREYS - 1 && column === 2
      ? ''
      : `M${LEFT + 8 + column * 29.6} ${TOP + 5 + floor * STOREY}h25.600v${STOREY - 9}h-25.600z`,
  ),
);
const WALL = `<path fill="#F4F3EE" d="M${LEFT} ${TOP}h${WIDTH}v${FOOT - TOP}H${LEFT}z"/><path fill="#D5D3CA" d="M${LEFT + WIDTH} ${TOP}l22 14V${FOOT}h-22z"/>
<path fill="#E3E0D6" d="M${LEFT - 5} ${TOP - 8}h${WIDTH + 10}v9H${LEFT - 5}z"/><path fill="#C9C4BA" d="M${LEFT + 18} ${TOP - 24}h34v16h-34z"/>`;
const DOOR = `<path fill="#8C4520" d="M${LEFT + 64} ${FOOT - 28}h32v28h-32z"/><path fill="#C9652A" d="M${LEFT + 56} ${FOOT - 34}h48v7h-48z"/>`;
const CITY =
  '<path fill="#E2CDBB" d="M-10 210h40v-30h34v180H-10zM206 232h30v-26h50v160h-80z"/><path fill="#D3BBA8" d="M-10 268h30v-20h30v110H-10zM236 282h50v80h-50z"/>';
const STREET = `<path fill="#D8D2C8" d="M0 ${FOOT}h270v200H0z"/><path fill="#8B8C8E" d="M0 ${FOOT + 20}h270v50H0z"/><path stroke="#E9E6E0" stroke-width="3" stroke-dasharray="22 16" d="M0 ${FOOT + 45}h270"/><path fill="#C6BFB3" d="M0 ${FOOT + 70}h270v120H0z"/>`;
const TREE =
  '<path fill="#5A4030" d="M-3-30h6V0h-6z"/><circle cy="-44" r="20" fill="#6F8F63"/><circle cx="7" cy="-40" r="13" fill="#56784E"/>';

const drawCar = (color: string) =>
  `<path fill="${color}" d="M-34-8q0-10 10-11l8-11h24l12 11q14 1 14 11v4h-68z"/><path fill="#5F7686" d="M-13-27H-2v8h-17zM2-27h5l9 8H2z"/><circle cx="-18" cy="-4" r="7" fill="#17191E"/><circle cx="18" cy="-4" r="7" fill="#17191E"/><circle cx="-18" cy="-4" r="3" fill="#B4BAC4"/><circle cx="18" cy="-4" r="3" fill="#B4BAC4"/>`;

/** The sky in the clean glass: clouds, and once in a loop the sun. */
function drawReflection(part: number) {
  // The streak of sun starts left of the panes and ends right of them, so its return at the seam
  // isn't seen.
  const x = LEFT - 190 + part * 560;
  const cloud = (left: number, top: number) =>
    `<path d="M${left} ${top}q8-20 32-14 14-18 38-6 24-2 24 20z"/>`;
  // Equals the distance between the two sets of clouds: at the end of the loop the second set
  // stands where the first one began.
  const drift = part * 260;
  return `<clipPath id="clean-panes"><path d="${PANES}"/></clipPath><g clip-path="url(#clean-panes)"><path fill="#93BCCB" d="M0 0h270v400H0z"/><path fill="#AFCFD8" d="M0 0h270v190H0z"/>
<g fill="#E8F1F2">${[0, -260].map((turn) => cloud(60 + drift + turn, 130) + cloud(150 + drift + turn, 236) + cloud(-30 + drift + turn, 300)).join('')}</g>
<path fill="#FFF3D9" fill-opacity=".85" d="M${x} ${FOOT}L${x + 110} ${TOP}h34L${x + 34} ${FOOT}zM${x + 46} ${FOOT}L${x + 156} ${TOP}h10L${x + 56} ${FOOT}z"/></g>`;
}

const BUBBLE = `<path fill="#FFF" d="M-46-34h92q10 0 10 10v24q0 10-10 10H8L-4 22-8 10h-38q-10 0-10-10v-24q0-10 10-10z"/>${drawTitle('要买房？', 4, -4, 20, '#343942')}`;

/** Once around the house, for joy. */
function drawRound(time: number, part: number) {
  const angle = 2 * Math.PI * (part + 0.12);
  // From 1 in front to -1 behind the house. It sets size, height and tilt, and its sign tells
  // drawFirstTower when to paint the drone. It passes 0 at x 20 and 244, the outermost points of
  // the round, where the swap shows least.
  const near = Math.cos(angle);
  const x = 132 + 112 * Math.sin(angle);
  return {
    near,
    drawing: drawFlight(
      'white',
      time,
      x,
      150 - 16 * near + sway(part, 4, 3),
      0.8 + 0.24 * near,
      8 * near,
    ),
  };
}

function drawFirstTower(time: number) {
  const part = time / SECONDS;
  const { near, drawing } = drawRound(time, part);
  const asking = ease((time - 3.2) / 1.3);
  const leaving = ease((time - 7.4) / 1.6);
  // Walks in from 330, stops at 192 and leaves for 342; both ends lie outside the picture, which
  // is 270 wide.
  const passer = 330 - 138 * asking + 150 * leaving;
  // The product is 0 while standing and, times 4, reaches 1 halfway through a walk, so the bobbing
  // of up to 4 fades in and out with the steps.
  const step =
    Math.abs(Math.sin(time * 6)) * 4 * (asking * (1 - asking) + leaving * (1 - leaving)) * 4;
  // Opens at 4.6 seconds, just after the arrival at 4.5, and is gone by 7.25, before the walk away
  // starts at 7.4.
  const speech = ease((time - 4.6) / 0.25) - ease((time - 7) / 0.25);
  return `<path fill="#F3E2D0" d="M0 0h270v480H0z"/><circle cx="34" cy="92" r="20" fill="#FFF6E6"/>${CITY}${near < 0 ? drawing : ''}
${WALL}${drawReflection(part)}${DOOR}${STREET}${[24, 236].map((x) => move(x, FOOT + 8, TREE)).join('')}
${move(-60 + ((part * 2 + 0.3) % 1) * 400, FOOT + 38, drawCar('#C9652A'), 0.9)}${move(330 - ((part + 0.55) % 1) * 400, FOOT + 66, `<g transform="scale(-1 1)">${drawCar('#34506B')}</g>`, 1.05)}
${near < 0 ? '' : drawing}${drawOnlooker(3, 88 + sway(part, 1, 1.5), 502, 1.36)}${drawOnlooker(2, passer, 506 - step, 1.3)}
${fade(speech, move(176, 330, BUBBLE, 0.8 + 0.2 * speech))}`;
}

/**
 * At the cover's 8.8 seconds, 0.88 plus the offset of 0.12 makes a full turn: the drone is in
 * front of the house at its largest, and the passer-by has left the picture.
 */
export const firstTower: Video = {
  seconds: SECONDS,
  cover: 8.8,
  draw: drawFirstTower,
  sounds: { street: 0.8, rotors: 0.2, birds: 0.2 },
};
