/** @jest-environment-options {"customExportConditions": ["node"]} */

import { StoreName, TUIConversationService, TUILogin, TUIStore } from '@/platform/im';
import { relay } from '@/platform/im/relay';
import type { Sandbox } from '../server';
import { logIntoChat } from '../test/log-into-chat';
import { startServices } from '../test/start-services';

let services: Sandbox;

beforeAll(async () => {
  services = await startServices();
});

afterAll(async () => {
  await TUILogin.logout();
  await services.close();
});

/**
 * Builds nested arrays from text: `deep(2)` parses `[[]]`, one array inside another.
 */
const deep = (levels: number) => JSON.parse('['.repeat(levels) + ']'.repeat(levels));

test.each([
  ['no payload', { payload: null }],
  ['a mention that is none', { payload: { text: '1', atUserList: 5 } }],
  ['an address that is none', { type: 'image', payload: { url: { toString: 1 } } }],
  ['a text that is none', { payload: { text: 5 } }],
  ['what is nested too deep', { type: 'custom', payload: { data: deep(25_000) } }],
  ['an unknown kind', { type: 'constructor' }],
  ['data that is no text', { cloudCustomData: { a: 1 } }],
  ['no id', { ID: '' }],
  ['an odd id', { ID: { a: 1 } }],
  ['a time of its own', { time: 1e15 }],
])('a stranger who sends %s spoils nothing', async (_name, odd) => {
  const { pilot, user } = services.world.ready;
  await logIntoChat(services, 'pilot');
  const conversationID = `C2C${user.id}`;
  // `odd` is spread last, so a case replaces just the fields it names and the rest stays
  // plausible. An odd `payload` replaces the whole payload, text included.
  const message = { ID: String(Math.random()), type: 'text', payload: { text: '好' }, ...odd };
  // The service may refuse the message or take it. Either is fine here, since only what the
  // recipient then sees is checked.
  await relay.call('sendMessage', { conversationID, ...message } as never).catch(() => {});

  await logIntoChat(services, 'user');
  const list = TUIStore.getData(StoreName.CONV, 'conversationList') ?? [];
  // `typeof null` is 'object' too, so this rules out null as well as objects.
  expect(list.map((one) => typeof one.getLastMessage('text'))).not.toContain('object');
  await TUIConversationService.switchConversation(`C2C${pilot.id}`);
  const messages = TUIStore.getData(StoreName.CHAT, 'messageList') ?? [];
  // Guards the loop below against passing on a list that is empty or holds a single message.
  expect(messages.length).toBeGreaterThan(1);
  for (const one of messages) {
    expect(one.ID).toEqual(expect.stringMatching(/./));
    // A time of 1e15 ms lies far in the future, so a sender's own time would show up here.
    expect(one.time).toBeLessThan(Date.now());
    expect(one.cloudCustomData).toEqual(expect.any(String));
    // These two need only return without throwing.
    one.getMessageContent();
    one.quoteMessage();
  }
});
