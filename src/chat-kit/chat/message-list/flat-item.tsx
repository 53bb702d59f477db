import { type MessageModel, TYPES } from '@/platform/im';
import { isSameDay } from '../../core/format-time';
import { Message } from '../message/message';
import { GroupTipElement } from '../notices/group-tip-element';
import { MessageRecall } from '../notices/message-recall';
import { Timeline } from './timeline';

interface FlatItemProps {
  message: MessageModel;
  prevMessage: MessageModel | undefined;
  nextMessage: MessageModel | undefined;
}

export function FlatItem({ message, prevMessage, nextMessage }: FlatItemProps) {
  const isTip = message.type === TYPES.MSG_GRP_TIP;
  return (
    <>
      {!prevMessage || !isSameDay(prevMessage.time * 1000, message.time * 1000) ? (
        <Timeline message={message} />
      ) : null}
      {isTip ? <GroupTipElement data={message.getMessageContent()} /> : null}
      {message.isRevoked ? <MessageRecall message={message} /> : null}
      {isTip || message.isRevoked ? null : <Message message={message} nextMessage={nextMessage} />}
    </>
  );
}
