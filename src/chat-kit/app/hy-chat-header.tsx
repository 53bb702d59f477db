/*
 * Draws the bar above a chat: the way back, the picture and name, and a control on the right that
 * depends on the kind of conversation. A chat with one person offers to report them, a group opens
 * its settings, and other kinds leave the place empty. The conversation and the callbacks come
 * from the chat's context, so the header has to stand within its provider.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChatContext } from '@/chat-kit/chat/chat-context';
import { Avatar } from '@/chat-kit/core/avatar';
import { type ConversationModel, TYPES } from '@/platform/im';
import { IconButton } from '@/ui/icon-button';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, lightTheme, spacing } from '@/ui/theme';
import { extractC2CUserId, isOneToOne, useReportPerson } from './report-person';

export function HyChatHeader() {
  // The inset is added as padding around the row, so the row keeps its full height below the
  // status bar.
  const { top } = useSafeAreaInsets();
  // While there is no conversation, the bar still offers the way back and keeps an empty place on
  // the right.
  const conversation = useChatContext((chat) => chat.currentConversation);
  const navigateBack = useChatContext((chat) => chat.navigateBack);
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <IconButton
          color={lightTheme.text}
          icon={ChevronLeft}
          label="返回"
          onPress={() => navigateBack?.()}
          style={styles.control}
        />
        <Avatar uri={conversation?.getAvatar()} />
        <Text numberOfLines={1} role="heading" style={[pageText.title, styles.name]}>
          {conversation?.getShowName()}
        </Text>
        {conversation ? (
          <RightControl conversation={conversation} />
        ) : (
          <View style={styles.control} />
        )}
      </View>
    </View>
  );
}

/**
 * Both hooks run before the kind is looked at, because React needs them in the same order when the
 * conversation changes from one kind to another.
 */
function RightControl({ conversation }: { conversation: ConversationModel }) {
  const navigateToChatSetting = useChatContext((chat) => chat.navigateToChatSetting);
  const report = useReportPerson();
  if (isOneToOne(conversation)) {
    const userId = extractC2CUserId(conversation);
    // The first name that isn't empty wins: ` 飞手陈默 ` is trimmed to `飞手陈默`, while a blank nick
    // gives way to the shown name and then to the id.
    const nickname = conversation.userProfile?.nick.trim() || conversation.getShowName() || userId;
    return (
      <PressArea
        accessibilityHint="跳转举报页面"
        aria-label="举报"
        onPress={() => report(userId, nickname)}
        style={styles.report}
      >
        <Text style={pageText.secondary}>举报</Text>
      </PressArea>
    );
  }
  // For a kind such as `SYSTEM`, the empty view is as wide as the button would be, so the name
  // keeps its room.
  if (conversation.type !== TYPES.CONV_GROUP) return <View style={styles.control} />;
  return (
    <IconButton
      color={lightTheme.text}
      hint="打开聊天设置"
      icon={Ellipsis}
      label="聊天设置"
      onPress={() => navigateToChatSetting?.()}
      style={styles.control}
    />
  );
}

/**
 * `report` has only a least width, so its text can grow beyond 40, and the name, which takes the
 * rest of the row, gives way and is cut to one line.
 */
const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
    backgroundColor: lightTheme.surface,
  },
  row: {
    height: layout.headerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    // The arrow stands where other bars have it.
    paddingHorizontal: spacing.sm,
  },
  control: { width: 40, minWidth: 40 },
  name: { flex: 1, fontWeight: '700' },
  report: {
    minWidth: 40,
    height: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
