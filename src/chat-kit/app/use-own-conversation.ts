import { useIsFocused } from 'expo-router';
import { useLayoutEffect, useState } from 'react';
import { useStoreValue } from '@/chat-kit/core/use-store-value';
import { StoreName, TUIConversationService } from '@/platform/im';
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
    setReadMarking(screen, conversationID !== undefined && view !== null && isOpen);
    if (conversationID && view === 'chat') {
      TUIConversationService.switchConversation(conversationID);
    }
    return () => endReadMarking(screen);
  }, [conversationID, isInFront, isOpen, screen, view]);

  return isOpen;
}
