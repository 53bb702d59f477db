/*
 * Draws single rows and compares their whole text, then the label that a screen reader gets.
 * Names, messages and badges come from a fake conversation with a few changes, and the texts are
 * expected in Chinese, which is why the language is chosen first.
 */
import { render } from '@testing-library/react';
import type { ConversationRecord } from '@/platform/im';
import { fakeConversation } from '@/test/fake-conversation';
import { selectChinese } from '../core/select-chinese';
import { ConversationPreview } from './conversation-preview';

selectChinese();

const GROUP: Partial<ConversationRecord> = {
  type: 'GROUP',
  userProfile: undefined,
  groupProfile: { groupID: 'work', name: '春耕群', avatar: '' },
};
const MENTIONED: Partial<ConversationRecord> = { ...GROUP, groupAtInfoList: [{ atType: 'me' }] };

/**
 * The cast lets an unknown message type through. Months count from 0, so this is 6 May in local
 * time, and the division turns milliseconds into the seconds that the row expects.
 */
const said = (text: string, type = 'text'): Partial<ConversationRecord> => ({
  lastMessage: {
    type: type as 'text',
    from: 'lin',
    nick: '林师傅',
    isRevoked: false,
    payload: { text },
    lastTime: new Date(2020, 4, 6).getTime() / 1000,
    lastSequence: 1,
  },
});

function drawRow(changes: Partial<ConversationRecord>) {
  const conversation = fakeConversation('陈默', changes);
  const nothing = () => {};
  const { getByRole } = render(
    <ConversationPreview
      conversation={conversation}
      height={68}
      isActive={false}
      onPressAction={nothing}
      onPressConversation={nothing}
      onTouchRight={nothing}
      today=""
    />,
  );
  return getByRole('button');
}

test.each<[string, Partial<ConversationRecord>, string]>([
  ['nothing unread and no message', {}, '陈默'],
  ['5 unread', { unreadCount: 5 }, '陈默5'],
  ['99 unread', { unreadCount: 99 }, '陈默99'],
  ['100 unread', { unreadCount: 100 }, '陈默99+'],
  ['a mark', { markList: ['unread'] }, '陈默1'],
  ['a mark on 3 unread', { markList: ['unread'], unreadCount: 3 }, '陈默3'],
  ['muted', { isMuted: true, unreadCount: 7, markList: ['unread'] }, '陈默'],
  ['a message', said('林:@李 好'), '陈默林:@李 好2020年5月6日'],
  ['an unknown type', said('', 'constructor'), '陈默2020年5月6日'],
  ['a group', { ...GROUP, ...said('好') }, '春耕群林师傅:好2020年5月6日'],
  ['a mention', { ...MENTIONED, ...said('@李 好') }, '春耕群[有人@我] @李 好2020年5月6日'],
  ['of others', { ...GROUP, ...said('@李 好') }, '春耕群@李 好2020年5月6日'],
  ['of two', { ...GROUP, ...said('@李:@王 好\n见:@张') }, '春耕群@王 好\n见:@张2020年5月6日'],
])('shows %s', (_name, changes, text) => expect(drawRow(changes).textContent).toBe(text));

test('reads as one sentence', () => {
  const row = drawRow({ ...MENTIONED, ...said('@李 好'), unreadCount: 100 });
  expect(row.getAttribute('aria-label')).toBe('春耕群，[有人@我] @李 好，2020年5月6日，99+条未读');
});
