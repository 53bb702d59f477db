/*
 * Turns one repair into SVG markup for the view asked for. The job picks a table row that names
 * the opened thing, the closed part and the test reading, and from it either the opened or the
 * whole thing is built as a list of solids. Each scene then sets tools, signs or a stand around
 * those solids, measured from their own extent, and draws them over a flat background. Nothing is
 * kept between calls. The form must be 0, 1 or 2, since it also picks the mat.
 */
import type { Repair } from '../../../world/goods/goods';
import type { Job, PartKind } from '../../../world/goods/looks';
import { mix } from '../colors';
import { buildCopter } from '../courses/copter';
import { bend, both, INK, type Make, STEEL } from '../parts/details';
import { buildPart } from '../parts/draw-part';
import { drawThing } from '../parts/draw-thing';
import { buildCase } from '../parts/power';
import {
  box,
  isTube,
  measure,
  move,
  pointsOf,
  scale,
  type Thing,
  tube,
  turn,
} from '../parts/solids';
import { drawOutdoors, makeOf } from '../show-thing';
import { frame, type View } from '../studio';
import { breakLines, print } from '../type-setting';
import { NUTS, SCREWDRIVER, WORKBENCH } from '../workbench';
import * as machines from './machines';
import * as power from './power';
import * as signal from './signal';
import * as spraying from './spraying';
import * as structure from './structure';

interface Kind {
  /** As it lies on the bench. */
  open: (make: Make) => Thing;
  /** Closed again; without one it is a whole machine. */
  part?: PartKind;
  /** What the test stand shows when all is well. */
  reading: string;
}

/**
 * Record makes the compiler ask for a row for each Job. Two jobs may share a part, as battery and
 * battery-test do. The last four rows leave part out, so buildWhole falls back to a copter for
 * them.
 */
const KINDS: Record<Job, Kind> = {
  motor: { open: power.openMotor, part: 'motor', reading: '5200 转' },
  pump: { open: spraying.openPump, part: 'pump', reading: '12.0 升' },
  nozzle: { open: spraying.openNozzle, part: 'nozzle', reading: '均匀' },
  'jet-nozzle': { open: spraying.openJetNozzle, part: 'jet-nozzle', reading: '16 兆帕' },
  hose: { open: spraying.openHose, part: 'hose', reading: '不漏' },
  tank: { open: spraying.openTank, part: 'tank', reading: '不漏' },
  spreader: { open: spraying.openSpreader, part: 'spreader', reading: '8.4 公斤' },
  battery: { open: power.openBattery, part: 'battery', reading: '52.1 伏' },
  'battery-test': { open: power.testBattery, part: 'battery', reading: '剩 87%' },
  charger: { open: power.openCharger, part: 'charger', reading: '60 安' },
  generator: { open: power.openGenerator, part: 'generator', reading: '220 伏' },
  remote: { open: signal.openRemote, part: 'remote', reading: '信号 98%' },
  controller: { open: signal.openController, part: 'speed-controller', reading: '41 ℃' },
  radar: { open: signal.openRadar, part: 'radar', reading: '30.0 米' },
  camera: { open: signal.openCamera, part: 'camera', reading: '清晰' },
  antenna: { open: signal.openAntenna, part: 'antenna', reading: '2 厘米' },
  propeller: { open: structure.openPropeller, part: 'propeller', reading: '0.1 克' },
  arm: { open: structure.openArm, part: 'arm', reading: '0.2 毫米' },
  hook: { open: structure.openHook, part: 'hook', reading: '80 公斤' },
  'landing-gear': { open: structure.openLandingGear, part: 'landing-gear', reading: '60 公斤' },
  case: { open: structure.openCase, part: 'case', reading: '不晃' },
  machine: { open: machines.openMachine, reading: '正常' },
  crash: { open: machines.openCrash, reading: '平衡' },
  cleaning: { open: machines.openCleaning, reading: '干净' },
  loan: { open: machines.readyLoan, reading: '能飞' },
};

/**
 * One colour for each form, looked up by index; a form without an entry here would write undefined
 * as the fill.
 */
const MATS = ['#4F7F6B', '#52708C', '#7A7F87'];

