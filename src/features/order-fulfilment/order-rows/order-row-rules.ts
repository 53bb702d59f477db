import type { OrderListItem } from '@/services/api/drone-order';

/** By keys in lower case. */
type Table<Entry> = ReadonlyMap<string, Entry>;

export interface ColoredText {
  text: string;
  color: string;
}

export interface StatusStyle {
  label: string;
  color: string;
}

/** How a role reads the rows of its order list. */
export interface OrderListFormatters {
  formatSpecPrimary: (spec: OrderListItem['customSpecsSnap']) => string;
  getOrderListStatusStyle: (status: OrderListItem['status']) => StatusStyle;
  getOrderSecondaryMeta: (order: OrderListItem) => ColoredText | null;
  pickPrimaryActionType: (actionType: OrderListItem['actionType']) => string | null;
  getOrderActionLabel: (action: string | null) => string | null;
}

/** The most urgent action of a row, in lower case. The labels stand in order of urgency. */
export function pickAction(
  labels: Table<string>,
  actionType: string | null | undefined,
): string | null {
  if (!actionType) return null;
  const keys = actionType
    .split(/[,|/]/)
    .map(toKey)
    .filter((key) => key);
  return [...labels.keys()].find((key) => keys.includes(key)) ?? keys[0] ?? actionType;
}

export function getActionLabel(
  labels: Table<string>,
  action: string | null | undefined,
): string | null {
  return labels.get(toKey(action)) ?? null;
}

/** A status that the table doesn't know shows as it came. */
export function getStatusStyle(
  styles: Table<StatusStyle>,
  status: string | null | undefined,
): StatusStyle {
  return styles.get(toKey(status)) ?? { label: status || '-', color: '#707070' };
}

const toKey = (text: string | null | undefined) => (text ?? '').trim().toLowerCase();
