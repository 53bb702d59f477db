import { readFile, releaseBytes } from '@/platform/files';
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
import { isOffline } from './relay-session';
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

/** Whatever is on its way comes after all that is there. */
const AT_THE_END = Number.MAX_SAFE_INTEGER;

/**
 * Puts the message into the open conversation at once. Never fails: how it ended is told by the
 * message's `status`. With a file, its address becomes the payload's `url`.
 */
export async function sendMessage(body: MessageBody, file?: LocalFile) {
  const conversationID = TUIStore.getData(StoreName.CONV, 'currentConversationID');
  const from = TUIStore.getData(StoreName.USER, 'accountID');
  if (!conversationID || !from) return;
  const message = toMessageModel(createRecord(body, from), conversationID, { status: 'unSend' });
  if (file) keepLocalAddress(message.ID, file.uri);
  putUnsent(message);
  try {
    const payload = file ? { ...body.payload, url: await upload(message, file) } : body.payload;
    const { ID, cloudCustomData, type } = message;
    const sent = { ID, conversationID, cloudCustomData, type, payload } as never;
    const until = Date.now() + PATIENCE_MS;
    const send = () => persist(message, until, () => relay.call('sendMessage', sent));
    receiveMessages(conversationID, [await afterTheLast(send)]);
  } catch {
    // It can have arrived all the same, and its answer been lost.
    if (isUnsent(message)) putUnsent(toFailed(message));
  }
}

function createRecord(body: MessageBody, from: string): MessageRecord {
  const { nick = '', avatar = '' } = TUIStore.getData(StoreName.USER, 'userProfile') ?? {};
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
    sequence: AT_THE_END,
    version: 0,
  };
}

/** It stays where it is, while others come after it. */
function toFailed(message: MessageModel): MessageModel {
  const conversation = TUIStore.getConversationModel(message.conversationID);
  const { clearedSequence = 0, lastMessage } = conversation ?? {};
  const place = Math.max(clearedSequence, lastMessage?.lastSequence ?? 0) + 0.5;
  return changeMessage(message, {
    status: 'fail',
    sequence: conversation ? place : message.sequence,
  });
}

/** One text alone answers a quoted message. */
function takeQuote(): string {
  const { message } = TUIStore.getData(StoreName.CHAT, 'quoteMessage') ?? {};
  TUIStore.update(StoreName.CHAT, 'quoteMessage', undefined);
  return message ? describeQuote(message) : '';
}

async function upload(message: MessageModel, { uri, fileName = '', type = '' }: LocalFile) {
  const bytes = await readFile(uri);
  if (!bytes) throw new Error('The file can not be read');
  try {
    const until = Date.now() + PATIENCE_MS;
    return await persist(message, until, () => uploadFile(bytes, fileName, type));
  } finally {
    releaseBytes(bytes);
  }
}

let last: Promise<unknown> = Promise.resolve();

/** When a connection comes back, one message could else overtake the one before it. */
function afterTheLast<Result>(send: () => Promise<Result>): Promise<Result> {
  const sending = last.then(send);
  last = sending.catch(() => {});
  return sending;
}

/** Tries again while only the connection fails. Another account never sends what this one wrote. */
async function persist<Result>(message: MessageModel, until: number, run: () => Promise<Result>) {
  for (;;) {
    if (!isUnsent(message)) throw new Error('No longer to be sent');
    try {
      if (!isOffline()) return await run();
    } catch (error) {
      if (error instanceof RelayRefusal) throw error;
    }
    if (Date.now() >= until) throw new Error('No connection for too long');
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
}
