import { useEffect, useState } from 'react';
import { changesShown } from '@/core/changes';
import { isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { useRecord } from '@/hooks/use-record';
import { useSingleRun } from '@/hooks/use-single-run';
import type { Comment } from '@/services/api/comment';
import { fetchCommentList, likeComment, publishComment } from '@/services/api/publish';
import { userModel } from '@/session';
import { changeComment } from '@/ui/comments/change-comment';
import type { ReplyTarget } from '@/ui/comments/reply-target';
import { toggleLike } from '@/ui/likes';
import type { CommentedVideo } from './commented-video';

const FIRST_PAGE = { pageNum: 1, pageSize: 20 };
const LOOK_FIRST = '评论可能已经发布，确认列表中没有后再重新发送';

/** What became of a new comment that doesn't show, as its list could not be loaded again. */
interface UnseenComment {
  outcome: '评论已发布' | '评论可能已经发布';
  /** The load that brought what shows instead. */
  load?: symbol;
}

/**
 * The first comments of a video, and the one that is being written. `onAnswered` learns which comment
 * has got a new reply.
 */
export function useSheetComments(
  { postId, commentCount }: CommentedVideo,
  onAnswered: (commentId: string) => void,
) {
  const { data, loading, error, refresh, reload, change } = useRecord(
    async () => {
      const page = await fetchCommentList({ postId, userId: userModel.userId, ...FIRST_PAGE });
      return { ...page, load: Symbol() };
    },
    [postId],
    { about: 'comments', failureText: '评论加载失败' },
  );
  const [text, setText] = useState('');
  const [replyTarget, setReplyTarget] = useState<ReplyTarget>();
  const [unseen, setUnseen] = useState<UnseenComment>();
  const isUnseen = unseen && (!data || data.load === unseen.load);
  const { busy: sending, run } = useSingleRun();
  const content = text.trim();

  useEffect(() => {
    if (error) toast.error('评论加载失败');
  }, [error]);

  /** Shows only once the server has answered. */
  async function like(commentId: string) {
    const call = likeComment(commentId);
    change((page) => page, call);
    const answer = await call.catch(() => undefined);
    if (!answer) return;
    change((page) => ({
      ...page,
      list: patchCommentLike(page.list, commentId, answer.isLiked),
    }));
  }

  /** The list loads again by itself. Until it has, nobody is to write the same once more. */
  async function lookForComment(outcome: UnseenComment['outcome']) {
    await changesShown();
    setUnseen({ outcome, load: data?.load });
  }

  async function publish() {
    if (!content) return;
    try {
      await publishComment({ postId, content, ...replyTarget });
    } catch (failure) {
      if (!isRefusal(failure)) lookForComment('评论可能已经发布');
      return tellFailure(failure, '发布失败', LOOK_FIRST);
    }
    lookForComment('评论已发布');
    // Somebody may have written on, or chosen another answer, meanwhile.
    setText((current) => (current === text ? '' : current));
    setReplyTarget((current) => (current === replyTarget ? undefined : current));
    if (replyTarget) onAnswered(replyTarget.parentId);
    toast.success('评论已发布');
  }

  return {
    comments: data?.list,
    /** What the opener knows counts until the server tells. */
    count: data?.total || commentCount,
    loading,
    error,
    /** Says what became of a new comment that the list doesn't show. */
    notice: isUnseen ? `${unseen.outcome}，但列表加载失败` : undefined,
    refresh,
    reload,
    like,
    text,
    setText,
    replyTarget,
    setReplyTarget,
    canSend: content !== '',
    sending,
    send: () => run(publish),
  };
}

/** Shows the like of a comment or reply as the server says that it is now, if it says so. */
const patchCommentLike = (comments: Comment[], id: string, isLiked?: boolean) =>
  changeComment(comments, id, (comment) =>
    toggleLike(isLiked === undefined ? comment : { ...comment, isLiked: !isLiked }),
  );
