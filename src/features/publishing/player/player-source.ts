/*
 * Turns a feed item into what the player needs, by direct address or by video id with a token.
 */
import { createDirectUrlSource, createVidSource } from '@/platform/video-kit';
import type { VodFeedItem } from '@/services/vod/feed-item';

export type VodPlayerSource =
  | { mode: 'url'; url: string; cacheKey: string }
  | { mode: 'vid'; vid: string; playAuthToken: string };

export const toVideoSource = (source: VodPlayerSource) =>
  source.mode === 'url' ? createDirectUrlSource(source) : createVidSource(source);

/** Gives nothing as long as the video can't be played. */
export function toPlayerSource(item: VodFeedItem): VodPlayerSource | undefined {
  const { mode, url, cacheKey, vid, playAuthToken } = item;
  // An item of mode 'url' that has no address goes on to the line below, where a token can still
  // make it playable.
  if (mode === 'url' && url) return { mode, url, cacheKey };
  return playAuthToken ? { mode: 'vid', vid, playAuthToken } : undefined;
}
