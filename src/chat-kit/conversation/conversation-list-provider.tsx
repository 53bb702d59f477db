import { type ReactNode, useMemo, useState, useSyncExternalStore } from 'react';
import { type ConversationModel, StoreName, TUILogin, TUIStore, TYPES } from '@/platform/im';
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
  const isLoadError = useSyncExternalStore(watchNetState, isDisconnected);

  // Its id alone: the model is another one after each change.
  const [activatorID, setActivatorID] = useState<string>();
  const currentActivator = conversationList.find(
    ({ conversationID }) => conversationID === activatorID,
  );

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

function watchNetState(onChange: () => void): () => void {
  const handlers = { netStateChange: onChange };
  TUIStore.watch(StoreName.USER, handlers);
  return () => TUIStore.unwatch(StoreName.USER, handlers);
}

const isDisconnected = () =>
  TUIStore.getData(StoreName.USER, 'netStateChange') === TYPES.NET_STATE_DISCONNECTED;
