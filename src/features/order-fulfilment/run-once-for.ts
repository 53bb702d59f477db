const running = new Set<string>();

/**
 * Drops a second run for the same order or bill while the first one is under way: the server would
 * refuse it, and the refusal hide that the first one succeeded. A dropped run gives nothing.
 */
export async function runOnceFor<Result>(
  id: string,
  action: () => Promise<Result>,
): Promise<Result | undefined> {
  if (running.has(id)) return undefined;
  running.add(id);
  try {
    return await action();
  } finally {
    running.delete(id);
  }
}

/** Whether a run for the order or bill is under way, also one of a page that was left. */
export const isRunningFor = (id: string): boolean => running.has(id);
