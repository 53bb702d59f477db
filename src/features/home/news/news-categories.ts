/**
 * The news categories in tab order; `as const` keeps the keys literal, so `NewsCategory` follows
 * this list.
 */
export const NEWS_CATEGORIES = [
  { key: 'all', label: '全部' },
  { key: 'industry', label: '行业' },
  { key: 'policy', label: '政策' },
  { key: 'event', label: '赛事' },
  { key: 'project', label: '项目' },
] as const;

export type NewsCategory = (typeof NEWS_CATEGORIES)[number]['key'];
