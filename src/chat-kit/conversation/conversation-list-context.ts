/*
 * Hands the state of the conversation list, and the calls that change it, from the provider to
 * whatever is drawn inside it.
 */
import { createContext, useContext } from 'react';
import type { ConversationModel } from '@/platform/im';

export interface ConversationListContextValue {
  /** In the order of the chat service. */
  conversationList: ConversationModel[];
  isLoading: boolean;
  /** There is no connection now. */
  isLoadError: boolean;
  /** Whose row was touched last. */
  currentActivator: ConversationModel | undefined;
  /**
   * Called without a conversation, it clears the choice.
   */
  setCurrentActivator: (conversation?: ConversationModel) => void;
  setCurrentConversation: (conversation: ConversationModel) => void;
  onPressConversation?: (conversation: ConversationModel) => void;
  setMessageRead: (conversation: ConversationModel) => void;
  markConversationUnread: (conversation: ConversationModel) => void;
}

export const ConversationListContext = createContext<ConversationListContextValue | null>(null);

/**
 * The context starts as null, so a component drawn outside the provider fails here at once instead
 * of working on with a list that never fills.
 */
export function useConversationListContext(): ConversationListContextValue {
  const value = useContext(ConversationListContext);
  if (!value) throw new Error('useConversationList must be used within a useConversationList');
  return value;
}
