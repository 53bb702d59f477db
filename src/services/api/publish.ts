import { ApiError, type RequestOptions, request } from '@/core/http';
import type { Account } from '@/core/storage';
import { type NewComment, toComment, toCommentBody } from './comment';
import {
  exactRecordOf,
  listOf,
  optional,
  partial,
  recordOf,
  toBoolean,
  toNumber,
  toText,
} from './fields';
import { pageOf } from './paging';
import { readShown } from './read-shown';

/** A post of the community. */
const toPublishPost = recordOf(
  partial({
    postId: toText,
    title: toText,
    content: toText,
    /** In fen. */
    price: toNumber,
    priceUnit: toText,
    cityName: toText,
    /** One of `MediaType`. */
    mediaType: toNumber,
    /** Key or address, as are the other pictures. */
    coverUrl: toText,
    images: listOf(recordOf({ url: toText, width: toNumber, height: toNumber })),
    /** The video's id at the video service, and its first picture. */
    vodVid: toText,
    vodCoverUrl: toText,
    author: recordOf({ userId: toText, nickname: toText, avatarUrl: toText }),
    viewCount: toNumber,
    likeCount: toNumber,
    isLiked: toBoolean,
    favoriteCount: toNumber,
    isFavorited: toBoolean,
    commentCount: toNumber,
    publishedAt: toText,
    /** When a draft was saved last. */
    updatedAt: toText,
    /** When the person last looked at it. */
    viewedAt: toText,
  }),
);

export type PublishPost = ReturnType<typeof toPublishPost>;

const toPostList = recordOf({ list: listOf(toPublishPost) });
const toPostPage = pageOf(toPublishPost);

/** Videos around one of them. */
const toVideoWindow = recordOf({
  /** Nearest first, as are the next ones. */
  prevList: listOf(toPublishPost),
  current: optional(toPublishPost),
  nextList: listOf(toPublishPost),
  hasMorePrev: toBoolean,
  hasMoreNext: toBoolean,
});

export type PostVideoWindow = ReturnType<typeof toVideoWindow>;

interface PageQuery {
  pageNum: number;
  pageSize: number;
}

interface PostQuery {
  postId: string;
  /** Whose likes the answer tells. */
  userId?: string;
}

interface PostListQuery extends PageQuery {
  listType: 'recommend' | 'nearby';
  /** Of the district where the person is; for those nearby. */
  cityCode?: string;
  /** Videos alone. */
  mediaType?: 2;
  userId?: string;
}

interface AuthorPostsQuery extends PageQuery {
  authorUserId: string;
  publishType: 1;
}

interface VideoWindowQuery extends PostQuery {
  direction: 'both' | 'next' | 'prev';
  listType: 'recommend';
  pageSize: number;
  /** Those that show already. */
  excludePostIds?: string[];
}

export interface PostDraft {
  /** Of a draft that is saved again. */
  postId?: string;
  publishType: 1;
  title: string;
  content?: string;
  mediaType: 0 | 1 | 2;
  coverUrl?: string;
  images?: { url: string; width: number; height: number }[];
  vodVid?: string;
  vodCoverUrl?: string;
}

/** Saves a new post or a draft, and gives its id. It stays a draft until it is published. */
export async function savePost(data: PostDraft, account?: Account): Promise<{ postId: string }> {
  const answer = await send('post/save', data, 'posts', account);
  const postId = data.postId ?? toSavedPost(answer).postId;
  if (!postId) throw new ApiError(0, '保存返回数据异常', answer);
  return { postId };
}

const toSavedPost = recordOf({ postId: toText });

export async function publishPost(data: { postId: string }, account?: Account): Promise<void> {
  await send('post/publish', data, 'posts', account);
}

export async function deletePost(data: { postId: string }, account?: Account): Promise<void> {
  await send('post/delete', data, 'posts', account);
}

export async function fetchPostDetail(data: PostQuery, account?: Account): Promise<PublishPost> {
  const answer = await send('post/detail', data, [], account);
  return readShown(answer, toPublishPost, '动态加载失败');
}

export async function fetchPostList(data: PostListQuery) {
  return toPostPage(await send('post/list', data));
}

/** What somebody has published. */
export async function fetchPublishPostUserList(data: AuthorPostsQuery) {
  return toPostList(await send('post/user/list', data));
}

export async function fetchPublishVideoList(data: VideoWindowQuery): Promise<PostVideoWindow> {
  return toVideoWindow(await send('post/video/list', data));
}

/** Likes the post, or takes the like back. */
export async function likePost(postId: string) {
  return toLikes(await send('post/like', { postId }, 'posts'));
}

const toLikes = exactRecordOf(partial({ isLiked: toBoolean, likeCount: toNumber }));

/** Keeps the post among the person's own, or lets go of it. */
export async function favoritePost(postId: string) {
  return toFavorites(await send('post/favorite', { postId }, 'posts'));
}

const toFavorites = exactRecordOf(partial({ isFavorited: toBoolean, favoriteCount: toNumber }));

export async function incrementPostView(postId: string) {
  return toViews(await send('post/view', { postId }));
}

const toViews = exactRecordOf(partial({ viewCount: toNumber }));

export async function fetchDraftList(data: PageQuery, account?: Account) {
  return toPostPage(await send('post/draft/list', data, [], account));
}

export async function fetchMyPostList(data: PageQuery) {
  return toPostPage(await send('post/my/list', data));
}

export async function fetchMyFavoriteList(data: PageQuery) {
  return toPostList(await send('my/favorite/list', data));
}

export async function fetchMyLikeList(data: PageQuery) {
  return toPostList(await send('my/like/list', data));
}

export async function fetchMyViewList(data: PageQuery) {
  return toPostList(await send('my/view/list', data));
}

/** How much the person has posted, and how many posts of others they kept, liked and looked at. */
export async function fetchPublishMyStats() {
  return toPublishStats(await send('my/stats'));
}

const toPublishStats = recordOf({
  publishCount: toNumber,
  favoriteCount: toNumber,
  likeCount: toNumber,
  viewCount: toNumber,
});

export async function fetchCommentList(data: PostQuery & PageQuery) {
  return pageOf(toComment)(await send('comment/list', data));
}

/** Likes the comment or reply, or takes the like back. */
export async function likeComment(commentId: string) {
  return toCommentLike(await send('comment/like', { commentId }, 'comments'));
}

const toCommentLike = recordOf(partial({ isLiked: toBoolean }));

export async function publishComment({
  postId,
  ...comment
}: NewComment & { postId: string }): Promise<void> {
  await send('comment/publish', { postId, ...toCommentBody(comment) }, ['posts', 'comments']);
}

const send = (
  call: string,
  data?: object,
  changes?: RequestOptions['changes'],
  account?: Account,
) =>
  request(`/api/v1/publish/${call}`, {
    method: 'POST',
    data,
    showLoading: false,
    changes,
    account,
  });
