/** @jest-environment-options {"customExportConditions": ["node"]} */
import type { ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { waitFor } from '@testing-library/react';
import { settings } from '@/core/settings';
import {
  StoreName,
  TUIChatEngine,
  TUIChatService,
  TUIConstants,
  TUIConversationService,
  TUICore,
  TUIGroupService,
  TUILogin,
  TUIStore,
  TYPES,
} from '@/platform/im';
import { Loopback, portOf } from '../http/loopback';
import { answerAtTheDoor } from '../http/own-app-only';
import { textOf } from '../world/chats/room';
import { createWorld } from '../world/world';
import { makeImCredentials } from './im-credentials';
import { takeImFile } from './im-files';
import { attachImRelay } from './im-relay';

/**
 * All tests share this world, and what they send or change stays in it. Expectations therefore
 * look at the end of a list or compare with a state taken just before.
 */
const world = createWorld();
const loopback = new Loopback();
/**
 * Sockets are added and stay in the set after they close. Destroying a closed one again does
 * nothing, so a loop over the set cuts whichever lines are still open.
 */
const sockets = new Set<Socket>();
let isNextLineCut = false;

function credentialsOf(role: 'user' | 'pilot') {
  const { sdkAppId, userId, userSig } = makeImCredentials(world.ready[role]);
  const client = { framework: 'rn', useUploadPlugin: true } as const;
  return { ...client, SDKAppID: sdkAppId, userID: userId, userSig };
}

/**
 * Runs before a file request is handled, and the handler waits for it. A test can put its own
 * function here to delay the upload or to answer it; once the response has ended, `takeImFile` is
 * skipped.
 */
let beforeFile = async (_response: ServerResponse) => {};

const user = credentialsOf('user');
const pilot = credentialsOf('pilot');

/**
 * The order matters: the engine logs in with the context that the first login fills, and it
 * rejects an empty one.
 */
async function logIn(credentials: typeof user) {
  await TUILogin.login(credentials);
  await TUIChatEngine.login(TUILogin.getContext());
}

const pilotChat = `C2C${pilot.userID}`;
/**
 * Looked up anew at each call, because a changed conversation gets a new model object and a kept
 * one would show the old state.
 */
const fromPilot = () => TUIStore.getConversationModel(pilotChat);
const messages = () => TUIStore.getData(StoreName.CHAT, 'messageList');
const newest = () => messages()?.at(-1);
const texts = () => messages()?.map(textOf);
/**
 * Puts the message straight into the world in the pilot's name, so the pilot needn't be logged in
 * and the user's client learns of it from the service.
 */
const say = (text: string) => world.chats.send(pilot.userID, `C2C${user.userID}`, { text });
const readAutomatically = (on: boolean) =>
  TUIStore.update(StoreName.APP, 'enableAutoMessageRead', on);

beforeAll(async () => {
  const server = await loopback.open(0);
  server.on('connection', (socket) => {
    sockets.add(socket);
    // The connection is accepted and then dropped. The flag is cleared with the next connection,
    // so the attempt after that gets through.
    if (isNextLineCut) socket.destroy();
    isNextLineCut = false;
  });
  server.on('request', async (request, response) => {
    // True means that the request has been answered already and must not be handled again.
    if (answerAtTheDoor(request, response, window.location.origin)) return;
    await beforeFile(response);
    if (!response.writableEnded) takeImFile(world, request, response);
  });
  attachImRelay(server, world, 'http://images.test/');
  // Port 0 lets the system pick a free port, so the address is known only now. It has to be set
  // before the first login.
  settings.imServiceUrl = `http://127.0.0.1:${portOf(server)}/im`;
});

// Leaves reading off, no conversation open and nobody logged in, so that the next test starts from
// the same client state even though the world has moved on.
afterEach(async () => {
  readAutomatically(false);
  await TUIConversationService.switchConversation('');
  await TUILogin.logout();
});
afterAll(() => loopback.close());

test('a login is announced, and brings the conversations once', async () => {
  const follower = { onNotifyEvent: jest.fn() };
  const { LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS } = TUIConstants.TUILogin;
  TUICore.registerEvent(LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS, follower);
  const report = jest.fn();
  TUIStore.watch(StoreName.CONV, { conversationList: report });
  // `watch` reports the present value at once, which is undefined before a login. That is the
  // first of the two calls counted below.
  expect(report).toHaveBeenCalledWith(undefined);

  await logIn(user);
  // The second login of the same user is announced again, hence two events, but the list isn't
  // reported again: undefined once, then the conversations once.
  await logIn(user);
  expect(follower.onNotifyEvent).toHaveBeenCalledTimes(2);
  expect(report).toHaveBeenCalledTimes(2);
  expect(fromPilot()?.getShowName()).toBe('飞手陈默');
  expect(fromPilot()?.getAvatar()).toMatch(/^http:\/\/images\.test\/avatars\//);
  TUIStore.unwatch(StoreName.CONV, { conversationList: report });
});

test('a login gets through a line that is cut once', async () => {
  isNextLineCut = true;
  await logIn(user);
  expect(TUILogin.getContext().userID).toBe(user.userID);
});

test('the list follows each change, with new objects only for what changed', async () => {
  // Without its pin the pilot's chat can't contend for the first place with the conversation that
  // gets pinned further down.
  world.chats.setPinned(user.userID, pilotChat, false);
  await logIn(user);
  const before = TUIStore.getData(StoreName.CONV, 'conversationList') ?? [];
  say('到了');
  await waitFor(() => expect(fromPilot()?.getLastMessage('text')).toBe('到了'));
  const after = TUIStore.getData(StoreName.CONV, 'conversationList') ?? [];
  expect(after[0]).toBe(fromPilot());
  // `includes` compares by reference, so this proves that the unchanged conversations kept their
  // objects and just the pilot's was replaced.
  expect(after.filter((model) => !before.includes(model))).toEqual([fromPilot()]);

  const last = after.at(-1);
  await last?.pinConversation();
  await last?.muteConversation();
  const { chat } = TUILogin.getContext();
  const markType = TYPES.CONV_MARK_TYPE_UNREAD;
  await chat.setMessageRead({ conversationID: pilotChat });
  await chat.markConversation({ conversationIDList: [pilotChat], markType, enableMark: true });
  // The pinned conversation has moved from the last place to the first.
  const [first] = TUIStore.getData(StoreName.CONV, 'conversationList') ?? [];
  expect(first).toMatchObject({ conversationID: last?.conversationID, isPinned: true });
  expect(fromPilot()).toMatchObject({ unreadCount: 0, markList: [markType] });

  await first.deleteConversation();
  expect(TUIStore.getConversationModel(first.conversationID)).toBeUndefined();
  // A fresh login loads everything from the service again, which shows that the deletion, the
  // reading and the mark were kept there and not just in the store.
  await TUILogin.logout();
  await logIn(user);
  expect(TUIStore.getConversationModel(first.conversationID)).toBeUndefined();
  expect(fromPilot()).toMatchObject({ unreadCount: 0, markList: [markType] });
});

test('the stores belong to one account', async () => {
  await logIn(user);
  await TUIConversationService.switchConversation(pilotChat);
  // Not awaited on purpose: the stores of the former account must be empty as soon as the login is
  // called, not when it succeeds.
  const login = TUILogin.login(pilot);
  expect(TUIStore.getData(StoreName.CONV, 'conversationList')).toBeUndefined();
  expect(TUIStore.getData(StoreName.CONV, 'currentConversationID')).toBeUndefined();
  expect(messages()).toBeUndefined();
  await login;
});

test('what comes while a conversation is being read stays unread', async () => {
  await logIn(user);
  say('看到了吗');
  await waitFor(() => expect(fromPilot()?.unreadCount).toBeGreaterThan(0));
  // Not awaited, so that the second message comes while the reading is still under way. Of the
  // two, only that one may count as unread in the end.
  const reading = TUILogin.getContext().chat.setMessageRead({ conversationID: pilotChat });
  say('还有一件事');
  await reading;
  await waitFor(() => expect(fromPilot()?.unreadCount).toBe(1));
});

test('what comes while its conversation is being deleted brings it back', async () => {
  const id = 'C2Cservice';
  await logIn(user);
  await TUIConversationService.switchConversation(id);
  // Still under way when the next message is sent. The earlier messages must go and the new one
  // must stay, so the list holds exactly one text.
  const deletion = TUIStore.getConversationModel(id)?.deleteConversation();
  world.chats.send('service', `C2C${user.userID}`, { text: '等一下' });
  await deletion;
  await waitFor(() => expect(texts()).toEqual(['等一下']));
  expect(TUIStore.getConversationModel(id)?.unreadCount).toBe(1);
});

describe('an open conversation', () => {
  test('drops the former messages at once, and its late answer', async () => {
    await logIn(user);
    await TUIConversationService.switchConversation(pilotChat);
    const held = messages();
    expect(held?.length).toBeGreaterThan(1);
    // Switching to the conversation that is already open keeps the very same array, with no moment
    // without messages.
    await TUIConversationService.switchConversation(pilotChat);
    expect(messages()).toBe(held);

    // Two switches overlap here. The list is emptied at once, and whatever order the answers come
    // in, the messages of the conversation chosen last must stand.
    const late = TUIConversationService.switchConversation('C2Cservice');
    expect(messages()).toBeUndefined();
    const next = TUIConversationService.switchConversation('C2Cactivity');
    await Promise.all([late, next]);
    expect(newest()?.from).toBe('activity');
  });

  test('can be a first contact, which the first message brings into the list', async () => {
    await logIn(user);
    const stranger = world.accounts[14];
    const id = `C2C${stranger.id}`;
    await TUIConversationService.switchConversation(id);
    expect(messages()).toEqual([]);
    // A model exists for the open conversation although the list doesn't contain it yet, so its
    // name can be shown before anything has been written.
    expect(TUIStore.getConversationModel(id)?.getShowName()).toBe(stranger.nickname);
    const isListed = () =>
      TUIStore.getData(StoreName.CONV, 'conversationList')?.some(
        ({ conversationID }) => conversationID === id,
      );
    expect(isListed()).toBe(false);
    world.chats.send(String(stranger.id), `C2C${user.userID}`, { text: '您好' });
    await waitFor(() => expect(isListed()).toBe(true));
    expect(texts()?.at(-1)).toBe('您好');
  });

  test('bears the new name that the other one takes', async () => {
    await logIn(user);
    await TUIConversationService.switchConversation(pilotChat);
    const { nickname } = world.ready.pilot;
    world.ready.pilot.nickname = '陈默飞防队';
    world.chats.showNewProfile(String(world.ready.pilot.id));
    const name = () => TUIStore.getConversationModel(pilotChat)?.getShowName();
    await waitFor(() => expect(name()).toBe('陈默飞防队'));
    // The world is shared, and the test of quoted messages further down expects the former name.
    world.ready.pilot.nickname = nickname;
  });

  test('counts as read only while reading is on', async () => {
    await logIn(user);
    say('在吗');
    await waitFor(() => expect(fromPilot()?.unreadCount).toBeGreaterThan(0));
    await TUIConversationService.switchConversation(pilotChat);
    // Opening the conversation isn't enough to read it while the setting is off.
    expect(fromPilot()?.unreadCount).toBeGreaterThan(0);
    // Turning the setting on also reads what had come before, without switching the conversation
    // again.
    readAutomatically(true);
    await waitFor(() => expect(fromPilot()?.unreadCount).toBe(0));
    say('我到地头了');
    await waitFor(() => expect(texts()?.at(-1)).toBe('我到地头了'));
    await waitFor(() => expect(fromPilot()?.unreadCount).toBe(0));
    readAutomatically(false);
    say('人呢');
    // Exactly 1: all earlier messages were read while the setting was on, and only the last one
    // came after it was turned off.
    await waitFor(() => expect(fromPilot()?.unreadCount).toBe(1));
  });

  test('shows what the other one has read', async () => {
    await logIn(user);
    await TUIConversationService.switchConversation(pilotChat);
    world.chats.send(user.userID, pilotChat, { text: '马上来' });
    await waitFor(() => expect(newest()).toMatchObject({ flow: 'out', isPeerRead: false }));
    // Keeps the message objects themselves, so that the comparison below can tell whether the
    // receipt replaced more than the newest message.
    const others = messages()?.slice(0, -1);
    world.chats.setRead(pilot.userID, `C2C${user.userID}`);
    await waitFor(() => expect(newest()?.isPeerRead).toBe(true));
    expect(
      messages()
        ?.slice(0, -1)
        .every((message, place) => message === others?.[place]),
    ).toBe(true);
  });
});

describe('an own message', () => {
  const send = (text: string) => TUIChatService.sendTextMessage({ payload: { text } });
  // Makes a message fail without a real wait. The browser claims to be offline, and once the
  // sending has begun the clock jumps 6 * 60_000 = 360,000 ms ahead, so the attempt gives up.
  // `send` resolves even then; the failure shows in the message's status.
  async function sendOffline(text: string) {
    const offline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
    const sending = send(text);
    // The real function has to be taken before the spy is set, or the replacement would call
    // itself without end.
    const { now } = Date;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 6 * 60_000);
    await sending;
    clock.mockRestore();
    offline.mockRestore();
  }
  // Reads the conversation from the pilot's side in the world, which tells what really arrived,
  // whatever the user's store shows.
  const readByPilot = () => world.chats.pageOf(pilot.userID, `C2C${user.userID}`).messages;

  beforeEach(async () => {
    await logIn(user);
    await TUIConversationService.switchConversation(pilotChat);
  });

  test('stands in the list at once, and stays the same one until it is sent', async () => {
    const before = messages() ?? [];
    const sending = send('路上堵车');
    // Read before anything is awaited, so the message must have entered the list during the call
    // itself.
    const unsent = newest();
    expect(unsent).toMatchObject({ flow: 'out', status: 'unSend', payload: { text: '路上堵车' } });
    await sending;
    expect(newest()).toMatchObject({ ID: unsent?.ID, status: 'success', isPeerRead: false });
    // One more, not two: the answer of the service updates the unsent entry, which keeps its ID,
    // instead of adding another.
    expect(messages()).toHaveLength(before.length + 1);
    expect(readByPilot().at(-1)).toMatchObject({ id: unsent?.ID, payload: { text: '路上堵车' } });
  });

  test('gets through a lost connection, once', async () => {
    // Both messages are sent while no line is open. If one were repeated after the reconnection,
    // the last two texts would no longer be these two.
    for (const socket of sockets) socket.destroy();
    const sending = [send('断了吗'), send('没断')];
    expect(texts()?.slice(-2)).toEqual(['断了吗', '没断']);
    await Promise.all(sending);
    expect(texts()?.slice(-2)).toEqual(['断了吗', '没断']);
    expect(readByPilot().map(textOf).slice(-2)).toEqual(['断了吗', '没断']);
  });

  test('keeps its place among others, also when the connection comes back between them', async () => {
    const words = ['第一句', '第二句', '第三句'];
    const ownWords = () => texts()?.filter((text) => words.includes(text));
    // A set keeps distinct states in the order they first appeared. A swap or a gap, however
    // brief, would leave an additional entry such as "第二句,第一句" and fail the comparison at the end.
    const shown = new Set<string>();
    const note = () => shown.add(String(ownWords()));
    TUIStore.watch(StoreName.CHAT, { messageList: note });
    for (const socket of sockets) socket.destroy();
    const sending: Promise<void>[] = [];
    for (const text of words) {
      sending.push(send(text));
      // Spreads the three messages over about half a second, so that the connection can come back
      // between two of them.
      await new Promise((resolve) => setTimeout(resolve, 170));
    }
    await Promise.all(sending);
    TUIStore.unwatch(StoreName.CHAT, { messageList: note });
    expect(readByPilot().map(textOf).slice(-3)).toEqual(words);
    expect([...shown]).toEqual(['', '第一句', '第一句,第二句', String(words)]);
  });

  test('stands in an emptied conversation at once', async () => {
    await TUIConversationService.switchConversation('C2Cservice');
    await TUIStore.getConversationModel('C2Cservice')?.deleteConversation();
    // An emptied conversation has an empty list, unlike one that is still loading, whose list is
    // undefined.
    await waitFor(() => expect(messages()).toEqual([]));
    const sending = send('还有个问题');
    expect(texts()).toEqual(['还有个问题']);
    await sending;
  });

  test('never goes out in the name of whoever logs in meanwhile, but when its author is back', async () => {
    await TUIConversationService.switchConversation('C2Cservice');
    // The upload is held until the pilot has logged in, so the file of the user's message is
    // finished under another account.
    beforeFile = () => logIn(pilot);
    const file = { uri: 'data:image/png;base64,iVBORw0KGgo=', width: 4, height: 3 };
    const sending = TUIChatService.sendImageMessage({ payload: { file } });
    await waitFor(() => expect(TUILogin.getContext().userID).toBe(pilot.userID));
    // The file is there a moment later.
    await new Promise((resolve) => setTimeout(resolve, 300));
    // A repeated upload would otherwise log the pilot in once more, after the user has come back.
    beforeFile = async () => {};
    // Each account has its own chat with the service, so the same conversation ID leads to
    // different messages depending on `userId`.
    const lastAuthor = (userId: string) => world.chats.look(userId, 'C2Cservice').last?.from;
    expect(lastAuthor(pilot.userID)).not.toBe(pilot.userID);
    await logIn(user);
    // The sending has been pending since before the change of accounts and settles now that its
    // author is logged in again.
    await sending;
    expect(lastAuthor(user.userID)).toBe(user.userID);
  });

  test('tries a file again that the service could not take for a moment', async () => {
    // Takes itself out first, so that only the first upload gets the 502. Its response has ended,
    // so the file isn't stored; the second attempt goes the normal way.
    beforeFile = async (response) => {
      beforeFile = async () => {};
      response.writeHead(502).end();
    };
    const file = { uri: 'data:image/png;base64,iVBORw0KGgo=', width: 4, height: 3 };
    await TUIChatService.sendImageMessage({ payload: { file } });
    expect(newest()).toMatchObject({ type: 'image', status: 'success' });
  });

  test('whose file is gone fails at once', async () => {
    // The test's browser tells there what it can't load.
    const log = jest.spyOn(console, 'error').mockImplementation();
    // A data address without a comma can't be read. Trying again would not help, so the message
    // ends as failed, and the call still resolves.
    const file = { uri: 'data:nothing', width: 4, height: 3 };
    await TUIChatService.sendImageMessage({ payload: { file } });
    log.mockRestore();
    expect(newest()).toMatchObject({ type: 'image', status: 'fail' });
  });

  test('that fails stays in its conversation, until it turns out to have arrived', async () => {
    await sendOffline('听得到吗');
    const failed = newest();
    expect(failed).toMatchObject({ status: 'fail', payload: { text: '听得到吗' } });
    say('喂');
    await waitFor(() => expect(texts()?.slice(-2)).toEqual(['听得到吗', '喂']));
    await TUIConversationService.switchConversation('C2Cservice');
    expect(texts()).not.toContain('听得到吗');
    // Coming back loads the messages from the service, which doesn't know the failed one. The
    // client has to put it back in its place before "喂".
    await TUIConversationService.switchConversation(pilotChat);
    expect(messages()?.at(-2)).toMatchObject({ ID: failed?.ID, status: 'fail' });

    // The same ID stands for the earlier attempt having arrived after all. The failed entry must
    // turn into a sent one in its old place, with no second copy.
    world.chats.send(user.userID, pilotChat, { text: '听得到吗', id: failed?.ID });
    const isSent = { ID: failed?.ID, status: 'success' };
    await waitFor(() => expect(messages()?.at(-2)).toMatchObject(isSent));
    expect(texts()?.filter((text) => text === '听得到吗')).toHaveLength(1);
  });

  test('that turns out to have arrived among older messages counts as sent', async () => {
    await sendOffline('早就到了');
    const { ID = '' } = newest() ?? {};
    await TUIConversationService.switchConversation('');
    await TUILogin.logout();
    world.chats.send(user.userID, pilotChat, { text: '早就到了', id: ID });
    // The newest page holds 20 messages, so these 20 push the own message out of it. It comes only
    // with the older page loaded below, and must then be merged with the failed entry.
    for (let count = 1; count <= 20; count++) say(`第 ${count} 箱`);
    await logIn(user);
    await TUIConversationService.switchConversation(pilotChat);
    await TUIChatService.getMessageList();
    expect(messages()?.filter((one) => one.ID === ID)).toMatchObject([{ status: 'success' }]);
  });

  test('answers the quoted one, and the next one answers nothing', async () => {
    say('几点到');
    await waitFor(() => expect(texts()?.at(-1)).toBe('几点到'));
    const quoted = newest();
    // The quote is remembered for the next message that is sent and used up by it, which is why
    // the second message has empty `cloudCustomData`.
    quoted?.quoteMessage();
    await send('六点');
    await send('准时');
    const [reply, plain] = messages()?.slice(-2) ?? [];
    expect(JSON.parse(reply.cloudCustomData)).toEqual({
      messageReply: {
        messageID: quoted?.ID,
        messageType: 1,
        messageText: '几点到',
        messageAuthor: '飞手陈默',
      },
    });
    expect(plain.cloudCustomData).toBe('');
  });

  test('that is taken back leaves its text to the author alone', async () => {
    await send('打错了');
    await newest()?.revokeMessage();
    await waitFor(() => expect(newest()?.isRevoked).toBe(true));
    // The author's own list keeps the text, while the pilot's copy has an empty payload and the
    // preview in the conversation list leaves the text out.
    expect(texts()?.at(-1)).toBe('打错了');
    expect(readByPilot().at(-1)).toMatchObject({ isRevoked: true, payload: {} });
    expect(fromPilot()?.getLastMessage('text')).not.toContain('打错了');

    say('我的');
    await waitFor(() => expect(texts()?.at(-1)).toBe('我的'));
    // The newest message is now the pilot's, and nobody can take back what another person wrote.
    await expect(newest()?.revokeMessage()).rejects.toThrow('不存在');
  });

  test('brings its file to the others, and keeps the local one here', async () => {
    const uri = 'data:image/png;base64,iVBORw0KGgo=';
    const file = { uri, type: 'image/png', fileName: '麦田.png', width: 40, height: 30 };
    await TUIChatService.sendImageMessage({ payload: { file } });
    const sent = newest();
    expect(sent?.status).toBe('success');
    // The author goes on seeing the local address, although the service has stored the file under
    // one of its own.
    expect(sent?.getMessageContent()).toEqual({ url: uri, width: 40, height: 30 });
    const { payload } = readByPilot().at(-1) ?? {};
    // Files are stored under their address without the base that was given to `attachImRelay`. The
    // 12 base64 characters with one `=` make 12 / 4 * 3 - 1 = 8 bytes, the length expected below.
    const key = String(payload && 'url' in payload && payload.url).replace(
      'http://images.test/',
      '',
    );
    expect(payload).toMatchObject({ width: 40, height: 30 });
    expect(world.objects.get(key)).toMatchObject({ type: 'image/png', bytes: { length: 8 } });
  });
});

test('older messages come in pages, and a deleted one is gone but known', async () => {
  const id = 'C2Cactivity';
  // Pages hold 20 messages, so the first shows days 26 to 45 and the second begins with day 6. The
  // rest comes with the third.
  for (let day = 1; day <= 45; day++) {
    world.chats.send('activity', `C2C${user.userID}`, { text: `第 ${day} 天` });
  }
  await logIn(user);
  await TUIConversationService.switchConversation(id);
  expect(texts()?.at(0)).toBe('第 26 天');
  const first = TUIChatService.getMessageList();
  // Two calls at the same time share one page: 20 + 20 = 40 messages, not 60, and none twice.
  await Promise.all([first, TUIChatService.getMessageList()]);
  expect([texts()?.at(0), messages()?.length]).toEqual(['第 6 天', 40]);

  const deleted = messages()?.[3];
  await deleted?.deleteMessage();
  await waitFor(() => expect(messages()).toHaveLength(39));
  // A deleted message leaves the list but can still be looked up by its ID, marked as deleted.
  expect(TUIStore.getMessageModel(deleted?.ID ?? '')).toMatchObject({ isDeleted: true });
  expect(world.chats.pageOf('activity', `C2C${user.userID}`).messages.at(-1)).toBeDefined();

  await TUIChatService.getMessageList();
  expect(TUIStore.getData(StoreName.CHAT, 'isCompleted')).toBe(true);
  expect(texts()).toContain('第 1 天');

  for (const socket of sockets) socket.destroy();
  // So much was missed that the list starts over with the newest page, 82 to 101, instead of being
  // continued. Older messages have to be loaded again, hence `isCompleted` is false.
  for (let count = 1; count <= 101; count++) {
    world.chats.send('activity', `C2C${user.userID}`, { text: `补发 ${count}` });
  }
  await waitFor(() => expect(texts()?.at(-1)).toBe('补发 101'), { timeout: 3000 });
  expect(messages()).toHaveLength(20);
  expect(TUIStore.getData(StoreName.CHAT, 'isCompleted')).toBe(false);
});

test('a group brings its members, and only to members', async () => {
  await logIn(user);
  await TUIGroupService.switchGroup('gangji-rice');
  // The member bears the name used in this group, not the one of the account.
  expect(TUIStore.getData(StoreName.GRP, 'currentGroupMemberList')).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ userID: pilot.userID, nick: '陈默 · 东边' }),
    ]),
  );
  expect(TUIStore.getData(StoreName.GRP, 'isCompleted')).toBe(true);
  // The user is no member here. The switch still resolves, but the members of the former group
  // must not remain.
  await TUIGroupService.switchGroup('tea-hill-lifting');
  expect(TUIStore.getData(StoreName.GRP, 'currentGroupMemberList')).toBeUndefined();
});

