import type { SceneFilterSelection } from '@/features/mall/machines/filter-selection';
import { getOptionCode, type SceneFilterConfig } from '@/services/api/scene-product';
import { toggleItem } from '@/ui/toggle-item';

export type Filter = SceneFilterConfig['filterFields'][number];

/** The only filter of which several options can be chosen. */
export const SCENE_KEY = 'scene';

/** All that the machines can be chosen by, in the order of the panel. */
export const listFilters = (config: SceneFilterConfig): Filter[] => [
  { key: 'sort', name: '排序', options: config.sortOptions },
  { key: SCENE_KEY, name: '应用场景', options: config.scenarios },
  ...config.filterFields,
];

export interface FilterTag {
  categoryKey: string;
  code: string;
  label: string;
}

/** One for each chosen code, which stands for itself where its name isn't known. */
export function listTags(selection: SceneFilterSelection, config?: SceneFilterConfig): FilterTag[] {
  const filters = config ? listFilters(config) : [];
  return Object.entries(selection).flatMap(([categoryKey, codes = []]) => {
    const options = filters.find(({ key }) => key === categoryKey)?.options ?? [];
    return codes.map((code) => {
      const option = options.find((one) => getOptionCode(one) === code);
      return { categoryKey, code, label: option?.name || code };
    });
  });
}

export function removeTag(selection: SceneFilterSelection, { categoryKey, code }: FilterTag) {
  const { [categoryKey]: codes = [], ...others } = selection;
  const left = codes.filter((one) => one !== code);
  return left.length > 0 ? { ...selection, [categoryKey]: left } : others;
}

export function toggleOption(selection: SceneFilterSelection, key: string, code: string) {
  const codes = selection[key] ?? [];
  const one = codes.includes(code) ? [] : [code];
  return { ...selection, [key]: key === SCENE_KEY ? toggleItem(codes, code) : one };
}
