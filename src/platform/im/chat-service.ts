/*
 * Turns what the chat views hand over into message bodies for `sendMessage`, with a picture, video
 * or other file passed beside the payload that describes it. Paging and clearing work on the open
 * conversation.
 */
import { clearOpenConversation, loadOlderMessages } from './open-conversation';
import { relay } from './relay';
import { type LocalFile, sendMessage } from './send-message';
import { StoreName, TUIStore } from './store';
import { TYPES } from './types';

interface Sent<Payload> {
  payload: Payload;
}

/** Everything goes to the current conversation. */
export const TUIChatService = {
  /** The next older page. */
  getMessageList: loadOlderMessages,

  /** For this account alone, and without a message that is on its way. */
  async clearHistoryMessage(conversationID: string) {
    const { lastMessage } = TUIStore.getConversationModel(conversationID) ?? {};
    // Zero stands for no message known here, be it that the conversation isn't listed or has no
    // last message.
    const sequence = lastMessage?.lastSequence ?? 0;
    // The service comes first: when it fails, the error leaves the open conversation as it was.
    await relay.call('clearHistoryMessage', { conversationID, sequence });
    await clearOpenConversation(conversationID);
  },

  sendTextMessage: ({ payload: { text } }: Sent<{ text: string }>) =>
    sendMessage({ type: TYPES.MSG_TEXT, payload: { text } }),

  sendTextAtMessage: ({ payload }: Sent<{ text: string; atUserList: string[] }>) =>
    sendMessage({ type: TYPES.MSG_TEXT, payload }),

  sendFaceMessage: ({ payload }: Sent<{ index: number; data: string }>) =>
    sendMessage({ type: TYPES.MSG_FACE, payload }),

  sendImageMessage({
    payload: { file },
  }: Sent<{ file: LocalFile & { width: number; height: number } }>) {
    const { width, height } = file;
    return sendMessage({ type: TYPES.MSG_IMAGE, payload: { width, height } }, file);
  },

  /** The file tells no size, and the others need one to draw a box. */
  sendVideoMessage({ payload: { file } }: Sent<{ file: LocalFile & { duration: number } }>) {
    // Without a noted size this is undefined, and spreading it leaves a payload with the duration
    // alone.
    const size = TUIStore.getData(StoreName.CUSTOM, 'localImageAndVideoInfo')?.get(file.uri);
    return sendMessage(
      { type: TYPES.MSG_VIDEO, payload: { ...size, duration: file.duration } },
      file,
    );
  },

  sendFileMessage({
    payload: { file },
  }: Sent<{ file: Omit<LocalFile, 'fileName' | 'fileSize'> & { name: string; size?: number } }>) {
    const { name, size } = file;
    // The name goes along twice: in the payload for the message, and as the `fileName` that a
    // `LocalFile` has.
    return sendMessage(
      { type: TYPES.MSG_FILE, payload: { name, size } },
      { ...file, fileName: name },
    );
  },
};
