/*
 * Drives a Draft on a bare ChatState, without drawing anything, and checks what the emoji panel's
 * deletions do to the text and to the mentions that are sent with it.
 */
import { TUIChatService } from '@/platform/im';
import { ChatState } from '../chat-state';
import { Draft } from './draft';

test('emoji come and go as a whole at the end', () => {
  const draft = new Draft(new ChatState());
  draft.write('[a] 😀\n');
  draft.addEmoji('[smile]');
  const texts = [draft.text];
  while (draft.text) {
    draft.deleteEmoji();
    texts.push(draft.text);
  }
  expect(texts).toEqual(['[a] 😀\n[微笑]', '[a] 😀\n', '[a] 😀', '[a] ', '[a]', '']);
});

test('the emoji panel deletes a mention letter by letter, and with the first one it ends', () => {
  const chat = new ChatState();
  const told = jest.spyOn(TUIChatService, 'sendTextAtMessage').mockResolvedValue();
  const plain = jest.spyOn(TUIChatService, 'sendTextMessage').mockResolvedValue();
  const draft = new Draft(chat);
  for (const deletions of [1, 2]) {
    chat.value.setMentions([{ text: '@Bob', userID: 'bob' }]);
    draft.write('@Bob ');
    for (let count = 0; count < deletions; count++) draft.deleteEmoji();
    draft.submit();
  }
  expect(told.mock.calls).toEqual([[{ payload: { text: '@Bob', atUserList: ['bob'] } }]]);
  expect(plain.mock.calls).toEqual([[{ payload: { text: '@Bo' } }]]);
});
