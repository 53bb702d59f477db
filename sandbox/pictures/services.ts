import { type CargoName, drawCargo } from './cargo';
import { type DroneWork, drawDroneAtWork, type TankColor } from './drone-at-work';
import { DRONE_SCENES } from './drone-scenes';

interface Service {
  scene: keyof typeof DRONE_SCENES;
  work: Exclude<DroneWork, 'parked'>;
  tank: TankColor;
  /** Hangs below the drone, or stands ready beside it. */
  gear: CargoName;
  /** Where it gets ready, when that isn't where it works. */
  base?: keyof typeof DRONE_SCENES;
}

const SERVICES: Record<string, Service> = {
  rice: { scene: 'rice', work: 'spraying', tank: 'orange', gear: 'canisters' },
  maize: { scene: 'maize', work: 'spraying', tank: 'white', gear: 'canisters' },
  orchard: { scene: 'orchard', work: 'spraying', tank: 'teal', gear: 'canisters' },
  seeding: { scene: 'seedbed', work: 'seeding', tank: 'yellow', gear: 'sacks' },
  'curtain-wall': {
    scene: 'glass',
    work: 'cleaning',
    tank: 'orange',
    gear: 'water',
    base: 'glassFoot',
  },
  solar: { scene: 'panels', work: 'rinsing', tank: 'blue', gear: 'water', base: 'solarPlant' },
  facade: { scene: 'stone', work: 'cleaning', tank: 'teal', gear: 'water', base: 'stoneFoot' },
  fruit: { scene: 'mountain', work: 'lifting', tank: 'orange', gear: 'fruit', base: 'orchard' },
  material: { scene: 'site', work: 'lifting', tank: 'yellow', gear: 'bricks' },
  'power-line': { scene: 'pylons', work: 'lifting', tank: 'blue', gear: 'cable' },
  relief: { scene: 'flood', work: 'lifting', tank: 'orange', gear: 'relief' },
  farmland: { scene: 'patchwork', work: 'surveying', tank: 'white', gear: 'station' },
  inspection: { scene: 'solarPlant', work: 'inspecting', tank: 'orange', gear: 'station' },
};

/** What a picture shows of its scene, by the number at the end of its name. */
const VIEWS = { square: [86, 36, 300, 300], 1: [0, 39, 480, 282], 2: [0, 60, 480, 282] } as const;

/** A service's square picture, or a wide one: 1 of the drone at work, 2 of it on its pad. */
export function drawService(slug: string, view: keyof typeof VIEWS): string | undefined {
  if (!Object.hasOwn(SERVICES, slug)) return undefined;
  const service = SERVICES[slug];
  const [x, y, width, height] = VIEWS[view];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="${x} ${y} ${width} ${height}">
${view === 2 ? drawReady(service) : drawJob(service)}</svg>`;
}

const drawJob = ({ scene, work, tank, gear }: Service) =>
  `${DRONE_SCENES[scene]}<g transform="translate(40 36) scale(.82)">${drawDroneAtWork(work, tank, gear)}</g>`;

/** On a dirt road before the scene. */
const drawReady = ({ scene, base = scene, tank, gear }: Service) =>
  `<g transform="translate(0 -50)">${DRONE_SCENES[base]}</g>
<path fill="#C4B59F" d="M0 262q240-14 480 0v98H0z"/><path fill="#D8CBB7" d="M0 267q240-14 480 0v93H0z"/>
<g transform="translate(10 96) scale(.7)">${drawDroneAtWork('parked', tank)}</g>${drawCargo(gear, 398, 320)}`;
