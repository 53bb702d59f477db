import type { SceneFilterSelection } from '@/features/mall/machines/filter-selection';
import {
  type FilterOption,
  getOptionCode,
  type SceneFilterConfig,
} from '@/services/api/scene-product';

/** What can be chosen for one filter. */
export interface FilterGroup {
  key: string;
  name: string;
  options: FilterOption[];
}

export interface FilterTab {
  key: string;
  title: string;
  label: string;
  isChosen: boolean;
  groups: FilterGroup[];
}

/** Only tabs with something to choose. */
export function listFilterTabs(
  { sortOptions, scenarios, filterFields }: SceneFilterConfig,
  selection: SceneFilterSelection,
): FilterTab[] {
  const fields = filterFields.filter(({ options }) => options.length > 0);
  const chosenCount = fields.filter(({ key }) => selection[key]).length;
  const tabs = [
    toTab({ key: 'sort', name: '排序', options: sortOptions }, selection),
    toTab({ key: 'scene', name: '应用场景', options: scenarios }, selection),
    {
      key: 'filterField',
      title: chosenCount > 0 ? `筛选 ${chosenCount}` : '筛选',
      label: '机型参数筛选',
      isChosen: chosenCount > 0,
      groups: fields,
    },
  ];
  return tabs.filter(({ groups }) => groups.some(({ options }) => options.length > 0));
}

function toTab(group: FilterGroup, selection: SceneFilterSelection): FilterTab {
  const { key, name, options } = group;
  const codes = selection[key];
  const chosen = options.find((option) => codes?.includes(getOptionCode(option)));
  const title = chosen?.name || name;
  return { key, title, label: `${title}筛选`, isChosen: codes !== undefined, groups: [group] };
}
