import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { StoreName, TUIStore } from '@/platform/im';
import type { LongListRef } from '@/platform/long-list';
import { fakeMessage } from '@/test/fake-message';
import { useChatContext } from '../chat-context';
import { ChatProvider } from '../chat-provider';
import { useScrolling } from './use-scrolling';

const messageList = (...times: number[]) =>
  times.map((time) => fakeMessage({ ID: `${time}`, time }));
const show = (...times: number[]) =>
  TUIStore.update(StoreName.CHAT, 'messageList', messageList(...times));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Opens a conversation of two messages. `scrollsAfter` gives after how long a change led to the end. */
async function open() {
  show(1, 2);
  const scrolls: number[] = [];
  const list = {
    getState: () => ({ data: [], distanceFromEnd: 0, contentLength: 0, scrollLength: 700 }),
    scrollToEnd: async () => void scrolls.push(Date.now()),
  };
  const ref = { current: list as unknown as LongListRef | null };
  const { result, unmount } = renderHook(
    () => {
      useScrolling(ref);
      return useChatContext();
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => <ChatProvider>{children}</ChatProvider>,
    },
  );
  async function scrollsAfter(change: () => unknown) {
    await pass(2000);
    scrolls.length = 0;
    const start = Date.now();
    await act(async () => void change());
    await pass(2000);
    return [...new Set(scrolls.map((time) => time - start))];
  }
  return { ref, result, scrolls, scrollsAfter, unmount };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('every change leads to the end until the first new message, and from then on only new ones do', async () => {
  const { result, scrolls, scrollsAfter } = await open();
  await pass(799);
  expect(scrolls).toHaveLength(0);
  await pass(1);
  expect(scrolls).not.toHaveLength(0);
  expect(await scrollsAfter(() => show(1, 2))).toEqual([800]);
  expect(await scrollsAfter(() => show(1, 2, 3))).toEqual([100, 800]);
  expect(await scrollsAfter(() => show(1, 2, 3))).toEqual([]);
  expect(await scrollsAfter(() => show(0, 1, 2, 3))).toEqual([]);
  expect(await scrollsAfter(() => show(0, 1, 2, 3, 4))).toEqual([100]);

  await scrollsAfter(() => show(0, 1, 2, 3, 4));
  expect(await scrollsAfter(() => result.current.setEmojiPanelOpened(true))).toEqual([800]);
  expect(await scrollsAfter(() => result.current.setEmojiPanelOpened(false))).toEqual([]);
});

test('a conversation that was left is not scrolled any more', async () => {
  const { ref, scrolls, unmount } = await open();
  unmount();
  ref.current = null;
  await pass(2000);
  expect(scrolls).toEqual([]);
});
