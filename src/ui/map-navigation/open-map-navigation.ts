import { openUrl } from '@/platform/opener';
import type { MapAppKey } from './map-apps';
import { buildFallbackWebURL, buildNavURL, type MapTarget, type TravelMode } from './map-links';

/** Tells whether the map app took the destination. */
export async function openMapNavigation(
  key: MapAppKey,
  target: MapTarget,
  mode: TravelMode = 'drive',
): Promise<boolean> {
  const url = buildNavURL(key, target, mode);
  return url !== undefined && tryToOpen(url, key);
}

/** Tells whether the web page for directions opened. */
export async function openFallbackNavigation(
  target: MapTarget,
  mode: TravelMode = 'drive',
): Promise<boolean> {
  return tryToOpen(buildFallbackWebURL(target, mode), 'web');
}

async function tryToOpen(url: string, name: string): Promise<boolean> {
  try {
    await openUrl(url);
    return true;
  } catch {
    // The phone's own message repeats the link, and so the place.
    console.warn(`[MapNav] 打开失败: ${name}`);
    return false;
  }
}
