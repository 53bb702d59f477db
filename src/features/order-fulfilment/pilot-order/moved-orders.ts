let hasMoved = false;

/** An order has a new status, or may have: what a page below shows of it is old. */
export function noteMovedOrder(): void {
  hasMoved = true;
}

/** Whether there was one since the last call. */
export function takeMovedOrder(): boolean {
  const hadMoved = hasMoved;
  hasMoved = false;
  return hadMoved;
}
