import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '@/chat-kit/core/avatar';
import { useStoreValue } from '@/chat-kit/core/use-store-value';
import { StoreName, TYPES } from '@/platform/im';
import { IconButton } from '@/ui/icon-button';
import { pageText } from '@/ui/text-styles';
import { layout, lightTheme, spacing } from '@/ui/theme';

interface HyChatHeaderProps {
  navigateBack: () => void;
  navigateToChatSetting: () => void;
}

export function HyChatHeader({ navigateBack, navigateToChatSetting }: HyChatHeaderProps) {
  const { top } = useSafeAreaInsets();
  const conversation = useStoreValue(StoreName.CONV, 'currentConversation');
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <IconButton
          color={lightTheme.text}
          icon={ChevronLeft}
          label="返回"
          onPress={navigateBack}
          style={styles.control}
        />
        <Avatar uri={conversation?.getAvatar()} />
        <Text numberOfLines={1} role="heading" style={[pageText.title, styles.name]}>
          {conversation?.getShowName()}
        </Text>
        {conversation?.type === TYPES.CONV_GROUP ? (
          <IconButton
            color={lightTheme.text}
            icon={Ellipsis}
            label="聊天设置"
            onPress={navigateToChatSetting}
            style={styles.control}
          />
        ) : (
          <View style={styles.control} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
    backgroundColor: lightTheme.surface,
  },
  row: { height: layout.headerHeight, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  control: { width: 40, minWidth: 40 },
  name: { flex: 1, fontWeight: '700' },
});
