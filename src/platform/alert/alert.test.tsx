/*
 * Tries alerts as a user of the browser meets them: `showAlert` fills the queue, the host draws
 * its first alert, and clicks, touches and Escape close it. The queue belongs to the module and
 * outlives a test, so each test has to close what it opened, or the next would start with an old
 * alert.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { act } from 'react';
import { Modal, Text } from 'react-native';
import { AlertHost, showAlert } from '@/platform/alert';
import { takeBackPress } from '@/platform/back-press';

// The mock gives nothing back, so the dialog has no cleanup to run. What it was called with is the
// alert's back action, which a test can call by itself.
jest.mock('@/platform/back-press', () => ({ takeBackPress: jest.fn() }));

const buttonNames = () => screen.queryAllByRole('button').map((button) => button.textContent);

test('queued alerts come one after another, each answered by one press of its own buttons', () => {
  const pressed: string[] = [];
  showAlert('第一', '说明', [
    { text: '拒绝', style: 'cancel', onPress: () => pressed.push('拒绝') },
    { text: '同意', onPress: () => showAlert('第三') },
  ]);
  render(<AlertHost />);
  act(() => showAlert('第二', '', [{ text: '好', onPress: () => pressed.push('好') }]));

  expect(screen.getByRole('dialog', { name: '第一' }).textContent).toContain('说明');
  expect(buttonNames()).toEqual(['拒绝', '同意']);
  const agree = screen.getByRole('button', { name: '同意' });
  // Within one act the redraw waits for both clicks. The first closes 第一 and queues 第三 behind 第二;
  // were the second heeded too, another 第三 would still be open at the end.
  act(() => {
    fireEvent.click(agree);
    fireEvent.click(agree);
  });
  expect(screen.getByRole('dialog', { name: '第二' })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: '好' }));
  expect(screen.getByRole('dialog', { name: '第三' })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: '确定' }));
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(pressed).toEqual(['好']);
});

test.each([
  [false, 1],
  [true, 0],
])('cancelable %p: Escape and a touch outside leave %i alerts open', (cancelable, left) => {
  const onPress = jest.fn();
  render(<AlertHost />);
  for (const dismiss of [
    () => fireEvent.keyUp(document, { key: 'Escape' }),
    () => {
      const mask = screen.getByTestId('alert-mask');
      fireEvent.mouseDown(mask);
      fireEvent.mouseUp(mask);
    },
  ]) {
    // The button has an action and isn't of the cancel style, so without `cancelable` neither way
    // may close the alert.
    act(() => showAlert('提示', '', [{ text: '好', onPress }], { cancelable }));
    dismiss();
    expect(screen.queryAllByRole('dialog')).toHaveLength(left);
    if (left) fireEvent.click(screen.getByRole('button', { name: '好' }));
  }
  expect(onPress).toHaveBeenCalledTimes(left * 2);
});

test('Escape answers a question with the button that changes nothing', () => {
  const answers: string[] = [];
  const answer = (text: string) => ({ text, onPress: () => answers.push(text) });
  render(<AlertHost />);
  act(() => showAlert('删除？', '', [answer('删除'), { ...answer('保留'), style: 'cancel' }]));
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(answers).toEqual(['保留']);
});

test('a notice closes by Escape and by the back button', () => {
  render(<AlertHost />);
  for (const dismiss of [
    () => fireEvent.keyUp(document, { key: 'Escape' }),
    () => act(() => jest.mocked(takeBackPress).mock.lastCall?.[0]()),
  ]) {
    // Gets the confirm button, which has no action, and so counts as a notice.
    act(() => showAlert('选择图片失败'));
    dismiss();
    expect(screen.queryByRole('dialog')).toBeNull();
  }
});

test('the next alert lies above a dialog that opened while the one before was shown', () => {
  const { rerender } = render(<AlertHost />);
  act(() => {
    showAlert('第一');
    showAlert('第二');
  });
  rerender(
    <>
      <AlertHost />
      <Modal>
        <Text>对话框</Text>
      </Modal>
    </>,
  );
  fireEvent.click(screen.getByRole('button', { name: '确定' }));
  // The result tells where 第二 lies as seen from the other dialog: later in the document, as a
  // modal that mounted after it does.
  const position = screen.getByText('对话框').compareDocumentPosition(screen.getByText('第二'));
  expect(position).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
  fireEvent.click(screen.getByRole('button', { name: '确定' }));
});
