import { useSyncExternalStore } from 'react';
import { StoreName, TUIStore } from '@/platform/im';

/** The one that the chat service has open, which is the same for all screens. */
export const useCurrentConversation = () =>
  useSyncExternalStore(watch, () => TUIStore.getData(StoreName.CONV, 'currentConversation'));

/** Known before the conversation itself, which a first contact doesn't have yet. */
export const useCurrentConversationID = () =>
  useSyncExternalStore(watch, () => TUIStore.getData(StoreName.CONV, 'currentConversationID'));

function watch(onChange: () => void): () => void {
  const handlers = { currentConversation: onChange, currentConversationID: onChange };
  TUIStore.watch(StoreName.CONV, handlers);
  return () => TUIStore.unwatch(StoreName.CONV, handlers);
}
