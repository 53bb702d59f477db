import { type RefObject, useEffect } from 'react';
import type { LongListRef } from '@/platform/long-list';
import { useChatContext } from '../chat-context';
import { scrollToEnd, scrollToEntry } from './scroll-list';

const AFTER_CHANGE_MS = 800;
const AFTER_NEW_MESSAGE_MS = 100;

/** Brings the newest message into view, and lends the list to whoever looks for another one. */
export function useScrolling(list: RefObject<LongListRef | null>) {
  const messageList = useChatContext((chat) => chat.messageList);
  const scrollToBottomDefault = useChatContext((chat) => chat.scrollToBottomDefault);
  const textInputFocused = useChatContext((chat) => chat.textInputFocused);
  const textInputBlured = useChatContext((chat) => chat.textInputBlured);
  const emojiPanelOpened = useChatContext((chat) => chat.emojiPanelOpened);
  const receivedNewMessage = useChatContext((chat) => chat.receivedNewMessage);
  const setScrollToBottomDefault = useChatContext((chat) => chat.setScrollToBottomDefault);
  const setMessageListRef = useChatContext((chat) => chat.setMessageListRef);

  useEffect(() => {
    setMessageListRef({ scrollToIndex: (place) => void scrollToEntry(list.current, place) });
    return () => setMessageListRef(null);
  }, [list, setMessageListRef]);

  // A timer that has begun runs on: a later change asks for a scroll of its own.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every change of the messages counts.
  useEffect(() => {
    const scrollAfter = (ms: number) => setTimeout(() => scrollToEnd(list.current), ms);
    if (scrollToBottomDefault || textInputFocused || textInputBlured || emojiPanelOpened) {
      scrollAfter(AFTER_CHANGE_MS);
    }
    if (receivedNewMessage) {
      setScrollToBottomDefault(false);
      scrollAfter(AFTER_NEW_MESSAGE_MS);
    }
  }, [
    messageList,
    scrollToBottomDefault,
    textInputFocused,
    textInputBlured,
    emojiPanelOpened,
    receivedNewMessage,
  ]);
}
