import { useSyncExternalStore } from 'react';
import { Listeners } from '@/platform/listeners';
import type { Engine } from '@/platform/video-engine';

/** What shows on each surface, by the surface's id. */
const shown = new Map<string, Engine>();
const followers = new Listeners();

/** Without an engine the surface is left empty. */
export function showOnSurface(viewId: string, engine?: Engine): void {
  if (engine) shown.set(viewId, engine);
  else shown.delete(viewId);
  followers.tell();
}

export function useShownEngine(viewId: string): Engine | undefined {
  return useSyncExternalStore(followers.subscribe, () => shown.get(viewId));
}
