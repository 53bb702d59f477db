/** What an order may become next. Once its work has ended and is paid, it counts as completed. */
const NEXT_STATUSES = {
  pending: ['accepted', 'timeout', 'cancelled'],
  accepted: ['progress', 'cancelled'],
  progress: ['work_completed'],
  work_completed: [],
  timeout: [],
  cancelled: [],
} as const;

export type OrderStatus = keyof typeof NEXT_STATUSES;

/** False, and nothing changes, where no way leads there from the order's status. */
export function moveOrder(order: { status: OrderStatus }, status: OrderStatus): boolean {
  const next: readonly OrderStatus[] = NEXT_STATUSES[order.status];
  if (!next.includes(status)) return false;
  order.status = status;
  return true;
}
