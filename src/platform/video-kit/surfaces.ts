import { useSyncExternalStore } from 'react';
import type { Engine } from '@/platform/video-engine';

/** What shows on each surface, by the surface's id. */
const shown = new Map<string, Engine>();
const followers = new Set<() => void>();

/** Without an engine the surface is left empty. */
export function showOnSurface(viewId: string, engine?: Engine): void {
  if (engine) shown.set(viewId, engine);
  else shown.delete(viewId);
  for (const tell of followers) tell();
}

export function useShownEngine(viewId: string): Engine | undefined {
  return useSyncExternalStore(follow, () => shown.get(viewId));
}

function follow(tell: () => void) {
  followers.add(tell);
  return () => followers.delete(tell);
}
