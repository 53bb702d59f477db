/*
 * Runs the chat service over WebSockets on an existing HTTP server. A client sends calls as JSON
 * with an id, and gets back that id with data or an error. After a login the socket stands for a
 * user, and calls run in that user's name against the chat world. Changes in the world come back
 * as its events, which are passed on to the sockets of the user concerned, whoever caused them.
 */
import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import {
  type AnswerOf,
  type CallName,
  type DataOf,
  LONGEST_CALL,
  type RelayEvent,
} from '@/platform/im/relay-protocol';
import { portOf } from '../http/loopback';
import type { SeenMessage } from '../world/chats/room';
import {
  dismissGroup,
  handOver,
  quitGroup,
  removeMembers,
  setNameCard,
  setRole,
  updateGroup,
} from '../world/chats/run-group';
import type { World } from '../world/world';
import { areImCredentialsValid } from './im-credentials';
import { IM_FILES_PATH, openUpload } from './im-files';
import {
  toConversationRecord,
  toGroupMember,
  toGroupProfile,
  toMessageRecord,
  toProfile,
} from './im-records';
import { readSentMessage } from './im-sent-message';

/**
 * The compiler demands a handler for each call of the protocol. Login is apart because handlers
 * receive a user id, which isn't known before it.
 */
type Calls = {
  [Name in Exclude<CallName, 'login'>]: (userId: string, data: DataOf<Name>) => AnswerOf<Name>;
};

