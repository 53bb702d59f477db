import { render, screen } from '@testing-library/react';
import type { MessageModel } from '@/platform/im';
import { fakeMessage } from '@/test/fake-message';
import { press } from '@/test/press';
import { selectChinese } from '../../core/select-chinese';
import { useChatContext } from '../chat-context';
import { ChatProvider } from '../chat-provider';
import { MessageRecall } from './message-recall';

selectChinese();

let taken: unknown;

/**
 * Draws nothing, so the container's text is that of the notice alone; it only keeps the latest
 * value from the chat state for the test to compare.
 */
function Composer() {
  taken = useChatContext((chat) => chat.actionsMessageModel);
  return null;
}

function drawNotice(fields: Partial<MessageModel>) {
  const message = fakeMessage(fields);
  const { container } = render(
    <ChatProvider>
      <Composer />
      <MessageRecall message={message} />
    </ChatProvider>,
  );
  return { message, text: container.textContent };
}

// Without a nickname the sender's ID is shown. Only an own text offers editing; an own image
// doesn't.
test.each<[Partial<MessageModel>, string]>([
  [{ flow: 'in', type: 'text' }, '陈默撤回了一条消息'],
  [{ flow: 'in', type: 'text', nick: '' }, 'chen撤回了一条消息'],
  [{ flow: 'out', type: 'image' }, '您撤回了一条消息'],
  [{ flow: 'out', type: 'text' }, '您撤回了一条消息重新编辑'],
])('%j', (fields, words) => expect(drawNotice(fields).text).toBe(words));

test('an own text goes back to the composer', async () => {
  const { message } = drawNotice({ flow: 'out', type: 'text' });
  await press('重新编辑');
  expect(taken).toEqual({ recall: message });
  expect(screen.getByText('您')).toBeTruthy();
});
