/*
 * Renders a comment row with the real fold state and checks two things: that replies unfold, act
 * and fold again under the right ids, and that a text without visible content is left out while
 * its pictures still open.
 */
import { render, screen } from '@testing-library/react';
import type { Comment, CommentReply } from '@/services/api/comment';
import { press, pressText } from '@/test/press';
import type { CommentKind } from './comment-kind';
import { CommentRow } from './comment-row';
import { useUnfolded } from './use-unfolded';

const REPLY: CommentReply = {
  commentId: '1',
  userId: '71',
  nickname: '老许',
  avatarUrl: '',
  content: '支持',
  images: '[]',
  createdAt: '',
  likeCount: 0,
  isLiked: false,
  replyCount: 0,
  replyNickname: '',
};
const handlers = {
  kind: { foldTitle: '收起', formatTime: (text: string) => text } as CommentKind,
  onLike: jest.fn(),
  onPicturePress: jest.fn(),
  onReply: jest.fn(),
  onReport: jest.fn(),
};

/**
 * Holds the fold state as a page would. The id '1' must match the one in REPLY, because the row
 * passes its own commentId to toggle.
 */
function Row(comment: Partial<Comment>) {
  const { isUnfolded, toggle } = useUnfolded();
  return (
    <CommentRow
      {...handlers}
      comment={{ ...REPLY, childComments: [], ...comment }}
      isUnfolded={isUnfolded('1')}
      onFold={toggle}
    />
  );
}

test('an answer to a reply stands below the same comment', async () => {
  // Five replies come with the comment although replyCount below says 8, so the button's title
  // must use the total and not the number loaded.
  const childComments = [2, 3, 4, 5, 6].map((id) => ({
    ...REPLY,
    commentId: `${id}`,
    userId: `7${id}`,
    nickname: `小孟${id}`,
  }));
  render(<Row childComments={childComments} replyCount={8} />);
  // The comment's own reply button is taken off, leaving one for each visible reply.
  const replyCount = () => screen.getAllByText('回复').length - 1;
  expect(replyCount()).toBe(2);
  await pressText('查看全部 8 条回复');
  expect(replyCount()).toBe(5);

  // Index 0 is the comment itself and 1 to 5 are its replies, so index 5 is the reply with id 6.
  // Answering it must still name '1' as parent.
  await press('回复', 'button', 5);
  await press('举报', 'button', 5);
  await press('点赞，0', 'button', 5);
  expect(handlers.onReply).toHaveBeenCalledWith({
    parentId: '1',
    replyUserId: '76',
    nickname: '小孟6',
  });
  expect(handlers.onReport).toHaveBeenCalledWith('76', '小孟6');
  expect(handlers.onLike).toHaveBeenCalledWith('6');
  await pressText('收起');
  expect(replyCount()).toBe(2);
});

test.each(['\u200B', ' [图片]\uFEFF'])(
  'the text %j is none, and its pictures open',
  async (content) => {
    const { container } = render(
      <Row content={content} images="https://a/1.png, https://a/2.png" />,
    );
    // The author's name is followed directly by the actions and the like count, with nothing of
    // the text between.
    expect(container.textContent).toBe('老许回复举报0');
    await press('查看第 2 张图片');
    const addresses = ['https://a/1.png', 'https://a/2.png'];
    expect(handlers.onPicturePress).toHaveBeenCalledWith(addresses, 1);
  },
);
