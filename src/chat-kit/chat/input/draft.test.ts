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
