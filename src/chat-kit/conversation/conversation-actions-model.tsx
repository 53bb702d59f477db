import { StyleSheet, Text, View } from 'react-native';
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
  const close = () => onClose(conversation);
  return (
    <Overlay isVisible={isShow} onClose={close} style={styles.bottom}>
      {conversation ? <ActionMenu conversation={conversation} onClose={close} /> : null}
    </Overlay>
  );
}

interface ActionMenuProps {
  conversation: ConversationModel;
  onClose: () => void;
}

function ActionMenu({ conversation, onClose }: ActionMenuProps) {
  function pressEntry({ act }: Entry) {
    // Nobody waits for it: the list shows what the chat service reports.
    act(conversation).catch(() => {});
    onClose();
  }

  return (
    <View style={styles.sheet}>
      <View style={styles.block}>
        {getActionMenuList(conversation).map((entry, place) => (
          <PressArea
            key={entry.text}
            onPress={() => pressEntry(entry)}
            pressedColor={palette.gray100}
            style={[styles.entry, place > 0 && styles.line]}
          >
            <Text style={[styles.text, entry.color && { color: entry.color }]}>
              {TUITranslateService.t(entry.text)}
            </Text>
          </PressArea>
        ))}
      </View>
      <PressArea
        onPress={onClose}
        pressedColor={palette.gray100}
        style={[styles.block, styles.entry]}
      >
        <Text style={[styles.text, styles.cancel]}>{TUITranslateService.t('Common.CANCEL')}</Text>
      </PressArea>
    </View>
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
  sheet: { gap: spacing.xs, padding: spacing.xs },
  block: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: palette.white },
  entry: { minHeight: 54, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.gray300 },
  text: { color: '#007AFF', fontSize: 17, lineHeight: 24 },
  cancel: { fontWeight: '600' },
});
