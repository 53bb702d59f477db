/*
 * Draws a lifted message with its panel inside a real `ChatProvider` and presses the rows by their
 * Chinese texts. `open` renders one message and returns spies on its three operations, while
 * `close` and `Quoted` show what reached the parent and the chat state. The cases cover which
 * actions are offered, that a double press counts once, and where the panel stands in a wide
 * window.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { MessageModel } from '@/platform/im';
import { fakeMessage } from '@/test/fake-message';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { selectChinese } from '../../core/select-chinese';
import { useChatContext } from '../chat-context';
import { ChatProvider } from '../chat-provider';
import { MessageActions } from './message-actions';

// Jest lifts this above the imports, so it takes effect before the components load the router.
jest.mock('expo-router', () => ({ usePathname: () => '/' }));

selectChinese();
const NOW = 1_800_000_000;
// The last millisecond of a second: rounding to the nearest would turn an age of 119 into 120 and
// lose the recall.
jest.spyOn(Date, 'now').mockReturnValue(NOW * 1000 + 999);

const close = jest.fn();
const quoted = () => screen.getByRole('status').textContent;
/**
 * Puts the ID of the quoted message on the screen, where `quoted` reads it.
 */
const Quoted = () => (
  <p role="status">{useChatContext((chat) => chat.actionsMessageModel.quote?.ID)}</p>
);

function open(flow: MessageModel['flow'], age = 0) {
  const message = fakeMessage({ flow, time: NOW - age });
  // Deleting and recalling fail here, and the panel has to close all the same.
  const operations = {
    delete: jest.spyOn(message, 'deleteMessage').mockRejectedValue(new Error('The line is down')),
    recall: jest.spyOn(message, 'revokeMessage').mockRejectedValue(new Error('The line is down')),
    quote: jest.spyOn(message, 'quoteMessage').mockReturnValue(),
  };
  render(
    <ChatProvider>
      <Quoted />
      <MessageActions
        message={message}
        messagePosition={{ x: 400, y: 100, width: 60, height: 40 }}
        onCloseMessageAction={close}
        visible
      />
    </ChatProvider>,
    { wrapper: SafeArea },
  );
  return operations;
}

// Clears the recorded calls but keeps the implementations, so the fixed clock stays in place.
beforeEach(() => jest.clearAllMocks());

test.each([
  ['out', 119, ['删除', '撤回', '引用']],
  ['out', 120, ['删除', '引用']],
  ['in', 0, ['删除', '引用']],
] as const)('a message (%s) of %d seconds ago offers %j', (flow, age, actions) => {
  open(flow, age);
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(actions);
});

test.each([
  ['删除', 'delete', ''],
  ['撤回', 'recall', ''],
  ['引用', 'quote', 'first'],
] as const)('two presses on %s run it once, whatever comes of it', async (name, action, quote) => {
  const operations = open('out');
  await press(name);
  // `close` is a mock and `visible` stays true, so the panel is still there for a second press,
  // which must do nothing.
  await press(name);
  const ran = Object.entries(operations).map(([key, { mock }]) => [key, mock.calls.length]);
  expect(ran.filter(([, times]) => times)).toEqual([[action, 1]]);
  expect(close).toHaveBeenCalledTimes(1);
  expect(quoted()).toBe(quote);
});

// The column begins at (1024 - 430) / 2 = 297, so the bubble's x of 400 becomes 103 and its
// distance from the right 430 - 103 - 60 = 267. The top is 100 + 40 + 10 = 150.
test.each([
  ['in', '150px', '103px', ''],
  ['out', '150px', '', '267px'],
] as const)('in a wide window the panel stands below its bubble (%s)', (flow, ...place) => {
  // The app is a column of 430 in its middle.
  jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(1024);
  fireEvent(window, new Event('resize'));
  open(flow);
  const { top, left, right } = (screen.getByText('删除').closest('[style]') as HTMLElement).style;
  expect([top, left, right]).toEqual(place);
});
