/*
 * Runs the scrolling hook inside the real chat provider against a faked list of twelve entries,
 * and checks after how many milliseconds each change scrolls to the end. The helper show replaces
 * the stored messages; open mounts the hook at a given distance above the end and returns handles
 * to change, watch and leave the chat. Fake timers drive everything, so the delays come out exact
 * and a pending scroll can be interrupted before it is due.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { StoreName, TUIStore } from '@/platform/im';
import type { LongListRef } from '@/platform/long-list';
import { fakeMessage } from '@/test/fake-message';
import { useChatContext } from '../chat-context';
import { ChatProvider } from '../chat-provider';
import type { ChatContextValue } from '../chat-state-fields';
import { useScrolling } from './use-scrolling';

const VIEW = 700;
const ENTRY = 100;
/**
 * Twelve entries of 100 make a list of 1200. With a view of 700 it stands at 500 when at the end.
 */
const LETTERS = 'cdefghijklmN';

/** A message for each letter; a capital one is the reader's own. */
const show = (letters: string) =>
  TUIStore.update(
    StoreName.CHAT,
    'messageList',
    [...letters].map((ID) =>
      fakeMessage({ ID, time: ID.toLowerCase().charCodeAt(0), flow: ID < 'a' ? 'out' : 'in' }),
    ),
  );

/** A conversation that stands that far above its end, some time after it was opened. */
async function open(above: number) {
  show(LETTERS);
  const scrolls: number[] = [];
  const list = {
    // This state stays as it was before a change, as if the new rows had not been laid out yet.
    // Standing 50 above the end, the view reaches to 1150 and still shows part of N, which begins
    // at 1100; standing 150 above, it reaches only to 1050.
    getState: () => ({
      data: [],
      isFollowingEnd: above === 0,
      positionByKey: (ID: string) => LETTERS.indexOf(ID) * ENTRY,
      scroll: LETTERS.length * ENTRY - VIEW - above,
      scrollLength: VIEW,
      sizes: new Map([...LETTERS].map((ID) => [ID, ENTRY])),
    }),
    scrollToEnd: async () => void scrolls.push(Date.now()),
  };
  const ref = { current: list as unknown as LongListRef | null };
  const { result, unmount } = renderHook(
    () => ({ endScrolls: useScrolling(ref), chat: useChatContext() }),
    {
      wrapper: ({ children }: { children: ReactNode }) => <ChatProvider>{children}</ChatProvider>,
    },
  );
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // Drops scrolls that came from opening, so that only those caused by the change are counted. The
  // array is emptied, not replaced, because the faked list pushes into this one.
  scrolls.length = 0;
  const start = Date.now();
  return {
    read: () => result.current,
    /** Gives after how long a change has led to the end, unless something else comes right after it. */
    async scrollsAfter(change: () => unknown, next?: () => unknown) {
      // Each step has its own act, so the effects of the change have run and its timer is set
      // before the next step can interrupt it. The 2000 ms below outlast both delays of the hook,
      // 100 and 800.
      await act(async () => void change());
      await act(async () => void next?.());
      await act(() => jest.advanceTimersByTimeAsync(2000));
      return scrolls.map((time) => time - start);
    },
    // Unmounting doesn't clear the hook's timer; it still fires and then finds null in the ref.
    leave() {
      unmount();
      ref.current = null;
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each([
  ['at the end', 0, true],
  ['a little above it', 50, true],
  ['among older messages', 150, false],
])('somebody %s', (_where, above, isKept) => {
  // An own message leads to the end from anywhere, while other changes depend on the place. In the
  // second case N stays the newest, so it doesn't count as a new own message.
  test.each<[string, (chat: ChatContextValue) => void, number[]]>([
    ['an answer', () => show(`${LETTERS}o`), isKept ? [100] : []],
    ['one that comes before an own unsent one', () => show('cdefghijklmoN'), isKept ? [100] : []],
    ['an own message', () => show(`${LETTERS}O`), [100]],
    ['a receipt', () => show(LETTERS), []],
    ['an older page', () => show(`ab${LETTERS}`), []],
    ['the emoji panel', (chat) => chat.setEmojiPanelOpened(true), isKept ? [800] : []],
    ['the keyboard', (chat) => chat.setTextInputFocused(true), isKept ? [800] : []],
  ])('%s', async (_change, change, expected) => {
    const { read, scrollsAfter } = await open(above);
    expect(await scrollsAfter(() => change(read().chat))).toEqual(expected);
  });
});

type Opened = Awaited<ReturnType<typeof open>>;

test.each<[string, (opened: Opened) => void]>([
  ['moves the list', ({ read }) => read().endScrolls()],
  ['jumps to a message', ({ read }) => read().chat.messageListRef?.scrollToIndex({ index: 0 })],
  ['leaves', ({ leave }) => leave()],
])('whoever %s is not led to the end any more', async (_step, step) => {
  const opened = await open(0);
  const answer = () => show(`${LETTERS}o`);
  expect(await opened.scrollsAfter(answer, () => step(opened))).toEqual([]);
});
