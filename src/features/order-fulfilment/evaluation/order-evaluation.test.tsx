/*
 * Tests the evaluation dialog together with `submitOrderEvaluation`, from the press of a button to
 * the request and the message. Only the API module and the hook that closes a dialog with its page
 * are replaced. A small page component owns the visibility, so closing and reopening run as they
 * would in use. Messages are collected in `toasts`.
 */
import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { submitUserOrderEvaluation } from '@/services/api/drone-order';
import { holdNextCall } from '@/test/hold-next-call';
import { press, type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { OrderEvaluationDialog } from './order-evaluation-dialog';
import { submitOrderEvaluation } from './submit-order-evaluation';

jest.mock('@/hooks/use-close-with-page', () => ({ useCloseWithPage() {} }));
jest.mock('@/services/api/drone-order');

const send = jest.mocked(submitUserOrderEvaluation);
const toasts: string[] = [];

beforeEach(() => {
  // Resets instead of clearing, so that a rejection or a held call left over from one test can't
  // reach the next.
  send.mockReset().mockResolvedValue();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

/** As an order's page places the dialog. */
function Page() {
  const [visible, setVisible] = useState(false);
  // Handed over twice: the dialog calls it when the user closes it, and the submit function gets
  // it to close the dialog after success.
  const close = () => setVisible(false);
  return (
    <>
      <Pressable aria-label="去评价" onPress={() => setVisible(true)} role="button" />
      <OrderEvaluationDialog
        onClose={close}
        onSubmit={(evaluation) => submitOrderEvaluation({ orderId: '7', ...evaluation }, close)}
        pilot={{ nickname: ' ' }}
        visible={visible}
      />
    </>
  );
}

/**
 * The wrapper supplies the safe area around the page. The dialog is opened by a press, as it is
 * not there at first.
 */
const openDialog = async () => {
  render(<Page />, { wrapper: SafeArea });
  await press('去评价');
};
const isOpen = () => screen.queryByText('提交评价') !== null;
const isAnonymous = () => screen.getByRole('checkbox').getAttribute('aria-checked');

test('an evaluation is sent as it was entered, and closes the dialog', async () => {
  await openDialog();
  expect(screen.getByText('飞手')).toBeTruthy();
  await press('1星', 'radio');
  type('评价内容', ' 很准时 ');
  await press('匿名评价', 'checkbox');
  await press('提交评价');
  // The text was typed with a space on each side and arrives trimmed.
  expect(send.mock.calls).toEqual([
    [{ orderId: '7', rating: 1, content: '很准时', anonymous: true }],
  ]);
  expect(toasts).toEqual(['评价已提交']);
  expect(isOpen()).toBe(false);

  // Reopening must bring back the initial values: not anonymous, and 5 stars in the request below.
  // A text of only spaces is sent as no content.
  await press('去评价');
  expect(isAnonymous()).toBe('false');
  type('评价内容', '  ');
  await press('提交评价');
  expect(send.mock.lastCall).toEqual([{ orderId: '7', rating: 5, anonymous: false }]);
});

test('a refused evaluation keeps what was entered, and can be sent again', async () => {
  await openDialog();
  await press('匿名评价', 'checkbox');
  // The two errors are told apart: the message of an `ApiError` is shown to the user, while any
  // other error gives a general text, so internals like 'x is undefined' stay hidden.
  for (const error of [new ApiError(400, '订单已评价'), new TypeError('x is undefined')]) {
    send.mockRejectedValueOnce(error);
    await press('提交评价');
  }
  expect(toasts).toEqual(['订单已评价', '提交评价失败']);
  // The checkbox stands for all entries here: had the dialog been closed and opened anew, it would
  // be unchecked.
  expect([isOpen(), isAnonymous()]).toEqual([true, 'true']);
});

test('an evaluation on its way is not sent again, not even from a new dialog', async () => {
  // The request stays open until `finish` is called, so the presses in between all happen while it
  // is on its way.
  const finish = holdNextCall(send);
  await openDialog();
  await press('提交评价');
  await press('提交评价');
  await press('关闭');
  await press('去评价');
  await press('提交评价');
  expect(send).toHaveBeenCalledTimes(1);
  // Runs inside `act` so that the state changes after the response are applied before the checks.
  await act(async () => finish());
  expect(toasts.at(-1)).toBe('评价已提交');
  expect(isOpen()).toBe(false);
});

test('tells whether an evaluation was accepted, and sends none without stars', async () => {
  const evaluation = { orderId: '7', rating: 3, anonymous: false };
  const finish = holdNextCall(send);
  const first = submitOrderEvaluation(evaluation);
  // Called without a dialog, so its busy flag plays no part: the submit function itself turns down
  // a second evaluation while the first is running.
  expect(await submitOrderEvaluation(evaluation)).toBe(false);
  finish();
  expect(await first).toBe(true);

  // The first one is done by now, so this refusal comes from the rating of 0. The count of 1 below
  // covers both refusals.
  expect(await submitOrderEvaluation({ ...evaluation, rating: 0 })).toBe(false);
  expect(send).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual(['评价已提交', '请选择满意值']);
});
