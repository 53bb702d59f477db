/*
 * Draws one entry of the message list. The message before it decides whether a day stands above:
 * the first entry gets one, and so does one from another day. Below that comes a tip, the note of
 * a recall or the message itself. A tip that was taken back shows both its text and the note.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { type MessageModel, TYPES } from '@/platform/im';
import { isSameDay } from '../../core/format-time';
import { Message } from '../message/message';
import { GroupTipElement } from '../notices/group-tip-element';
import { MessageRecall } from '../notices/message-recall';
import { Timeline } from './timeline';

interface FlatItemProps {
  message: MessageModel;
  /**
   * Undefined at the start of the list, as `nextMessage` is at its end.
   */
  prevMessage: MessageModel | undefined;
  nextMessage: MessageModel | undefined;
}

/** Drawn anew only when one of its messages changes. What it quotes is followed by the quote itself. */
export const FlatItem = memo(function FlatItem({
  message,
  prevMessage,
  nextMessage,
}: FlatItemProps) {
  // Tips have an element of their own and never go through `Message`, whether taken back or not.
  const isTip = message.type === TYPES.MSG_GRP_TIP;
  return (
    <View role="listitem">
      {!prevMessage || !isSameDay(prevMessage.time * 1000, message.time * 1000) ? (
        <Timeline message={message} />
      ) : null}
      {isTip ? <GroupTipElement data={message.getMessageContent()} /> : null}
      {message.isRevoked ? <MessageRecall message={message} /> : null}
      {isTip || message.isRevoked ? null : <Message message={message} nextMessage={nextMessage} />}
    </View>
  );
});
