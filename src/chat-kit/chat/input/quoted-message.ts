import { useEffect } from 'react';
import { useStoreValue } from '@/chat-kit/core/use-store-value';
import { type MessageModel, StoreName, TUIStore } from '@/platform/im';

/**
 * What the next text answers. It ends with the composer, and when the message is recalled or deleted:
 * a reply would carry its words all the same.
 */
export function useQuotedMessage(): MessageModel | undefined {
  const quoted = useStoreValue(StoreName.CHAT, 'quoteMessage', (quote) => quote?.message);
  const isGone = useStoreValue(StoreName.CHAT, 'knownMessages', (known) => {
    const { isRevoked, isDeleted } = (quoted && known?.get(quoted.ID)) ?? {};
    return isRevoked || isDeleted;
  });
  useEffect(() => {
    if (isGone) clearQuote();
  }, [isGone]);
  useEffect(() => clearQuote, []);
  return isGone ? undefined : quoted;
}

export const clearQuote = () =>
  TUIStore.update(StoreName.CHAT, 'quoteMessage', { message: undefined, type: 'quote' });
