/*
 * Runs the conversation list with its real store and rows, and checks what is redrawn, how presses
 * and swipes behave, and what the action sheet does. A test reports conversations to the store,
 * draws the list and acts on a row by press, swipe or context menu. Results are read from the
 * screen or from spies on the chat service and on the conversations' shared prototype.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type ConversationModel, StoreName, TUILogin, TUIStore } from '@/platform/im';
import { fakeConversation } from '@/test/fake-conversation';
import { heedsPresses, press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { selectChinese } from '../core/select-chinese';
import { ConversationList } from './conversation-list';
import { ConversationListContent } from './conversation-list-content';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));

selectChinese();
const { chat } = TUILogin.getContext();
const setMessageRead = jest.spyOn(chat, 'setMessageRead').mockResolvedValue(undefined);
const markConversation = jest.spyOn(chat, 'markConversation').mockResolvedValue(undefined);
/**
 * The methods sit on the prototype, so one spy catches the calls on all conversations, and
 * `mock.contexts` tells which one was meant.
 */
const operations = Object.getPrototypeOf(fakeConversation(''));

const report = (list: ConversationModel[]) =>
  act(() => TUIStore.update(StoreName.CONV, 'conversationList', list));

/**
 * Matches the beginning of the name, since a row's name goes on after the friend's.
 */
const row = (name: string) => screen.getByRole('button', { name: new RegExp(`^${name}`) });

function openList(list: ConversationModel[], onPressConversation?: () => void) {
  report(list);
  render(
    <ConversationList
      Header={() => null}
      List={ConversationListContent}
      onPressConversation={onPressConversation}
    />,
    { wrapper: SafeArea },
  );
}

/** Moves a finger to the left over the element, and gives what it moves its time to come to rest. */
async function swipeLeft(element: Element) {
  // A mouse event that is given the pointer fields the gesture needs. `buttons: 1` says that the
  // finger is down.
  const touch = (type: string, clientX: number, target: EventTarget) => {
    const event = new MouseEvent(type, { bubbles: true, clientX, buttons: 1 });
    target.dispatchEvent(Object.assign(event, { isPrimary: true, pointerId: 1 }));
  };
  await act(async () => {
    touch('pointerdown', 300, element);
    // Goes 200 to the left in steps. The moves are sent to the window, not to the row.
    for (const x of [280, 200, 100]) touch('pointermove', x, window);
    touch('pointerup', 100, window);
    await new Promise((done) => setTimeout(done, 300));
  });
}

// Forgets the calls but keeps the implementations, so the two chat spies still resolve in the next
// test.
beforeEach(() => jest.clearAllMocks());

test('draws only the row that a message changes', () => {
  const list = Array.from({ length: 10 }, (_, place) => fakeConversation(`friend ${place}`));
  openList(list);
  // Set after the first draw, so it counts only what the report causes.
  const drawn = jest.spyOn(operations, 'getShowName');
  const changed = fakeConversation('friend 7', { unreadCount: 1 });
  // The changed conversation is a new object and moves to the front. The other nine are the same
  // objects in a new order, and must not be drawn again.
  report([changed, ...list.filter(({ conversationID }) => conversationID !== 'C2Cfriend 7')]);
  expect(drawn.mock.contexts).toEqual([changed]);
  expect(screen.getAllByRole('button')[0]).toBe(row('friend 7'));
});

test('opens one of two pressed rows: first the page, then the conversation', async () => {
  const steps: string[] = [];
  setMessageRead.mockImplementation(async ({ conversationID }) => void steps.push(conversationID));
  const unread = ['a', 'b'].map((id) => fakeConversation(id, { unreadCount: 2 }));
  openList(unread, () => steps.push('page'));
  await press(/^a/);
  await press(/^b/);
  // Gives a late opening of the second row time to show up before the steps are compared.
  await act(() => new Promise((done) => setTimeout(done, 20)));
  expect(steps).toEqual(['page', 'C2Ca']);
});

// The columns are the button, the conversation's changes, the IDs set as read, and the marks set.
// Unread messages are cleared through `setMessageRead`; a mark set by hand is taken off with
// `false`.
test.each([
  ['标记未读', {}, [], [true]],
  ['标记已读', { unreadCount: 2 }, ['C2Ca'], []],
  ['标记已读', { markList: ['unread'] }, [], [false]],
])('%s: %j', async (button, changes, read, marks) => {
  openList([fakeConversation('a', changes)]);
  await swipeLeft(row('a'));
  await press(button);
  expect(setMessageRead.mock.calls.map(([{ conversationID }]) => conversationID)).toEqual(read);
  expect(markConversation.mock.calls.map(([{ enableMark }]) => enableMark)).toEqual(marks);
  await waitFor(() => expect(screen.queryByText(button)).toBeNull());
});

test('a touch on a row closes the one that is open', async () => {
  openList([fakeConversation('a'), fakeConversation('b', { unreadCount: 1 })]);
  await swipeLeft(row('a'));
  expect(screen.getByText('标记未读')).toBeTruthy();
  // The touch that opens `b` must also close `a`, whose button differs because `b` has an unread
  // message.
  await swipeLeft(row('b'));
  await waitFor(() => expect(screen.queryByText('标记未读')).toBeNull());
  expect(screen.getByText('标记已读')).toBeTruthy();
});

describe('the sheet', () => {
  const ENTRIES = /置顶|免打扰|删除|取消/;
  // Gives an empty list when the sheet is closed, so the same check serves for both states.
  const entries = () => screen.queryAllByText(ENTRIES).map(({ textContent }) => textContent);
  const conversation = fakeConversation('a');

  async function openSheet() {
    openList([conversation]);
    await swipeLeft(row('a'));
    await press('更多');
  }

  test('follows the conversation, and changes it as it is now', async () => {
    await openSheet();
    expect(entries()).toEqual(['会话置顶', '会话免打扰', '删除会话', '取消']);
    const changed = fakeConversation('a', { isPinned: true, isMuted: true });
    report([changed]);
    expect(entries()).toEqual(['取消会话置顶', '取消会话免打扰', '删除会话', '取消']);
    const pin = jest.spyOn(operations, 'pinConversation').mockResolvedValue(undefined);
    await press('取消会话置顶');
    // The operation runs on the object reported last, not on the one the sheet was opened with.
    expect(pin.mock.contexts).toEqual([changed]);
    expect(entries()).toEqual([]);
  });

  test('closes with its conversation, and stays closed when that comes back', async () => {
    await openSheet();
    report([]);
    expect(entries()).toEqual([]);
    // The same object returns, so a sheet that had merely been hidden would appear again.
    report([conversation]);
    expect(entries()).toEqual([]);
  });

  test('opens from the keyboard', async () => {
    openList([conversation]);
    // The `contextmenu` event opens the sheet without a swipe.
    fireEvent.contextMenu(row('a'));
    expect(entries()).toHaveLength(4);
    await press('取消');
    expect(entries()).toEqual([]);
  });

  test('heeds no second press of a double press', async () => {
    const remove = jest.spyOn(operations, 'deleteConversation').mockResolvedValue(undefined);
    openList([conversation]);
    fireEvent.contextMenu(row('a'));
    // A sheet that has just opened ignores presses for a moment, or the second press of a double
    // press could land on the deletion.
    expect(heedsPresses(screen.getByText('删除会话'))).toBe(false);
    await waitFor(() => expect(heedsPresses(screen.getByText('删除会话'))).toBe(true));
    await press('删除会话');
    expect(remove).toHaveBeenCalledTimes(1);
    expect(entries()).toEqual([]);
  });
});
