/*
 * Draws a drone that steadies a swinging bag, lowers it to a marked target, lets go and rises. The
 * stages follow each other through times that have to fit: the swing dies out by 4.6 s, the
 * lowering runs from 4.7 to 6.6 s, and the bag is released at its end. Until then the bag hangs in
 * the drone's own turned frame; afterwards it is drawn at the target, apart from the drone. Shadow
 * and dust are derived from the same times.
 */
import { drawOnlooker } from '../../onlookers';
import { drawPickup } from '../../posts/things';
import { repeat } from '../../scenes/ground';
import { type Clip, drawFlight, ease, fade, move } from '../motion';

const SECONDS = 8;
const GROUND = 286;
const ROPE = 118;
const TARGET = 244;

const LAND = `<path fill="#E6E4DA" d="M0 0h480v360H0z"/><circle cx="86" cy="56" r="21" fill="#FFF8EA"/>
<path fill="#BCC7BC" d="M-10 196L70 108l54 46 74-86 92 98 66-52 134 92v60H-10z"/><path fill="#A5B5A3" d="M198 68l92 98-30 40q-8-70-62-138zM70 108l54 46-24 40q-4-46-30-86z"/>
<path fill="#93A98A" d="M-10 206q120-34 250-14t250-12v80H-10z"/><path fill="#CDBFA2" d="M0 236q240-14 480 0v130H0z"/><path fill="#D8CBB0" d="M0 252q240-12 480 0v110H0z"/>`;
const SPOT = `<g fill="none" stroke="#F8F4EC" stroke-width="5"><ellipse rx="74" ry="17"/><ellipse rx="36" ry="8"/></g><ellipse rx="7" ry="2.600" fill="#C9652A"/>`;
/** Beside it everybody sees whether the rope is upright. */
const POLE = `<path fill="#F8F4EC" d="M-3.500-226h7V0h-7z"/><path fill="#C9652A" d="${repeat(6, (index) => `M-3.500 ${-226 + index * 38}h7v19h-7z`)}"/>`;
const BAG =
  '<path fill="#F1EADC" d="M-25 0q-7-24 4-40 21-9 42 0 11 16 4 40-25 6-50 0z"/><path fill="#D8CCB4" d="M8-43q8 0 13 3 11 16 4 40-8 3-17 3 7-24 0-46z"/><path fill="#C9652A" d="M-13-46h26v6h-26z"/>';
const LOOP = '<path fill="none" stroke="#232832" stroke-width="3" d="M-10-46L0-60l10 14"/>';
/** Nothing pulls at it any more. */
const SLACK =
  '<path fill="none" stroke="#232832" stroke-width="3" stroke-linecap="round" d="M-10-46q-10-10-18 4t-10 22M10-46q8-8 12 6"/>';

function drawSandbag(time: number) {
  const calm = 1 - ease((time - 1) / 3.6);
  // In degrees. Once calm is 0 a wobble of 0.6 remains, so the rope doesn't look frozen.
  const swing = 23 * Math.cos(time * 2.9) * calm + 0.6 * Math.sin(time * 2.9);
  const lowered = ease((time - 4.7) / 1.9);
  const landed = time > 6.6;
  // Its pilot follows the bag until both hang still.
  const x = TARGET - 34 * Math.cos(time * 2.9 + 0.7) * calm - 20 * calm;
  const rise = 26 * ease((time - 6.9) / 1);
  const y = GROUND - ROPE - 104 + 64 * lowered - rise + 1.5 * Math.sin(time * 3.3);
  const bag = landed
    ? move(TARGET, GROUND + 2, BAG + SLACK)
    : move(
        x,
        y + 16,
        `<path stroke="#232832" stroke-width="3" d="M0 0v62"/>${move(0, 122, BAG + LOOP)}`,
        1,
        swing,
      );
  const rope = landed
    ? `<path fill="none" stroke="#232832" stroke-width="3" d="M${x} ${y + 16}v62"/>`
    : '';
  // In radians, for the sine below.
  const sway = (swing * Math.PI) / 180;
  // A positive turn carries a hanging thing to the left, hence the minus. At time 0 the drone is
  // at about 198 and the swing is 23 degrees, so the shadow lies 46 further left, at 152.
  const shadow = landed ? TARGET : x - Math.sin(sway) * ROPE;
  const height = landed ? 0 : 1 - lowered;
  // Starts 0.1 s before the bag is released, is full at 6.8 s and has gone by 7.9 s.
  const dust = ease((time - 6.5) / 0.3) - ease((time - 6.9) / 1);
  return `${LAND}${move(98, 254, POLE)}${drawPickup(404, 262, 0.6)}${move(TARGET, GROUND, SPOT)}
<ellipse cx="${shadow}" cy="${GROUND}" rx="${30 - height * 8}" ry="${7 - height * 2}" fill="#4A3A22" fill-opacity=".3"/>${rope}${bag}
${fade(dust, `<g fill="#F3E9D4">${[-46, -28, 30, 48].map((side) => `<ellipse cx="${TARGET + side * (0.8 + (time - 6.5) * 0.4)}" cy="${GROUND - 3}" rx="15" ry="6"/>`).join('')}</g>`)}
${drawFlight('yellow', time, x, y, 1.3, -swing * 0.28)}
${drawOnlooker(2, 58, 386, 1.08)}${drawOnlooker(0, 154, 394, 1.1)}${drawOnlooker(3, 420, 388, 1.12)}`;
}

/** The first day of whoever learns to lift things. */
export const sandbag: Clip = {
  seconds: SECONDS,
  draw: drawSandbag,
  sounds: { rotors: 0.8, wind: 0.3 },
};
