import type { AppRole } from '@/core/storage';

type UnauthorizedHandler = (role: AppRole) => void | Promise<void>;

let currentHandler: UnauthorizedHandler | null = null;

export function setUnauthorizedHandler(handler: UnauthorizedHandler | null): void {
  currentHandler = handler;
}

/** Completes when the handler has; its failure must not hide the one that the caller waits for. */
export async function notifyUnauthorized(role: AppRole): Promise<void> {
  try {
    await currentHandler?.(role);
  } catch (error) {
    console.warn('[Session] unauthorized handler failed:', error);
  }
}
