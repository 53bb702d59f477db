import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import {
  type AnswerOf,
  type CallName,
  type DataOf,
  LONGEST_CALL,
  type RelayEvent,
} from '@/platform/im/relay-protocol';
import type { Chats } from '../world/chats/chats';
import { areImCredentialsValid } from './im-credentials';
import { toConversationRecord, toMessageRecord } from './im-records';

type Calls = {
  [Name in Exclude<CallName, 'login'>]: (userId: string, data: DataOf<Name>) => AnswerOf<Name>;
};

/** The chat service. Only `login` is open to somebody unknown. */
export function attachImRelay(server: Server, chats: Chats, imagesUrl: string) {
  const online = new Map<WebSocket, string>();
  const recordOf = (userId: string, id: string) =>
    toConversationRecord(chats, userId, id, imagesUrl);
  const messageRecordOf = toMessageRecord(chats, imagesUrl);

  const calls: Calls = {
    ping: () => {},
    getConversationList: (userId) => chats.listOf(userId).map((id) => recordOf(userId, id)),
    openConversation: (userId, { conversationID, since }) => ({
      conversation: recordOf(userId, conversationID),
      messages: chats.messagesOf(userId, conversationID, since).map(messageRecordOf),
    }),
    setMessageRead: (userId, { conversationID, sequence }) =>
      chats.setRead(userId, conversationID, sequence),
    markConversation(userId, { conversationIDList, markType, enableMark }) {
      for (const id of conversationIDList) chats.setMark(userId, id, markType, enableMark);
    },
    pinConversation: (userId, { conversationID, isPinned }) =>
      chats.setPinned(userId, conversationID, isPinned),
    muteConversation: (userId, { conversationID, isMuted }) =>
      chats.setMuted(userId, conversationID, isMuted),
    deleteConversation: (userId, { conversationID, sequence }) =>
      chats.delete(userId, conversationID, sequence),
  };

  function answer(socket: WebSocket, name: string, data: unknown) {
    if (name === 'login') {
      const { SDKAppID, userID, userSig } = data as DataOf<'login'>;
      if (!areImCredentialsValid(SDKAppID, userID, userSig)) throw new Error('签名无效或已过期');
      online.set(socket, userID);
      return;
    }
    const userId = online.get(socket);
    if (!userId) throw new Error('尚未登录');
    if (!Object.hasOwn(calls, name)) throw new Error('没有这个操作');
    return calls[name as keyof Calls](userId, data as never);
  }

  function welcome(socket: WebSocket) {
    socket.on('error', () => socket.terminate());
    socket.on('close', () => online.delete(socket));
    socket.on('message', (text) => {
      let id: unknown;
      try {
        const message = JSON.parse(String(text));
        id = message.id;
        socket.send(JSON.stringify({ id, data: answer(socket, message.call, message.data ?? {}) }));
      } catch (error) {
        socket.send(JSON.stringify({ id, error: error instanceof Error ? error.message : '' }));
      }
    });
  }

  const sockets = new WebSocketServer({ noServer: true, path: '/im', maxPayload: LONGEST_CALL });
  server.on('upgrade', (request, socket, head) => {
    sockets.handleUpgrade(request, socket, head, welcome);
  });

  /** Makes the event only for somebody who is online. */
  function tell(userId: string, makeEvent: () => RelayEvent) {
    const owned = [...online].filter(([, owner]) => owner === userId);
    if (owned.length === 0) return;
    const text = JSON.stringify(makeEvent());
    for (const [socket] of owned) socket.send(text);
  }
  chats.on('message', (userId, conversationID, message) =>
    tell(userId, () => ({
      event: 'messages',
      data: { conversationID, messages: [messageRecordOf(message)] },
    })),
  );
  chats.on('conversation', (userId, id) =>
    tell(userId, () => ({ event: 'conversations', data: [recordOf(userId, id)] })),
  );
  chats.on('deleted', (userId, conversationID) =>
    tell(userId, () => ({ event: 'conversationDeleted', data: { conversationID } })),
  );
}
