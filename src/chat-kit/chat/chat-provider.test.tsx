/*
 * Drives ChatProvider through the chat engine's store and checks what the chat hooks read from it.
 * The tests put lists, flags or conversation ids into TUIStore and then look at the rendered
 * state. Messages are written as letters, so "mno" stands for a list of three, oldest first. The
 * store outlives a single test, which is why the setup empties it before each one.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  type MessageModel,
  StoreName,
  TUIChatService,
  TUIGroupService,
  TUIStore,
} from '@/platform/im';
import { fakeMessage } from '@/test/fake-message';
import { holdNextCall } from '@/test/hold-next-call';
import { useChatContext, useChatState } from './chat-context';
import { ChatProvider } from './chat-provider';

const wrapper = ({ children }: { children: ReactNode }) => <ChatProvider>{children}</ChatProvider>;

/** One for each letter, a second apart; those of capital letters have been deleted. */
const messages = (letters: string) =>
  [...letters].map((ID) =>
    fakeMessage({ ID, time: ID.toLowerCase().charCodeAt(0), isDeleted: ID < 'a' }),
  );

/**
 * Within act, React has rendered the change before the next line reads it. Undefined means that
 * there is no list yet, which is not the same as an empty one.
 */
const deliver = (list: MessageModel[] | undefined) =>
  act(() => TUIStore.update(StoreName.CHAT, 'messageList', list));

function openChat() {
  // `read` is a function because `result.current` is replaced as the hook renders again; a value
  // taken once would grow stale.
  const { result, unmount } = renderHook(() => useChatContext(), { wrapper });
  return { read: () => result.current, unmount };
}

beforeEach(() => {
  deliver(undefined);
  TUIStore.update(StoreName.CHAT, 'isCompleted', false);
  TUIStore.update(StoreName.CONV, 'currentConversationID', undefined);
});

// Each string is one delivery, and the booleans are `receivedNewMessage` after each. "mn" then
// "mno" is longer with the same first time (109), so true; "klmn" is longer too but starts at 107,
// so false. After an empty list, "m" still counts as a first load.
test.each([
  ['a first list, and then a new message', ['mn', 'mno'], [false, true]],
  ['an older page', ['mn', 'klmn'], [false, false]],
  ['a change of one message', ['mn', 'mn'], [false, false]],
  ['a deleted one', ['mno', 'mo'], [false, false]],
  ['a first message ever', ['', 'm', 'mn'], [false, false, true]],
  ['a list of deleted ones', ['MN'], [false]],
])('follows %s', (_, lists, expected) => {
  const { read } = openChat();
  expect(read().loadingVisible).toBe(true);
  const seen = lists.map((letters) => {
    deliver(messages(letters));
    expect(
      read()
        .messageList.map(({ ID }) => ID)
        .join(''),
    ).toBe(letters.replace(/[A-Z]/g, ''));
    expect(read().loadingVisible).toBe(false);
    return read().receivedNewMessage;
  });
  expect(seen).toEqual(expected);
});

test('shows what is there already, and begins anew with another conversation', () => {
  deliver(messages('mn'));
  const { read, unmount } = openChat();
  expect(read()).toMatchObject({ loadingVisible: false, receivedNewMessage: false });
  expect(read().messageList).toHaveLength(2);
  // Turned off first, so that its return to true below can only come from the missing list.
  act(() => read().setScrollToBottomDefault(false));
  deliver(undefined);
  expect(read()).toMatchObject({
    loadingVisible: true,
    messageList: [],
    scrollToBottomDefault: true,
  });
  unmount();
  deliver(messages('mn'));
  expect(read().messageList).toEqual([]);
});

test('a new message waits for a finger that rests on the others, but not for long', () => {
  jest.useFakeTimers();
  deliver(messages('mn'));
  const { result } = renderHook(useChatState, { wrapper });
  const count = () => result.current.value.messageList.length;
  // The fake timers have to be in place by now, since this call starts the timeout that they are
  // to move on.
  result.current.beginRest();
  deliver(messages('mno'));
  expect(count()).toBe(2);
  result.current.endRest();
  expect(count()).toBe(3);
  result.current.beginRest();
  deliver(messages('mnop'));
  // Nobody lifts the finger this time: the 700 ms run out within these 1000, and the waiting list
  // is taken.
  jest.advanceTimersByTime(1000);
  expect(count()).toBe(4);
  jest.useRealTimers();
});

test('loads one older page at a time, as long as there are any', async () => {
  const load = jest.spyOn(TUIChatService, 'getMessageList');
  const { read } = openChat();
  TUIStore.update(StoreName.CHAT, 'isCompleted', true);
  // `void` drops the promise that the call really returns, so act stays synchronous and doesn't
  // wait for the page.
  act(() => void read().loadMoreMessage());
  expect(load).not.toHaveBeenCalled();
  expect(read()).toMatchObject({ refreshing: false, scrollToBottomDefault: true });

  TUIStore.update(StoreName.CHAT, 'isCompleted', false);
  const finish = holdNextCall(load);
  act(() => void read().loadMoreMessage());
  // The first call is still held, so this one finds `refreshing` set and returns without asking
  // the engine.
  act(() => void read().loadMoreMessage());
  expect(load).toHaveBeenCalledTimes(1);
  expect(read()).toMatchObject({ refreshing: true, scrollToBottomDefault: false });
  await act(async () => finish(Promise.reject(new Error('The line is down'))));
  expect(read()).toMatchObject({ refreshing: false, scrollToBottomDefault: false });
});

test('makes the group of a group conversation the current one', () => {
  const switchGroup = jest.spyOn(TUIGroupService, 'switchGroup').mockResolvedValue();
  openChat();
  // Only the leading "GROUP" is cut off, so the first id keeps its second one. Ids without that
  // prefix, the empty one among them, switch nothing.
  for (const id of ['GROUPxGROUP', 'C2Ca', '', 'GROUPy']) {
    act(() => TUIStore.update(StoreName.CONV, 'currentConversationID', id));
  }
  expect(switchGroup.mock.calls).toEqual([['xGROUP'], ['y']]);
});

test('there is no chat state outside a provider', () => {
  // React logs errors thrown while rendering, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(() => useChatContext())).toThrow(
    'useChatContext must be used within a ChatProvider',
  );
});
