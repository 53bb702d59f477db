import {
  changeMessage,
  keepLocalAddress,
  type MessageModel,
  toMessageModel,
} from './message-model';
import { describeQuote } from './message-quote';
import { receiveMessages } from './open-conversation';
import { isUnsent, putUnsent } from './open-messages';
import { relay } from './relay';
import { RelayRefusal } from './relay-connection';
import type { MessageBody, MessageRecord } from './relay-protocol';
import { StoreName, TUIStore } from './store';
import { TYPES } from './types';
import { uploadFile } from './upload-file';

/** A picked one, with what its picker knows of it. */
export interface LocalFile {
  uri: string;
  /** Its MIME type. */
  type?: string;
  fileName?: string;
  fileSize?: number;
}

/** For a connection that is lost for a moment. */
const PATIENCE_MS = 15_000;
const PAUSE_MS = 500;

/**
 * Puts the message into the open conversation at once. Never fails: how it ended is told by the
 * message's `status`. With a file, its address becomes the payload's `url`.
 */
export async function sendMessage(body: MessageBody, file?: LocalFile) {
  const conversationID = TUIStore.getData(StoreName.CONV, 'currentConversationID');
  const from = relay.credentials?.userID;
  if (!conversationID || !from) return;
  const message = toMessageModel(createRecord(body, from), conversationID, { status: 'unSend' });
  if (file) keepLocalAddress(message.ID, file.uri);
  putUnsent(message);
  try {
    const url = file && (await persist(message, () => upload(file)));
    const payload = file ? { ...body.payload, url } : body.payload;
    const { ID, cloudCustomData, type } = message;
    const sent = { ID, conversationID, cloudCustomData, type, payload } as never;
    const record = await persist(message, () => relay.call('sendMessage', sent));
    receiveMessages(conversationID, [record]);
  } catch {
    // It can have arrived all the same, and its answer been lost.
    if (isUnsent(message)) putUnsent(changeMessage(message, { status: 'fail' }));
  }
}

/** Stands after whatever the conversation has until now, and moves to its place when it is sent. */
function createRecord(body: MessageBody, from: string): MessageRecord {
  const { nick = '', avatar = '' } = TUIStore.getData(StoreName.USER, 'userProfile') ?? {};
  const last = TUIStore.getData(StoreName.CHAT, 'messageList')?.at(-1)?.sequence;
  const listed = TUIStore.getData(StoreName.CONV, 'currentConversation')?.lastMessage?.lastSequence;
  return {
    ...body,
    ID: `${from}-${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`,
    from,
    nick,
    avatar,
    time: Math.floor(Date.now() / 1000),
    cloudCustomData: body.type === TYPES.MSG_TEXT ? takeQuote() : '',
    isRevoked: false,
    isDeleted: false,
    sequence: Math.floor(Math.max(last ?? 0, listed ?? 0)) + 0.5,
    version: 0,
  };
}

/** One text alone answers a quoted message. */
function takeQuote(): string {
  const { message } = TUIStore.getData(StoreName.CHAT, 'quoteMessage') ?? {};
  TUIStore.update(StoreName.CHAT, 'quoteMessage', undefined);
  return message ? describeQuote(message) : '';
}

const upload = ({ uri, fileName = '', type = '' }: LocalFile) =>
  uploadFile({ uri, name: fileName, type });

/** Tries again while only the connection fails, and the message is still to be sent. */
async function persist<Result>(message: MessageModel, run: () => Promise<Result>) {
  const end = Date.now() + PATIENCE_MS;
  for (;;) {
    try {
      return await run();
    } catch (error) {
      const isLost = !(error instanceof RelayRefusal) && Date.now() < end;
      if (!isLost || !isUnsent(message)) throw error;
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
}
