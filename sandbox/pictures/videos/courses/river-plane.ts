/*
 * Draws an eight-second clip of an aircraft that rises from a pad on four rotors and then travels
 * over fields and a river. Every frame is worked out from the time alone, with no state kept
 * between frames. The aircraft stays near the middle of the picture while the land slides beneath
 * it. Points of the land are held as a sideways place and a depth, and one eye per frame turns
 * them into picture points. Later pieces cover earlier ones, so the far things are painted first.
 */
import { buildPlane } from '../../goods/courses/lessons';
import { STEEL } from '../../goods/parts/details';
import { drawThing } from '../../goods/parts/draw-thing';
import { drawOldTree } from '../../posts/things';
import { repeat } from '../../scenes/ground';
import { outline, see } from '../depth';
import { type Clip, ease, fade, move, sway } from '../motion';

const SECONDS = 8;

/** Without its blades, which turn, and without the shadow that it has on a table. */
const PLANE = drawThing(
  buildPlane({ color: '#C8413A', label: '', form: 0 }).filter(({ color }) => color !== STEEL),
  { side: 70, above: 22 },
  [-115, -72, 230, 144],
).replace(/<g fill="#2B241C".*?<\/g>/s, '');
/** Those that lift it, the far ones first. */
const ROTORS = [
  [-47, -28],
  [99, -26],
  [-80, 16],
  [66, 17],
] as const;

const drawRotor = (angle: number, spinning: number, width: number, height: number) => {
  // The tip runs along the ellipse, so a round turn looks tilted. toFixed gives strings, and the
  // minus signs below turn them back into numbers for the opposite tip: "35.0" becomes -35.
  const [x, y] = [width * Math.cos(angle), height * Math.sin(angle)].map((end) => end.toFixed(1));
  return `<ellipse rx="${width}" ry="${height}" fill="#5F636A" fill-opacity="${(0.26 * spinning).toFixed(2)}"/><path stroke="#5F636A" stroke-width="2.5" stroke-linecap="round" d="M${-x} ${-y}L${x} ${y}"/>`;
};

/** Once it is fast enough, its wings carry it and the rotors rest. */
function drawPlane(time: number) {
  // Falls from 1 at 4.2 s to 0 at 5 s. It multiplies the angle too, so all four blades come to
  // rest at angle 0, lying level.
  const lifting = 1 - ease((time - 4.2) / 0.8);
  const rotors = ROTORS.map(([x, y], index) =>
    move(x, y, drawRotor(lifting * (time * 47 + index), lifting, 35, 12)),
  );
  // Reaches full speed at 2.7 s, well before the lifting rotors let go at 4.2 s. The 1.5 radians
  // added to its angle leave the resting blade almost upright.
  const pushing = ease((time - 2) / 0.7);
  return `${move(0, 0, PLANE, 1, -7)}${rotors.join('')}${move(101, 23, drawRotor(pushing * time * 43 + 1.5, pushing, 6, 27))}`;
}

/**
 * Near and far depth of each row. The gap from 540 to 960 is where the river runs.
 */
const FIELDS = [
  [340, 450],
  [462, 540],
  [960, 1120],
  [1150, 1420],
  [1470, 2100],
] as const;
const CROPS = ['#B7B374', '#9DAA6E', '#C6B97C', '#8FA068', '#A9B77F'];
const FIELD = 250;
const WATER = [600, 860] as const;
const bend = (way: number) => 46 * Math.sin(way / 210);

