/*
 * Turns one machine into SVG text, as a card, from three studio angles or at work in a scene. A
 * digest of the machine's id and its brand's shell fix the choices the look leaves open, so the
 * views of one machine agree with each other. The load, legs, arms, rotors and shell are drawn in
 * space onto a Stage, whose bounds then give the transform that fits the result into the picture.
 * Bounds therefore have to be read after the drawing is done. Machines with a cabin take their own
 * path and use no shell.
 */
import { createHash } from 'node:crypto';
import type { Machine } from '../../world/goods/goods';
import type { MachineLook } from '../../world/goods/looks';
import { DRONE_SCENES } from '../drone-scenes';
import { isDark, mix } from './colors';
import { CARBON, drawArms, drawLegs, placeRotors, type Style } from './machine-frame';
import { LOADS } from './machine-loads';
import { refine, SHELLS, type Shell, shellRings } from './machine-shells';
import { between, type Camera, type Point, ring, Stage } from './stage';

export type MachineView = 'card' | 1 | 2 | 3 | 4;

/** From where no arm points at the camera. */
const CARD_YAWS = { 4: 20, 6: 14, 8: 34 };

/**
 * Angles in degrees, as the conversion to radians for the shadow shows.
 */
const CAMERAS = {
  1: { yaw: -146, pitch: 26 },
  2: { yaw: 0, pitch: 10 },
  3: { yaw: 26, pitch: 8 },
};

export function drawMachine(machine: Machine, view: MachineView): string {
  const { look } = machine;
  // An MD5 digest gives 16 bytes, so indices 0 to 15 exist. Changing the text that goes into it
  // changes the choices for every machine.
  const dice = [...createHash('md5').update(`machine ${machine.id}`).digest()];
  const style = {
    look: fade(look),
    dice,
    isFlying: view === 4,
    isHovering: view === 4 || look.load === 'hook',
  };
  // The brand's id is a bigint, so the remainder is taken with bigints and only then made an
  // index. With five shells, id 12 gives 2, the helmet. Adding or reordering shells gives brands
  // other shapes.
  const shell = SHELLS[Number(machine.brand.id % BigInt(SHELLS.length))];
  if (view === 4) return drawAtWork(style, shell);

  const camera = view === 'card' ? { yaw: CARD_YAWS[look.rotors], pitch: 27 } : CAMERAS[view];
  const stage = new Stage(camera);
  drawAll(stage, style, shell);
  const [width, height] = view === 'card' ? [400, 400] : [480, 360];
  // The close view fits the bounds of the load alone but applies the transform to the whole
  // machine, so the rest may run out of the picture.
  const place = fit(view === 3 ? findLoad(camera, style) : stage.bounds, [
    10,
    32,
    width - 20,
    height - 64,
  ]);
  // A circle on the ground looks flatter the lower the camera stands. At pitch 27 the sine is
  // 0.454 and the ellipse is 51 high for 112 wide; at pitch 8 it is 0.139, still above the lower
  // limit.
  const flatness = Math.max(0.12, Math.sin((camera.pitch * Math.PI) / 180));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">
${look.wear ? WORKSHOP : STUDIO}
<g transform="${place}"><ellipse rx="112" ry="${(112 * flatness).toFixed()}" fill="url(#shadow)"/>${stage.render()}</g></svg>`;
}

const SHADOW = `<radialGradient id="shadow"><stop stop-color="#3A332B" stop-opacity=".42"/><stop offset=".55" stop-color="#3A332B" stop-opacity=".2"/><stop offset="1" stop-color="#3A332B" stop-opacity="0"/></radialGradient>`;
/**
 * The backgrounds bring the shadow's gradient along, because the ellipse under the machine refers
 * to it by id. They are 480 by 400, enough for the square card and the wider views.
 */
const STUDIO = `${SHADOW}<radialGradient id="ground" cy=".42" r=".75"><stop stop-color="#FAF8F5"/><stop offset="1" stop-color="#DFD9D0"/></radialGradient><path fill="url(#ground)" d="M0 0h480v400H0z"/>`;
/** Where used ones stand. */
const WORKSHOP = `${SHADOW}<linearGradient id="ground" x2="0" y2="1"><stop stop-color="#C9C5BC"/><stop offset="1" stop-color="#DEDAD2"/></linearGradient>
<path fill="#E9E4DA" d="M0 0h480v400H0z"/><path fill="#D8D3C7" d="M0 92h480v34H0z"/><path fill="url(#ground)" d="M0 126h480v274H0z"/><path stroke="#B9B4AA" stroke-width="1.5" d="M0 126h480M60 126L-60 400M330 126l90 274"/>`;

/**
 * Returns a copy, so the machine's own look keeps its colors. Wear 2 mixes in the grey at 0.18,
 * and no wear at 0.
 */
const fade = (look: MachineLook): MachineLook => {
  const [body, detail] = look.colors.map((color) => mix(color, '#A9A39A', (look.wear ?? 0) * 0.09));
  return { ...look, colors: [body, detail] };
};

/** Moves what lies within bounds into a frame, as large as it can be. */
function fit(
  { left, right, top, bottom }: Stage['bounds'],
  [x, y, width, height]: readonly [number, number, number, number],
) {
  // The tighter direction decides the scale, and the middles are laid on each other. Bounds from
  // -100 to 100 and from -80 to 20 in the frame [10, 32, 460, 296] give min(2.3, 2.96) = 2.3 and a
  // shift of 240 and 249. Bounds must have some width and height, as both are divisors.
  const scale = Math.min(width / (right - left), height / (bottom - top));
  const toX = x + width / 2 - ((left + right) / 2) * scale;
  const toY = y + height / 2 - ((top + bottom) / 2) * scale;
  return `translate(${toX.toFixed(1)} ${toY.toFixed(1)}) scale(${scale.toFixed(3)})`;
}

/**
 * Draws the load by itself on a second stage with the same camera, so that its bounds fit the
 * projection of the full picture.
 */
function findLoad(camera: Camera, style: Style) {
  const stage = new Stage(camera);
  if (style.look.load === 'cabin') drawCabin(stage, style);
  else LOADS[style.look.load].draw(stage, style, LOADS[style.look.load].height);
  return stage.bounds;
}

type SceneName = keyof typeof DRONE_SCENES;
/**
 * Being a Record over the loads, this stops compiling when a load has no entry. No list may be
 * empty, since its length is the divisor when a scene is picked.
 */
const WORKPLACES: Record<MachineLook['load'], readonly SceneName[]> = {
  tank: ['rice', 'orchard', 'maize', 'tea', 'paddy', 'pears', 'greenhouses'],
  spreader: ['seedbed', 'paddy', 'rapeseed'],
  hook: ['mountain', 'site', 'pylons', 'tea'],
  box: ['village', 'river', 'mountain', 'flood'],
  hose: ['glass', 'stone'],
  camera: ['sunset', 'pylons', 'river', 'solarPlant', 'fire'],
  laser: ['patchwork', 'pylons', 'solarPlant', 'mountain'],
  lights: ['night'],
  cabin: ['river', 'snow', 'sunset', 'village'],
};

function drawAtWork(style: Style, shell: Shell) {
  const { load } = style.look;
  const places = WORKPLACES[load];
  // Walls stand at the right.
  const isAtWall = load === 'hose';
  // The negative pitch looks up at the machine from below.
  const stage = new Stage({ yaw: isAtWall ? -52 : 24, pitch: -9 });
  drawAll(stage, style, shell);
  const frame = isAtWall
    ? ([16, 50, 290, 180] as const)
    : ([70, 24, 340, load === 'hook' ? 270 : 190] as const);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="720" viewBox="0 0 480 360">
${DRONE_SCENES[places[style.dice[14] % places.length]]}<g transform="${fit(stage.bounds, frame)}">${stage.render()}</g></svg>`;
}

