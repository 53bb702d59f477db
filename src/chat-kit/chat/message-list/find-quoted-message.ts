/*
 * Finds the message that another one quotes, by the ID in its custom data.
 */
import { type MessageModel, TUIStore } from '@/platform/im';
import { parseJSON } from '../../core/parse-json';

/** As it is now, while the service holds it. */
export function findQuotedMessage({ cloudCustomData }: MessageModel): MessageModel | undefined {
  if (!cloudCustomData) return undefined;
  const { messageReply } = parseJSON(cloudCustomData);
  // The data is free-form JSON, so the shape is checked before the ID is read; `null` is an object
  // too.
  if (!messageReply || typeof messageReply !== 'object' || !('messageID' in messageReply)) {
    return undefined;
  }
  return TUIStore.getMessageModel(String(messageReply.messageID));
}