// Each case changes one thing in otherwise valid credentials: the end of the signature, its owner,
// its leading digit or the application.
test.each([
  ['a forged signature', { ...user, userSig: `${user.userSig.slice(0, -4)}AAAA` }],
  ["another person's signature", { ...user, userSig: pilot.userSig }],
  ['a prolonged signature', { ...user, userSig: user.userSig.replace(/^\d/, '9') }],
  ['another application', { ...user, SDKAppID: 1 }],
])('the service refuses %s', async (_name, credentials) => {
  await expect(TUILogin.login(credentials)).rejects.toThrow('签名');
  // A refused login leaves an empty context behind, so the engine can't log in with it either.
  expect(TUILogin.getContext()).toMatchObject({ userID: '', userSig: '' });
  await expect(TUIChatEngine.login(TUILogin.getContext())).rejects.toThrow();
});

test('the newest login or logout wins', async () => {
  // Neither call is awaited before the next. The earlier one has to reject instead of putting its
  // account in place when its answer comes.
  const first = TUILogin.login(user);
  const second = TUILogin.login(pilot);
  await expect(first).rejects.toThrow();
  await second;
  expect(TUILogin.getContext().userID).toBe(pilot.userID);

  const third = TUILogin.login(user);
  // A logout overtakes a pending login in the same way, and nobody is logged in afterwards.
  await TUILogin.logout();
  await expect(third).rejects.toThrow();
  expect(TUILogin.getContext().userID).toBe('');
});

