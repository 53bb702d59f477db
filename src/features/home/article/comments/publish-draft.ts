import { getErrorText, isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { publishComment } from '@/services/api/article-comment';
import { PICTURES_ONLY } from './comment-text';
import type { ReplyTarget } from './reply-target';

export interface CommentPicture {
  /** Where the picked file lies on this device. */
  uri: string;
  /** The key of the stored picture. */
  cosKey: string;
}

/** A comment as it stands in the composer. */
export interface CommentDraft {
  articleId: string;
  text: string;
  pictures: CommentPicture[];
  replyTarget?: ReplyTarget;
}

/** Tells whether the comment got there, and if not, says why. */
export async function publishDraft(draft: CommentDraft): Promise<boolean> {
  const { articleId, text, pictures, replyTarget } = draft;
  try {
    await publishComment({
      articleId,
      content: text.trim() || PICTURES_ONLY,
      images: JSON.stringify(pictures.map(({ cosKey }) => cosKey)),
      parentId: replyTarget?.parentId,
      replyUserId: replyTarget?.replyUserId,
    });
    return true;
  } catch (error) {
    if (isRefusal(error)) toast.error('发布失败', getErrorText(error, '请稍后重试'));
    else tellFailure(error, '发布失败', '留言可能已经发布，请先下拉刷新查看，确认没有后再重新发送');
    return false;
  }
}
