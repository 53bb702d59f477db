/*
 * Brings together the login, the view and the open conversation, and draws the page they add up
 * to. The route's conversationID leads useChatViews to the list, a chat or its settings. All hooks
 * run before the early returns, since React needs the same hooks in the same order on every
 * render.
 */
import { StyleSheet, View } from 'react-native';
import { loadUIKit } from '@/chat-kit/core/load-ui-kit';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { ChatScreen } from './chat-screen';
import { ChatSettingScreen } from './chat-setting-screen';
import { ConversationListScreen } from './conversation-list-screen';
import { LoginFailed, LoginRunning } from './login-states';
import { openFromList } from './open-from-list';
import { useChatLogin } from './use-chat-login';
import { useChatViews } from './use-chat-views';
import { useOwnConversation } from './use-own-conversation';
import { useSentMessageCount } from './use-sent-message-count';
import { useUnreadAnalytics } from './use-unread-analytics';

/** The one screen for chats: the message tab of each role, and what every contact button opens. */
export function MessageScreen() {
  loadUIKit();
  const { conversationID } = useRouteParams<'/chat-demo'>();
  const login = useChatLogin();
  const { view, ...navigation } = useChatViews(conversationID);
  // Null holds back both opening and marking until the login is done; a switch before that would
  // reach a chat service that isn't in yet.
  const isOpen = useOwnConversation(conversationID, login === 'done' ? view : null);
  useUnreadAnalytics();
  useSentMessageCount();

  if (login === 'running') return <LoginRunning />;
  if (login === 'failed') return <LoginFailed />;
  // The cases cover the whole of ChatView, so a new view needs a case here to be drawn.
  switch (view) {
    case 'conversation-list':
      return <ConversationListScreen onPressConversation={openFromList} />;
    case 'chat':
      // A chat over this one shows through while a finger swipes back from it.
      return (
        <View style={[styles.chat, !isOpen && styles.hidden]}>
          <ChatScreen {...navigation} />
        </View>
      );
    case 'chat-setting':
      return <ChatSettingScreen {...navigation} />;
  }
}

const styles = StyleSheet.create({ chat: { flex: 1 }, hidden: { display: 'none' } });