export function drawRepair(repair: Repair, view: View): string {
  const kind = KINDS[repair.look.thing];
  const make = { ...makeOf(repair), label: '' };
  // Functions rather than strings, so that only the view asked for is built.
  const draw = {
    card: () => drawOpened(repair, kind.open(make), make),
    1: () => drawOnBench(kind.open(make)),
    2: () =>
      drawExchange(buildWhole(kind, make), kind.part ? ['旧', '新'] : ['送来', '取走'], make.form),
    3: () => drawTest(buildWhole(kind, make), kind.reading),
    4: () => drawOutdoors(repair, packed(make)),
  };
  return frame(view, draw[view]());
}

const buildWhole = ({ part }: Kind, { color, form }: Make) =>
  part ? buildPart({ thing: part, color }, '', form).thing : scale(buildCopter(color), 1.4);

/** A cutting mat, as flat as the bench, around a place of the picture. */
function drawMat(color: string, side: number, [x, y, size]: readonly [number, number, number]) {
  const angle = (side * Math.PI) / 180;
  const [cos, sin, flat] = [Math.cos(angle), Math.sin(angle), 0.68];
  // SVG reads these as a, b, c and d, so the mat is turned first and flattened afterwards, like a
  // sheet on a table seen at a slant. With side 0 and size 1.2 they give 1.2 across and 0.816
  // down, so the mat of 360 by 276 covers 432 by about 225.
  const matrix = [cos, -sin * flat, sin, cos * flat].map((value) => (size * value).toFixed(3));
  // Lines lie 40 apart, these at x -160 to 160 and the rows at y -120 to 120. Each runs 6 past the
  // outermost line it crosses and ends short of the mat's edge.
  const columns = Array.from({ length: 9 }, (_, index) => `M${index * 40 - 160}-126v252`);
  const rows = Array.from({ length: 7 }, (_, index) => `M-166 ${index * 40 - 120}h332`);
  return `<g transform="matrix(${matrix.join(' ')} ${x} ${y})"><rect x="-178" y="-132" width="360" height="276" rx="10" fill="#2B241C" fill-opacity=".18"/><rect x="-180" y="-138" width="360" height="276" rx="10" fill="${color}"/><path stroke="#FFF" stroke-opacity=".22" stroke-width="1.5" d="${[...columns, ...rows].join('')}"/></g>`;
}

const PLANKS =
  '<path fill="#D9B88C" d="M0 0h480v400H0z"/><path stroke="#C7A274" stroke-width="2" d="M0 62h480M0 138h480M0 226h480M0 326h480"/>';

/** Where there is room for tools. */
function edgesOf(thing: Thing) {
  // The thing must hold at least one solid: Math.min and Math.max of nothing give Infinity and
  // -Infinity, and the tools could not be placed. Larger z is nearer the viewer, so the largest is
  // the front edge.
  const points = thing.flatMap(pointsOf);
  const across = points.map(([x]) => x);
  return {
    left: Math.min(...across),
    right: Math.max(...across),
    front: Math.max(...points.map(([, , z]) => z)),
  };
}

/** Seen from above, with its order slip. */
function drawOpened({ title }: Repair, opened: Thing, { color, form }: Make) {
  const { left, right, front } = edgesOf(opened);
  const lines = breakLines(title.split(' ')[0], 6).slice(0, 2);
  // Taking off half a step for each line keeps the block centred: one line sits at 6, two at -1
  // and 13. The slice above holds it to two, below the coloured strip.
  const slip = lines
    .map((line, row) => print(line, 13 + row * 14 - lines.length * 7, 12, 66, '#1C1D20'))
    .join('');
  const all = [
    ...opened,
    ...move(turn(SCREWDRIVER, 'y', 14), left + 44, 0, front + 30),
    ...move(
      turn(
        box(
          [76, 2, 50],
          '#FBF8F1',
          { top: `<path fill="${color}" d="M-38-25h76v10h-76z"/>${slip}` },
          0.5,
        ),
        'y',
        -8,
      ),
      right - 40,
      0,
      front + 36,
    ),
  ];
  // Mat and solids must be given the same side of -18, or the mat would lie askew under them.
  return `${PLANKS}${drawMat(MATS[form], -18, [196, 226, 1.06])}${drawThing(all, { side: -18, above: 38 }, [10, 22, 380, 356])}`;
}

