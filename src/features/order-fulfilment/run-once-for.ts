const running = new Set<string>();

/**
 * Drops a second run for the same order or bill while the first one is under way: the server would
 * refuse it, and the refusal hide that the first one succeeded.
 */
export async function runOnceFor(id: string, action: () => Promise<void>): Promise<void> {
  if (running.has(id)) return;
  running.add(id);
  try {
    await action();
  } finally {
    running.delete(id);
  }
}
