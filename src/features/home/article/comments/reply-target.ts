/** The comment that is being answered. */
export interface ReplyTarget {
  /** The comment under which the answer will stand. */
  parentId: string;
  replyUserId: string;
  nickname: string;
}