test('a lost connection comes back with what was missed, once', async () => {
  const states: (string | undefined)[] = [];
  const note = (state?: string) => states.push(state);
  await logIn(user);
  await TUIConversationService.switchConversation(pilotChat);
  const known = messages() ?? [];
  TUIStore.watch(StoreName.USER, { netStateChange: note });
  for (const socket of sockets) socket.destroy();
  // Only once the client has noticed the loss are the messages sent, so they really have to be
  // fetched on the reconnection.
  await waitFor(() => expect(states.at(-1)).toBe(TYPES.NET_STATE_CONNECTING));

  say('风太大');
  say('改到明天吧');
  // Reconnecting can take longer than the second that `waitFor` allows by default.
  await waitFor(() => expect(states.at(-1)).toBe(TYPES.NET_STATE_CONNECTED), { timeout: 3000 });
  expect(texts()).toEqual([...known.map(textOf), '风太大', '改到明天吧']);
  // The messages known before keep their objects; just the two missed ones are added.
  expect(
    messages()
      ?.slice(0, known.length)
      .every((one, place) => one === known[place]),
  ).toBe(true);
  expect(fromPilot()?.getLastMessage('text')).toBe('改到明天吧');
  TUIStore.unwatch(StoreName.USER, { netStateChange: note });
});

