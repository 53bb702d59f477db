/*
 * Presses through the emoji panel as a user would and checks where each press ends up. Basic emoji
 * and the two buttons reach the composer's callbacks, while big emoji go straight to the chat
 * service, here a spy that sends nothing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { TUIChatService } from '@/platform/im';
import { pressText } from '@/test/press';
import { selectChinese } from '../../core/select-chinese';
import { ChatProvider } from '../chat-provider';
import { EmojiPanel } from './emoji-panel';

// The panel then renders without any navigation around it.
jest.mock('@/core/navigation/use-back-press', () => ({ useBackPress: () => {} }));

// The tests find their targets by Chinese labels, so the language is set before anything renders.
selectChinese();
const send = jest.spyOn(TUIChatService, 'sendFaceMessage').mockResolvedValue(undefined);
const composer = { onSelectEmoji: jest.fn(), onDeleteEmoji: jest.fn(), onSubmitEditing: jest.fn() };

const openPanel = () =>
  render(
    <ChatProvider>
      <EmojiPanel {...composer} />
    </ChatProvider>,
  );

/** A search by role would look at each emoji's styles, which takes seconds. */
const press = (label: string) =>
  act(async () => void fireEvent.click(screen.getByLabelText(label)));

// Empties the recorded calls but keeps the spy's resolved value, so counts start at zero in each
// test.
beforeEach(() => jest.clearAllMocks());

test('a basic emoji goes to the composer, a big one is sent at each press', async () => {
  openPanel();
  await press('[无人机]');
  // The composer gets the key, not the name that was pressed.
  expect(composer.onSelectEmoji.mock.calls).toEqual([['[drone]']]);
  await press('起飞');
  await press('起飞');
  await press('丰收');
  // `index` tells the emoji's group, and pressing the same one twice sends two messages.
  expect(send.mock.calls.map(([{ payload }]) => payload)).toEqual([
    { index: 1, data: 'take-off' },
    { index: 1, data: 'take-off' },
    { index: 2, data: 'harvest' },
  ]);
  expect(composer.onSelectEmoji).toHaveBeenCalledTimes(1);
});

test('deleting and sending are there for the basic emoji alone', async () => {
  openPanel();
  await press('删除');
  await pressText('发送');
  expect(composer.onDeleteEmoji).toHaveBeenCalledTimes(1);
  expect(composer.onSubmitEditing).toHaveBeenCalledTimes(1);

  // Only the first tab has the two buttons; going back to it below brings them back.
  await press('动画表情2');
  expect(screen.queryByText('发送')).toBeNull();
  expect(screen.queryByLabelText('删除')).toBeNull();
  await press('表情');
  expect(screen.getByText('发送')).toBeTruthy();
});
