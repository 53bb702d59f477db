/*
 * Chooses how a quoted message is summed up beside its author's name. The number in the reply is
 * turned into a message type, checked against the original if that is loaded, and handed to the
 * component for that type. Types without a component show their name.
 */
import { StyleSheet, Text } from 'react-native';
import { getTypeName, type MessageModel, MessageQuoteTypeEnum, TYPES } from '@/platform/im';
import { palette } from '@/ui/theme';
import { QuotedText } from '../../core/quoted-text';
import { QuotedFile } from './quoted-file';
import { QuotedImage } from './quoted-image';
import { QuotedVideo } from './quoted-video';
import type { ReplyRecord } from './reply-record';

interface QuoteSummaryProps {
  reply: ReplyRecord;
  /** Missing where it hasn't been loaded. */
  original: MessageModel | undefined;
}

/** The quoted message in a few words or a small picture. */
export function QuoteSummary({ reply, original }: QuoteSummaryProps) {
  // A plain object also answers to inherited names such as 'constructor', but `getReplyRecord`
  // lets only numbers through. Type 77 gives undefined.
  const type = QUOTED_TYPES[reply.messageType];
  // Peers can name a kind that there isn't, or one that the quoted message isn't of.
  if (!type || (original && original.type !== type)) return null;
  const quoted = { originalMessage: original, quotedTextStyle: styles.text };
  switch (type) {
    case TYPES.MSG_TEXT:
      return <QuotedText {...quoted} quotedContent={reply} />;
    case TYPES.MSG_IMAGE:
      return <QuotedImage {...quoted} maxWidth={PICTURE_SIZE} />;
    case TYPES.MSG_VIDEO:
      return <QuotedVideo {...quoted} maxWidth={PICTURE_SIZE} />;
    case TYPES.MSG_FILE:
      return <QuotedFile {...quoted} />;
    // Voice messages, big emoji, places, custom and merged messages end here.
    default:
      return <Text style={styles.text}>{getTypeName(type)}</Text>;
  }
}

/** Group tips can't be quoted. */
type QuotedType = Exclude<MessageModel['type'], typeof TYPES.MSG_GRP_TIP>;

/**
 * The `undefined` in the value type makes callers deal with numbers that have no entry.
 */
const QUOTED_TYPES: Readonly<Record<number, QuotedType | undefined>> = {
  [MessageQuoteTypeEnum.TYPE_TEXT]: TYPES.MSG_TEXT,
  [MessageQuoteTypeEnum.TYPE_CUSTOM]: TYPES.MSG_CUSTOM,
  [MessageQuoteTypeEnum.TYPE_IMAGE]: TYPES.MSG_IMAGE,
  [MessageQuoteTypeEnum.TYPE_SOUND]: TYPES.MSG_AUDIO,
  [MessageQuoteTypeEnum.TYPE_VIDEO]: TYPES.MSG_VIDEO,
  [MessageQuoteTypeEnum.TYPE_FILE]: TYPES.MSG_FILE,
  [MessageQuoteTypeEnum.TYPE_LOCATION]: TYPES.MSG_LOCATION,
  [MessageQuoteTypeEnum.TYPE_FACE]: TYPES.MSG_FACE,
  [MessageQuoteTypeEnum.TYPE_MERGER]: TYPES.MSG_MERGER,
};

/**
 * Limits the height as well as the width of a picture or cover.
 */
const PICTURE_SIZE = 60;

const styles = StyleSheet.create({
  text: { maxWidth: 200, flexShrink: 1, color: palette.gray700, fontSize: 12, lineHeight: 17 },
});
