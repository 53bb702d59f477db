/*
 * Feeds message lists to the store and counts the events the mounted hook sends. The first list
 * after mounting or after a switch of conversation is only the baseline; later lists are compared
 * with the one before.
 */
import { renderHook } from '@testing-library/react';
import {
  type ConversationModel,
  type MessageModel,
  StoreName,
  TUIConversationService,
  TUIStore,
} from '@/platform/im';
import { trackEvent } from '@/services/analytics';
import { useSentMessageCount } from './use-sent-message-count';

jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEvent: jest.fn(),
}));

/** Own ones by their id, those of others behind a "<". */
const show = (...ids: string[]) =>
  TUIStore.update(
    StoreName.CHAT,
    'messageList',
    ids.map((ID) => ({ ID, flow: ID.startsWith('<') ? 'in' : 'out' }) as MessageModel),
  );

test('counts each sending once, and nothing that was there when the chat opened', async () => {
  const sent = () => jest.mocked(trackEvent).mock.calls.length;
  await TUIConversationService.switchConversation('C2Ca');
  show('1');
  const { unmount } = renderHook(useSentMessageCount);
  // The incoming message is new but not an own one, so it doesn't count.
  show('1', '<2');
  expect(sent()).toBe(0);
  show('1', '<2', '3');
  expect(sent()).toBe(1);
  // Each message brings a new record of the conversation.
  TUIStore.update(StoreName.CONV, 'currentConversation', {} as ConversationModel);
  // Two own messages in one update make one event, so the count goes from 1 to 2, and the repeated
  // list adds nothing.
  show('1', '<2', '3', '4', '5');
  show('1', '<2', '3', '4', '5');
  expect(sent()).toBe(2);

  await TUIConversationService.switchConversation('C2Cb');
  // The switch has dropped the known ids, so 6 is taken as already there and only 7 counts.
  show('6');
  expect(sent()).toBe(2);
  show('6', '7');
  expect(sent()).toBe(3);
  unmount();
  show('6', '7', '8');
  expect(sent()).toBe(3);
});
