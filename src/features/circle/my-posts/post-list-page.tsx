/*
 * Joins paging, grouping by day, the heart and the opening of a post, and leaves the drawing to
 * `PostList`. The paged list owns the posts; the groups are derived from its items, so a change
 * made through `changeItems` reaches the tiles by itself. A heart press changes the list first,
 * then asks the server, and undoes the change if that fails.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { changesShown } from '@/core/changes';
import { getErrorText } from '@/core/http';
import { postRoute } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { toast } from '@/core/toast';
import { MediaType } from '@/services/api/media-type';
import type { PublishPost } from '@/services/api/publish';
import { usePaginatedList } from '@/ui/paged-list';
import { groupByDate } from './group-by-date';
import type { PostCardItem } from './post-card-item';
import { PostList } from './post-list';

interface PostListPageProps {
  title: string;
  fetchPosts: (page: { pageNum: number; pageSize: number }) => Promise<{ list: PublishPost[] }>;
  /** Decides the group of a post. */
  getDate: (post: PublishPost) => string;
  toCardItem: (post: PublishPost) => PostCardItem;
  trackView: (item: PostCardItem) => void;
  /**
   * Runs for each press that gets through, before the server has answered.
   */
  trackLike?: (item: PostCardItem) => void;
  /** What the heart does, here and on the server. */
  turnHeart: (post: PublishPost) => PublishPost;
  /**
   * Has to reject on failure, since only that turns the heart back. The resolved value is ignored.
   */
  sendHeart: (postId: string) => Promise<unknown>;
  /** Called once the first load has ended, well or not. */
  onImpression?: () => void;
}

const PAGE_SIZE = 30;

/** The person's own relation to posts of others: kept, liked or seen. */
export function PostListPage({
  title,
  fetchPosts,
  getDate,
  toCardItem,
  trackView,
  trackLike,
  turnHeart,
  sendHeart,
  onImpression,
}: PostListPageProps) {
  const list = usePaginatedList({
    pageSize: PAGE_SIZE,
    about: 'posts',
    getItemKey: ({ postId = '' }: PublishPost) => postId,
    async fetchPage(pageNum, pageSize) {
      const posts = await fetchPosts({ pageNum, pageSize });
      // The answer is typed without a total, so a full page is taken to mean that more follows: 30
      // posts lead to another request, 29 end the list. With exactly 30 in all, one further page
      // comes back empty.
      return { list: posts.list, hasMore: posts.list.length >= pageSize };
    },
  });
  const groups = useMemo(
    () => groupByDate(list.items, getDate, toCardItem),
    [list.items, getDate, toCardItem],
  );
  const openOnce = useOpenOnce();
  // Ids of posts whose heart is under way. A ref, because a second press must see the mark at
  // once, before any render, and nothing on screen depends on it.
  const turning = useRef(new Set<string>());

  // Reads the newest `onImpression` without making it a dependency; the history page passes a new
  // function on each render.
  const tellImpression = useEffectEvent(() => onImpression?.());
  const isLoaded = !list.initialLoading;
  const wasTold = useRef(false);
  useEffect(() => {
    // `wasTold` keeps this to one call, even if the list goes back to its first loading state and
    // leaves it again.
    if (!isLoaded || wasTold.current) return;
    wasTold.current = true;
    tellImpression();
  }, [isLoaded]);

  function open(item: PostCardItem) {
    trackView(item);
    // Without a `mediaType` the post counts as no video.
    openOnce(postRoute(item.id, item.mediaType === MediaType.video));
  }

  /** A second press would turn it back before the list shows what has become of the first. */
  async function pressHeart(item: PostCardItem) {
    if (turning.current.has(item.id)) return;
    turning.current.add(item.id);
    trackLike?.(item);
    // `turnHeart` has to be its own inverse, since the same call does and undoes: 3 likes become
    // 2, then 3 again. It works on the posts as they are at that moment rather than on a saved
    // copy, so posts loaded in between survive an undo.
    const turn = () =>
      list.changeItems((posts) =>
        posts.map((post) => (post.postId === item.id ? turnHeart(post) : post)),
      );
    turn();
    // The `catch` lets the `await` end normally after a failure too, so the lines below still run
    // and the heart can be pressed again.
    await sendHeart(item.id).catch((error) => {
      turn();
      toast.error(getErrorText(error, '操作失败，请稍后重试'));
    });
    await changesShown();
    turning.current.delete(item.id);
  }

  return (
    <PostList
      groups={groups}
      list={list}
      onItemPress={open}
      onLikePress={pressHeart}
      title={title}
    />
  );
}
