/*
 * Builds article covers as SVG text. The drawings are put together once, while the module loads:
 * some come ready from the cover tables, the others lay a working drone over a scene. A call then
 * only looks up its topic and wraps the drawing in the outer element.
 */
import { drawCargo } from './cargo';
import { INDOOR_COVERS } from './covers/indoors';
import { OUTDOOR_COVERS } from './covers/outdoors';
import { STILL_COVERS } from './covers/stills';
import { drawDroneAtWork } from './drone-at-work';
import { DRONE_SCENES } from './drone-scenes';

type Job = Parameters<typeof drawDroneAtWork>;

/** A drone at work before a scene, where the picture has room for it. */
const drawJob = (scene: keyof typeof DRONE_SCENES, job: Job, [x, y, size] = [40, 36, 0.82]) =>
  `${DRONE_SCENES[scene]}<g transform="translate(${x} ${y}) scale(${size})">${drawDroneAtWork(...job)}</g>`;

/**
 * Of two equal keys the later one wins, so a new topic must not repeat a key of the spread tables.
 */
const COVERS: Record<string, string> = {
  ...INDOOR_COVERS,
  ...OUTDOOR_COVERS,
  ...STILL_COVERS,
  'cargo-lift': drawJob('mountain', ['lifting', 'orange', 'crate']),
  fertilizer: drawJob('paddy', ['seeding', 'yellow']) + drawCargo('sacks', 400, 338),
  'forest-fire': drawJob('fire', ['spraying', 'orange']),
  orchard: drawJob('pearBlossom', ['spraying', 'teal']),
  'power-line': drawJob('pylons', ['lifting', 'blue', 'cable']),
  rescue: drawJob('flood', ['lifting', 'orange', 'relief']),
  'ripening-rice': drawJob('ripeningRice', ['spraying', 'white']),
  'rice-spraying': drawJob('rice', ['spraying', 'orange']),
  'river-patrol': drawJob('river', ['surveying', 'blue']),
  'snow-mountain': drawJob('snow', ['lifting', 'orange', 'crate']),
  'solar-panels': drawJob('panels', ['rinsing', 'blue']),
  'tea-hill': drawJob('tea', ['lifting', 'orange', 'sacks'], [150, 34, 0.66]),
  'village-road': drawJob('village', ['lifting', 'white'], [40, 36, 0.66]),
  'wall-cleaning': drawJob('glass', ['cleaning', 'orange']),
};

/** The picture of a news article, by its topic. */
export function drawArticleCover(topic: string): string | undefined {
  // Inherited names such as "constructor" would otherwise count as topics and print a function
  // into the picture.
  if (!Object.hasOwn(COVERS, topic)) return undefined;
  // The view box shows y from 30 to 350 at double size, so what a cover draws above or below that
  // is cut off.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="640" viewBox="0 30 480 320">
${COVERS[topic]}</svg>`;
}
