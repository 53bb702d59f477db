/*
 * Sets the texts, picture limit and time format for article comments.
 */
import type { CommentKind } from '@/ui/comments/comment-kind';
import { formatTime } from './format-time';

export const ARTICLE_COMMENTS: CommentKind = {
  name: '留言',
  lostText: '文章加载失败，请返回重试',
  maxPictures: 9,
  foldTitle: '收起回复',
  formatTime,
};
