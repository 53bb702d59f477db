/*
 * Lists, likes and publishes an article's comments through one shared `send`, in which liking and
 * publishing also name `comments` as what they change.
 */
import { userRequest } from '@/core/http';
import { type NewComment, toComment, toCommentBody } from './comment';
import { pageOf } from './paging';

interface CommentListQuery {
  articleId: string;
  /** Whose likes the answer tells. */
  userId?: string;
  pageNum: number;
  pageSize: number;
}

export async function fetchArticleCommentList(data: CommentListQuery) {
  return pageOf(toComment)(await send('list', data));
}

/** Likes the comment or reply, or takes the like back. */
export async function likeComment(commentId: string): Promise<void> {
  await send('like', { commentId }, 'comments');
}

export async function publishComment({
  articleId,
  ...comment
}: NewComment & { articleId: string }): Promise<void> {
  // `toCommentBody` copies just the fields it knows, so `articleId` has to be added beside it.
  await send('publish', { articleId, ...toCommentBody(comment) }, 'comments');
}

const send = (call: string, data: object, changes?: 'comments') =>
  userRequest(`/api/v1/user/article/comment/${call}`, {
    method: 'POST',
    data,
    showLoading: false,
    changes,
  });
