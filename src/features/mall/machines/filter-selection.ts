import type { SceneProductQuery } from '@/services/api/scene-product';

/** The codes that are chosen for each filter, in the order of choice: "sort", "scene" or a parameter's key. */
export type SceneFilterSelection = Partial<Record<string, string[]>>;

/** What is asked of the machines for the filters of the same name. */
const PARAMETERS = [
  'energyMode',
  'payloadWeight',
  'sprayWidth',
  'tankVolume',
  'batteryCapacity',
] as const;

export function toFilterQuery({ scene, ...selection }: SceneFilterSelection): SceneProductQuery {
  const query: SceneProductQuery = {};
  if (scene?.length) query.scenarios = scene;
  for (const key of ['sort', ...PARAMETERS] as const) {
    const code = selection[key]?.at(0);
    if (code) query[key] = code;
  }
  return query;
}
