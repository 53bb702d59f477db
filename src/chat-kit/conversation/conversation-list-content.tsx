import type { ConversationListSlotProps } from './conversation-list';

export function ConversationListContent(_props: ConversationListSlotProps) {
  return null;
}
