import type { SceneFilterConfig, SceneProductQuery } from '@/services/api/scene-product';

export type SceneFilter = SceneFilterConfig['filterFields'][number];

/** The codes that are chosen for each filter, in the order of choice. */
export type SceneFilterSelection = Partial<Record<string, string[]>>;

/** The only filter that can have several codes. */
export const SCENE_KEY = 'scene';

/** All that new machines can be chosen by, their parameters last. */
export const listFilters = (config: SceneFilterConfig): SceneFilter[] => [
  { key: 'sort', name: '排序', options: config.sortOptions },
  { key: SCENE_KEY, name: '应用场景', options: config.scenarios },
  ...config.filterFields,
];

/** The parameters that the server chooses by. */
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
