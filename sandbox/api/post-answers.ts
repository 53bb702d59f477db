/*
 * Turns stored posts into the answers that one reader gets. findPost decides whether the reader
 * may see a post at all, and the row functions add what depends on the viewer: likes, favorites
 * and the time of the last visit. Pages are cut before rows are made, so just the shown posts are
 * converted.
 */
import { type Fields, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { withReplies } from '../world/comments/comments';
import { dateTimeText } from '../world/date-time-text';
import { findById } from '../world/ids';
import type { Likes } from '../world/likes';
import type { Account } from '../world/people';
import type { Post } from '../world/posts/posts';
import type { World } from '../world/world';

/** A draft is there for its author alone. */
export function findPost({ posts }: World, postId: unknown, reader: Account): Post {
  const post = findById(posts, postId);
  // A missing post and another author's draft are refused in the same words, so the answer does
  // not give away that a draft exists.
  if (!post || !(post.publishedAt || post.author === reader))
    throw new Refusal('动态不存在或已删除');
  return post;
}

export function toPostRow(post: Post, viewer: Account) {
  // The fields named here are live objects or need another form. Whatever is left in texts goes
  // out as it is, so a field added to Post reaches the app unless it is taken out here.
  const { id, author, likes, favorites, comments, readers, updatedAt, publishedAt, ...texts } =
    post;
  const viewedAt = readers.get(viewer.id);
  return {
    ...texts,
    postId: id,
    author: { userId: author.id, nickname: author.nickname, avatarUrl: author.avatarUrl },
    ...likes.seenBy(viewer.id),
    ...favoritesSeenBy(favorites, viewer),
    commentCount: withReplies(comments).length,
    updatedAt: dateTimeText(updatedAt),
    publishedAt: publishedAt && dateTimeText(publishedAt),
    viewedAt: viewedAt && dateTimeText(viewedAt),
  };
}

export function toPostPage(posts: Post[], viewer: Account, query: Fields) {
  const { list, total } = cutPage(posts, query);
  return { list: list.map((post) => toPostRow(post, viewer)), total };
}

/**
 * Favorites are kept in the same structure as likes, so its answer just gets other names.
 */
export function favoritesSeenBy(favorites: Likes, { id }: Account) {
  const { likeCount, isLiked } = favorites.seenBy(id);
  return { favoriteCount: likeCount, isFavorited: isLiked };
}
