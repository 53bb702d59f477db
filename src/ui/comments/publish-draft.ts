import { getErrorText, isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import type { NewComment } from '@/services/api/comment';
import type { CommentKind } from './comment-kind';
import { PICTURES_ONLY } from './comment-text';
import type { ReplyTarget } from './reply-target';

export interface CommentPicture {
  /** Where the picked file lies on this device. */
  uri: string;
  /** The key of the stored picture. */
  cosKey: string;
}

/** A comment as it stands in the composer. */
interface CommentDraft {
  text: string;
  pictures: CommentPicture[];
  replyTarget?: ReplyTarget;
}

export type PublishComment = (comment: NewComment) => Promise<void>;

/** Tells whether the comment got there, and if not, says why. */
export async function publishDraft(
  { text, pictures, replyTarget }: CommentDraft,
  publish: PublishComment,
  { name }: CommentKind,
): Promise<boolean> {
  try {
    await publish({
      content: text.trim() || PICTURES_ONLY,
      images: JSON.stringify(pictures.map(({ cosKey }) => cosKey)),
      parentId: replyTarget?.parentId,
      replyUserId: replyTarget?.replyUserId,
    });
    return true;
  } catch (error) {
    const lookFirst = `${name}可能已经发布，确认列表中没有后再重新发送`;
    if (isRefusal(error)) toast.error('发布失败', getErrorText(error, '请稍后重试'));
    else tellFailure(error, '发布失败', lookFirst);
    return false;
  }
}
