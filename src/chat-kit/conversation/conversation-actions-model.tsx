/*
 * Shows the sheet of actions for one conversation: pin, mute, delete and cancel. The entries are
 * worked out from the conversation at every draw, so an open sheet follows its changes. A press
 * starts the operation on the conversation and closes the sheet without waiting for the outcome.
 */
import { StyleSheet } from 'react-native';
import { type ConversationModel, TUITranslateService } from '@/platform/im';
import { ActionSheet, SHEET_RED } from '../core/action-sheet';
import { Overlay } from '../core/overlay';

interface ConversationActionsModelProps {
  isShow?: boolean;
  /**
   * Without one the overlay stays empty, even while `isShow` is true.
   */
  conversation: ConversationModel | undefined;
  onClose: (conversation: ConversationModel | undefined) => void;
}

export function ConversationActionsModel({
  isShow = false,
  conversation,
  onClose,
}: ConversationActionsModelProps) {
  // Hands the conversation back, so the owner learns whose sheet was closed.
  const close = () => onClose(conversation);
  return (
    <Overlay isVisible={isShow} label="会话操作" onClose={close} style={styles.bottom}>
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
    // Runs right after the operation has started, so a failure later on doesn't keep the sheet
    // open.
    onClose();
  }

  const entries = getActionMenuList(conversation).map((entry) => ({
    text: TUITranslateService.t(entry.text),
    color: entry.color,
    onPress: () => pressEntry(entry),
  }));
  return <ActionSheet entries={entries} onCancel={onClose} />;
}

interface Entry {
  text: string;
  color?: string;
  /**
   * Left out, the entry is shown for every conversation.
   */
  isShown?: (conversation: ConversationModel) => boolean;
  act: (conversation: ConversationModel) => Promise<void>;
}

const getActionMenuList = (conversation: ConversationModel) =>
  ENTRIES.filter(({ isShown }) => !isShown || isShown(conversation));

/**
 * The conditions of each pair exclude each other, so a conversation gets one entry for pinning,
 * one for muting, and the deletion: three in all. They keep this order on the sheet.
 */
const ENTRIES: Entry[] = [
  {
    text: 'Conversation.PIN_CHAT',
    isShown: ({ isPinned }) => !isPinned,
    act: (conversation) => conversation.pinConversation(),
  },
  {
    text: 'Conversation.UNPIN_CHAT',
    isShown: ({ isPinned }) => isPinned,
    // The same call as for pinning, with no argument for the direction: the entries differ just in
    // text and condition.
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
    color: SHEET_RED,
    act: (conversation) => conversation.deleteConversation(),
  },
];

const styles = StyleSheet.create({ bottom: { justifyContent: 'flex-end' } });
