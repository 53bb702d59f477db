import type { MessageModel } from '@/platform/im';

interface MessageQuoteProps {
  /** The reply. */
  message: MessageModel;
  isJoinedMessage: boolean;
}

export function MessageQuote(_props: MessageQuoteProps) {
  return null;
}
