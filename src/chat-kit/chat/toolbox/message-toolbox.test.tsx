/*
 * Opens the toolbox with mocked pickers and checks who closes it: an entry leaves that to its
 * picker, while the cancel row and the space around the rows close it themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { selectChinese } from '../../core/select-chinese';
import { ChatProvider } from '../chat-provider';
import { pickFile, pickPicture, recordVideo, takePhoto } from '../media-pickers';
import { MessageToolbox } from './message-toolbox';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));
// Automocked, the pickers do nothing, so a call of `close` could come only from the toolbox.
jest.mock('../media-pickers');

selectChinese();
const close = jest.fn();

const openToolbox = () =>
  render(
    <ChatProvider>
      <MessageToolbox closeToolbox={close} isVisible opacity={1} />
    </ChatProvider>,
    { wrapper: SafeArea },
  );

beforeEach(() => jest.clearAllMocks());

test.each([
  ['相册', pickPicture],
  ['拍照', takePhoto],
  ['录制视频', recordVideo],
  ['选择文件', pickFile],
])('%s leaves the closing to its picker', async (entry, picker) => {
  openToolbox();
  await press(entry);
  // The picker gets `close` itself, as its sole argument.
  expect(jest.mocked(picker).mock.calls).toEqual([[close]]);
  expect(close).not.toHaveBeenCalled();
});

test('the cancel row and a tap beside the rows close the sheet for good', async () => {
  openToolbox();
  await press('取消');
  // One call without arguments: the press event must not be passed on as one.
  expect(close.mock.calls).toEqual([[]]);
  const sheet = screen.getByRole('button', { name: '取消' }).parentElement;
  if (sheet) fireEvent.click(sheet);
  expect(close.mock.calls).toEqual([[], []]);
});
