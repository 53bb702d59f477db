import { useState } from 'react';
import type { VodPostItem } from '@/services/vod/feed-item';

/**
 * Which video is watched. It stays the same one while others come in front of it; when it is gone, the
 * one that takes its place follows.
 */
export function useWatchedVideo(items: VodPostItem[], initialIndex: number) {
  const [watched, setWatched] = useState({ id: '', index: initialIndex });
  const found = items.findIndex(({ id }) => id === watched.id);
  const current = found < 0 ? Math.min(watched.index, items.length - 1) : found;
  const item = items[current];
  const watch = (index: number) => setWatched({ id: items[index].id, index });
  if (item && found < 0) watch(current);
  return { current, item, watch };
}
