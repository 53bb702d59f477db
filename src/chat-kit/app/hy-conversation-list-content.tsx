/*
 * Picks what fills the slot of the conversation list from the loading state, the load error and
 * the records in the list's context. The order of the checks matters: an empty list counts as "no
 * messages" only once it is neither loading nor failed.
 */
import { StyleSheet, View } from 'react-native';
import type { ConversationListSlotProps } from '@/chat-kit/conversation/conversation-list';
import { ConversationListContent } from '@/chat-kit/conversation/conversation-list-content';
import { useConversationListContext } from '@/chat-kit/conversation/conversation-list-context';
import { ListEmptyState } from '@/ui/list-empty-state';
import { MessageListEmptyState } from './message-list-empty-state';

export function HyConversationListContent(props: ConversationListSlotProps) {
  const { conversationList, isLoading, isLoadError } = useConversationListContext();
  // The list draws its spinner over it.
  if (isLoading) return <View style={styles.fill} />;
  if (isLoadError) {
    return <ListEmptyState emptyText="" error="消息加载失败，请稍后重试" onRetry={undefined} />;
  }
  if (conversationList.length === 0) return <MessageListEmptyState />;
  // The list comes after the spread, so the one from the context wins over a prop of the same
  // name.
  return <ConversationListContent {...props} conversationList={conversationList} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
