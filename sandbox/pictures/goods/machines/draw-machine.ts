/*
 * Draws a machine as SVG for a card, three studio views or a scene at work. The style and the
 * brand's shell are settled first, then everything is drawn onto a Stage, and only then do the
 * stage's bounds give the transform into the picture. The close view is framed by its load
 * instead, measured on a stage of its own. Cabins branch off wherever a load would be looked up,
 * since they have no entry among the loads.
 */
import type { Machine } from '../../../world/goods/goods';
import type { MachineLook } from '../../../world/goods/looks';
import { DRONE_SCENES } from '../../drone-scenes';
import { repeat } from '../../scenes/ground';
import { mix } from '../colors';
import { type Bounds, fitInto } from '../outlines';
import { frame, STUDIO, type View, WORKSHOP } from '../studio';
import type { Point } from '../vectors';
import { drawAirTaxi, drawCabin } from './air-taxi';
import { drawArms, drawLegs, placeRotors } from './frame';
import { BOX } from './loads/box';
import { CAMERA } from './loads/camera';
import { HOOK } from './loads/hook';
import { LANCE } from './loads/lance';
import { LASER } from './loads/laser';
import { LIGHTS } from './loads/lights';
import type { Load } from './loads/load';
import { SPREADER } from './loads/spreader';
import { TANK } from './loads/tank';
import { drawShell, SHELLS, type Shell, shellReach, shellRings } from './shells';
import { type Camera, Stage } from './stage';
import { type Style, styleOf } from './style';

/**
 * A new kind of load does not compile until it has an entry here, and one among the places below.
 */
const LOADS: Record<Exclude<MachineLook['load'], 'cabin'>, Load> = {
  tank: TANK,
  spreader: SPREADER,
  hook: HOOK,
  box: BOX,
  lance: LANCE,
  camera: CAMERA,
  laser: LASER,
  lights: LIGHTS,
};

/** From where no arm points at the camera. */
const CARD_YAWS = { 4: 20, 6: 14, 8: 34 };

const CAMERAS = {
  1: { yaw: -146, pitch: 26 },
  2: { yaw: 0, pitch: 10 },
  3: { yaw: 26, pitch: 8 },
};

/** The page shows it from behind, from the front, from near by and at work. */
export function drawMachine(machine: Machine, view: View): string {
  const style = styleOf(machine, view === 4);
  // The remainder is taken with bigints before it becomes an index: id 7 with five shells gives 2.
  // The order of the shells thus decides which brand gets which.
  const shell = SHELLS[Number(machine.brand.id % BigInt(SHELLS.length))];
  if (view === 4) return drawAtWork(style, shell);

  const { rotors, wear } = style.look;
  const camera = view === 'card' ? { yaw: CARD_YAWS[rotors], pitch: 27 } : CAMERAS[view];
  const stage = new Stage(camera);
  drawAll(stage, style, shell);
  // The close view fills the picture to its edges, while the others keep a margin.
  const place =
    view === 3
      ? fitInto(frameLoad(camera, style), [0, 0, 480, 360])
      : fitInto(stage.bounds, view === 'card' ? [10, 30, 380, 340] : [10, 30, 460, 300]);
  // The sine of the pitch flattens the round shadow: 0.174 at pitch 10 makes it 194 high for 1120
  // wide.
  const flatness = Math.sin((camera.pitch * Math.PI) / 180);
  return frame(
    view,
    `${wear ? WORKSHOP : STUDIO}${SHADOW}
<g transform="${place}"><ellipse rx="1120" ry="${(1120 * flatness).toFixed()}" fill="url(#shadow)"/>${stage.render()}</g>`,
  );
}

const SHADOW = `<radialGradient id="shadow"><stop stop-color="#3A332B" stop-opacity=".42"/><stop offset=".55" stop-color="#3A332B" stop-opacity=".2"/><stop offset="1" stop-color="#3A332B" stop-opacity="0"/></radialGradient>`;

