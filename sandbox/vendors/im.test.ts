/** @jest-environment-options {"customExportConditions": ["node"]} */
import type { Socket } from 'node:net';
import { waitFor } from '@testing-library/react';
import { settings } from '@/core/settings';
import {
  StoreName,
  TUIChatEngine,
  TUIConstants,
  TUICore,
  TUILogin,
  TUIStore,
  TYPES,
} from '@/platform/im';
import { Loopback, portOf } from '../http/loopback';
import { createWorld } from '../world/world';
import { makeImCredentials } from './im-credentials';
import { attachImRelay } from './im-relay';

const world = createWorld();
const loopback = new Loopback();
const sockets = new Set<Socket>();

function credentialsOf(role: 'user' | 'pilot') {
  const { sdkAppId, userId, userSig } = makeImCredentials(world.ready[role]);
  const client = { framework: 'rn', useUploadPlugin: true } as const;
  return { ...client, SDKAppID: sdkAppId, userID: userId, userSig };
}

const user = credentialsOf('user');
const pilot = credentialsOf('pilot');

async function logIn(credentials: typeof user) {
  await TUILogin.login(credentials);
  await TUIChatEngine.login(TUILogin.getContext());
}

const fromPilot = () => TUIStore.getConversationModel(`C2C${pilot.userID}`);

beforeAll(async () => {
  const server = await loopback.open(0);
  server.on('connection', (socket) => sockets.add(socket));
  attachImRelay(server, world);
  settings.imServiceUrl = `http://127.0.0.1:${portOf(server)}/im`;
});

afterEach(() => TUILogin.logout());
afterAll(() => loopback.close());

test('a login is announced, brings the conversations and follows their changes', async () => {
  const follower = { onNotifyEvent: jest.fn() };
  const { LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS } = TUIConstants.TUILogin;
  TUICore.registerEvent(LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS, follower);
  await logIn(user);
  expect(follower.onNotifyEvent).toHaveBeenCalledTimes(1);
  const { unreadCount = 0 } = fromPilot() ?? {};
  expect(unreadCount).toBeGreaterThan(0);

  const report = jest.fn();
  TUIStore.watch(StoreName.CONV, { conversationList: report });
  expect(report).toHaveBeenCalledTimes(1);
  world.conversations.send(pilot.userID, user.userID, '到了');
  await waitFor(() => expect(fromPilot()?.unreadCount).toBe(unreadCount + 1));
  expect(report).toHaveBeenCalledTimes(2);

  const { chat } = TUILogin.getContext();
  const conversationID = `C2C${pilot.userID}`;
  const markType = TYPES.CONV_MARK_TYPE_UNREAD;
  await chat.setMessageRead({ conversationID });
  await chat.markConversation({ conversationIDList: [conversationID], markType, enableMark: true });
  expect(fromPilot()).toMatchObject({ unreadCount: 0, markList: [markType] });
  TUIStore.unwatch(StoreName.CONV, { conversationList: report });

  await TUILogin.logout();
  expect(TUIStore.getData(StoreName.CONV, 'conversationList')).toEqual([]);
  expect(report).toHaveBeenCalledTimes(4);
  await logIn(user);
  expect(fromPilot()).toMatchObject({ unreadCount: 0, markList: [markType] });
});

test.each([
  ['a forged signature', { ...user, userSig: `${user.userSig.slice(0, -4)}AAAA` }],
  ["another person's signature", { ...user, userSig: pilot.userSig }],
  ['a prolonged signature', { ...user, userSig: user.userSig.replace(/^\d/, '9') }],
  ['another application', { ...user, SDKAppID: 1 }],
])('the service refuses %s', async (_name, credentials) => {
  await expect(TUILogin.login(credentials)).rejects.toThrow('签名');
  expect(TUILogin.getContext()).toMatchObject({ userID: '', userSig: '' });
  await expect(TUIChatEngine.login(TUILogin.getContext())).rejects.toThrow();
});

test('the newest login or logout wins', async () => {
  const first = TUILogin.login(user);
  const second = TUILogin.login(pilot);
  await expect(first).rejects.toThrow();
  await second;
  expect(TUILogin.getContext().userID).toBe(pilot.userID);

  const third = TUILogin.login(user);
  await TUILogin.logout();
  await expect(third).rejects.toThrow();
  expect(TUILogin.getContext().userID).toBe('');
});

test('a lost connection is reported and comes back with what was missed', async () => {
  const states: string[] = [];
  const note = (state: string) => states.push(state);
  await logIn(user);
  const { unreadCount = 0 } = fromPilot() ?? {};
  TUIStore.watch(StoreName.USER, { netStateChange: note });
  for (const socket of sockets) socket.destroy();
  await waitFor(() => expect(states.at(-1)).toBe(TYPES.NET_STATE_DISCONNECTED));

  world.conversations.send(pilot.userID, user.userID, '在吗');
  await waitFor(() => expect(states.at(-1)).toBe(TYPES.NET_STATE_CONNECTED), { timeout: 3000 });
  expect(fromPilot()?.unreadCount).toBe(unreadCount + 1);
  expect(states).toHaveLength(3);
  TUIStore.unwatch(StoreName.USER, { netStateChange: note });
});