/**
 * The cabin has to leave first, as the rest reads its measures from LOADS. Four rotors reach 84
 * from the middle, eight reach 96.
 */
function drawAll(stage: Stage, style: Style, shell: Shell) {
  const { look } = style;
  if (look.load === 'cabin') return drawAirTaxi(stage, style);
  const load = LOADS[look.load];
  const size = { slim: 28, ring: 31, sturdy: 35 }[look.frame];
  const middle: Point = [0, 0, load.height];
  const rotors = placeRotors(style, load.height, 72 + look.rotors * 3);
  load.draw(stage, style, load.height);
  // A width of 0 means that the load needs no legs. Under a hovering load the skids hang 38 below
  // the body instead of standing at 0.
  if (load.room[0]) {
    const ground = load.hovers ? load.height - 38 : 0;
    drawLegs(stage, style, [load.height - 6, ground], load.room);
  }
  // Arms begin at 0.72 of the shell's size, inside the hull, so no gap shows where they meet it.
  drawArms(stage, style, rotors, middle, size * 0.72);
  stage.part(middle, () => drawShell(stage, style, shellRings(shell, middle, size, size * 1.1)));
}

function drawShell(stage: Stage, { look, dice }: Style, rings: Point[][]) {
  const [body, detail] = look.colors;
  const last = rings.length - 1;
  // Layers count the refined rings. The egg's 10 profile rows become 19 rings, so last is 18, the
  // belt 7 and the crown 13, and layers 0 to 3 stay dark.
  const [belt, crown] = [Math.round(last * 0.4), Math.round(last * 0.74)];
  const livery = dice[0] % 5;
  stage.loft(
    rings,
    (_, layer) => {
      if (layer < last * 0.2) return CARBON;
      if (livery === 1 && layer >= crown) return detail;
      return livery === 2 && layer < belt ? detail : body;
    },
    0.5,
  );
  // Rings have 28 points, so 7 and 21 lie opposite each other, as do 4 and 18, or 10 and 24.
  if (livery === 3) {
    for (const side of [7, 21]) stage.patch(rings, [belt, last], [side - 1, side + 1], detail);
  }
  if (livery === 4) {
    for (const side of [4, 18, 10, 24])
      stage.patch(rings, [belt, last - 2], [side - 1, side], detail);
  }
  // What it sees with.
  const eye = Math.round(last * 0.25);
  // Comes after the livery, because a stripe around place 21 would otherwise cover it.
  stage.patch(rings, [eye, eye + 3], [20, 22], '#1B1D22');
  drawWear(stage, look.wear ?? 0, dice, rings);
}

