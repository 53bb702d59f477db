import { type ReactNode, useLayoutEffect, useState } from 'react';
import { ChatContext } from './chat-context';
import { ChatState } from './chat-state';
import type { ChatOptions } from './chat-state-fields';

interface ChatProviderProps extends Partial<ChatOptions> {
  children: ReactNode;
}

/** Lends the state of the open conversation to everything within. */
export function ChatProvider({ children, ...options }: ChatProviderProps) {
  const [state] = useState(() => new ChatState(options));
  // Before anything is painted, so that messages that are there show at once.
  useLayoutEffect(() => state.follow(), [state]);
  return <ChatContext value={state}>{children}</ChatContext>;
}
