/*
 * Mounts `Mention` with a real `ChatState` and drives it as the composer would, through
 * `setMentionText`. The members come from the shared store, and the rows are found by their
 * checkbox role. What counts is the text and the mentions in the chat state, and whether rows are
 * still offered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { StoreName, TUIChatEngine, TUIGroupService, TUIStore } from '@/platform/im';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { selectChinese } from '../../core/select-chinese';
import { ChatContext } from '../chat-context';
import { ChatState } from '../chat-state';
import { Mention } from './mention';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));

selectChinese();
// This user is in the member list below but must not be offered.
jest.spyOn(TUIChatEngine, 'getMyUserID').mockReturnValue('me');
const loadMembers = jest.spyOn(TUIGroupService, 'getGroupMemberList');

const member = (userID: string, nick: string) =>
  ({ userID, nick, avatar: '', role: 'member' }) as const;

let chat: ChatState;
const setText = (text: string) => act(() => chat.value.setMentionText(text));
const offered = () =>
  screen.queryAllByRole('checkbox').map((row) => row.getAttribute('aria-label'));

function openChat(mentionText = '') {
  chat = new ChatState();
  if (mentionText) chat.value.setMentionText(mentionText);
  render(
    <ChatContext value={chat}>
      <Mention />
    </ChatContext>,
    { wrapper: SafeArea },
  );
}

beforeEach(() => {
  // Loading fails unless a test says otherwise, so it brings no members beyond those set below.
  loadMembers.mockReset().mockRejectedValue(new Error('offline'));
  TUIStore.update(StoreName.GRP, 'currentGroupID', 'wheat');
  TUIStore.update(StoreName.GRP, 'isCompleted', true);
  // The last one has no nick and is therefore offered under the ID, '17'.
  TUIStore.update(StoreName.GRP, 'currentGroupMemberList', [
    member('bob', 'Bob'),
    member('me', 'Me'),
    member('carol', 'Carol'),
    member('17', ''),
  ]);
});

// In the second case Carol is picked, dropped and picked again, so she moves from the first place
// to the last.
test.each([
  ['hi @', ['Bob', 'Carol'], 'hi @Bob @Carol ', ['bob', 'carol']],
  ['@', ['Carol', '17', 'Bob', 'Carol', 'Carol'], '@17 @Bob @Carol ', ['17', 'bob', 'carol']],
  ['hi @', ['@所有人'], 'hi @所有人 ', ['all']],
])('%j with %j picked becomes %j', async (text, picks, result, ids) => {
  openChat();
  setText(text);
  expect(offered()).toEqual(['@所有人', 'Bob', 'Carol', '17']);
  for (const pick of picks) await press(pick, 'checkbox');
  await press('确定');
  expect(chat.value.mentionText).toBe(result);
  expect(chat.value.mentions.map(({ userID }) => userID)).toEqual(ids);
  expect(offered()).toEqual([]);
});

test('opens whenever "@" is asked for, each time without picks', async () => {
  // The "@" was there before mounting, so it counts as already answered.
  openChat('left @');
  expect(offered()).toEqual([]);
  setText('hi');
  expect(offered()).toEqual([]);

  setText('hi @');
  await press('Bob', 'checkbox');
  await press('关闭');
  expect(offered()).toEqual([]);
  expect(chat.value.mentionText).toBe('hi @');

  // The same text as before, yet it has to open the list again: what counts is the asking, not a
  // change of the text.
  setText('hi @');
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  // Without picks the button is disabled, so all four rows stay: everybody and three members.
  await press('确定');
  expect(offered()).toHaveLength(4);
});

test('a tap beside the rows closes nothing', () => {
  openChat();
  setText('@');
  const list = screen.getByRole('button', { name: '关闭' }).parentElement;
  if (list) fireEvent.click(list);
  expect(offered()).toHaveLength(4);
});

// While the store doesn't say that the list is complete, reaching its end asks for more members
// once; afterwards not at all.
test.each([
  [undefined, [[{ groupID: 'wheat' }]]],
  [true, []],
])('at the end of a list that is complete: %j', (isCompleted, calls) => {
  openChat();
  TUIStore.update(StoreName.GRP, 'isCompleted', isCompleted);
  setText('@');
  scrollToEnd();
  expect(loadMembers.mock.calls).toEqual(calls);
});

/**
 * Which of the ancestors scrolls is up to the list, so each one gets a height and a scroll event.
 */
function scrollToEnd() {
  let element = screen.getAllByRole('checkbox')[0].parentElement;
  for (; element; element = element.parentElement) {
    // Nothing has a size here.
    Object.defineProperty(element, 'scrollHeight', { value: 300 });
    element.scrollTop = 300;
    fireEvent.scroll(element);
  }
}
