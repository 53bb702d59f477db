import type { ServiceCategory } from '@/services/api/drone-order';

/** So far below the list's upper edge a section already counts as reached. */
const NEARLY_REACHED = 4;

export function normalizeCategoryName(name?: string | null): string {
  return (name ?? '').replace(/\s/g, '');
}

/**
 * The category to show first. A name wins over a position, and needs to match only in part; a position
 * past the end stands for the last one.
 */
export function resolveInitialCategory<Category extends Pick<ServiceCategory, 'categoryName'>>(
  categories: readonly Category[],
  wantedName?: string,
  wantedIndex?: string,
): Category | undefined {
  const index = Number(wantedIndex);
  const position = Number.isInteger(index) && index >= 0 ? index : 0;
  return findByName(categories, wantedName) ?? categories[position] ?? categories.at(-1);
}

function findByName<Category extends Pick<ServiceCategory, 'categoryName'>>(
  categories: readonly Category[],
  wantedName?: string,
) {
  const wanted = normalizeCategoryName(wantedName);
  if (!wanted) return undefined;
  const named = categories
    .map((category) => ({ category, name: normalizeCategoryName(category.categoryName) }))
    .filter(({ name }) => name);
  const found =
    named.find(({ name }) => name === wanted) ??
    named.find(({ name }) => name.includes(wanted) || wanted.includes(name));
  return found?.category;
}

/** The category whose section is at the list's upper edge. */
export function findCategoryAt(
  offset: number,
  names: readonly string[],
  tops: ReadonlyMap<string, number>,
): string | undefined {
  const isReached = (name: string) => (tops.get(name) ?? Infinity) <= offset + NEARLY_REACHED;
  return names.filter(isReached).at(-1) ?? names[0];
}
