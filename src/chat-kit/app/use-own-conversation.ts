import { useIsFocused } from 'expo-router';
import { useLayoutEffect, useState } from 'react';
import { TUIConversationService } from '@/platform/im';
import { enterOwnChat, isInOwnChat } from './own-chat-login';
import { endReadMarking, setReadMarking } from './read-marking';
import { useCurrentConversationID } from './use-current-conversation';

/**
 * Keeps the screen's conversation open while its chat is in front, and has it marked as read. Tells
 * whether it is open: another screen can have opened another one, or a list have closed it.
 */
export function useOwnConversation(conversationID: string | undefined, isChatShown: boolean) {
  const [screen] = useState(() => ({}));
  const isInFront = useIsFocused();
  const isOpen = useCurrentConversationID() === conversationID;
  const opens = isInFront && isChatShown && !isOpen;

  // Both come before the effects of the views below, which else begin with the last conversation.
  useLayoutEffect(() => {
    if (!opens || !conversationID) return;
    let isLeft = false;
    const open = () => {
      if (!isLeft) TUIConversationService.switchConversation(conversationID);
    };
    if (isInOwnChat()) open();
    else enterOwnChat().then((isLoggedIn) => isLoggedIn && open(), ignore);
    return () => {
      isLeft = true;
    };
  }, [opens, conversationID]);

  useLayoutEffect(() => {
    if (!isInFront) return;
    // Only then, or the last conversation would count as read.
    setReadMarking(screen, Boolean(conversationID) && isOpen && isInOwnChat());
    return () => endReadMarking(screen);
  }, [conversationID, isInFront, isOpen, screen]);

  return isOpen;
}

/** The list tells of a lost connection. */
function ignore() {}
