import { useCallback, useInsertionEffect, useRef, useState } from 'react';
import { mapVideoListItemToFeedItem } from '@/features/publishing/feed/post-feed-items';
import type { ChangeItems } from '@/features/publishing/feed/use-change-social';
import { fetchPostDetail, fetchPublishVideoList, type PublishPost } from '@/services/api/publish';
import type { VodPostItem } from '@/services/vod/feed-item';
import { userModel } from '@/session';
import { useRecord } from '@/ui/use-record';
import { useSingleRun } from '@/ui/use-single-run';

/** The videos around a post. The list grows in both directions. */
export function useVideoWindow(postId: string) {
  const loadingPrev = useSingleRun();
  const loadingNext = useSingleRun();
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

  async function loadPrev() {
    if (!data?.hasMorePrev) return;
    const { prevList, hasMorePrev } = await askForVideos(data.items[0].id, 'prev', data.seen);
    const posts = prevList.reverse();
    change((window) => {
      const { items, seen } = readVideos(posts, window.seen);
      return {
        ...window,
        hasMorePrev,
        items: [...items, ...window.items],
        seen: [...window.seen, ...seen],
      };
    });
  }

  async function loadNext() {
    if (!data?.hasMoreNext) return;
    const last = data.items[data.items.length - 1];
    const { nextList, hasMoreNext } = await askForVideos(last.id, 'next', data.seen);
    change((window) => {
      const { items, seen } = readVideos(nextList, window.seen);
      return {
        ...window,
        hasMoreNext,
        items: [...window.items, ...items],
        seen: [...window.seen, ...seen],
      };
    });
  }

  return {
    window: data,
    watched,
    watch: setWatchedId,
    loading,
    error,
    changeItems,
    // When one of these fails, whoever comes to that end again asks again.
    loadPrev: () => loadingPrev.run(() => loadPrev().catch(() => {})),
    loadNext: () => loadingNext.run(() => loadNext().catch(() => {})),
    loadingMore: loadingNext.busy,
  };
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
  const videos = posts.filter(({ vodVid, postId = '' }) => vodVid && !known.includes(postId));
  return {
    items: videos.map(mapVideoListItemToFeedItem).filter((item) => item !== undefined),
    seen: videos.map(({ postId = '' }) => postId),
  };
}

const PAGE_SIZE = 5;
