import type { CargoName } from './cargo';
import { type DroneWork, drawDroneAtWork, type TankColor } from './drone-at-work';
import { DRONE_SCENES } from './drone-scenes';

type Cover = [
  scene: keyof typeof DRONE_SCENES,
  work: DroneWork,
  tank: TankColor,
  cargo?: CargoName,
];

const COVERS: Record<string, Cover> = {
  'rice-spraying': ['rice', 'spraying', 'orange'],
  orchard: ['orchard', 'spraying', 'teal'],
  'tea-hill': ['mountain', 'spraying', 'white'],
  wheat: ['wheat', 'spraying', 'white'],
  fertilizer: ['seedbed', 'seeding', 'yellow'],
  'cargo-lift': ['mountain', 'lifting', 'orange', 'fruit'],
  'wall-cleaning': ['glass', 'cleaning', 'orange'],
  'solar-panels': ['panels', 'rinsing', 'blue'],
  'power-line': ['pylons', 'lifting', 'blue', 'cable'],
  'forest-fire': ['mountain', 'surveying', 'orange'],
  'river-patrol': ['flood', 'surveying', 'blue'],
  'exam-room': ['yard', 'parked', 'white'],
  'training-field': ['yard', 'parked', 'yellow'],
  race: ['yard', 'parked', 'orange'],
  exhibition: ['glassFoot', 'parked', 'orange'],
  'airspace-map': ['patchwork', 'surveying', 'white'],
  'policy-document': ['stoneFoot', 'parked', 'white'],
  meeting: ['stoneFoot', 'parked', 'blue'],
  battery: ['solarPlant', 'parked', 'yellow'],
  'night-flight': ['paddy', 'surveying', 'white'],
  'snow-mountain': ['mountain', 'lifting', 'blue', 'sacks'],
  rescue: ['flood', 'lifting', 'orange', 'relief'],
  'village-road': ['yard', 'lifting', 'white'],
  'shrimp-field': ['rice', 'seeding', 'white'],
};

/** The picture of a news article, by its topic. */
export function drawArticleCover(topic: string): string | undefined {
  if (!Object.hasOwn(COVERS, topic)) return undefined;
  const [scene, work, tank, cargo] = COVERS[topic];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="640" viewBox="0 30 480 320">
${DRONE_SCENES[scene]}<g transform="translate(40 36) scale(.82)">${drawDroneAtWork(work, tank, cargo)}</g></svg>`;
}