/** The chat service. Only `login` is open to somebody unknown. Gives what tells who is online. */
export function attachImRelay(server: Server, world: World, imagesUrl: string) {
  const { chats } = world;
  // By socket and not by user, since one account can be logged in on several at once.
  const online = new Map<WebSocket, string>();
  const recordOf = (userId: string, id: string) =>
    toConversationRecord(chats, userId, id, imagesUrl);
  const messageRecordOf = (conversationID: string, message: SeenMessage) =>
    toMessageRecord(chats, conversationID, message, imagesUrl);
  const memberOf = (groupID: string, memberId: string) =>
    toGroupMember(chats, memberId, groupID, imagesUrl);

  function membersOf(userId: string, groupID: string, offset: number) {
    const { members, isCompleted } = chats.membersOf(userId, groupID, offset);
    return { members: members.map((id) => memberOf(groupID, id)), isCompleted };
  }

  const calls: Calls = {
    // The answer carries just the id, as JSON leaves out undefined data.
    ping: () => {},
    getConversationList: (userId) => chats.listOf(userId).map((id) => recordOf(userId, id)),
    getMyProfile: (userId) => toProfile(chats, userId, imagesUrl),
    openConversation(userId, { conversationID, since }) {
      const conversation = recordOf(userId, conversationID);
      const toRecord = (message: SeenMessage) => messageRecordOf(conversationID, message);
      // A client that comes back asks for what changed since a sequence. That can be 0, hence the
      // comparison with undefined. An empty list of changes still counts as an answer; without
      // changes to give, the latest page is sent, and isCompleted with it.
      const changes = since !== undefined && chats.changesOf(userId, conversationID, since);
      if (changes) return { conversation, messages: changes.map(toRecord) };
      const { messages, isCompleted } = chats.pageOf(userId, conversationID);
      return { conversation, messages: messages.map(toRecord), isCompleted };
    },
    getMessageList(userId, { conversationID, before }) {
      const { messages, isCompleted } = chats.pageOf(userId, conversationID, before);
      const toRecord = (message: SeenMessage) => messageRecordOf(conversationID, message);
      return { messages: messages.map(toRecord), isCompleted };
    },
    // The message is read and checked before send runs, so a malformed one throws and never gets
    // into the conversation.
    sendMessage: (userId, data) =>
      messageRecordOf(
        data.conversationID,
        chats.send(userId, data.conversationID, readSentMessage(data)),
      ),
    revokeMessage: (userId, { conversationID, ID }) => chats.revoke(userId, conversationID, ID),
    deleteMessage: (userId, { conversationID, ID }) =>
      chats.deleteMessage(userId, conversationID, ID),
    // The key is registered as awaited first, as the upload is refused otherwise. The file is put
    // to uploadUrl on this server, while url is the address that goes into messages. The port is
    // read at the time of the call, when the server is surely listening.
    createUpload: (_userId, { name }) => {
      const key = openUpload(world, name);
      return {
        uploadUrl: `http://127.0.0.1:${portOf(server)}${IM_FILES_PATH}${key}`,
        url: imagesUrl + key,
      };
    },
    // Offset 0 sends the first members along with the profile; getGroupMemberList continues from
    // there.
    openGroup: (userId, { groupID }) => ({
      group: toGroupProfile(chats, userId, groupID, imagesUrl),
      ...membersOf(userId, groupID, 0),
    }),
    getGroupMemberList: (userId, { groupID, offset }) => membersOf(userId, groupID, offset),
    // The changes are whatever else the client sent, of any name and type, so updateGroup has to
    // refuse what doesn't belong.
    updateGroupProfile: (userId, { groupID, ...changes }) =>
      updateGroup(chats, userId, groupID, changes),
    setGroupMemberNameCard: (userId, { groupID, nameCard }) =>
      setNameCard(chats, userId, groupID, nameCard),
    setGroupMemberRole: (userId, { groupID, userID, role }) =>
      setRole(chats, userId, groupID, userID, role),
    deleteGroupMember: (userId, { groupID, userIDList }) =>
      removeMembers(chats, userId, groupID, userIDList),
    changeGroupOwner: (userId, { groupID, newOwnerID }) =>
      handOver(chats, userId, groupID, newOwnerID),
    quitGroup: (userId, { groupID }) => quitGroup(chats, userId, groupID),
    dismissGroup: (userId, { groupID }) => dismissGroup(chats, userId, groupID),
    clearHistoryMessage: (userId, { conversationID, sequence }) =>
      chats.clearHistory(userId, conversationID, sequence),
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

  // What is thrown here or in a handler reaches the client as the error text of its call.
  function answer(socket: WebSocket, name: string, data: unknown) {
    if (name === 'login') {
      const { SDKAppID, userID, userSig } = data as DataOf<'login'>;
      if (!areImCredentialsValid(SDKAppID, userID, userSig)) throw new Error('签名无效或已过期');
      // A second login on the same socket replaces the user.
      online.set(socket, userID);
      return;
    }
    const userId = online.get(socket);
    if (!userId) throw new Error('尚未登录');
    // A plain lookup would also find inherited names such as 'constructor' and call them.
    if (!Object.hasOwn(calls, name)) throw new Error('没有这个操作');
    return calls[name as keyof Calls](userId, data as never);
  }

  function welcome(socket: WebSocket) {
    // Node throws an 'error' event that has no listener, which would end the whole process because
    // of one bad connection.
    socket.on('error', () => socket.terminate());
    socket.on('close', () => online.delete(socket));
    socket.on('message', (text) => {
      // Declared outside the try so that the error can carry it. If the text isn't JSON it stays
      // undefined, and the answer has no id.
      let id: unknown;
      try {
        const message = JSON.parse(String(text));
        id = message.id;
        // Calls without data get an empty object, since handlers take their fields out of it.
        socket.send(JSON.stringify({ id, data: answer(socket, message.call, message.data ?? {}) }));
      } catch (error) {
        socket.send(JSON.stringify({ id, error: error instanceof Error ? error.message : '' }));
      }
    });
  }

  // The sockets share the server's port, so upgrades are handed over below. The ws library refuses
  // other paths with status 400, and closes a connection whose message exceeds maxPayload.
  const sockets = new WebSocketServer({ noServer: true, path: '/im', maxPayload: LONGEST_CALL });
  server.on('upgrade', (request, socket, head) => {
    sockets.handleUpgrade(request, socket, head, welcome);
  });

  /** Makes the event only for somebody who is online. */
  function tell(userId: string, makeEvent: () => RelayEvent) {
    const owned = [...online].filter(([, owner]) => owner === userId);
    if (owned.length === 0) return;
    // Made once, then sent to each socket of the user. Making it reads the world as that user, so
    // it shows their own view.
    const text = JSON.stringify(makeEvent());
    for (const [socket] of owned) socket.send(text);
  }
  const tellMessage = (userId: string, conversationID: string, message: SeenMessage) =>
    tell(userId, () => ({
      event: 'messages',
      data: { conversationID, messages: [messageRecordOf(conversationID, message)] },
    }));
  // New and changed messages go out as the same event, each time with the complete record.
  chats.on('message', tellMessage);
  chats.on('changedMessage', tellMessage);
  chats.on('conversation', (userId, id) =>
    tell(userId, () => ({ event: 'conversations', data: [recordOf(userId, id)] })),
  );
  chats.on('deleted', (userId, conversationID) =>
    tell(userId, () => ({ event: 'conversationDeleted', data: { conversationID } })),
  );
  // Works for members only, since the profile is read by entering the group as the receiver.
  // Whoever has left is told by 'groupLeft', which needs no more than the id.
  chats.on('group', (userId, groupID) =>
    tell(userId, () => ({
      event: 'group',
      data: toGroupProfile(chats, userId, groupID, imagesUrl),
    })),
  );
  chats.on('groupMember', (userId, groupID, memberId) =>
    tell(userId, () => ({
      event: 'groupMember',
      data: { groupID, member: memberOf(groupID, memberId) },
    })),
  );
  chats.on('groupMemberLeft', (userId, groupID, userID) =>
    tell(userId, () => ({ event: 'groupMemberLeft', data: { groupID, userID } })),
  );
  chats.on('groupLeft', (userId, groupID) =>
    tell(userId, () => ({ event: 'groupLeft', data: { groupID } })),
  );
  // It reads the live map, so the answer changes with logins and closed sockets, and stays true
  // until the last socket of the account closes.
  return (userId: string) => [...online.values()].includes(userId);
}
