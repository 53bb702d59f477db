/*
 * Offers the actions for one message as rows and carries out the one that is pressed. `ACTIONS`
 * gives the order, texts and icons, `canRecall` decides whether the recall row appears, and `run`
 * holds what each action does. A press passes the navigation guard, starts the action and then
 * closes the panel. Quoting also leaves the message in the shared chat state, where other
 * components can read it.
 */
import MessageSquareQuote from 'lucide-react-native/icons/message-square-quote';
import Trash from 'lucide-react-native/icons/trash-2';
import Undo from 'lucide-react-native/icons/undo-2';
import {
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { type MessageModel, TUITranslateService } from '@/platform/im';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { useChatContext } from '../chat-context';

interface ActionsPanelProps {
  message: MessageModel;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  onCloseMessageAction: () => void;
}

/** What can be done with a message. */
export function ActionsPanel({
  message,
  style,
  onLayout,
  onCloseMessageAction,
}: ActionsPanelProps) {
  const setActionsMessageModel = useChatContext((chat) => chat.setActionsMessageModel);
  const guard = useNavigationGuard();

  // The `Record` type makes the compiler demand a handler for every action. It does not do so for
  // `ACTIONS`, where a new action needs an entry of its own to get a row.
  const run: Record<MessageAction, () => void> = {
    // Nobody waits for these two: the list shows what the chat service reports.
    delete: () => void message.deleteMessage().catch(() => {}),
    recall: () => void message.revokeMessage().catch(() => {}),
    // The chat state is set as well, as components learn of the quote from
    // `actionsMessageModel.quote`.
    quote() {
      message.quoteMessage();
      setActionsMessageModel({ quote: message });
    },
  };

  // Closes right after the start, without waiting for a result: a recall that fails later has
  // closed the panel all the same.
  function press(action: MessageAction) {
    run[action]();
    onCloseMessageAction();
  }

  return (
    <View onLayout={onLayout} style={[styles.panel, style]}>
      {ACTIONS.filter(({ action }) => action !== 'recall' || canRecall(message)).map(
        ({ action, text, icon }) => (
          <PressArea
            key={action}
            onPress={() => guard(() => press(action))}
            pressedOpacity={0.5}
            style={styles.row}
          >
            <Text style={styles.text}>{TUITranslateService.t(text)}</Text>
            <Icon color={palette.black} icon={icon} size={16} />
          </PressArea>
        ),
      )}
    </View>
  );
}

export const MessageActionsEnum = { DELETE: 'delete', RECALL: 'recall', QUOTE: 'quote' } as const;

/**
 * Works out to 'delete' | 'recall' | 'quote'; without `as const` above it would be plain `string`.
 */
type MessageAction = (typeof MessageActionsEnum)[keyof typeof MessageActionsEnum];

/**
 * The rows appear in this order, and each `text` is a translation key.
 */
const ACTIONS: readonly { action: MessageAction; text: string; icon: IconProps['icon'] }[] = [
  { action: MessageActionsEnum.DELETE, text: 'Chat.MESSAGE_DELETE', icon: Trash },
  { action: MessageActionsEnum.RECALL, text: 'Chat.MESSAGE_REVOKE', icon: Undo },
  { action: MessageActionsEnum.QUOTE, text: 'Chat.MESSAGE_QUOTE', icon: MessageSquareQuote },
];

const RECALL_SECONDS = 120;

/**
 * `time` counts in seconds and `Date.now()` in milliseconds, hence the division. An outgoing
 * message can be recalled at an age of 119 seconds, but not at 120. This is checked when the panel
 * is drawn, not again at the press.
 */
const canRecall = ({ flow, time }: MessageModel) =>
  flow === 'out' && Math.floor(Date.now() / 1000) - time < RECALL_SECONDS;

const styles = StyleSheet.create({
  panel: {
    width: 180,
    borderRadius: 16,
    paddingHorizontal: 15,
    paddingVertical: 5,
    backgroundColor: palette.white,
  },
  row: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: { color: palette.black, fontSize: 16 },
});
