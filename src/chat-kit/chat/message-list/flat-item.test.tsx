/*
 * Renders single entries of the message list and checks which parts show: the day, a tip, the note
 * of a recall, the message itself. Each case names the changes to a message of 2 May, 23:00, and
 * the time of the one before it.
 */
import { render, screen } from '@testing-library/react';
import { selectChinese } from '@/chat-kit/core/select-chinese';
import { fakeMessage } from '@/test/fake-message';
import { ChatProvider } from '../chat-provider';
import { FlatItem } from './flat-item';

beforeAll(selectChinese);

/**
 * Without a zone the text is read as local time, so the days hold wherever the tests run. Messages
 * count in seconds, hence the division.
 */
const at = (clock: string) => new Date(`2020-05-${clock}`).getTime() / 1000;
const tip = { type: 'tip', payload: { text: '陈默加入了群聊' } } as const;

test.each([
  ['the first one', {}, undefined, ['5月2日', '到了']],
  ['one hours later on the same day', {}, '02T00:01', ['到了']],
  ['the first one after midnight', { time: at('02T00:01') }, '01T23:59', ['5月2日', '到了']],
  ['one that was taken back', { isRevoked: true }, '02T09:00', ['撤回']],
  ['a tip', tip, '02T09:00', ['陈默加入了群聊']],
  [
    'a tip that was taken back',
    { ...tip, isRevoked: true },
    '02T09:00',
    ['陈默加入了群聊', '撤回'],
  ],
])('%s', (_name, changes, previous, expected) => {
  const message = fakeMessage({ time: at('02T23:00'), ...changes });
  const prevMessage = previous ? fakeMessage({ time: at(previous) }) : undefined;
  render(
    <ChatProvider>
      <FlatItem message={message} nextMessage={undefined} prevMessage={prevMessage} />
    </ChatProvider>,
  );
  const text = screen.getByRole('listitem').textContent ?? '';
  // Keeps the order of this list, not that of the screen, so the cases check presence only.
  const shown = ['5月2日', '陈默加入了群聊', '撤回', '到了'].filter((part) => text.includes(part));
  expect(shown).toEqual(expected);
});
