/*
 * Checks the chat's header for each kind of conversation: which buttons it shows, and where they
 * lead. Each test puts a conversation into the store, renders the header within the chat's
 * provider, and presses buttons by their labels. Navigation is mocked, so the tests read the page
 * and its parameters from the calls.
 */
import { render, screen } from '@testing-library/react';
import { openPage } from '@/core/navigation/open-page';
import { registerToastHandler } from '@/core/toast';
import { type ConversationRecord, StoreName, TUIStore } from '@/platform/im';
import { fakeConversation } from '@/test/fake-conversation';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { ChatProvider } from '../chat/chat-provider';
import { HyChatHeader } from './hy-chat-header';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));

const navigateBack = jest.fn();
const navigateToChatSetting = jest.fn();

/**
 * The store is filled before the render, so that the header finds its conversation from the start.
 */
function open(changes: Partial<ConversationRecord>) {
  TUIStore.update(StoreName.CONV, 'currentConversation', fakeConversation('a', changes));
  render(
    <ChatProvider {...{ navigateBack, navigateToChatSetting }}>
      <HyChatHeader />
    </ChatProvider>,
    { wrapper: SafeArea },
  );
}

const buttons = () =>
  screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
const profile = (userID: string, nick: string) => ({ userID, nick, avatar: '' });

// The mocks are shared by all tests here, and calls left from one would spoil the counts of the
// next.
beforeEach(() => jest.clearAllMocks());

// The profile's id comes first, trimmed from ` 7 ` to `7`; when it is empty or missing, the
// conversation's own id `a` is used. Without a nick, the expected name equals the id.
test.each([
  ['a profile', { userProfile: profile(' 7 ', ' 飞手陈默 ') }, '7', '飞手陈默'],
  ['a profile without a name', { userProfile: profile('7', '') }, '7', '7'],
  ['an empty profile', { userProfile: profile('', '') }, 'a', 'a'],
  ['no profile', { userProfile: undefined }, 'a', 'a'],
])('reports the peer of a conversation with %s', async (_, changes, targetUserId, nickname) => {
  open(changes);
  expect(buttons()).toEqual(['返回', '举报']);
  await press('举报');
  expect(openPage).toHaveBeenCalledWith({
    pathname: '/profile/content-report',
    params: { targetUserId, nickname },
  });
});

test('says that it can not report somebody who is not known', async () => {
  const toasts: unknown[] = [];
  registerToastHandler(({ title, message }) => toasts.push([title, message]));
  open({ userProfile: undefined, conversationID: 'C2C' });
  await press('举报');
  expect(toasts).toEqual([['无法举报', '未获取到对方用户信息']]);
  expect(openPage).not.toHaveBeenCalled();
});

// The last column says how often the settings open when each button is pressed once: once for a
// group, and not at all where only the way back is shown.
test.each([
  ['a group', 'GROUP', ['返回', '聊天设置'], 1],
  ['an unknown kind', 'SYSTEM', ['返回'], 0],
])('the header of %s leads back and offers no report', async (_, type, names, settings) => {
  // The cast lets `SYSTEM` past the type check, to reach the branch for kinds that the header
  // doesn't know.
  open({ type: type as 'GROUP', conversationID: `${type}a` });
  expect(buttons()).toEqual(names);
  for (const name of names) await press(name);
  expect(navigateBack).toHaveBeenCalledTimes(1);
  expect(navigateToChatSetting).toHaveBeenCalledTimes(settings);
});
