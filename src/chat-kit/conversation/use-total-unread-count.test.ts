/*
 * Checks the total of unread messages against lists that are reported through the store, odd
 * values included.
 */
import { act, renderHook } from '@testing-library/react';
import { StoreName, TUIStore } from '@/platform/im';
import { useTotalUnreadCount } from './use-total-unread-count';

function report(list: unknown) {
  act(() => TUIStore.update(StoreName.CONV, 'conversationList', list as never));
}

test('adds up what is unread and follows the conversation list', () => {
  const { result } = renderHook(useTotalUnreadCount);
  expect(result.current).toBe(0);
  // The muted 3 is left out and the text '5' counts as a number: 2 + 5 = 7.
  report([{ unreadCount: 3, isMuted: true }, { unreadCount: 2 }, { unreadCount: '5' }]);
  expect(result.current).toBe(7);
  report([
    { unreadCount: -4 },
    { unreadCount: 'x' },
    { unreadCount: Infinity },
    {},
    { unreadCount: 1 },
  ]);
  expect(result.current).toBe(1);
  report('not a list');
  expect(result.current).toBe(0);
});
