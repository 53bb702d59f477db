import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import type { World } from '../world/world';
import { areImCredentialsValid } from './im-credentials';

type Data = Record<string, unknown>;

/**
 * The chat service. Clients send {id, call, data} and get {id, data} or {id, error}; what happens
 * without a call arrives as {event, data}. Only `login` is open to somebody unknown.
 */
export function attachImRelay(server: Server, { conversations }: World) {
  const online = new Map<WebSocket, string>();

  const calls: Record<string, (userId: string, data: Data) => unknown> = {
    ping: () => {},
    getConversationList: (userId) => conversations.list(userId),
    setMessageRead: (userId, data) => conversations.setRead(userId, String(data.conversationID)),
    markConversation(userId, { conversationIDList, markType, enableMark }) {
      if (!Array.isArray(conversationIDList)) throw new Error('缺少会话');
      for (const id of conversationIDList) {
        conversations.setMark(userId, String(id), String(markType), enableMark === true);
      }
    },
  };

  function answer(socket: WebSocket, name: string, data: Data) {
    if (name === 'login') {
      const userId = String(data.userID);
      if (!areImCredentialsValid(data.SDKAppID, userId, String(data.userSig))) {
        throw new Error('签名无效或已过期');
      }
      online.set(socket, userId);
      return;
    }
    const userId = online.get(socket);
    if (!userId) throw new Error('尚未登录');
    if (!Object.hasOwn(calls, name)) throw new Error('没有这个操作');
    return calls[name](userId, data);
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

  const sockets = new WebSocketServer({ noServer: true, path: '/im', maxPayload: 64 * 1024 });
  server.on('upgrade', (request, socket, head) => {
    sockets.handleUpgrade(request, socket, head, welcome);
  });

  conversations.on('change', (userId) => {
    const event = JSON.stringify({ event: 'conversationList', data: conversations.list(userId) });
    for (const [socket, owner] of online) if (owner === userId) socket.send(event);
  });
}
