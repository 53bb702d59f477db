import { createContext, useContext, useSyncExternalStore } from 'react';
import type { ChatState } from './chat-state';
import type { ChatContextValue } from './chat-state-fields';

export const ChatContext = createContext<ChatState | null>(null);

export function useChatState(): ChatState {
  const state = useContext(ChatContext);
  if (!state) throw new Error('useChatContext must be used within a ChatProvider');
  return state;
}

/**
 * The state of the open conversation. With `read`, what that makes of it: the component is then drawn
 * anew only when the result changes.
 */
export function useChatContext<Result = ChatContextValue>(
  read?: (value: ChatContextValue) => Result,
): Result {
  const state = useChatState();
  return useSyncExternalStore(state.subscribe, () =>
    read ? read(state.value) : (state.value as Result),
  );
}
