/*
 * Shows the list of conversations within the app's page shell, with the app's own list content in
 * place of the kit's. The same screen serves as a tab and as a page opened over others, and the
 * route's name tells which. What happens on a press is left to the caller.
 */
import { useRoute } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConversationList } from '@/chat-kit/conversation/conversation-list';
import { selectChinese } from '@/chat-kit/core/select-chinese';
import { UIKitProvider } from '@/chat-kit/core/ui-kit-provider';
import { HOME_ROUTES } from '@/core/navigation/screen-routes';
import type { ConversationModel } from '@/platform/im';
import { commerce } from '@/ui/commerce';
import { OrderPageShell } from '@/ui/order-page/order-page-shell';
import { layout } from '@/ui/theme';
import { ConversationListEmptyHeader } from './conversation-list-empty-header';
import { HyConversationListContent } from './hy-conversation-list-content';

interface ConversationListScreenProps {
  onPressConversation: (conversation: ConversationModel) => void;
}

export function ConversationListScreen({ onPressConversation }: ConversationListScreenProps) {
  selectChinese();
  const { bottom } = useSafeAreaInsets();
  // The tab needs no way back, but its panel has to end above the tab bar: a bar of 50 and an
  // inset of 34 would give a padding of 84. Opened as a page, it shows the back button and gets no
  // padding.
  const isTab = useRoute().name === 'message';
  return (
    <OrderPageShell
      backgroundColor={commerce.pageBg}
      heroOverlap={commerce.cardRadius}
      showBack={!isTab}
      title={HOME_ROUTES.messages.title}
    >
      <View style={[styles.panel, { paddingBottom: isTab ? layout.tabBarHeight + bottom : 0 }]}>
        <UIKitProvider>
          <ConversationList
            Header={ConversationListEmptyHeader}
            List={HyConversationListContent}
            onPressConversation={onPressConversation}
          />
        </UIKitProvider>
      </View>
    </OrderPageShell>
  );
}

/**
 * Hiding the overflow cuts the list to the panel's round upper corners. Their radius is also the
 * shell's `heroOverlap`, so a change of one has to go with the other.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: commerce.cardRadius,
    borderTopRightRadius: commerce.cardRadius,
    backgroundColor: commerce.cardBg,
  },
});
