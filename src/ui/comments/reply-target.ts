/** Whom a reply answers, and below which comment it stands. */
export interface ReplyTarget {
  parentId: string;
  replyUserId: string;
  nickname: string;
}
