/*
 * Draws a part for one of several views. The kind of the part picks a builder and a viewing angle
 * from one table, and the number of the view picks the surroundings: the studio, unpacked beside
 * its carton, outdoors or on the workbench. For the carton and the bench the built solids are
 * measured first, since all that lies around them is placed by their size.
 */
import type { Part } from '../../../world/goods/goods';
import type { Look, PartKind } from '../../../world/goods/looks';
import { drawInStudio, drawOutdoors, makeOf } from '../show-thing';
import { frame, STUDIO, type View } from '../studio';
import { NUTS, SCREWDRIVER, WORKBENCH } from '../workbench';
import * as care from './care';
import type { Make } from './details';
import { drawThing } from './draw-thing';
import * as flight from './flight';
import * as power from './power';
import * as signal from './signal';
import { measure, move, type Thing, turn } from './solids';
import * as spray from './spray';

/**
 * Both optional fields have a fallback: without `above` a part is seen from 23 degrees, and
 * without `isOutdoors` its scene is the bench.
 */
interface Kind {
  build: (make: Make) => Thing;
  /** Flat things are seen from higher up. */
  above?: number;
  /** It works in the field, beside a machine; others are shown on the bench. */
  isOutdoors?: boolean;
}

/**
 * The Record type makes the compiler ask for an entry here whenever a PartKind is added.
 */
const KINDS: Record<PartKind, Kind> = {
  battery: { build: power.buildBattery, isOutdoors: true },
  charger: { build: power.buildCharger, isOutdoors: true },
  cabinet: { build: power.buildCabinet },
  generator: { build: power.buildGenerator, isOutdoors: true },
  'power-bank': { build: signal.buildPowerBank },
  propeller: { build: flight.buildPropeller, above: 56 },
  blades: { build: flight.buildBlades, above: 56 },
  motor: { build: flight.buildMotor, above: 30 },
  bearings: { build: care.buildBearings, above: 44 },
  'speed-controller': { build: flight.buildSpeedController, above: 42 },
  pump: { build: spray.buildPump },
  nozzle: { build: spray.buildNozzle },
  'fan-nozzles': { build: spray.buildFanNozzles, above: 36 },
  'jet-nozzle': { build: spray.buildJetNozzle, above: 30 },
  tank: { build: spray.buildTank, isOutdoors: true },
  spreader: { build: spray.buildSpreader, isOutdoors: true },
  disc: { build: spray.buildDisc, above: 40 },
  hose: { build: spray.buildHose, above: 34 },
  coupling: { build: spray.buildCoupling, above: 30 },
  filter: { build: spray.buildFilter },
  strainers: { build: spray.buildStrainers, above: 34 },
  bucket: { build: spray.buildBucket, above: 30, isOutdoors: true },
  remote: { build: signal.buildRemote, isOutdoors: true },
  'sun-shade': { build: signal.buildSunShade, isOutdoors: true },
  whips: { build: signal.buildWhips },
  antenna: { build: signal.buildAntenna, isOutdoors: true },
  radar: { build: signal.buildRadar },
  camera: { build: signal.buildCamera },
  lens: { build: signal.buildLens, above: 34 },
  arm: { build: flight.buildArm, above: 50 },
  'landing-gear': { build: flight.buildLandingGear },
  floats: { build: flight.buildFloats, isOutdoors: true },
  hook: { build: flight.buildHook },
  sling: { build: care.buildSling, above: 38 },
  net: { build: care.buildNet, above: 28, isOutdoors: true },
  case: { build: power.buildCase, isOutdoors: true },
  carrier: { build: care.buildCarrier, isOutdoors: true },
  'cover-kit': { build: care.buildCoverKit, above: 34 },
};

export const drawPart = (part: Part, view: View): string => frame(view, drawView(part, view));

/** The thing alone, and from how high up it shows best. */
export function buildPart({ thing, color }: Look<PartKind>, label = '', form: Make['form'] = 0) {
  const { build, above = 23 } = KINDS[thing];
  return { thing: build({ color, label, form }), above };
}

function buildGoods(part: Part) {
  const { label, form } = makeOf(part);
  return buildPart(part.look, label, form);
}

function drawView(part: Part, view: View) {
  if (view === 3) return drawUnpacked(part);
  if (view !== 4) return drawInStudio(buildGoods(part), view);
  // Only the solids go outdoors, not the angle from the table.
  return KINDS[part.look.thing].isOutdoors
    ? drawOutdoors(part, buildGoods(part).thing)
    : drawOnBench(part);
}

function drawUnpacked(part: Part) {
  const { thing, above } = buildGoods(part);
  const { width, height, depth } = measure(thing);
  // The carton grows with the part but keeps a least size: a part 60 wide gets one of 100, a part
  // 200 wide one of 220.
  const carton = power.buildCarton(
    [Math.max(100, width * 1.1), Math.max(84, height * 1.05), Math.max(70, depth * 1.1)],
    part.title,
  );
  // Shares of the width keep carton and part apart: at a width of 200 the carton spans -244 to
  // -24, and a part with its middle at 0 then spans 10 to 210.
  const all = [
    ...move(carton, -width * 0.62 - 10, 0, -depth * 0.35),
    ...move(thing, width * 0.55, 0, depth * 0.3),
    ...move(turn(power.buildManual(), 'y', 24), -width * 0.3, 0, depth * 0.35 + 60),
  ];
  // Flat parts are seen less steeply here, so that the front of the carton still shows: a
  // propeller goes from 56 to 36 degrees.
  return STUDIO + drawThing(all, { side: 14, above: Math.min(above, 36) }, [36, 40, 408, 280]);
}

/** In the workshop, between tools. */
function drawOnBench(part: Part) {
  const { thing, above } = buildGoods(part);
  const { width, height, depth } = measure(thing);
  const all = [
    ...thing,
    ...move(turn(SCREWDRIVER, 'y', 20), -width / 2 - 50, 0, depth / 2 + 30),
    ...move(NUTS, width / 2 + 16, 0, depth / 2 + 10),
  ];
  // Taller parts get a taller frame, up to a limit, while its lower edge stays at 308: a height of
  // 40 gives a top of 132, and heights from 80 on give 92.
  const top = 172 - Math.min(80, height);
  return `${WORKBENCH}
${drawThing(all, { side: 24, above: Math.min(above, 32) }, [70, top, 340, 308 - top])}`;
}
