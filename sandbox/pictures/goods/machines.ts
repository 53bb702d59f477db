import { createHash } from 'node:crypto';
import type { Machine } from '../../world/goods/goods';
import { isDark } from './colors';
import { CARBON, drawArms, drawLegs, placeRotors, type Style } from './machine-frame';
import { LOADS } from './machine-loads';
import { refine, SHELLS, shellRings } from './machine-shells';
import { type Camera, plus, type Point, ring, Stage } from './stage';

export type MachineView = 'card' | 1 | 2 | 3 | 4;

/** From where no arm points at the camera. */
const CARD_YAWS = { 4: 20, 6: 14, 8: 34 };

const CAMERAS: Record<Exclude<MachineView, 'card'>, Camera> = {
  1: { yaw: -146, pitch: 26 },
  2: { yaw: 0, pitch: 7 },
  3: { yaw: 22, pitch: 6 },
  4: { yaw: 24, pitch: -9 },
};

export function drawMachine(machine: Machine, view: MachineView): string {
  const { look } = machine;
  const dice = createHash('md5').update(`machine ${machine.id}`).digest();
  const style: Style = { look, dice: [...dice], isFlying: view === 4, isHovering: view === 4 || look.load === 'hook' };
  const stage = new Stage(view === 'card' ? { yaw: CARD_YAWS[look.rotors], pitch: 27 } : CAMERAS[view]);
  drawAll(stage, style, SHELLS[Number(machine.brand.id % BigInt(SHELLS.length))]);
  const { left, right, top, bottom } = stage.bounds;
  const [width, height] = view === 'card' ? [400, 400] : [480, 360];
  const scale = Math.min((width - 20) / (right - left), (height - 70) / (bottom - top));
  const x = width / 2 - ((left + right) / 2) * scale;
  const y = height / 2 - ((top + bottom) / 2) * scale;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">
<radialGradient id="ground" cy=".42" r=".75"><stop stop-color="#FAF8F5"/><stop offset="1" stop-color="#DFD9D0"/></radialGradient>
<radialGradient id="shadow"><stop stop-color="#3A332B" stop-opacity=".42"/><stop offset=".55" stop-color="#3A332B" stop-opacity=".2"/><stop offset="1" stop-color="#3A332B" stop-opacity="0"/></radialGradient>
<path fill="url(#ground)" d="M0 0h${width}v${height}H0z"/>
<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${scale.toFixed(3)})">
<ellipse rx="112" ry="${(112 * Math.max(0.12, Math.sin((stage.camera.pitch * Math.PI) / 180))).toFixed()}" fill="url(#shadow)"/>
${stage.render()}</g></svg>`;
}

function drawAll(stage: Stage, style: Style, shell: (typeof SHELLS)[number]) {
  const { look } = style;
  if (look.load === 'cabin') return drawAirTaxi(stage, style);
  const load = LOADS[look.load];
  const size = { slim: 28, ring: 31, sturdy: 35 }[look.frame];
  const middle: Point = [0, 0, load.height];
  const rotors = placeRotors(style, load.height, 72 + look.rotors * 3);
  load.draw(stage, style, load.height);
  if (load.room[0]) {
    const ground = load.hovers ? load.height - 38 : 0;
    drawLegs(stage, style, [load.height - 6, ground], load.room);
  }
  drawArms(stage, style, rotors, middle, size * 0.72);
  stage.part(middle, () => drawShell(stage, style, shellRings(shell, middle, size, size * 1.1)));
}

function drawShell(stage: Stage, { look, dice }: Style, rings: Point[][]) {
  const [body, detail] = look.colors;
  const last = rings.length - 1;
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
  if (livery === 3) {
    for (const side of [7, 21]) stage.patch(rings, [belt, last], [side - 1, side + 1], detail);
  }
  if (livery === 4) {
    for (const side of [4, 18, 10, 24]) stage.patch(rings, [belt, last - 2], [side - 1, side], detail);
  }
  // What it sees with.
  const eye = Math.round(last * 0.25);
  stage.patch(rings, [eye, eye + 3], [20, 22], '#1B1D22');
}

function drawAirTaxi(stage: Stage, style: Style) {
  const { look } = style;
  const [body, detail] = look.colors;
  const middle: Point = [0, 0, 104];
  const rotors = placeRotors(style, 108, 116);
  drawArms(stage, style, rotors, middle, 14);
  drawLegs(stage, style, [24, 0], [36, 60]);
  const rings = refine(
    CABIN.map(([z, size, back]) => ring([0, back, z], 46 * size, 76 * size, 2.8, 60)),
  );
  const glass = isDark(body) ? '#A9C4D2' : '#34495C';
  stage.part([0, 0, 70], () => {
    stage.loft(rings, (_, layer) => (layer === 5 || layer === 6 ? detail : body), 0.6);
    // Windscreen, then doors and windows of both sides.
    stage.patch(rings, [9, 17], [39, 51], glass);
    stage.patch(rings, [12, 17], [41, 44], '#FFFFFF', ' fill-opacity=".22"');
    for (const [door, pane, rear] of [
      [[53, 61], [54, 60], [63, 67]],
      [[29, 37], [30, 36], [23, 27]],
    ] as const) {
      const edge = ` fill-opacity=".16" stroke="#17181D" stroke-width=".9"`;
      stage.patch(rings, [3, 17], door, body, edge);
      stage.patch(rings, [9, 16], pane, glass);
      stage.patch(rings, [9, 16], rear, glass);
      stage.patch(rings, [7, 8], [door[1] - 2, door[1] - 1], '#17181D');
    }
  });
}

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