/** Scratches, and a sticker over the worst of them. */
function drawWear(stage: Stage, wear: number, dice: readonly number[], rings: Point[][]) {
  const last = rings.length - 1;
  for (let index = 0; index < wear * 4; index++) {
    // The ranges keep layer + 1 and place + 1 on the rings without wrapping: with last at 18,
    // layers run from 5 to 13 and places from 17 to 26. The highest dice index is wear * 4 + 1, so
    // wear up to 3 stays within the 16 bytes.
    const layer = Math.round(last * 0.3) + (dice[index] % Math.round(last * 0.5));
    const place = 17 + (dice[index + 2] % 10);
    const [from, to] = [rings[layer][place], rings[layer + 1][place + 1]];
    stage.stroke(
      [from, between(from, to, 0.5 + (dice[index + 1] % 4) / 4)],
      '#F4F1EA',
      0.7,
      ' stroke-opacity=".7"',
    );
  }
  // Drawn after the scratches so that it covers them.
  if (wear > 1) {
    const layer = Math.round(last * 0.45);
    stage.patch(rings, [layer, layer + 3], [24, 26], dice[3] % 2 ? '#F2C84B' : '#F4F1EA');
  }
}

function drawAirTaxi(stage: Stage, style: Style) {
  const middle: Point = [0, 0, 107];
  const rotors = placeRotors(style, 112, 106);
  drawArms(stage, style, rotors, middle, 14);
  drawLegs(stage, style, [24, 0], [36, 60]);
  stage.part([0, 0, 106], () => {
    // The mast starts at 94, below the cabin's top at 101, so the two overlap.
    const mast = [
      [94, 20],
      [104, 19],
      [111, 17],
      [113, 13],
    ].map(([z, size]) => ring([0, 0, z], size, size, 3, 20));
    stage.loft(mast, CARBON);
  });
  drawCabin(stage, style);
}

function drawCabin(stage: Stage, { look, dice }: Style) {
  const [body, detail] = look.colors;
  // Eleven rows become 21 rings: ring 2k is row k, and odd rings lie between rows. The layer
  // numbers below count these, so a new row in CABIN shifts every window and door.
  const rings = refine(
    CABIN.map(([z, size, back]) => ring([0, back - 10, z], 46 * size, 76 * size, 2.8, 60)),
  );
  const glass = isDark(body) ? '#A9C4D2' : '#34495C';
  stage.part([0, 0, 70], () => {
    stage.loft(rings, (_, layer) => (layer === 5 || layer === 6 ? detail : body), 0.6);
    stage.patch(rings, [9, 17], [39, 51], glass);
    stage.patch(rings, [12, 17], [41, 44], '#FFFFFF', ' fill-opacity=".22"');
    // The sides mirror each other about place 45, the middle of the windscreen: 53 to 61 becomes
    // 29 to 37. Places above 59 count on past the end of the 60 points. Glass follows the door so
    // that it lies over its tint.
    for (const { door, pane, rear } of CABIN_SIDES) {
      stage.patch(
        rings,
        [3, 17],
        door,
        body,
        ' fill-opacity=".16" stroke="#17181D" stroke-width=".9"',
      );
      stage.patch(rings, [9, 16], pane, glass);
      stage.patch(rings, [9, 16], rear, glass);
      stage.patch(rings, [7, 8], [door[1] - 2, door[1] - 1], '#17181D');
    }
    drawWear(stage, look.wear ?? 0, dice, rings);
  });
}

/** From where to where on its rings they reach. */
const CABIN_SIDES = [
  { door: [53, 61], pane: [54, 60], rear: [63, 67] },
  { door: [29, 37], pane: [30, 36], rear: [23, 27] },
] as const;

/** Heights of its rings, how large they are, and how far to the back. */
const CABIN = [
  [12, 0.55, 0],
  [16, 0.8, 0],
  [24, 0.95, 0],
  [34, 1, 0],
  [44, 1, 0],
  [54, 0.97, 2],
  [66, 0.89, 7],
  [78, 0.79, 13],
  [88, 0.68, 18],
  [96, 0.54, 21],
  [101, 0.36, 23],
] as const;
