import { useCallback, useInsertionEffect, useRef, useState } from 'react';
import { isRefusal } from '@/core/http';
import { mapVideoListItemToFeedItem } from '@/features/publishing/feed/post-feed-items';
import type { ChangeItems } from '@/features/publishing/feed/use-change-social';
import { useRecord } from '@/hooks/use-record';
import {
  fetchPostDetail,
  fetchPublishVideoList,
  type PostVideoWindow,
  type PublishPost,
} from '@/services/api/publish';
import type { VodPostItem } from '@/services/vod/feed-item';
import { userModel } from '@/session';

/** The videos around a post. The list grows in both directions. */
export function useVideoWindow(postId: string) {
  const [watchedId, setWatchedId] = useState<string>();
  const shown = useRef<ShownVideos>({});
  const { data, loading, error, change } = useRecord(
    (silent) => (silent && updateWatched(shown.current)) || fetchWindow(postId),
    [postId],
    { about: 'posts' },
  );
  const watched = data?.items.find(({ id }) => id === watchedId);
  useInsertionEffect(() => {
    shown.current = { window: data, watched };
  });

  const changeItems: ChangeItems = useCallback(
    (changeList, call) =>
      change((window) => ({ ...window, items: changeList(window.items) }), call),
    [change],
  );

  /** Tells whether there was an answer. */
  async function loadMore(direction: 'prev' | 'next') {
    if (!data) return false;
    const isNext = direction === 'next';
    const fromEnd = isNext ? [...data.items].reverse() : data.items;
    try {
      const answer = await askBeside(fromEnd, direction, data.seen);
      change((window) => (isNext ? withNext(window, answer) : withPrev(window, answer)));
      return true;
    } catch {
      return false;
    }
  }

  return {
    window: data,
    watched,
    watch: setWatchedId,
    loading,
    error,
    changeItems,
    loadPrev: () => loadMore('prev'),
    loadNext: () => loadMore('next'),
  };
}

/**
 * Asks for those beyond the first of the items. It may have been deleted meanwhile, and others with it:
 * then the server only knows the way from one that is further off.
 */
async function askBeside(items: VodPostItem[], direction: 'next' | 'prev', seen: string[]) {
  const furthest = items.length - 1;
  for (let place = 0; ; place = Math.min(2 * place + 1, furthest)) {
    try {
      return await askForVideos(items[place].id, direction, seen);
    } catch (error) {
      if (place === furthest || !isRefusal(error)) throw error;
    }
  }
}

async function fetchWindow(postId: string) {
  const { prevList, current, nextList, ...more } = await askForVideos(postId, 'both', []);
  const before = readVideos(prevList.reverse());
  const after = readVideos(current ? [current, ...nextList] : nextList);
  return {
    ...more,
    items: [...before.items, ...after.items],
    /** All that the server has given so far: it is to give none twice. */
    seen: [...before.seen, ...after.seen],
    /** Where the list opens. */
    start: before.items.length,
  };
}

type VideoWindow = Awaited<ReturnType<typeof fetchWindow>>;

function withPrev(window: VideoWindow, { prevList, hasMorePrev }: PostVideoWindow): VideoWindow {
  const { items, seen } = readVideos([...prevList].reverse(), window.seen);
  return {
    ...window,
    hasMorePrev,
    items: [...items, ...window.items],
    seen: [...window.seen, ...seen],
  };
}

function withNext(window: VideoWindow, { nextList, hasMoreNext }: PostVideoWindow): VideoWindow {
  const { items, seen } = readVideos(nextList, window.seen);
  return {
    ...window,
    hasMoreNext,
    items: [...window.items, ...items],
    seen: [...window.seen, ...seen],
  };
}

interface ShownVideos {
  window?: VideoWindow;
  watched?: VodPostItem;
}

/** Other videos would take the person away, so only the watched one learns what has changed. */
function updateWatched({ window, watched }: ShownVideos): Promise<VideoWindow> | undefined {
  return (
    window &&
    watched &&
    fetchSocial(watched).then((social) => ({
      ...window,
      items: window.items.map((item) => (item === watched ? { ...item, social } : item)),
    }))
  );
}

async function fetchSocial({ id: postId, social }: VodPostItem) {
  const post = await fetchPostDetail({ postId, userId: userModel.userId || undefined });
  return mapVideoListItemToFeedItem(post)?.social ?? social;
}

const askForVideos = (postId: string, direction: 'both' | 'next' | 'prev', seen: string[]) =>
  fetchPublishVideoList({
    postId,
    direction,
    listType: 'recommend',
    userId: userModel.userId || undefined,
    pageSize: PAGE_SIZE,
    excludePostIds: seen,
  });

/** Both ends may have been asked for at once, and have brought the same. */
function readVideos(posts: PublishPost[], known: string[] = []) {
  const added = posts.filter(({ postId = '' }) => !known.includes(postId));
  return {
    items: added.map(mapVideoListItemToFeedItem).filter((item) => item !== undefined),
    // Also those without a video: a page of them would come again and again.
    seen: added.map(({ postId = '' }) => postId),
  };
}

const PAGE_SIZE = 5;
