/*
 * Puts the conversation list together from a header and a list that the caller supplies. The
 * provider goes around both, so either can read the shared state through the context, while the
 * list also gets the conversations as a prop.
 */
import { type ComponentType, memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConversationModel, TUIConversationService } from '@/platform/im';
import { palette } from '@/ui/theme';
import { Loading } from '../core/loading';
import { useConversationListContext } from './conversation-list-context';
import { ConversationListProvider } from './conversation-list-provider';

interface ConversationListProps extends Slots {
  onPressConversation?: (conversation: ConversationModel) => void;
}

interface Slots {
  Header: ComponentType;
  List: ComponentType<ConversationListSlotProps>;
}

export interface ConversationListSlotProps {
  conversationList?: ConversationModel[];
}

export const ConversationList = memo(({ onPressConversation, ...slots }: ConversationListProps) => {
  // Runs when the list is mounted, not each time it is drawn.
  useEffect(() => {
    TUIConversationService.switchConversation('');
  }, []);
  return (
    <ConversationListProvider onPressConversation={onPressConversation}>
      <Frame {...slots} />
    </ConversationListProvider>
  );
});

/**
 * A component of its own because the context can only be read below the provider. The list is
 * drawn while loading too, with no conversations in it, and the loading sign comes after it.
 */
function Frame({ Header, List }: Slots) {
  const { conversationList, isLoading } = useConversationListContext();
  return (
    <View style={styles.column}>
      <Header />
      <List conversationList={conversationList} />
      {isLoading ? <Loading color="#DDDDDD88" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, backgroundColor: palette.white },
});
