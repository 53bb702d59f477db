/** How the comments of articles and those of posts differ. */
export interface CommentKind {
  /** What one is called. */
  name: '留言' | '评论';
  /** Advice when what they are about can't be loaded. */
  lostText: string;
  maxPictures: number;
  /** Folds the replies of a comment again. */
  foldTitle: string;
  formatTime: (createdAt: string) => string;
}
