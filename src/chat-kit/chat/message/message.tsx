/*
 * Lays out one message of the conversation: avatar, bubble, read status and failure mark in a row,
 * with the quoted message below if it is a reply. A press on an image hands its content to the
 * chat's preview. A long press or the context menu measures the bubble, and the stored position
 * then brings up the actions until they are closed. The next message is needed to tell whether
 * this one ends a run, which decides on avatar, corners and spacing.
 */
import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onContextMenu } from '@/platform/context-menu';
import { type MessageModel, TYPES } from '@/platform/im';
import { PressArea } from '@/ui/press-area';
import { Avatar } from '../../core/avatar';
import { MessageActions, type MessagePosition } from '../actions/message-actions';
import { useChatContext } from '../chat-context';
import { MessageQuote } from '../quote/message-quote';
import { getReplyRecord } from '../quote/reply-record';
import { MessageContent } from './message-content';
import { MessageStatus } from './message-status';
import { SendFail } from './send-fail';
import { getSenderName } from './sender-name';

interface MessageProps {
  message: MessageModel;
  nextMessage: MessageModel | undefined;
}

/** A row of the conversation. */
export const Message = memo(({ message, nextMessage }: MessageProps) => {
  const bubble = useRef<View>(null);
  // Doubles as the open state of the actions: they are drawn as long as there is a position.
  const [messagePosition, setMessagePosition] = useState<MessagePosition>();
  const setImagePreviewVisible = useChatContext((chat) => chat.setImagePreviewVisible);
  const setImagePreviewData = useChatContext((chat) => chat.setImagePreviewData);

  const isReceived = message.flow === 'in';
  const isImage = message.type === TYPES.MSG_IMAGE;
  const isJoinedMessage = isJoined(message, nextMessage);
  const isReply = getReplyRecord(message) !== undefined;

  function showImage() {
    // The press area calls this for messages of any type. The check also narrows the type, so that
    // the content below is known to be an image's.
    if (message.type !== TYPES.MSG_IMAGE) return;
    setImagePreviewVisible(true);
    setImagePreviewData(message.getMessageContent());
  }

  function openActions() {
    // Messages that are still on their way or have failed get no actions.
    if (message.status !== 'success') return;
    // Measured anew each time, since scrolling moves the bubble. The result comes in a callback,
    // so the actions appear only once their place is known.
    bubble.current?.measureInWindow((x, y, width, height) =>
      setMessagePosition({ x, y, width, height }),
    );
  }

  return (
    <>
      <View
        style={[
          styles.row,
          isReceived ? styles.received : styles.own,
          isJoinedMessage && styles.joined,
          isReply && styles.reply,
        ]}
      >
        {isReceived ? <SenderAvatar isHidden={isJoinedMessage} uri={message.avatar} /> : null}
        <View style={[styles.column, isReceived ? styles.atLeft : styles.atRight]}>
          <PressArea
            // A video's own button must be reached within it.
            accessible={message.type !== TYPES.MSG_VIDEO}
            onLongPress={openActions}
            onPress={showImage}
            pressedOpacity={0.5}
            role={isImage ? 'button' : 'group'}
            style={[styles.bubble, !isImage && styles.noLink]}
            {...onContextMenu(openActions)}
          >
            <View aria-label={getSenderName(message)} role="img" style={styles.spokenSender} />
            <MessageContent isJoinedMessage={isJoinedMessage} message={message} ref={bubble} />
          </PressArea>
          <View style={isReply && styles.besideHook}>
            <MessageStatus message={message} />
          </View>
        </View>
        <SendFail message={message} />
      </View>
      {isReply ? <MessageQuote isJoinedMessage={isJoinedMessage} message={message} /> : null}
      {messagePosition ? (
        <MessageActions
          message={message}
          messagePosition={messagePosition}
          onCloseMessageAction={() => setMessagePosition(undefined)}
          visible
        />
      ) : null}
    </>
  );
});

/** Beside the last message of a run. */
function SenderAvatar({ isHidden, uri }: { isHidden: boolean; uri: string }) {
  // The empty space is as wide as an avatar, so all bubbles of a run start at the same left edge.
  return isHidden ? (
    <View style={styles.noAvatar} />
  ) : (
    <Avatar radius={AVATAR_SIZE / 2} size={AVATAR_SIZE} uri={uri} />
  );
}

/** The next entry belongs to the same run, whatever it draws. */
const isJoined = (message: MessageModel, next: MessageModel | undefined) =>
  next !== undefined && next.from === message.from && next.time - message.time <= RUN_SECONDS;

/**
 * Counted from one message to the next, not from the start of the run: messages at 0, 250 and 500
 * seconds all belong together, though the last comes 500 after the first.
 */
const RUN_SECONDS = 300;
const AVATAR_SIZE = 32;

/**
 * The order in which the row applies these counts: the bottom margin is 16, becomes 2 within a
 * run, and 0 for a reply, whose quote follows directly below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: 16 },
  received: { marginRight: 90 },
  own: { justifyContent: 'flex-end', marginLeft: 92 },
  joined: { marginBottom: 2 },
  reply: { marginBottom: 0 },
  noAvatar: { width: AVATAR_SIZE, height: AVATAR_SIZE },
  column: { flexShrink: 1 },
  atLeft: { alignItems: 'flex-start', marginLeft: 4 },
  atRight: { alignItems: 'flex-end' },
  // The line from a reply to its quote runs along the bubble's edge.
  besideHook: { marginRight: 8 },
  bubble: { maxWidth: '100%' },
  // Portraits and sides tell who wrote it; this is for whoever has them read out.
  spokenSender: { position: 'absolute', width: 1, height: 1 },
  noLink: { cursor: 'auto' },
});