test('what another device deletes while the connection is lost is gone when it is back', async () => {
  const id = 'C2Cactivity';
  await logIn(user);
  await TUIConversationService.switchConversation(id);
  for (const socket of sockets) socket.destroy();
  // Deleted in the world directly, as another device would do it. The client gets no word of it
  // and has to find out when it reconnects.
  world.chats.delete(user.userID, id);
  world.chats.send('activity', `C2C${user.userID}`, { text: '新的活动' });
  await waitFor(() => expect(texts()).toEqual(['新的活动']), { timeout: 3000 });
});

test('a line that died in the background is noticed on the return', async () => {
  await logIn(user);
  const wait = setTimeout;
  // All waiting is 50 times as short. With a mock of jest's own `waitFor` would look for a fake clock.
  const hasten = (run: () => void, time: number) => wait(run, time / 50);
  Object.assign(globalThis, { setTimeout: hasten });
  const dead = [...sockets];
  // A corked socket stays open but keeps back what is written to it, so the client sees neither
  // data nor a close, as on a dead line.
  for (const socket of dead) socket.cork();
  say('回来了吗');
  // The return to the app prompts the client to check the line. It has to give it up and open a
  // new one, which isn't corked.
  window.dispatchEvent(new Event('focus'));
  const isBack = () => expect(fromPilot()?.getLastMessage('text')).toBe('回来了吗');
  await waitFor(isBack, { timeout: 100_000 });
  Object.assign(globalThis, { setTimeout: wait });
  for (const socket of dead) socket.destroy();
});

test('credentials that ran out while the line was lost can log in anew', async () => {
  await logIn(user);
  // Stands still 30 days ahead. Client and service run in one process, so both see this time.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30 * 24 * 3600 * 1000);
  for (const socket of sockets) socket.destroy();
  // The reconnection can't succeed with expired credentials, so the client empties its context
  // instead of trying on.
  await waitFor(() => expect(TUILogin.getContext().userSig).toBe(''), { timeout: 3000 });
  clock.mockRestore();
  // With the real clock back, the same credentials are valid again and must not be blocked by the
  // earlier failure.
  await logIn(user);
  say('又连上了');
  await waitFor(() => expect(fromPilot()?.getLastMessage('text')).toBe('又连上了'));
});

test('what is too long for the service fails alone', async () => {
  await logIn(user);
  const { chat } = TUILogin.getContext();
  // `padEnd` counts the whole string, so the ID is 70,000 characters long with its prefix.
  const conversationID = 'C2C'.padEnd(70_000, '9');
  await expect(chat.setMessageRead({ conversationID })).rejects.toThrow('Too long');
  // The same connection must still serve the next call after the refusal.
  await chat.setMessageRead({ conversationID: pilotChat });
});
