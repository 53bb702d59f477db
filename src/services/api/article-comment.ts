import { userRequest } from '@/core/http';
import { type Fields, listOf, recordOf, toBoolean, toNumber, toText } from './fields';
import { pageOf } from './paging';

const COMMENT = {
  commentId: toText,
  userId: toText,
  nickname: toText,
  avatarUrl: toText,
  content: toText,
  /** Stored paths or addresses: the JSON text of a list, or joined by commas. */
  images: toText,
  createdAt: toText,
  likeCount: toNumber,
  isLiked: toBoolean,
  replyCount: toNumber,
  /** Whom a reply answers. */
  replyNickname: toText,
};

const toReply = recordOf(COMMENT);
const toComment = recordOf({ ...COMMENT, childComments: listOf(toReply) });

export type ArticleReply = ReturnType<typeof toReply>;
export type ArticleComment = ReturnType<typeof toComment>;

interface CommentListQuery {
  articleId: string;
  /** Whose likes the answer tells. */
  userId?: string;
  pageNum: number;
  pageSize: number;
}

interface NewComment {
  articleId: string;
  content: string;
  /** The JSON text of a list of object keys. */
  images?: string;
  /** The comment under which a reply stands, and whom it answers. */
  parentId?: string;
  replyUserId?: string;
}

export async function fetchArticleCommentList(data: CommentListQuery) {
  return pageOf(toComment)(await send('list', data));
}

/** Likes the comment or reply, or takes the like back. */
export async function likeComment(commentId: string): Promise<void> {
  await send('like', { commentId });
}

export async function publishComment(comment: NewComment): Promise<void> {
  const { articleId, content, images = '[]', parentId, replyUserId } = comment;
  const data: Fields = { articleId, content, images };
  if (parentId && parentId !== '0') data.parentId = parentId;
  if (replyUserId) data.replyUserId = replyUserId;
  await send('publish', data);
}

const send = (call: string, data: object) =>
  userRequest(`/api/v1/user/article/comment/${call}`, { method: 'POST', data, showLoading: false });
