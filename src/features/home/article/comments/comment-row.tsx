/*
 * Stacks nickname, text and report button in a fragment, so the parent's layout arranges them.
 */
import { Text } from 'react-native';
import type { ArticleComment } from '@/services/api/article-comment';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import type { ReplyTarget } from './reply-target';

interface CommentRowProps {
  comment: ArticleComment;
  onLike: (commentId: string) => void;
  onReply: (target: ReplyTarget) => void;
  onReport: (userId: string, nickname: string) => void;
}

export function CommentRow({ comment, onReport }: CommentRowProps) {
  const { userId, nickname, content } = comment;
  // A report is about a person: the press hands over the author's user id and nickname, not the id
  // of the comment.
  return (
    <>
      <Text style={pageText.caption}>{nickname}</Text>
      <Text style={pageText.body}>{content}</Text>
      <PressArea onPress={() => onReport(userId, nickname)}>
        <Text style={pageText.footnote}>举报</Text>
      </PressArea>
    </>
  );
}
