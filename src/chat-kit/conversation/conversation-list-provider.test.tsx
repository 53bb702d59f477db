/*
 * Draws the context hook inside the provider and checks what it gives back. Lists and net states
 * go in through the store, as the chat service would report them, while the two chat calls are
 * spied on and their arguments compared. The store outlives a single test, so its list is emptied
 * before each one.
 */
import { act, renderHook } from '@testing-library/react';
import { StoreName, TUIConversationService, TUILogin, TUIStore, TYPES } from '@/platform/im';
import { fakeConversation } from '@/test/fake-conversation';
import { useConversationListContext } from './conversation-list-context';
import { ConversationListProvider } from './conversation-list-provider';

const { chat } = TUILogin.getContext();
/**
 * Both chat calls reject, so the tests that reach them also show that an offline request doesn't
 * stop the rest.
 */
const setMessageRead = jest.spyOn(chat, 'setMessageRead').mockRejectedValue(new Error('offline'));
const markConversation = jest
  .spyOn(chat, 'markConversation')
  .mockRejectedValue(new Error('offline'));

/**
 * The cast lets a test report what is no list at all, and act has React take the new state in
 * before the next expectation.
 */
const report = (list: unknown) =>
  act(() => TUIStore.update(StoreName.CONV, 'conversationList', list as never));

/**
 * Gives the result holder and not its value: current has to be read again after each report.
 */
const openList = () =>
  renderHook(useConversationListContext, { wrapper: ConversationListProvider }).result;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Without this the list of the test before would still be there, and the next one would never be
  // loading.
  report(undefined);
});
afterEach(() => jest.useRealTimers());

test('loads until the first list, and keeps the last one whatever else is reported', () => {
  const list = openList();
  expect(list.current).toMatchObject({ isLoading: true, conversationList: [] });
  report('not a list');
  expect(list.current.isLoading).toBe(true);

  const conversations = [fakeConversation('a')];
  report(conversations);
  expect(list.current).toMatchObject({ isLoading: false, conversationList: conversations });
  report(undefined);
  expect(list.current).toMatchObject({ isLoading: false, conversationList: conversations });
});

test('is done at once with an empty list that is there already', () => {
  report([]);
  expect(openList().current.isLoading).toBe(false);
});

// The limit is 8000 ms: at 7999 it still loads, and one more ends it with an empty list. The watch
// goes on after that, so the late list is taken.
test('gives up loading after eight seconds, and still takes a late list', () => {
  const list = openList();
  act(() => void jest.advanceTimersByTime(7999));
  expect(list.current.isLoading).toBe(true);
  act(() => void jest.advanceTimersByTime(1));
  expect(list.current).toMatchObject({ isLoading: false, conversationList: [] });
  report([fakeConversation('a')]);
  expect(list.current.conversationList).toHaveLength(1);
});

test('tells a lost connection', () => {
  const list = openList();
  const reportNet = (state: 'disconnected' | 'connecting') =>
    act(() => TUIStore.update(StoreName.USER, 'netStateChange', state));
  expect(list.current.isLoadError).toBe(false);
  reportNet(TYPES.NET_STATE_DISCONNECTED);
  expect(list.current.isLoadError).toBe(true);
  reportNet(TYPES.NET_STATE_CONNECTING);
  expect(list.current.isLoadError).toBe(false);
});

// The provider remembers the id alone, so the pinned model with the same id is found in the new
// list, and an empty list leaves nothing to find.
test('gives whoever was touched last as it is now, until it is gone', () => {
  report([fakeConversation('a')]);
  const list = openList();
  act(() => list.current.setCurrentActivator(fakeConversation('a')));
  const pinned = fakeConversation('a', { isPinned: true });
  report([pinned]);
  expect(list.current.currentActivator).toBe(pinned);
  report([]);
  expect(list.current.currentActivator).toBeUndefined();
});

/**
 * What the service is asked when the mark is taken off; setting it differs in enableMark only.
 */
const unmark = {
  conversationIDList: ['C2Ca'],
  markType: TYPES.CONV_MARK_TYPE_UNREAD,
  enableMark: false,
};
const marked = [TYPES.CONV_MARK_TYPE_UNREAD];

// Each case gives the changes to the conversation, then the arguments expected for reading and for
// unmarking. flat() takes off the layer of the single calls, so an empty array means that no call
// was made.
test.each([
  ['a read one', {}, [], []],
  ['unread messages', { unreadCount: 3 }, [{ conversationID: 'C2Ca' }], []],
  ['a mark alone', { markList: marked }, [], [unmark]],
  ['both', { unreadCount: 3, markList: marked }, [{ conversationID: 'C2Ca' }], [unmark]],
])('opens a conversation and clears what was unread: %s', (_name, changes, reads, marks) => {
  const switched = jest.spyOn(TUIConversationService, 'switchConversation').mockResolvedValue();
  openList().current.setCurrentConversation(fakeConversation('a', changes));
  expect(setMessageRead.mock.calls.flat()).toEqual(reads);
  expect(markConversation.mock.calls.flat()).toEqual(marks);
  expect(switched.mock.calls).toEqual([['C2Ca']]);
});

test('marks a conversation as unread', () => {
  openList().current.markConversationUnread(fakeConversation('a'));
  expect(markConversation.mock.calls).toEqual([[{ ...unmark, enableMark: true }]]);
});

test('is known inside its list only', () => {
  // React logs an error that is thrown while drawing, which would clutter the output of a passing
  // test.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(useConversationListContext)).toThrow(
    'useConversationList must be used within a useConversationList',
  );
});
