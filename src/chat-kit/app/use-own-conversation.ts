import { useIsFocused } from 'expo-router';
import { useLayoutEffect, useState } from 'react';
import { useStoreValue } from '@/chat-kit/core/use-store-value';
import { StoreName, TUIConversationService } from '@/platform/im';
import { enterOwnChat, isInOwnChat } from './own-chat-login';
import { endReadMarking, setReadMarking } from './read-marking';
import type { ChatView } from './use-chat-views';

/**
 * Opens the screen's conversation whenever its chat comes to the front, and has it marked as read from
 * then on. Tells whether it is open: another screen can have opened another one, or a list closed it.
 */
export function useOwnConversation(conversationID: string | undefined, view: ChatView | null) {
  const [screen] = useState(() => ({}));
  const isInFront = useIsFocused();
  // The id is there before the conversation itself, which a first contact doesn't have yet.
  const isOpen = useStoreValue(StoreName.CONV, 'currentConversationID') === conversationID;

  // Comes before the effects of the views below, which else begin with the last conversation.
  useLayoutEffect(() => {
    if (!isInFront) return;
    let isLeft = false;

    function proceed() {
      if (isLeft || !conversationID) return;
      if (isOpen) setReadMarking(screen, true);
      else if (view === 'chat') TUIConversationService.switchConversation(conversationID);
    }

    setReadMarking(screen, false);
    if (conversationID && view) {
      if (isInOwnChat()) proceed();
      else enterOwnChat().then((isLoggedIn) => isLoggedIn && proceed(), ignore);
    }
    return () => {
      isLeft = true;
      endReadMarking(screen);
    };
  }, [conversationID, isInFront, isOpen, screen, view]);

  return isOpen;
}

/** The next time that the screen comes to the front tries again. */
function ignore() {}
