/*
 * Draws one conversation as a row that can be swiped to show its buttons. A touch tells the list
 * which row is in use, the list answers through isActive, and a row that loses it closes its
 * buttons. Swipe buttons, the context menu and the actions of screen readers all go through
 * pressAction, while a plain press opens the conversation. The row keeps no state but the handle
 * of its swipe.
 */
import BellOff from 'lucide-react-native/icons/bell-off';
import { memo, useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { onContextMenu } from '@/platform/context-menu';
import { type ConversationModel, TUITranslateService, TYPES } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { Avatar } from '../core/avatar';
import { Badge } from '../core/badge';
import { GROUP_AVATAR_DEFAULT } from '../core/default-avatars';
import { formatTime } from '../core/format-time';
import { SwipeRow, type SwipeRowHandle } from '../core/swipe-row';
import {
  ACTION_BUTTONS,
  type ConversationActionKey,
  ConversationActions,
  ConversationActionsType,
  getActionKeys,
} from './conversation-actions';
import { getLastMessageText, getMentionText } from './last-message-text';
import { getUnreadText } from './unread';

interface ConversationPreviewProps {
  conversation: ConversationModel;
  /**
   * Must be the height that the list reckons its offsets with, or rows and scroll position drift
   * apart. At a type size of 1 that is 26 + 42 = 68.
   */
  height: number;
  /** Its row was touched last. Only then may its buttons stay out. */
  isActive: boolean;
  /** Draws the times anew on the next day. */
  today: string;
  onPressConversation: (conversation: ConversationModel) => void;
  onPressAction: (conversation: ConversationModel, key: ConversationActionKey) => void;
  /**
   * Called as soon as a touch of the row begins, before it is known to be a press or a swipe.
   */
  onTouchRight: (conversation: ConversationModel) => void;
}

/**
 * memo compares the props one by one, so the callbacks must stay the same between draws, or a
 * change to one conversation would draw every row. The row doesn't read today: a new value merely
 * gets it past that comparison.
 */
export const ConversationPreview = memo(
  ({
    conversation,
    height,
    isActive,
    onPressConversation,
    onPressAction,
    onTouchRight,
  }: ConversationPreviewProps) => {
    const swipe = useRef<SwipeRowHandle>(null);
    // Another row was touched, or the choice was cleared. It also runs after the first draw, when
    // the row isn't active yet.
    useEffect(() => {
      if (!isActive) swipe.current?.closeRow();
    }, [isActive]);

    // Closes the buttons first, since the row can stay active after an action and the effect above
    // wouldn't run then.
    const pressAction = (key: ConversationActionKey) => {
      swipe.current?.closeRow();
      onPressAction(conversation, key);
    };

    const { isMuted, isPinned, lastMessage } = conversation;
    const name = conversation.getShowName();
    const mention = getMentionText(conversation);
    // Needs to know of the mention, because the text then begins with a space that parts it from
    // the red words before it.
    const message = getLastMessageText(conversation, mention !== '');
    // lastTime is in seconds and formatTime gets milliseconds. Without a message the time stays
    // empty and drops out of the label too.
    const time = lastMessage ? formatTime(lastMessage.lastTime * 1000, 'CONV', 24) : '';
    // Empty for a muted conversation even if it is marked, which hides both the badge and the
    // words in the label. Otherwise 100 unread give "99+", and a mark alone gives "1".
    const unread = isMuted ? '' : getUnreadText(conversation);

    // The label joins the parts that aren't empty with a Chinese comma; mention and message count
    // as one part, as they stand on one line. Each accessibility action is named by its key, so
    // the name that comes back can go to pressAction as it is.
    return (
      <SwipeRow
        onTouchStart={() => onTouchRight(conversation)}
        ref={swipe}
        rightContent={<ConversationActions conversation={conversation} onPress={pressAction} />}
        rightContentWidth={136}
      >
        <PressArea
          accessibilityActions={getActionKeys(conversation).map((key) => ({
            name: key,
            label: TUITranslateService.t(ACTION_BUTTONS[key].text),
          }))}
          aria-label={[
            name,
            mention + message,
            time,
            isMuted && '免打扰',
            unread && `${unread}条未读`,
          ]
            .filter(Boolean)
            .join('，')}
          onAccessibilityAction={({ nativeEvent }) =>
            pressAction(nativeEvent.actionName as ConversationActionKey)
          }
          onPress={() => onPressConversation(conversation)}
          pressedOpacity={1}
          {...onContextMenu(() => pressAction(ConversationActionsType.MORE))}
          style={[styles.row, { height }, isPinned && styles.pinned]}
        >
          <Avatar uri={conversation.getAvatar() || getDefaultAvatar(conversation)} />
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              {isMuted ? (
                <Icon color={firstLevelTheme.textTertiary} icon={BellOff} size={15} />
              ) : null}
              {unread ? <Badge value={unread} /> : null}
            </View>
            <View style={styles.line}>
              <Text numberOfLines={1} style={styles.message}>
                {mention ? <Text style={styles.mention}>{mention}</Text> : null}
                {message}
              </Text>
              <Text style={styles.time}>{time}</Text>
            </View>
          </View>
        </PressArea>
      </SwipeRow>
    );
  },
);

/**
 * For a person it stays empty, and Avatar then shows its own default face.
 */
const getDefaultAvatar = ({ type }: ConversationModel) =>
  type === TYPES.CONV_GROUP ? GROUP_AVATAR_DEFAULT : '';

/**
 * pinned comes after row in the style list, so its background replaces the plain one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingLeft: layout.pagePadding,
    backgroundColor: firstLevelTheme.surface,
    // The swiped row cuts off what lies around it, such as the browser's mark of the focus.
    outlineOffset: -3,
  },
  pinned: { backgroundColor: '#7676801F' },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 2,
    paddingRight: layout.pagePadding,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { ...pageText.body, flex: 1, fontWeight: '700' },
  message: { ...pageText.label, flex: 1, color: firstLevelTheme.textTertiary },
  mention: { color: firstLevelTheme.danger },
  time: { ...pageText.footnote, lineHeight: 20 },
});
