import type { Account } from '../people';
import type { Post } from './posts';

const MINUTE_MS = 60_000;

/**
 * Gives an account a past: it has opened most posts of others, the last ones today and the first ones
 * days ago, and has liked and kept some of them.
 */
export function readFirstPosts(posts: readonly Post[], reader: Account) {
  const seen = posts.filter(({ author }, place) => author !== reader && place % 8 !== 5);
  const now = Date.now();
  for (const [place, { publishedAt, readers, likes, favorites }] of seen.entries()) {
    const readAt = now - (12 + 3 * place ** 2) * MINUTE_MS;
    // Nobody can have read it before it was there.
    readers.set(reader.id, new Date(Math.max(readAt, Number(publishedAt) + MINUTE_MS)));
    if (place % 3 === 1) likes.toggle(reader);
    if (place % 5 === 2) favorites.toggle(reader);
  }
}
