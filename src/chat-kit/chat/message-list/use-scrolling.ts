import { type RefObject, useEffect, useRef } from 'react';
import type { LongListRef } from '@/platform/long-list';
import { useChatContext } from '../chat-context';
import { isAtEnd, scrollToEnd, scrollToEntry } from './scroll-list';

const AFTER_CHANGE_MS = 800;
const AFTER_NEW_MESSAGE_MS = 100;

/**
 * Keeps the newest message in sight of whoever sees it, and lends the list to whoever looks for another
 * one. Gives what ends the scrolls that are still to come: a person moves the list.
 */
export function useScrolling(list: RefObject<LongListRef | null>): () => void {
  const messageList = useChatContext((chat) => chat.messageList);
  const receivedNewMessage = useChatContext((chat) => chat.receivedNewMessage);
  const scrollToBottomDefault = useChatContext((chat) => chat.scrollToBottomDefault);
  const textInputFocused = useChatContext((chat) => chat.textInputFocused);
  const emojiPanelOpened = useChatContext((chat) => chat.emojiPanelOpened);
  const setScrollToBottomDefault = useChatContext((chat) => chat.setScrollToBottomDefault);
  const setMessageListRef = useChatContext((chat) => chat.setMessageListRef);
  const newest = useRef(messageList.at(-1));
  const moves = useRef(0);

  function scrollAfter(ms: number) {
    const before = moves.current;
    setTimeout(() => moves.current === before && scrollToEnd(list.current), ms);
  }

  useEffect(() => {
    setMessageListRef({
      scrollToIndex(place) {
        moves.current += 1;
        scrollToEntry(list.current, place);
      },
    });
    return () => setMessageListRef(null);
  }, [list, setMessageListRef]);

  // It begins there, but draws the rows around the view only when it scrolls.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each conversation.
  useEffect(() => {
    if (scrollToBottomDefault) scrollAfter(AFTER_CHANGE_MS);
  }, [scrollToBottomDefault]);

  // Where people stand is looked at now: the keyboard or the panel is about to cover the end.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only these two cover it.
  useEffect(() => {
    const isCovered = textInputFocused || emojiPanelOpened;
    if (isCovered && isAtEnd(list.current, newest.current)) scrollAfter(AFTER_CHANGE_MS);
  }, [textInputFocused, emojiPanelOpened]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the messages counts once.
  useEffect(() => {
    const before = newest.current;
    newest.current = messageList.at(-1);
    if (!receivedNewMessage) return;
    setScrollToBottomDefault(false);
    const isOwn = newest.current?.flow === 'out' && newest.current.ID !== before?.ID;
    if (isOwn || isAtEnd(list.current, before)) scrollAfter(AFTER_NEW_MESSAGE_MS);
  }, [messageList]);

  return () => {
    moves.current += 1;
  };
}
