/** @jest-environment-options {"customExportConditions": ["node"]} */
import { waitFor } from '@testing-library/react';
import {
  StoreName,
  TUIChatService,
  TUIConversationService,
  TUILogin,
  TUIStore,
  TYPES,
} from '@/platform/im';
import { RelayConnection } from '@/platform/im/relay-connection';
import type { Sandbox } from '../server';
import { logIntoChat } from '../test/log-into-chat';
import { startServices } from '../test/start-services';
import { textOf } from '../world/chats/room';
import { setNameCard } from '../world/chats/run-group';

/**
 * Keeps the real timer, because the test replaces the global one with a faster one.
 */
const wait = setTimeout;
const pause = (time: number) => new Promise((resolve) => wait(resolve, time));

/** Browsers finish with one message before the next, where the test's one gives several at once. */
function handleOneByOne() {
  const { setImmediate: soon } = jest.requireActual<typeof import('node:timers')>('node:timers');
  Object.defineProperty(WebSocket.prototype, 'onmessage', {
    set(this: WebSocket & { handle?: ((event: Event) => void) | null }, handle) {
      // The listener is added once, at the first assignment. Later ones just swap the handler, and
      // null silences it without removing the listener.
      const isNew = this.handle === undefined;
      this.handle = handle;
      if (isNew) this.addEventListener('message', (event) => soon(() => this.handle?.(event)));
    },
  });
}

/** Each seed has a row of numbers of its own, which is always the same. */
function createDice(seed: number) {
  // Gives whole numbers from 0 to sides - 1, and 0 for no sides. Seed 1 moves the state to
  // 626273788, about 0.29 of the range, so a first roll of 60 gives 17.
  let state = seed * 7919;
  return (sides: number) => {
    state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * sides);
  };
}

let services: Sandbox;

beforeAll(async () => {
  services = await startServices();
});

afterAll(async () => {
  // Undone before the logout, so that closing runs at normal speed.
  Object.assign(globalThis, { setTimeout: wait });
  await TUILogin.logout();
  await services.close();
});

// Plays twelve rounds of random steps, in which the app, its peer and another device act on the
// same two conversations while the connection breaks. After each round the app's list has to match
// what the service keeps.
test('whatever crosses on the way, the app ends with what the service has', async () => {
  handleOneByOne();
  // Else most of the time would go into waiting for the next connection.
  const hasten = (run: () => void, time = 0) => wait(run, time < 3000 ? time / 20 : time);
  Object.assign(globalThis, { setTimeout: hasten });
  const connections: RelayConnection[] = [];
  // Taken before the spy replaces it, or the mock would call itself.
  const connect = RelayConnection.open;
  jest.spyOn(RelayConnection, 'open').mockImplementation(async () => {
    const connection = await connect.call(RelayConnection);
    connections.push(connection);
    return connection;
  });

  const { chats, ready } = services.world;
  const [user, pilot] = [String(ready.user.id), String(ready.pilot.id)];
  // A direct conversation is named after the other person, so each side has its own id for it; a
  // group has one id for both.
  const rooms = [
    { id: `C2C${pilot}`, peer: pilot, theirs: `C2C${user}` },
    { id: 'GROUPgangji-rice', peer: pilot, theirs: 'GROUPgangji-rice' },
  ];
  const shown = () => TUIStore.getData(StoreName.CHAT, 'messageList') ?? [];
  // Collects the whole history from the newest page backwards: the oldest sequence held so far is
  // the limit for the next page.
  const kept = (id: string) => {
    const messages = [];
    for (let before: number | undefined; ; before = messages[0].sequence) {
      const page = chats.pageOf(user, id, before);
      messages.unshift(...page.messages);
      if (page.isCompleted) return messages;
    }
  };
  await logIntoChat(services, 'user');

  for (let round = 1; round <= 12; round++) {
    const roll = createDice(round);
    // Holds what must settle before the comparison. Sent messages have no catch, so one that fails
    // also fails the test.
    const sending: Promise<void>[] = [];
    // What happens in the app itself. The texts are times in milliseconds, by which the end of the
    // round recognises and orders them.
    const happenings = [
      () => sending.push(TUIChatService.sendTextMessage({ payload: { text: `${Date.now()}` } })),
      () => TUIChatService.getMessageList().catch(() => {}),
      () => TUIConversationService.switchConversation(rooms[roll(2)].id),
      () => {
        // While the connection is lost, a press waits for the next one.
        if (roll(8) === 0) {
          sending.push(TUIChatService.clearHistoryMessage(rooms[roll(2)].id).catch(() => {}));
        }
      },
      () => connections.at(-1)?.close(),
      () => pause(roll(60)),
    ];
    for (let step = 0; step < 60; step++) {
      const { id, peer, theirs } = rooms[roll(2)];
      const messages = kept(id);
      const any = messages[roll(messages.length)];
      // What happens at the service without the app: the peer writes, reads or changes a name, and
      // the user's other device writes, revokes or deletes. An empty conversation leaves no
      // message to pick, hence the checks.
      const elsewhere = [
        () => chats.send(peer, theirs, { text: '好' }),
        () => chats.send(user, id, { text: '在另一台设备上写的' }),
        () => any?.from === user && chats.revoke(user, id, any.id),
        () => any && chats.deleteMessage(user, id, any.id),
        () => chats.setRead(peer, theirs),
        () => roll(8) === 0 && chats.delete(user, id),
        () => setNameCard(chats, peer, 'gangji-rice', `${roll(1000)}`),
      ];
      const all = [...happenings, ...elsewhere];
      // Waits at most about 0 to 4 ms, so that steps overlap with those still under way.
      await Promise.race([all[roll(all.length)](), pause(roll(5))]);
    }
    await Promise.all(sending);
    await waitFor(
      () =>
        expect(TUIStore.getData(StoreName.USER, 'netStateChange')).toBe(TYPES.NET_STATE_CONNECTED),
      { timeout: 5000 },
    );
    // The first one can still be open, and is another one each time.
    for (const { id } of rooms.reverse()) {
      await TUIConversationService.switchConversation(id);
      await waitFor(() => expect(TUIStore.getData(StoreName.CHAT, 'isCompleted')).toBeDefined());
      // Loads older pages until the app holds the full history, as the service's list is complete
      // too.
      while (!TUIStore.getData(StoreName.CHAT, 'isCompleted')) {
        await TUIChatService.getMessageList();
        await pause(0);
      }
      const { peerReadUpTo } = chats.look(user, id);
      const expected = kept(id).map((message) => ({
        ID: message.id,
        nick: chats.profileOf(message.from, id).nick,
        isPeerRead: message.from === user && message.sequence <= peerReadUpTo,
        status: 'success',
        version: message.version,
      }));
      // Own ones keep the place where they were written while their conversation is open.
      const inOrder = [...shown()].sort((a, b) => a.sequence - b.sequence);
      // Ignores further fields of a message, but a missing or surplus message fails.
      expect(inOrder).toMatchObject(expected);
      const own = shown()
        .map(textOf)
        .filter((text) => /^\d+$/.test(text));
      // Sorting as text is enough, because these times have equally many digits. This checks the
      // order on the screen, which the sorted copy above can't show.
      expect(own).toEqual([...own].sort());
    }
  }
}, 60_000);
