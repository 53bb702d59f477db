/*
 * Gathers all that the conversation list shares and puts it into one context value. The list and
 * the net state come from the store, the last touched row is kept here by its id, and the calls to
 * the chat service are made once. A new report thus also renews the touched conversation.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { type ConversationModel, StoreName, TUILogin, TYPES } from '@/platform/im';
import { useStoreValue } from '../core/use-store-value';
import {
  ConversationListContext,
  type ConversationListContextValue,
} from './conversation-list-context';
import { createListCalls } from './list-calls';
import { useReportedList } from './use-reported-list';

interface ProviderProps {
  onPressConversation?: (conversation: ConversationModel) => void;
  children: ReactNode;
}

export function ConversationListProvider({ onPressConversation, children }: ProviderProps) {
  const { conversationList, isLoading } = useReportedList();
  const isLoadError = useStoreValue(StoreName.USER, 'netStateChange', isDisconnected);

  // Its id alone: the model is another one after each change.
  const [activatorID, setActivatorID] = useState<string>();
  // Undefined once the conversation has left the list. The id stays, so the conversation is found
  // again if it returns.
  const currentActivator = conversationList.find(
    ({ conversationID }) => conversationID === activatorID,
  );

  // Made once by the state's initialiser, so these functions stay the same and never renew the
  // value below.
  const [operations] = useState(() => ({
    ...createListCalls(TUILogin.getContext().chat),
    setCurrentActivator: (conversation?: ConversationModel) =>
      setActivatorID(conversation?.conversationID),
  }));

  const value = useMemo<ConversationListContextValue>(
    () => ({
      conversationList,
      isLoading,
      isLoadError,
      currentActivator,
      onPressConversation,
      ...operations,
    }),
    [conversationList, isLoading, isLoadError, currentActivator, onPressConversation, operations],
  );
  return <ConversationListContext value={value}>{children}</ConversationListContext>;
}

/**
 * Connecting, or no state yet, doesn't count as an error.
 */
const isDisconnected = (state?: string) => state === TYPES.NET_STATE_DISCONNECTED;
