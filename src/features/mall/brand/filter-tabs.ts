/*
 * Turns the filter config and the current selection into at most three tabs: sort, scene, and one
 * that gathers all remaining parameters.
 */
import {
  listFilters,
  type SceneFilter,
  type SceneFilterSelection,
} from '@/features/mall/machines/filters';
import { getOptionCode, type SceneFilterConfig } from '@/services/api/scene-product';

export interface FilterTab {
  key: string;
  title: string;
  label: string;
  isChosen: boolean;
  filters: SceneFilter[];
}

/** Only tabs with something to choose. */
export function listFilterTabs(
  config: SceneFilterConfig,
  selection: SceneFilterSelection,
): FilterTab[] {
  // Relies on the order of listFilters: the first two get tabs of their own.
  const [sort, scene, ...parameters] = listFilters(config);
  // Counts parameters, not codes: tankVolume and energyMode chosen give 筛选 2.
  const chosenCount = parameters.filter(({ key }) => selection[key]).length;
  const tabs = [
    toTab(sort, selection),
    toTab(scene, selection),
    {
      key: 'filterField',
      title: chosenCount > 0 ? `筛选 ${chosenCount}` : '筛选',
      label: '机型参数筛选',
      isChosen: chosenCount > 0,
      filters: parameters,
    },
  ];
  return tabs.filter(({ filters }) => filters.some(({ options }) => options.length > 0));
}

function toTab(filter: SceneFilter, selection: SceneFilterSelection): FilterTab {
  const { key, name, options } = filter;
  const codes = selection[key];
  // A code that matches no option leaves this undefined; the title is then the filter's name,
  // though isChosen stays true.
  const chosen = options.find((option) => codes?.includes(getOptionCode(option)));
  const title = chosen?.name || name;
  return { key, title, label: `${title}筛选`, isChosen: codes !== undefined, filters: [filter] };
}
