/*
 * Lays out a conversation as a column: the header, the messages in whatever height is left, and
 * the composer at the bottom. All three stand inside the provider, which is how `Header`, passed
 * as a component and not as an element, can read the chat's state itself.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/ui/theme';
import { ChatProvider } from './chat-provider';
import type { ChatOptions } from './chat-state-fields';
import { useReadyEmoji } from './emoji/use-ready-emoji';
import { MessageInput } from './input/message-input';
import { MessageList } from './message-list/message-list';

interface ChatProps extends Partial<ChatOptions> {
  /** Reads the state of the chat by itself. */
  Header: ComponentType;
}

/** One open conversation. */
export function Chat({ Header, ...options }: ChatProps) {
  useReadyEmoji();
  return (
    <ChatProvider {...options}>
      <View style={styles.page}>
        <Header />
        <View style={styles.messages}>
          <MessageList />
        </View>
        <MessageInput />
      </View>
    </ChatProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  messages: { flex: 1 },
});
