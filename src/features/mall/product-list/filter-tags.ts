/*
 * Turns a filter selection into a flat list of tags, and takes the code of one tag out of the
 * selection again.
 */
import { listFilters, type SceneFilterSelection } from '@/features/mall/machines/filters';
import { getOptionCode, type SceneFilterConfig } from '@/services/api/scene-product';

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

/**
 * Gives a new selection and leaves the old one as it is. When the last code goes, its key goes
 * too: { sort: ['price_asc'], scene: ['cleaning'] } without cleaning is { sort: ['price_asc'] }.
 */
export function removeTag(selection: SceneFilterSelection, { categoryKey, code }: FilterTag) {
  const { [categoryKey]: codes = [], ...others } = selection;
  const left = codes.filter((one) => one !== code);
  return left.length > 0 ? { ...selection, [categoryKey]: left } : others;
}
