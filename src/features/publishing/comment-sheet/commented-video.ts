/** What opens the comments of a video. */
export interface CommentedVideo {
  postId: string;
  /** As far as the opener knows. */
  commentCount: number;
  cityName?: string;
}
