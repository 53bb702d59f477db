import { type Fields, listOf, optional, recordOf, toBoolean, toNumber, toText } from './fields';

const COMMENT = {
  commentId: toText,
  userId: toText,
  nickname: toText,
  avatarUrl: toText,
  content: toText,
  /** Stored paths or addresses: the JSON text of a list, or joined by commas. */
  images: toText,
  createdAt: toText,
  /** Where it was written; only posts tell. */
  location: optional(toText),
  likeCount: toNumber,
  isLiked: toBoolean,
  replyCount: toNumber,
  /** Whom a reply answers. */
  replyNickname: toText,
};

const toReply = recordOf(COMMENT);

/** What people say of an article or a post, with the replies. */
export const toComment = recordOf({ ...COMMENT, childComments: listOf(toReply) });

export type CommentReply = ReturnType<typeof toReply>;
export type Comment = ReturnType<typeof toComment>;

export interface NewComment {
  content: string;
  /** The JSON text of a list of object keys. */
  images?: string;
  /** The comment under which a reply stands, and whom it answers. */
  parentId?: string;
  replyUserId?: string;
}

/** Of a comment that is sent: it names only what it answers. */
export function toCommentBody({ content, images = '[]', parentId, replyUserId }: NewComment) {
  const body: Fields = { content, images };
  if (parentId && parentId !== '0') body.parentId = parentId;
  if (replyUserId) body.replyUserId = replyUserId;
  return body;
}
