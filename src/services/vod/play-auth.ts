import { ApiError } from '@/core/http';
import { fetchVodPlayAuth, type VodPlayAuth } from '@/services/api/vod';
import { isPlayableVodVid, isVidFeedItemReady, type VodFeedItem } from './feed-item';

const UNKNOWN_LIFETIME_MS = 240_000;
const SPARE_MS = 30_000;
const SHORTEST_LIFETIME_MS = 60_000;

/** The credentials that are still good, by the ids of their videos. Both roles use them. */
const cache = new Map<string, { token: string; expiresAt: number }>();
const pending = new Map<string, Promise<VodPlayAuth>>();

/** Gives the entry with what it takes to play it. */
export async function ensureVodFeedItemPlayAuth<Item extends VodFeedItem>(
  item: Item,
): Promise<Item> {
  if (!isPlayableVodVid(item.vid)) throw new ApiError(0, '该视频无效或尚未上传完成');
  if (isVidFeedItemReady(item)) return item;
  const playAuthToken =
    readCachedToken(item.vid) ?? (await fetchPlayAuthOnce(item.vid)).playAuthToken;
  return { ...item, playAuthToken };
}

/** For a video that doesn't play with it. */
export function forgetPlayAuth(vid: string): void {
  cache.delete(vid);
}

/** Whoever asks for the same video meanwhile gets the same answer. */
function fetchPlayAuthOnce(vid: string): Promise<VodPlayAuth> {
  const running = pending.get(vid);
  if (running) return running;
  const request = fetchVodPlayAuth(vid)
    .then((auth) => {
      cache.set(auth.vid, {
        token: auth.playAuthToken,
        expiresAt: Date.now() + resolveCacheTtlMs(auth.expireSeconds),
      });
      return auth;
    })
    .finally(() => pending.delete(vid));
  pending.set(vid, request);
  return request;
}

function readCachedToken(vid: string): string | undefined {
  forgetExpired();
  return cache.get(vid)?.token;
}

/** Whoever swipes on and on comes back to few of the videos. */
function forgetExpired() {
  for (const [vid, { expiresAt }] of cache) {
    if (Date.now() >= expiresAt) cache.delete(vid);
  }
}

export function resolveCacheTtlMs(expireSeconds = 0): number {
  if (expireSeconds <= 0) return UNKNOWN_LIFETIME_MS;
  return Math.max(expireSeconds * 1000 - SPARE_MS, SHORTEST_LIFETIME_MS);
}
