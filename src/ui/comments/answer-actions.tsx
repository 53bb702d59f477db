/*
 * Offers the two text buttons below a comment, reply and report. Neither acts itself: both hand
 * the author's id and nickname to a callback.
 */
import { StyleSheet, Text } from 'react-native';
import type { CommentReply } from '@/services/api/comment';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import type { ReplyTarget } from './reply-target';

interface TextActionProps {
  title: string;
  onPress: () => void;
}

export function TextAction({ title, onPress }: TextActionProps) {
  return (
    <PressArea onPress={onPress} style={styles.action}>
      <Text style={pageText.footnote}>{title}</Text>
    </PressArea>
  );
}

export interface AnswerActionsProps {
  comment: CommentReply;
  /** The comment below which an answer to this one stands. */
  parentId: string;
  /**
   * `parentId` says where the answer will stand and `replyUserId` whom it answers; the two differ
   * in kind and can belong to different comments.
   */
  onReply: (target: ReplyTarget) => void;
  onReport: (userId: string, nickname: string) => void;
}

export function AnswerActions({ comment, parentId, onReply, onReport }: AnswerActionsProps) {
  const { userId, nickname } = comment;
  return (
    <>
      <TextAction
        onPress={() => onReply({ parentId, replyUserId: userId, nickname })}
        title="回复"
      />
      <TextAction onPress={() => onReport(userId, nickname)} title="举报" />
    </>
  );
}

/** Above and below small texts, where a touch counts too. */
const ACTION_MARGIN = 10;

/**
 * The padding enlarges the touch area by 10 above and below, and the equal negative margin takes
 * that space back from the layout.
 */
const styles = StyleSheet.create({
  action: {
    alignSelf: 'flex-start',
    marginVertical: -ACTION_MARGIN,
    paddingVertical: ACTION_MARGIN,
  },
});
