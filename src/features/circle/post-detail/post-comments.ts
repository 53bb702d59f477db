/*
 * Sets the wording, picture limit and time format for a post's comments.
 */
import type { CommentKind } from '@/ui/comments/comment-kind';
import { formatTime } from './format-time';

export const POST_COMMENTS: CommentKind = {
  name: '评论',
  lostText: '请返回重试',
  maxPictures: 3,
  foldTitle: '收起',
  formatTime,
};
