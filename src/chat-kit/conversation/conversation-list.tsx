import type { ComponentType } from 'react';
import type { ConversationModel } from '@/platform/im';

interface ConversationListProps {
  Header: ComponentType;
  List: ComponentType<ConversationListSlotProps>;
  onPressConversation?: (conversation: ConversationModel) => void;
}

export interface ConversationListSlotProps {
  conversationList?: ConversationModel[];
}

export function ConversationList(_props: ConversationListProps) {
  return null;
}
