import { readServerTime } from '@/ui/formats';

const DAY_MS = 86_400_000;
/** In the order in which they show. */
const LABELS = ['今天', '昨天', '更早'] as const;

type DateLabel = (typeof LABELS)[number];

export interface DateGroup<Item> {
  date: DateLabel;
  items: Item[];
}

/** Goes by whole spans of 24 hours. Whatever is no date, or still to come, counts as old. */
export function formatDateLabel(dateText: string): DateLabel {
  const days = Math.floor((Date.now() - readServerTime(dateText)) / DAY_MS);
  return days === 0 || days === 1 ? LABELS[days] : '更早';
}

export function groupByDate<Post, Item>(
  posts: readonly Post[],
  getDate: (post: Post) => string,
  toCardItem: (post: Post) => Item,
): DateGroup<Item>[] {
  const dated = posts.map((post) => ({
    date: formatDateLabel(getDate(post)),
    item: toCardItem(post),
  }));
  return LABELS.map((date) => ({
    date,
    items: dated.filter((one) => one.date === date).map(({ item }) => item),
  })).filter(({ items }) => items.length > 0);
}
