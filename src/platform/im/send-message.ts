import { readFile, releaseBytes } from '@/platform/files';
import {
  changeMessage,
  keepLocalAddress,
  type MessageModel,
  toMessageModel,
} from './message-model';
import { describeQuote } from './message-quote';
import { receiveMessages } from './open-conversation';
import { AT_THE_END, findEnd, findUnsent, isOwnAccount, putUnsent } from './open-messages';
import { relay } from './relay';
import { CHECK_MS, RelayRefusal } from './relay-connection';
import type { MessageBody, MessageRecord } from './relay-protocol';
import { sleep } from './relay-session';
import { SendTurn } from './send-turn';
import { StoreName, TUIStore } from './store';
import { TYPES } from './types';
import { isUploading, uploadFile } from './upload-file';

/** A picked one, with what its picker knows of it. */
export interface LocalFile {
  uri: string;
  /** Its MIME type. */
  type?: string;
  fileName?: string;
  fileSize?: number;
}

/** From the moment at which the line was lost or the service began to fail. */
const PATIENCE_MS = 5 * 60_000;
const FIRST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 8_000;
const LOOK_MS = 1_000;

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
  relay.hurry();
  const turn = new SendTurn(message, file !== undefined);
  try {
    const payload = file ? { ...body.payload, url: await upload(message, file) } : body.payload;
    const { ID, cloudCustomData, type } = message;
    const sent = { ID, conversationID, cloudCustomData, type, payload } as never;
    const start = Date.now();
    await turn.come();
    const record = await persist(message, start, (patience) =>
      relay.call('sendMessage', sent, patience),
    );
    receiveMessages(conversationID, [record]);
  } catch {
    // It can have arrived all the same, and its answer been lost.
    const unsent = findUnsent(message);
    if (unsent) putUnsent(toFailed(unsent));
  } finally {
    turn.end();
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

/** The next clearing of its conversation takes it along. */
const toFailed = (message: MessageModel) =>
  changeMessage(message, { status: 'fail', sequence: findEnd(message.conversationID) });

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
    return await persist(message, Date.now(), (patience) =>
      uploadFile(bytes, fileName, type, patience),
    );
  } finally {
    releaseBytes(bytes);
  }
}

/**
 * Tries again while only the line or the service fails. Another account never sends what this one wrote:
 * it waits for the return of its own.
 */
async function persist<Result>(
  message: MessageModel,
  start: number,
  run: (patience?: number) => Promise<Result>,
) {
  let failingSince: number | undefined;
  for (let pause = 0; ; ) {
    const from = Date.now();
    if (!findUnsent(message)) throw new Error('No longer to be sent');
    const isOwn = isOwnAccount(message);
    if (isOwn && relay.isReady) {
      // A line that has died unseen is found out soon. One that is only slow gets more time with the next try.
      const isSlow = pause > 0 || isUploading();
      try {
        return await run(isSlow ? undefined : CHECK_MS);
      } catch (error) {
        if (error instanceof RelayRefusal) throw error;
        if (pause === 0) relay.hurry();
      }
      failingSince ??= Date.now();
      pause = Math.min(pause * 2 || FIRST_PAUSE_MS, LONGEST_PAUSE_MS);
      await sleep(pause);
    } else {
      failingSince ??= Math.max(start, relay.lostAt);
      await (isOwn ? relay.whenReady(LOOK_MS) : sleep(LOOK_MS));
      // Phones stop the script in the background, and it has yet to see the line come back.
      failingSince += Math.max(0, Date.now() - from - LOOK_MS);
    }
    // A try that began in time may end late for the same reason, and then another one follows.
    if (from - failingSince >= PATIENCE_MS) throw new Error('Failing for too long');
  }
}