function drawLand(time: number) {
  const flown = Math.max(0, time - 2.4);
  // Speeds up for two seconds, then keeps an even pace. Both formulas give 340 at 2 s and both
  // have a speed of 340 there, so the change doesn't show; alter one number and the others must
  // follow.
  const way = flown < 2 ? 85 * flown ** 2 : 340 * (flown - 1);
  const eye = { horizon: 118, height: 150 + 230 * ease(time / 3.4), focus: 300, middle: 240 };
  const at = (x: number, depth: number) => see(eye, x - way, depth);
  // Sixteen fields from here reach from at least 1900 before the way to about 1840 beyond it. At
  // the farthest depth, 2100, the picture shows 1680 to either side.
  const first = Math.floor((way - 1900) / FIELD);
  const fields = FIELDS.map(([near, far], row) =>
    repeat(16, (column) => {
      const number = first + column;
      const [left, right] = [number * FIELD, (number + 1) * FIELD - 10];
      // The number belongs to the land, so a field keeps its colour as it slides by. It can be
      // negative, and so can the remainder: field -8 in row 1 gives -22 % 5 = -2, which becomes 3.
      const crop = CROPS[(((number * 3 + row * 2) % 5) + 5) % 5];
      return `<path fill="${crop}" d="${outline([at(left, near), at(right, near), at(right, far), at(left, far)])}z"/>`;
    }),
  );
  const bank = (depth: number) =>
    Array.from({ length: 49 }, (_, index) => {
      // The points lie on multiples of 50 of the land and not of the picture; otherwise the bends
      // would ripple as the land moves.
      const x = Math.floor(way / 50) * 50 + (index - 24) * 50;
      return at(x, depth + bend(x));
    });
  // The far bank is reversed so that the line goes round the water instead of crossing it.
  const water = ([near, far]: readonly [number, number]) =>
    `${outline([...bank(near), ...bank(far).reverse()])}z`;
  const trees = (depth: number, gap: number) =>
    repeat(18, (index) => {
      const x = (Math.floor(way / gap) + index - 9) * gap;
      const [left, top, size] = at(x + bend(x * 3), depth + bend(x));
      return drawOldTree(Number(left.toFixed(1)), Number(top.toFixed(1)), size * 0.42);
    });
  const [boatX, boatY, boatSize] = at(560, 720 + bend(560));
  const boat =
    '<path fill="#FFF" fill-opacity=".6" d="M-40 2L-120-7v16z"/><path fill="#8F6238" d="M-46-12H50q-8 18-20 18h-60q-12 0-16-18z"/><path fill="#D9A96F" d="M-22-32h42v20h-42z"/><path fill="#A2522A" d="M-28-38h54v7h-54z"/>';
  // Depth 300 equals the focus, so the pad has size 1 here. It fades out during the first second
  // of travel, until 3.4 s.
  const [padX, padY] = at(0, 300);
  const pad = `<g fill="none" stroke="#F8F4EC" stroke-width="5"><ellipse rx="128" ry="32"/><path d="M-22-12v24M22-12v24M-22 0h44"/></g><ellipse rx="${104 - 20 * ease(time)}" ry="15" fill="#2F4538" fill-opacity="${(0.4 - 0.2 * ease(time)).toFixed(2)}"/>`;
  // The hills slide at 0.03 of the way, which makes them look distant. By the end that is about 47
  // units, and their shape reaches x = 640, so its right end stays outside the picture.
  return `${move(-way * 0.03, 0, '<path fill="#B9C6BC" d="M-20 120V92q70-50 140-20t130-26 110 30 130-22 150 30v50H-20z"/>')}
<path fill="#9FB07C" d="M0 118h480v250H0z"/>${fields.join('')}<path fill="#C9C496" d="${water([WATER[0] - 26, WATER[1] + 34])}"/><path fill="#A3C0C8" d="${water(WATER)}"/><path fill="#B9D0D3" d="${water([WATER[0] + 70, WATER[1] - 90])}"/>
${trees(930, 170)}${move(boatX, boatY, boat, boatSize * 0.8)}${trees(570, 210)}${fade(1 - flown, move(padX, padY, pad))}`;
}

function drawRiverPlane(time: number) {
  const part = time / SECONDS;
  const climbed = ease(time / 3.2);
  const x = 236 + 26 * ease((time - 3) / 2) + sway(part, 2, 3);
  // The bobbing is multiplied by the climb, so the aircraft stands still on the pad at the start.
  const y = 226 - 62 * climbed + sway(part, 3, 3) * climbed;
  const pitch = 5 * (ease((time - 2.4) / 0.7) - ease((time - 4) / 1.4));
  return `<path fill="#DDE7E8" d="M0 0h480v360H0z"/><circle cx="92" cy="44" r="19" fill="#FBF3E4"/>${drawLand(time)}${move(x, y, drawPlane(time), 1.16, pitch)}`;
}

/** It rises like a drone and travels like a plane. */
export const riverPlane: Clip = {
  seconds: SECONDS,
  draw: drawRiverPlane,
  sounds: { rotors: 0.5, wind: 0.5 },
};
