/*
 * Checks that the settings page follows the current conversation while it stays mounted. The store
 * first holds a group, then a chat with one person, and the page has to swap its content without
 * being opened anew. At the end the person can't be identified, and a toast has to come instead of
 * the report page.
 */
import { act, render, screen } from '@testing-library/react';
import { openPage } from '@/core/navigation/open-page';
import { registerToastHandler } from '@/core/toast';
import { type ConversationRecord, StoreName, TUIStore } from '@/platform/im';
import { fakeConversation } from '@/test/fake-conversation';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { ChatSettingScreen } from './chat-setting-screen';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));

const show = (changes: Partial<ConversationRecord>) =>
  TUIStore.update(StoreName.CONV, 'currentConversation', fakeConversation('7', changes));
/**
 * `getByRole` throws when it finds several headings, so this also checks that the person's page
 * has just one.
 */
const title = () => screen.getByRole('heading').textContent;

test('shows the person when a chat with one has been opened over a group', async () => {
  const toast = jest.fn();
  registerToastHandler(toast);
  show({ conversationID: 'GROUPwheat', type: 'GROUP' });
  render(<ChatSettingScreen navigateBack={() => {}} navigateTo={() => {}} />, {
    wrapper: SafeArea,
  });
  expect(screen.getAllByRole('heading')[0].textContent).toBe('群聊详情');

  act(() => show({ userProfile: { userID: '7', nick: ' 陈默 ', avatar: '' } }));
  expect(title()).toBe('聊天设置');
  await press('举报当前用户');
  expect(openPage).toHaveBeenCalledWith(
    expect.objectContaining({ params: { targetUserId: '7', nickname: '陈默' } }),
  );

  // Nothing follows the prefix `C2C` and there is no profile, so neither an id nor a name can be
  // found.
  act(() => show({ conversationID: 'C2C', userProfile: undefined }));
  expect(screen.getByText('聊天用户')).toBeTruthy();
  await press('举报当前用户');
  expect(toast).toHaveBeenCalledWith(
    expect.objectContaining({ title: '无法举报', message: '未获取到对方用户信息' }),
  );
  // This is still the call from the first press; the second one opened nothing.
  expect(openPage).toHaveBeenCalledTimes(1);
});
