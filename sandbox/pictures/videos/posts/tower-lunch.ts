/*
 * Draws a drone that brings a lunch box to two linemen on the arm of a tower. drawDelivery works
 * out all motion from the time alone: overlapping phases let the drone arrive, lower the box, fly
 * off, and the lid open. The box belongs to the drone's load until `landed`, then to the arm, and
 * both drawings must agree at that moment. The phases rely on `ease` staying at 0 before its start
 * and at 1 after its end.
 */
import { repeat } from '../../scenes/ground';
import { drawFlight, ease, fade, joinEnds, move, type Video } from '../motion';

const SECONDS = 11;
/** The arm on which they sit, and where the box is put between them. */
const ARM = 286;
const BOX_X = 152;

/**
 * Wider than the picture on both sides, so that the shift of up to 7 in drawDelivery shows no
 * edge.
 */
const VALLEY = `<path fill="#C9D2CA" d="M-30 300L30 232l46 40 70-78 66 70 40-30 70 66v200H-30z"/><path fill="#AEBFAF" d="M146 194l40 42-24 50q-4-50-16-92zM30 232l28 26-16 34q-2-32-12-60z"/>
<path fill="#A3B596" d="M-30 330q80-44 160-16t170-24v220H-30z"/><path fill="#8DA480" d="M-30 388q90-34 170-8t160-20v160H-30z"/>
<path fill="none" stroke="#D3E0E0" stroke-width="7" stroke-linecap="round" d="M206 330q-60 20-20 38t-30 44-20 80"/>
<g fill="#F1EBDD"><path d="M226 362h10v7h-10zM240 368h9v7h-9zM216 374h9v7h-9z"/></g><g fill="#A2522A"><path d="M224 363l7-6 7 6zM238 369l7-6 6 6zM214 375l7-6 6 6z"/></g>`;

const MAST = `<g fill="none" stroke="#56606B" stroke-linecap="round" stroke-linejoin="round"><path stroke-width="8" d="M36 96L22 500M64 96L92 500M36 96L50 40 64 96"/>
<path stroke-width="4" d="M36 96h28L33 164h36L30 232h44L27 300h54L24 372h62L21 446h72M64 96L33 164M69 164L30 232M74 232L27 300M81 300L24 372M86 372L21 446"/></g>`;
const TRUSS = `<g fill="none" stroke="#56606B" stroke-linecap="round" stroke-linejoin="round"><path stroke-width="7" d="M-10 ${ARM}H262M-10 ${ARM + 26}H190L262 ${ARM}"/>
<path stroke-width="3.500" d="M74 ${ARM + 26}L98 ${ARM} 122 ${ARM + 26} 146 ${ARM} 170 ${ARM + 26} 194 ${ARM} 214 ${ARM + 16}"/></g>
<path stroke="#3A3E47" stroke-width="2" d="M258 ${ARM}V${ARM + 16}"/>${repeat(5, (disc) => `<ellipse cx="258" cy="${ARM + 20 + disc * 9}" rx="11" ry="4.500" fill="#A2522A"/>`)}
<path fill="none" stroke="#3A3E47" stroke-width="2.500" d="M258 ${ARM + 64}Q140 ${ARM + 104}-10 ${ARM + 96}M258 ${ARM + 64}l20-4"/>`;

/** A lineman who sits on 0 and looks to the right; `reach` lifts his hand from the knee. */
function drawLineman(time: number, cloth: string, reach: number) {
  const dangle = 5 * Math.sin(time * 1.7);
  // From the knee at (28, -12) to (36, -46) when `reach` is 1; the elbow follows below.
  const [handX, handY] = [28 + 8 * reach, -12 - 34 * reach];
  return `<path fill="none" stroke="#283F55" stroke-width="13" stroke-linecap="round" stroke-linejoin="round" d="M-2-6H26L${(27 + dangle).toFixed(1)} 32"/><path stroke="#17191E" stroke-width="11" stroke-linecap="round" d="M${(28 + dangle).toFixed(1)} 36h9"/>
<path fill="${cloth}" d="M-15 0q-5-40 4-50h18q10 10 7 50z"/><path fill="#F2E3A0" d="M-16-20H15v6H-16z"/><path stroke="#232832" stroke-width="3" d="M-9-49L8-2"/>
<path fill="#E6B78F" d="M-4-58H7v10H-4z"/><circle cx="3" cy="-64" r="11" fill="#E6B78F"/><path fill="#E3B02E" d="M-12-66q0-17 16-17 13 0 15 14l5 1v3H-12z"/>
<path fill="none" stroke="${cloth}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round" d="M0-42L${(13 + reach * 3).toFixed(1)} ${(-24 - reach * 14).toFixed(1)}L${handX.toFixed(1)} ${handY.toFixed(1)}"/><circle cx="${(handX + 3).toFixed(1)}" cy="${handY.toFixed(1)}" r="5.500" fill="#E6B78F"/>`;
}

