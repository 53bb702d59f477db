import { useEffect } from 'react';
import { loadAhead } from '@/platform/image';
import { EMOJI_GROUP_LIST, getEmojiUrl } from './emoji-groups';

/** Loads the panel's pictures once, so that they don't drop in one by one when it first opens. */
export function useReadyEmoji() {
  useEffect(() => {
    if (areReady) return;
    const timer = setTimeout(async () => {
      areReady = await loadAhead(PICTURES);
    }, AFTER_MESSAGES_MS);
    return () => clearTimeout(timer);
  }, []);
}

let areReady = false;
const PICTURES = EMOJI_GROUP_LIST.flatMap((group) =>
  group.list.map((name) => getEmojiUrl(group, name)),
);
/** The pictures of the messages come first. */
const AFTER_MESSAGES_MS = 1000;