/** What to show of a load from near by. */
function frameLoad(camera: Camera, style: Style): Bounds {
  const stage = new Stage(camera);
  const { load } = style.look;
  if (load === 'cabin') {
    drawCabin(stage, style);
    return stage.bounds;
  }
  // The first number of closeUp is the width to show, the second a shift to the side, both taken
  // times ten. [40, 5] shows 400 across, centred 50 to the right of the load's middle.
  const { draw, height, closeUp } = LOADS[load];
  const [wide, aside] = closeUp.map((measure) => 10 * measure);
  draw(stage, style, height);
  const { left, right, top, bottom } = stage.bounds;
  const [x, y] = [(left + right) / 2 + aside, (top + bottom) / 2];
  // Height is 0.75 of the width, the same as 360 to 480, so the frame is filled in both
  // directions.
  return {
    left: x - wide / 2,
    right: x + wide / 2,
    top: y - wide * 0.375,
    bottom: y + wide * 0.375,
  };
}

type Place = keyof typeof DRONE_SCENES;
const PLACES: Record<MachineLook['load'], readonly Place[]> = {
  tank: ['orchard', 'tea', 'paddy', 'pears', 'greenhouses'],
  spreader: ['seedbed', 'paddy', 'rapeseed'],
  hook: ['mountain', 'site', 'pylons', 'tea'],
  box: ['village', 'river', 'mountain', 'flood'],
  lance: ['glass', 'stone'],
  camera: ['sunset', 'pylons', 'river', 'solarPlant', 'fire'],
  laser: ['patchwork', 'pylons', 'solarPlant', 'mountain'],
  lights: ['night'],
  cabin: ['river', 'snow', 'sunset', 'village'],
};

/**
 * Places are chosen by the model's dice, so machines of one model and load share a scene. A tank
 * with 13 at index 14 gets 13 % 5 = 3, the pears.
 */
function drawAtWork(style: Style, shell: Shell) {
  const { look, dice } = style;
  const places = PLACES[look.load];
  // Walls stand at the right.
  const isAtWall = look.load === 'lance';
  const stage = new Stage({ yaw: isAtWall ? -52 : 24, pitch: -9 });
  drawAll(stage, style, shell);
  const height = look.load === 'hook' ? 270 : 190;
  const place = fitInto(stage.bounds, isAtWall ? [16, 50, 290, 180] : [70, 24, 340, height]);
  return frame(
    4,
    `${DRONE_SCENES[places[dice[14] % places.length]]}${look.load === 'lights' ? drawShow(look.colors[1]) : ''}
<g transform="${place}">${stage.render()}</g>`,
  );
}

/** The others of a show, far off. */
const drawShow = (color: string) =>
  `<g fill="#FFF" stroke="${mix(color, '#CFE4FF', 0.4)}" stroke-opacity=".5" stroke-width="4">${repeat(
    72,
    (index) => {
      const [angle, size] = [(index % 36) * 0.1745, index < 36 ? 1 : 0.86];
      const [x, y] = [240 + Math.cos(angle) * 215 * size, 122 + Math.sin(angle) * 104 * size];
      return `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="1.8"/>`;
    },
  )}</g>`;

/**
 * The load's size widens its legs too: room for 30 by 40 at size 1.14 becomes 34.2 by 45.6.
 */
function drawAll(stage: Stage, style: Style, shell: Shell) {
  const { look, size } = style;
  if (look.load === 'cabin') return drawAirTaxi(stage, style);
  const { draw, height, room, hovers } = LOADS[look.load];
  const width = { slim: 28, ring: 31, sturdy: 35 }[look.frame];
  const middle: Point = [0, 0, height];
  draw(stage, style, height);
  if (room[0]) {
    const [wide, long] = [room[0] * size, room[1] * size];
    drawLegs(stage, style, [height - 6, hovers ? height - 38 : 0], [wide, long]);
  }
  const rotors = placeRotors(style, height, 72 + look.rotors * 3);
  // Arms begin at 0.86 of the shell's reach in their own direction, so their roots follow an
  // outline that is not round and stay within it.
  drawArms(stage, style, rotors, middle, (angle) => shellReach(shell, width, angle) * 0.86);
  stage.part(middle, () => drawShell(stage, style, shellRings(shell, middle, width)));
}
