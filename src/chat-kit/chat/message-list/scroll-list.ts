import type { MessageModel } from '@/platform/im';
import type { LongListRef } from '@/platform/long-list';
import type { MessageListHandle } from '../chat-state-fields';

type Place = Parameters<MessageListHandle['scrollToIndex']>[0];

export async function scrollToEnd(list: LongListRef | null) {
  if (!list) return;
  const { distanceFromEnd, contentLength, scrollLength } = list.getState();
  if (distanceFromEnd > FAR * scrollLength) {
    await list.scrollToOffset({ animated: false, offset: contentLength - FAR * scrollLength });
  }
  // In Firefox a smooth scroll to where the list stands ends far above, as rows get measured meanwhile.
  await list.scrollToEnd({ animated: distanceFromEnd > 1 });
}

/** Stays where it is when there is no such entry. */
export async function scrollToEntry(list: LongListRef | null, { index, ...place }: Place) {
  if (!list) return;
  const { data, positionAtIndex, scroll, scrollLength } = list.getState();
  if (!data[index]) return;
  const way = positionAtIndex(index) - scroll;
  if (Math.abs(way) > FAR * scrollLength) {
    await list.scrollToIndex({ animated: false, index, viewOffset: Math.sign(way) * scrollLength });
  }
  await list.scrollToIndex({ index, ...place });
}

/** Whether this message, the newest so far, is in sight or nearly. What comes after it doesn't matter. */
export function isAtEnd(list: LongListRef | null, newest: MessageModel | undefined) {
  if (!list || !newest) return false;
  const { isFollowingEnd, positionByKey, scroll, scrollLength, sizes } = list.getState();
  const top = positionByKey(newest.ID) ?? Number.POSITIVE_INFINITY;
  const bottom = top + (sizes.get(newest.ID) ?? 0);
  return isFollowingEnd || bottom < scroll + (1 + NEAR) * scrollLength;
}

/** In heights of the view. */
const NEAR = 1 / 10;

/** In heights of the view. Whoever goes further jumps, and only sees the last part of the way. */
const FAR = 2;
