import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ConversationModel, TUITranslateService } from '@/platform/im';
import { PressArea } from '@/ui/press-area';
import { palette, radii, spacing } from '@/ui/theme';
import { Overlay } from '../core/overlay';

interface ConversationActionsModelProps {
  isShow?: boolean;
  conversation: ConversationModel | undefined;
  onClose: (conversation: ConversationModel | undefined) => void;
}

export function ConversationActionsModel({
  isShow = false,
  conversation,
  onClose,
}: ConversationActionsModelProps) {
  const { bottom } = useSafeAreaInsets();
  const close = () => onClose(conversation);
  return (
    <Overlay isVisible={isShow} onClose={close} style={styles.bottom}>
      <View style={[styles.sheet, { paddingBottom: bottom + spacing.xs }]}>
        <View style={styles.block}>
          {conversation &&
            getActionMenuList(conversation).map(({ text, color, act }, place) => (
              <PressArea
                key={text}
                onPress={() => {
                  // Nobody waits for it: the list shows what the chat service reports.
                  act(conversation).catch(() => {});
                  close();
                }}
                pressedColor={palette.gray100}
                style={[styles.entry, place > 0 && styles.line]}
              >
                <Text style={[styles.text, color && { color }]}>{TUITranslateService.t(text)}</Text>
              </PressArea>
            ))}
        </View>
        <PressArea
          onPress={close}
          pressedColor={palette.gray100}
          style={[styles.block, styles.entry]}
        >
          <Text style={[styles.text, styles.cancel]}>{TUITranslateService.t('Common.CANCEL')}</Text>
        </PressArea>
      </View>
    </Overlay>
  );
}

interface Entry {
  text: string;
  color?: string;
  isShown?: (conversation: ConversationModel) => boolean;
  act: (conversation: ConversationModel) => Promise<void>;
}

const getActionMenuList = (conversation: ConversationModel) =>
  ENTRIES.filter(({ isShown }) => !isShown || isShown(conversation));

const ENTRIES: Entry[] = [
  {
    text: 'Conversation.PIN_CHAT',
    isShown: ({ isPinned }) => !isPinned,
    act: (conversation) => conversation.pinConversation(),
  },
  {
    text: 'Conversation.UNPIN_CHAT',
    isShown: ({ isPinned }) => isPinned,
    act: (conversation) => conversation.pinConversation(),
  },
  {
    text: 'Conversation.MUTE_CHAT',
    isShown: ({ isMuted }) => !isMuted,
    act: (conversation) => conversation.muteConversation(),
  },
  {
    text: 'Conversation.UNMUTE_CHAT',
    isShown: ({ isMuted }) => isMuted,
    act: (conversation) => conversation.muteConversation(),
  },
  {
    text: 'Conversation.DELETE_CHAT',
    color: '#FF584C',
    act: (conversation) => conversation.deleteConversation(),
  },
];

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  sheet: { gap: spacing.xs, paddingHorizontal: spacing.xs },
  block: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: palette.white },
  entry: { minHeight: 54, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.gray300 },
  text: { color: '#007AFF', fontSize: 17, lineHeight: 24 },
  cancel: { fontWeight: '600' },
});
