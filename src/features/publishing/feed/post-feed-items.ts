/*
 * Turns posts from the API into entries of the video feed, and builds whole pages of them. A page
 * is fetched, mapped, completed by looking up the videos its posts don't name, rid of what can't
 * be played, and then given credentials. Lookups and credentials run side by side and keep the
 * order of the list. A failure there costs no more than its own entry or token, while a failed
 * list request rejects the whole call.
 */
import { MediaType } from '@/services/api/media-type';
import { type PageResult, toPageResult } from '@/services/api/paging';
import { fetchPostDetail, fetchPostList, type PublishPost } from '@/services/api/publish';
import {
  createVidFeedItem,
  isPlayableVodVid,
  type VodFeedSocial,
  type VodPostItem,
} from '@/services/vod/feed-item';
import { ensureVodFeedItemPlayAuth } from '@/services/vod/play-auth';
import { resolveImageUrl } from '@/ui/image-url';

/** Gives nothing for a post without a video that can be played. */
export function mapVideoListItemToFeedItem(post: PublishPost): VodPostItem | undefined {
  const vid = post.vodVid?.trim();
  return vid && isPlayableVodVid(vid) ? toEntry(post, vid) : undefined;
}

/** A post that doesn't tell its video becomes an entry whose video is still to be found. */
export function mapPublishPostToVodFeedItem(post: PublishPost): VodPostItem | undefined {
  // A blank id counts as not told and leads to a lookup. One that is there but can't be played
  // gives nothing.
  if (post.vodVid?.trim()) return mapVideoListItemToFeedItem(post);
  const { postId = '' } = post;
  // The post's id only fills the place of `vid` until `resolveVid` puts the real one there.
  return { ...toEntry(post, postId), needsVidResolve: postId };
}

function toEntry(post: PublishPost, vid: string): VodPostItem {
  const { postId: id = '', title } = post;
  return { ...createVidFeedItem({ id, vid, title: title || '无标题' }), social: toSocial(post) };
}

function toSocial(post: PublishPost): VodFeedSocial {
  // The order matters: defaults first, then what is known, and the post's id last.
  return {
    likeCount: 0,
    commentCount: 0,
    favoriteCount: 0,
    viewCount: 0,
    isLiked: false,
    isFavorited: false,
    authorName: '用户',
    ...knownSocial(post),
    postId: post.postId ?? '',
  };
}

/** What the post does tell. */
function knownSocial({ author, cityName, ...post }: PublishPost): Partial<VodFeedSocial> {
  const { likeCount, commentCount, favoriteCount, viewCount, isLiked, isFavorited } = post;
  // Empty texts turn into undefined and drop out below, but a count of 0 or a false flag stays and
  // can replace an older value.
  const known = {
    authorUserId: author?.userId || undefined,
    authorName: author?.nickname || undefined,
    authorAvatar: author?.avatarUrl ? resolveImageUrl(author.avatarUrl) : undefined,
    cityName: cityName || undefined,
    likeCount,
    commentCount,
    favoriteCount,
    viewCount,
    isLiked,
    isFavorited,
  };
  // The keys have to be gone, not just undefined, or spreading them would wipe out the defaults
  // and the list's values.
  return Object.fromEntries(Object.entries(known).filter(([, value]) => value !== undefined));
}

interface FeedPageQuery {
  listType: 'recommend' | 'nearby';
  cityCode?: string;
  userId?: string;
  page: number;
  pageSize: number;
}

/** One page of video posts, with what it takes to play them as far as that can be had. */
export async function fetchPublishVideoFeedPage({
  page,
  pageSize,
  ...query
}: FeedPageQuery): Promise<PageResult<VodPostItem>> {
  const answer = await fetchPostList({
    ...query,
    mediaType: MediaType.video,
    pageNum: page,
    pageSize,
  });
  const entries = answer.list
    .map(mapPublishPostToVodFeedItem)
    .filter((entry) => entry !== undefined);
  const found = await Promise.all(entries.map((entry) => resolveVid(entry, query.userId)));
  const playable = found.filter((entry) => entry !== undefined);
  // Without a credential an entry keeps its place, and can still get one later.
  const list = await Promise.all(
    playable.map((entry) => ensureVodFeedItemPlayAuth(entry).catch(() => entry)),
  );
  // Reckoned from the server's answer, not from what is left, so a page can come out empty and
  // still have more after it.
  return { list, hasMore: toPageResult(answer, page, pageSize).hasMore };
}

async function resolveVid(entry: VodPostItem, userId?: string): Promise<VodPostItem | undefined> {
  const { needsVidResolve: postId, ...known } = entry;
  // Compared with undefined, since a post without an id carries an empty string here and its `vid`
  // is no video either.
  if (postId === undefined) return entry;
  const detail = await fetchPostDetail({ postId, userId }).catch(() => undefined);
  const vid = detail?.vodVid?.trim();
  if (!detail || !vid || !isPlayableVodVid(vid)) return undefined;
  // The detail is newer and wins, but only where it tells something.
  const social = { ...known.social, ...knownSocial(detail) };
  return { ...known, vid, cacheKey: vid, title: detail.title || known.title, social };
}