/** It keeps the lunch warm, 40 wide and standing on 0. */
const BOX =
  '<path fill="#F1EDE4" d="M-20-28h40V0h-40z"/><path fill="#D3CDC0" d="M8-28h12V0H8z"/><path fill="#C9652A" d="M-20-17h40v6h-40z"/>';
/**
 * Drawn around its hinge at 0. Moved to (20, -28), the box's upper right corner, and not yet
 * turned, it covers exactly the place of LID, so the exchange is not seen.
 */
const OPEN_LID = '<path fill="#34506B" d="M-42-8H2v9h-44z"/>';
const LID = '<path fill="#34506B" d="M-22-36h44v9h-44z"/>';

const drawSteam = (time: number) =>
  [-9, 1, 11]
    .map((x, index) => {
      // `t` mirrors the first curve, so each wisp forms an S; the phase of index * 2 keeps them
      // from bending together.
      const bend = 7 * Math.sin(time * 3 + index * 2);
      return `M${x}-34q${bend.toFixed(1)}-12 0-22t0-${(18 + index * 5).toFixed(0)}`;
    })
    .join('');

function drawDelivery(time: number) {
  // Starts at -0.7, so the drone is already on its way in the first picture; it arrives at 2.3.
  // Lowering takes from 3.1 to 4.6, leaving from 5.4 to 8.
  const here = ease((time + 0.7) / 3);
  const lowered = ease((time - 3.1) / 1.5);
  const gone = ease((time - 5.4) / 2.6);
  const landed = time > 5.1;
  const x = BOX_X + 150 * (1 - here) + 170 * gone;
  // Hovers at 44 and comes down to 138. The bobbing fades out with `lowered`, because the box must
  // be still when it is handed over.
  const y =
    44 + 94 * lowered - 30 * (1 - here) - 150 * gone + 2.5 * Math.sin(time * 2.6) * (1 - lowered);
  // Ends at 4.4, before `landed`, for the same reason.
  const swing = 9 * Math.sin(time * 3) * (1 - ease((time - 1.4) / 3));
  // The box stands on the arm once it is down.
  const rope = landed ? 58 : 80;
  // With the rope at 80 the box's foot is 130 below the hook: 138 + 14 + 130 = 282, which is ARM -
  // 4, where the landed box is drawn. A change to any of these numbers makes the box jump at 5.1.
  const hanging = `<path fill="none" stroke="#232832" stroke-width="1.800" d="M0 0V${rope}${landed ? '' : `l-18 14M0 ${rope}l18 14`}"/>${landed ? '' : move(0, rope + 50, BOX + LID)}`;
  const open = ease((time - 6.2) / 0.6);
  const box = landed
    ? `${move(BOX_X, ARM - 4, BOX + (open < 0.02 ? LID : move(20, -28, OPEN_LID, 1, 98 * open)))}${fade(open * 0.9, move(BOX_X, ARM - 4, `<path fill="none" stroke="#FFF" stroke-width="4" stroke-linecap="round" d="${drawSteam(time)}"/>`))}`
    : '';
  // Rises from 3.4 to 4.2 and falls from 5.3 to 6, so the hands are up while the box comes down.
  // At 1 the left hand is at 94 + 36 = 130, beside the box's edge at 132.
  const reach = ease((time - 3.4) / 0.8) - ease((time - 5.3) / 0.7);
  // From 0 to 1 and back, once the lid opens. `Math.max` lets this or `reach` lead the hand, so
  // the two never add up beyond 1.
  const eating = open * (0.5 + 0.5 * Math.sin(time * 4));
  // One full turn in a loop. The tower moves the other way by 0.3 of it, which gives depth.
  const look = 7 * Math.sin((2 * Math.PI * time) / SECONDS);
  return `<path fill="#E4EAEA" d="M0 0h270v480H0z"/><circle cx="120" cy="52" r="20" fill="#FBF3E4"/>${move(look, 0, VALLEY)}
${move(
  -look * 0.3,
  0,
  `${MAST}${TRUSS}${move(94, ARM - 4, drawLineman(time, '#C9652A', Math.max(reach, eating)))}${move(212, ARM - 4, `<g transform="scale(-1 1)">${drawLineman(time + 1, '#2F5D50', Math.max(reach * 0.8, open * (0.5 + 0.5 * Math.sin(time * 4 + 2))))}</g>`)}${box}
${move(x, y + 14, hanging, 1, swing)}${drawFlight('yellow', time, x, y, 1.16, 4 * (1 - here) - 7 * gone * (1 - gone) * 4)}`,
)}`;
}

/**
 * The last moment has an open box on the arm and the first has none, so the two ends need joining.
 */
export const towerLunch: Video = {
  seconds: SECONDS,
  cover: 4,
  draw: joinEnds(SECONDS, drawDelivery),
  sounds: { wind: 0.8, rotors: 0.3 },
};