function drawOnBench(opened: Thing) {
  const { left, right, front } = edgesOf(opened);
  const all = [
    ...opened,
    ...move(turn(SCREWDRIVER, 'y', 20), left + 20, 0, front + 34),
    ...move(NUTS, right - 50, 0, front + 20),
  ];
  return `${WORKBENCH}${drawThing(all, { side: 22, above: 27 }, [50, 70, 380, 244])}`;
}

/** After some seasons in the fields. */
const wear = (thing: Thing): Thing =>
  thing.map((solid) => {
    // Solids are copied, not changed in place, because drawExchange uses the same list again for
    // the new one and both would look worn.
    const color = mix(solid.color, '#8C7355', 0.55);
    if (isTube(solid)) return { ...solid, color };
    const prints = solid.prints.map((one) => ({ ...one, art: `<g opacity=".4">${one.art}</g>` }));
    return { ...solid, color, prints };
  });

const sign = (words: string, color: string): Thing =>
  box([62, 30, 3], color, { front: print(words, 7, 19, 54) }, 3);

/** The old one beside the new one; flat ones lie one behind the other. */
function drawExchange(
  whole: Thing,
  [before, after]: readonly [string, string],
  form: Make['form'],
) {
  const { width, height, depth } = measure(whole);
  // Flat means more than twice as wide as high or deep. At 200 by 40 by 60 that holds (200 > 120),
  // so the two go 58 behind and before the middle, with 56 between them. At 100 by 80 by 60 they
  // go 66 to the left and right, with 32 between.
  const isFlat = width > 2 * Math.max(height, depth);
  const [x, z] = isFlat ? [0, depth / 2 + 28] : [width / 2 + 16, 0];
  const [signX, signZ] = isFlat ? [width / 2 + 44, 0] : [0, depth / 2 + 34];
  const all = [
    ...move([...wear(whole), ...move(sign(before, '#8C7355'), signX, 0, signZ)], -x, 0, -z),
    ...move([...whole, ...move(sign(after, '#4A8B5C'), signX, 0, signZ)], x, 0, z),
  ];
  return `${PLANKS}${drawMat(MATS[form], 0, [240, 184, 1.2])}${drawThing(all, { side: 0, above: isFlat ? 46 : 32 }, [46, 40, 388, 280])}`;
}

/** On the test stand, until the figure is right. */
function drawTest(whole: Thing, reading: string) {
  const { width, height, depth } = measure(whole);
  const screen = `<path fill="#14232F" d="M-46-30H46V16H-46z"/>${print(reading, 2, 24, 84, '#7FD08A')}<circle cx="-30" cy="29" r="6" fill="#7FD08A"/><g fill="#6B7280"><circle cx="-8" cy="29" r="6"/><circle cx="14" cy="29" r="6"/></g>`;
  // Posts, beam and screen are all set from this. A thing 100 wide and 60 high gets posts at -76
  // and 76 and a beam at 122. Its own top is at 72, since it stands on the base of 12, so 50 stays
  // free above it.
  const half = width / 2 + 26;
  const all = [
    ...move(box([width + 76, 12, depth + 50], STEEL, {}, 2), 0),
    ...both((side) =>
      move(box([11, height + 50, 11], '#8C949F', {}, 2), side * half, 12, -depth / 2 - 12),
    ),
    ...move(box([half * 2 + 22, 12, 12], '#D8682B', {}, 2), 0, height + 62, -depth / 2 - 12),
    ...move(whole, 0, 12),
    ...move(box([110, 84, 40], INK, { front: screen }, 6), half + 84, 0, 10),
    ...tube(
      bend([half + 40, 12, 24], [half, 4, depth / 2 + 50], [width / 4, 14, depth / 2 + 6]),
      6,
      '#B03A2E',
    ),
  ];
  return `${WORKBENCH}${drawThing(all, { side: 14, above: 20 }, [40, 40, 400, 274])}`;
}

/** What goes back with the machine: its checklist, and the old parts in a case. */
const packed = ({ color, form }: Make): Thing => [
  ...move(buildCase({ color, label: '旧件', form }), 0, 0, -30),
  ...move(scale(machines.checklist(color), 0.8), 84, 0, 44),
];
