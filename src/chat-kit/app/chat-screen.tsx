import { StyleSheet, View } from 'react-native';
import { selectChinese } from '@/chat-kit/core/select-chinese';
import { UIKitProvider } from '@/chat-kit/core/ui-kit-provider';
import { ComingNotice } from '@/ui/coming-notice';
import { firstLevelTheme } from '@/ui/theme';
import { HyChatHeader } from './hy-chat-header';
import type { ChatNavigation } from './use-chat-views';

export function ChatScreen({ navigateBack, navigateTo }: ChatNavigation) {
  selectChinese();
  return (
    <UIKitProvider>
      <View style={styles.page}>
        <HyChatHeader
          navigateBack={navigateBack}
          navigateToChatSetting={() => navigateTo('chat-setting')}
        />
        <ComingNotice picture="message" text="收发消息暂未开放" />
      </View>
    </UIKitProvider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: firstLevelTheme.content } });
