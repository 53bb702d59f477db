/*
 * Draws a flight simulator's screen with a pair of hands at the controller below it. One try flies
 * through two hoops and crashes; then the screen's own clock starts again from 0 with the next
 * number, while the hands go on with the clip's time. On the screen the drone keeps its place
 * until the crash and the scenery moves past it. Hoops are painted in halves around the drone, so
 * the order of the pieces is what makes it fly through them.
 */
import { drawTitle } from '../../covers/title';
import { drawController, drawOldTree } from '../../posts/things';
import { repeat } from '../../scenes/ground';
import { type Clip, drawFlight, ease, fade, move, pass } from '../motion';

const SECONDS = 8;
/**
 * The second try lasts 2.4 s before the clip ends, so it never gets as far as this.
 */
const CRASH = 3.7;
/** When the next try begins. */
const AGAIN = 5.6;

const ROOM = `<path fill="#E5DDCF" d="M0 0h480v360H0z"/><path fill="#F3EDE2" d="M0 0h480v12H0z"/><path fill="#C99F6E" d="M0 286h480v80H0z"/><path fill="#B98A58" d="M0 286h480v5H0z"/>
<path fill="#2B303A" d="M196 262h88l10 26H186z"/><path fill="#17191E" d="M64 18h352q9 0 9 9v228q0 9-9 9H64q-9 0-9-9V27q0-9 9-9z"/>`;
const HILLS = '<path fill="#A9C0AC" d="M0 0C40 0 60-46 120-42S210-8 250-30 320 0 361 0V60H0z"/>';
/** Where each stands on the way, and how high its middle is. */
const HOOPS = [
  [180, 118],
  [375, 96],
] as const;
/** One half stands before whatever flies through, and one behind. */
const drawHalf = (turn: 0 | 1) =>
  `<g fill="none" stroke-width="8"><path stroke="#C9652A" d="M0-46A17 46 0 0 ${turn} 0 46"/><path stroke="#F8F4EC" stroke-dasharray="13 13" d="M0-46A17 46 0 0 ${turn} 0 46"/></g>`;

/** How far it has come since the try began, and how high it is. */
function fly(time: number) {
  const crashed = ease((time - CRASH) / 0.45);
  // The wave is fitted to the hoops. At 150 units a second the drone meets them at 1.2 s and 2.5
  // s, where the height is 107 + 11 = 118 and 107 - 11 = 96, just their middles. Change the speed
  // or a hoop and this has to change too.
  const height = 107 + 11 * Math.cos((Math.PI * (time - 1.2)) / 1.3);
  // The way stops growing at the crash, at 555, and the whole scenery stops with it.
  return { way: 150 * Math.min(time, CRASH), y: height + (190 - height) * crashed, crashed };
}

function drawScreen(time: number, count: number) {
  const { way, y, crashed } = fly(time);
  // Set from the crash backwards: when the way ends at 555 this is 210, wherever CRASH is put.
  const tree = 210 + 150 * CRASH - way;
  // From here on the drone gets a fixed time below, so whatever its drawing derives from the time
  // stands still.
  const wreck = crashed === 1;
  // Turn 0 bends to the left and goes behind the drone, together with the post; turn 1 bends to
  // the right and goes in front.
  const hoops = (turn: 0 | 1) =>
    HOOPS.map(([place, middle]) =>
      move(
        place - way + 150,
        middle,
        `${turn ? '' : `<path fill="#8C949F" d="M-2 46h4v${150 - middle}h-4z"/>`}${drawHalf(turn)}`,
      ),
    ).join('');
  return `<path fill="#CFE0E6" d="M0 0h340v224H0z"/><circle cx="282" cy="44" r="16" fill="#FBF3E4"/>${pass(way * 0.16, 360, 146, HILLS, 340)}
<path fill="#86A56B" d="M0 160h340v70H0z"/>${pass(way, 96, 196, '<path fill="#94B278" d="M0-22h46l-20 60h-58z"/>', 340)}
${hoops(0)}${drawOldTree(tree + 50, 206, 0.86)}
${drawFlight('blue', wreck ? CRASH : time, 150 + crashed * 26, y, 0.86, 5 + crashed * 148)}${hoops(1)}
${fade(crashed - ease((time - CRASH - 0.5) / 0.6), `<g fill="#F4EAD6">${[-40, -16, 14, 38].map((side) => `<circle cx="${176 + side * (1 + (time - CRASH) * 0.5)}" cy="${194 - Math.abs(side % 9)}" r="13"/>`).join('')}</g>`)}
<path fill="#17191E" fill-opacity=".62" d="M0 0h340v26H0z"/>${drawTitle(`第 ${count} 次`, 44, 19, 14, '#FFF')}${drawTitle('风 3 级', 294, 19, 14, '#FFF')}
${fade(ease((time - CRASH - 0.5) / 0.3), `<path fill="#17191E" fill-opacity=".78" d="M70 66h200v78H70z"/>${drawTitle('摔了', 170, 98, 24, '#FFF')}${drawTitle('要赔 0 元', 170, 129, 19, '#F0C35A')}`)}`;
}

/** Thumbs on the sticks; they pull hard when it is too late. */
function drawHands(time: number) {
  // Begins 0.4 s before the crash and has worn off by 4.8 s.
  const fright = ease((time - 3.3) / 0.3) - ease((time - 4.3) / 0.5);
  const [left, right] = [Math.sin(time * 3.1) * 3, Math.cos(time * 2.3) * 4];
  // The scale by side mirrors the right hand into a left one. Lean is multiplied by side as well,
  // which cancels the mirroring, so a positive lean moves either thumb to the right.
  const hand = (side: number, lean: number) =>
    `<g transform="translate(${240 + side * 112} 330) scale(${side} 1)"><path fill="#34506B" d="M22 46L10-6q26-12 44 6l30 60z"/><path fill="#E6B78F" d="M-24 20q-8-34 12-40 26-6 32 16 2 22-10 40-26 8-34-16z"/><path stroke="#D29E75" stroke-width="13" stroke-linecap="round" d="M0-6L${-26 + lean * side} ${-22 + fright * 12}"/></g>`;
  return drawController(240, 320, 1.12) + hand(-1, left) + hand(1, right);
}

function drawSimulator(time: number) {
  const next = time > AGAIN;
  const screen = drawScreen(next ? time - AGAIN : time, next ? 19 : 18);
  // A white flash of 0.35 s softens the jump from the wreck to the new try.
  const flash = next ? 1 - ease((time - AGAIN) / 0.35) : 0;
  const lamps = repeat(3, (index) => `<circle cx="${226 + index * 14}" cy="259" r="2"/>`);
  return `${ROOM}<clipPath id="screen"><path d="M0 0h340v224H0z"/></clipPath>${move(70, 28, `<g clip-path="url(#screen)">${screen}${fade(flash, '<path fill="#FFF" d="M0 0h340v224H0z"/>')}</g>`)}
<g fill="#5F636A">${lamps}</g>${drawHands(time)}`;
}

/** Where nothing breaks. */
export const simulator: Clip = {
  seconds: SECONDS,
  draw: drawSimulator,
  sounds: { rotors: 0.4 },
};
