import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type MessageModel, StoreName, TUITranslateService } from '@/platform/im';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { Toast } from '../../core/toast';
import { useStoreValue } from '../../core/use-store-value';
import { hasStatusLine } from '../message/message-status';
import { QuoteSummary } from './quote-summary';
import { getReplyRecord, type ReplyRecord } from './reply-record';
import { useQuoteJump } from './use-quote-jump';

interface MessageQuoteProps {
  /** The reply. */
  message: MessageModel;
  isJoinedMessage: boolean;
}

/** The box below a reply: what it answers, and the way there. */
export function MessageQuote({ message, isJoinedMessage }: MessageQuoteProps) {
  const reply = getReplyRecord(message);
  return reply ? (
    <QuoteBox isJoinedMessage={isJoinedMessage} message={message} reply={reply} />
  ) : null;
}

function QuoteBox({ message, reply, isJoinedMessage }: MessageQuoteProps & { reply: ReplyRecord }) {
  // Followed by itself: the reply's row isn't drawn anew when the quoted message changes.
  const original = useStoreValue(StoreName.CHAT, 'knownMessages', (known) =>
    known?.get(reply.messageID),
  );
  const [isToastVisible, setIsToastVisible] = useState(false);
  const jumpTo = useQuoteJump();
  const isOwn = message.flow === 'out';

  function press() {
    if (!original || original.isRevoked || original.isDeleted) setIsToastVisible(true);
    else jumpTo(original.ID);
  }

  return (
    <View
      style={[
        styles.place,
        isOwn ? styles.own : styles.received,
        isJoinedMessage && styles.joined,
        isOwn && message.status === 'fail' && styles.failed,
      ]}
    >
      <View
        style={[
          styles.hook,
          isOwn ? styles.ownHook : styles.receivedHook,
          hasStatusLine(message) && styles.hookPastStatus,
        ]}
      />
      <PressArea onPress={press} style={styles.box}>
        <QuoteContent original={original} reply={reply} />
      </PressArea>
      <Toast
        setVisible={setIsToastVisible}
        text={TUITranslateService.t('Chat.UNABLE_TO_QUOTED_MESSAGE')}
        visible={isToastVisible}
      />
    </View>
  );
}

interface QuoteContentProps {
  /** Missing where it hasn't been loaded. */
  original: MessageModel | undefined;
  reply: ReplyRecord;
}

function QuoteContent({ original, reply }: QuoteContentProps) {
  const { isRevoked, isDeleted } = original ?? reply;
  if (isRevoked) return <Fate text="Chat.QUOTED_MESSAGE_REVOKED" />;
  const author = original ? original.nick || original.from : reply.messageAuthor;
  return (
    <>
      {author ? (
        <Text numberOfLines={1} style={[styles.text, styles.name]}>
          {`${author}: `}
        </Text>
      ) : null}
      {isDeleted ? (
        <Fate text="Chat.QUOTED_MESSAGE_DELETED" />
      ) : (
        <QuoteSummary original={original} reply={reply} />
      )}
    </>
  );
}

const Fate = ({ text }: { text: string }) => (
  <Text style={styles.text}>{TUITranslateService.t(text)}</Text>
);

const GAP = 5;
const HOOK_WIDTH = 10;
/** From the bubble's edge, which the hook continues, to the box. */
const INDENT = 8;
/** Where the straight side of a bubble with round corners ends. */
const BUBBLE_CORNER = 16;
/** "Read" or "unread" between the two. */
const STATUS_HEIGHT = 20;
const HOOK_DEPTH = 18;
/** The mark of a failed message, which moves its bubble. */
const FAILURE_WIDTH = 16;

const styles = StyleSheet.create({
  // Below the row, so that the bubble covers the hook as far as it reaches.
  place: { zIndex: -1, marginTop: GAP, marginBottom: 16 },
  received: { alignItems: 'flex-start', marginLeft: 44 },
  own: { alignItems: 'flex-end', marginRight: INDENT },
  joined: { marginBottom: 5 },
  failed: { marginRight: INDENT + FAILURE_WIDTH },
  hook: {
    position: 'absolute',
    top: -GAP - BUBBLE_CORNER,
    width: HOOK_WIDTH,
    height: GAP + BUBBLE_CORNER + HOOK_DEPTH,
    borderColor: palette.gray300,
    borderBottomWidth: StyleSheet.hairlineWidth,
    pointerEvents: 'none',
  },
  receivedHook: {
    left: -INDENT,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderBottomLeftRadius: 10,
  },
  ownHook: {
    right: -INDENT,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomRightRadius: 10,
  },
  hookPastStatus: {
    top: -GAP - BUBBLE_CORNER - STATUS_HEIGHT,
    height: GAP + BUBBLE_CORNER + STATUS_HEIGHT + HOOK_DEPTH,
  },
  box: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 10,
    padding: 8,
    backgroundColor: palette.gray100,
  },
  text: { color: palette.gray700, fontSize: 12, lineHeight: 17 },
  // The browser drops the space at the end of the line.
  name: { maxWidth: 80, flexShrink: 0, marginRight: 3 },
});
