import { changesShown } from '@/core/changes';
import { toast } from '@/core/toast';

/** By order or bill, with the time when its run began. */
const running = new Map<string, number>();

/** Whoever presses again after so long wonders whether the first press counted. */
const WONDER_MS = 1000;

/**
 * Drops a second run for the same order or bill while the first one is under way, and until its outcome
 * shows: the server would refuse it, and the refusal hide that the first one succeeded. A dropped run
 * gives nothing.
 */
export async function runOnceFor<Result>(
  id: string,
  action: () => Promise<Result>,
): Promise<Result | undefined> {
  const start = running.get(id);
  if (start !== undefined) {
    if (Date.now() - start > WONDER_MS) tellToWait();
    return undefined;
  }
  running.set(id, Date.now());
  try {
    return await action();
  } finally {
    changesShown().then(() => running.delete(id));
  }
}

/**
 * Opens what leads to a run for the order or bill. Not while one is under way, also by a page that was
 * left: it would be answered after that run has ended, about what doesn't hold any more.
 */
export function openUnlessRunning(id: string, open: () => void): void {
  if (running.has(id)) tellToWait();
  else open();
}

const tellToWait = () => toast.info('正在处理，请稍候');
