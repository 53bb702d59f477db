interface Waiter {
  resolve: (value: unknown) => void;
  reject: (reason: unknown) => void;
}

export interface RouteResult<Value> {
  /** Travels to the answering screen as the route parameter `resultId`. */
  id: string;
  completion: Promise<Value>;
}

const waiters = new Map<string, Waiter>();

/** Waits for a value that another screen picks; a rejection means that nothing was picked. */
export function createRouteResult<Value>(): RouteResult<Value> {
  const id = `${Date.now()}_${Math.random().toString(16).slice(2)}`;
  const completion = new Promise<Value>((resolve, reject) => {
    waiters.set(id, { resolve: resolve as Waiter['resolve'], reject });
  });
  return { id, completion };
}

export function resolveRouteResult(id: string, value: unknown): void {
  settle(id)?.resolve(value);
}

export function rejectRouteResult(id: string, reason?: unknown): void {
  settle(id)?.reject(reason);
}

function settle(id: string): Waiter | undefined {
  const waiter = waiters.get(id);
  waiters.delete(id);
  return waiter;
}
