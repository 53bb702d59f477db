import { toast } from '@/core/toast';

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

/**
 * Opens what leads to a run for the order or bill. Not while one is under way, also by a page that was
 * left: it would be answered after that run has ended, about what doesn't hold any more.
 */
export function openUnlessRunning(id: string, open: () => void): void {
  if (running.has(id)) toast.info('正在处理，请稍候');
  else open();
}
