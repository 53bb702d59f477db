/*
 * Exercises the store's handling of an update made by a watcher while an earlier one is still
 * being reported.
 */
import { StoreName, TUIStore } from '@/platform/im';

test('all watchers end with the newest value, also where one of them changes it', () => {
  const seen: unknown[] = [];
  TUIStore.watch(StoreName.CONV, {
    currentConversationID(id) {
      if (id === 'a') TUIStore.update(StoreName.CONV, 'currentConversationID', 'b');
    },
  });
  // Registered second, so the outer round reaches it after 'b' is set; passing on the old 'a'
  // would leave it last.
  TUIStore.watch(StoreName.CONV, { currentConversationID: (id) => seen.push(id) });
  TUIStore.update(StoreName.CONV, 'currentConversationID', 'a');
  expect(seen.at(-1)).toBe('b');
});
