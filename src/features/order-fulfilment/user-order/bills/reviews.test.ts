/*
 * Runs the bill hook without a page, against a mocked server whose bills sit in a module variable.
 * What the hook sees is a separate state that follows the server through showOrder or reload, so a
 * test can let the two drift apart. The tests then compare the answers sent, the toasts and what
 * the dialogs hold.
 */
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { fetchUserOrderDetail, type OrderStage, reviewUserStage } from '@/services/api/drone-order';
import { holdNextCall } from '@/test/hold-next-call';
import { useOrderBillActions } from './use-order-bill-actions';

jest.mock('@/services/api/drone-order');

const CHANGED = '账单已更新，请核对后再操作';

/** As the server has them. */
let stages: OrderStage[];

const toasts: string[] = [];
const sent = () =>
  jest.mocked(reviewUserStage).mock.calls.map(([{ stageId, action }]) => `${action} ${stageId}`);

beforeEach(() => {
  // Also drops one-time results that an earlier test left unused. The implementations go with
  // them, so they are set again below.
  jest.resetAllMocks();
  stages = ['1', '2', '3'].map((stageId) => ({
    stageId,
    status: 'pilot_submitted',
    amount: 10_000,
  }));
  jest.mocked(fetchUserOrderDetail).mockImplementation(async () => ({ stage: stages }));
  // An accepted answer changes the server's bill, as the next load will show.
  jest
    .mocked(reviewUserStage)
    .mockImplementation(async ({ stageId, action }) =>
      change(stageId, { status: action === 'confirm' ? 'user_confirmed' : 'user_rejected' }),
    );
  toasts.length = 0;
  registerToastHandler(({ title, message = '' }) => toasts.push(title + message));
});

/**
 * Makes new objects, so a bill that the hook or a test already holds keeps its old figures.
 */
function change(stageId: string, changed: Partial<OrderStage>) {
  stages = stages.map((stage) => (stage.stageId === stageId ? { ...stage, ...changed } : stage));
}

function open() {
  return renderHook(() => {
    // Starts with the server's bills and doesn't follow them by itself.
    const [shown, show] = useState(stages);
    const showOrder = ({ stage = [] }: { stage?: OrderStage[] }) => show(stage);
    const bills = useOrderBillActions({ orderId: '7', stages: shown, showOrder });
    return { ...bills, reload: () => show(stages) };
  }).result;
}

test('a bill is answered once, however often and whatever is pressed meanwhile', async () => {
  const bills = open();
  act(() => bills.current.openConfirmStage(stages[0]));
  const refuse = holdNextCall(jest.mocked(reviewUserStage));
  const pressAll = () => {
    bills.current.confirmBill();
    bills.current.rejectBill();
    bills.current.batchReject(stages);
    bills.current.closeConfirmStage();
  };
  // Presses everything in one tick, before a new render could disable a button. The round after it
  // comes while the first answer is still on its way.
  act(pressAll);
  await act(async () => pressAll());
  expect(bills.current).toMatchObject({
    submitting: true,
    confirmStage: stages[0],
    busyStages: [stages[0]],
  });
  // A refused answer leaves the dialog open, so the same bill can be rejected next.
  await act(async () => refuse(Promise.reject(new ApiError(500, '账单金额有误'))));
  expect(sent()).toEqual(['confirm 1']);
  expect(bills.current).toMatchObject({
    submitting: false,
    confirmStage: stages[0],
    busyStages: [],
  });

  await act(async () => bills.current.rejectBill());
  expect(toasts).toEqual(['账单金额有误', '已拒绝账单']);
  expect(bills.current.confirmStage).toBeUndefined();
});

test('several bills are answered one after another, past those that fail', async () => {
  const bills = open();
  act(() => bills.current.openBatchConfirm());
  const endFirst = holdNextCall(jest.mocked(reviewUserStage));
  // The first call is held, so this rejection falls to the second bill.
  jest.mocked(reviewUserStage).mockRejectedValueOnce(new ApiError(500, '账单已废弃'));
  await act(async () => void bills.current.batchConfirm(stages));
  // The second bill isn't sent while the first is pending.
  expect(sent()).toEqual(['confirm 1']);
  await act(async () => endFirst());
  expect(sent()).toEqual(['confirm 1', 'confirm 2', 'confirm 3']);
  // Bills 1 and 3 were taken and 2 was refused. Two successes are enough to close the dialog.
  expect(toasts).toEqual(['已确认 2 笔账单']);
  expect(bills.current.batchConfirmVisible).toBe(false);

  act(() => bills.current.reload());
  act(() => bills.current.openBatchConfirm());
  jest.mocked(reviewUserStage).mockRejectedValue(new ApiError(0, '网络异常'));
  // Bill 2 is the one still waiting. An error with status 0 leaves its fate open, so the toast
  // carries the extra message.
  await act(async () => bills.current.batchReject(bills.current.confirmableStages));
  expect(toasts.slice(1)).toEqual(['操作失败，请稍后重试有账单未收到结果，请查看账单的最新状态']);
  expect(bills.current.batchConfirmVisible).toBe(true);
});

// The last column is the amount in the dialog after the change, 300,000 fen being 3000元. It is
// undefined where the bill no longer waits for an answer, and then a toast tells the change
// instead.
test.each<[string, Partial<OrderStage>, string | undefined]>([
  ['has another amount', { amount: 300_000 }, '3000元'],
  ['is for other work', { workLog: '30 亩' }, '100元'],
  ['was answered elsewhere', { status: 'user_confirmed' }, undefined],
  ['was given up', { deletedAt: '2027-03-01 09:00:00' }, undefined],
])('a bill that %s is shown anew instead of confirmed', async (_name, changed, amount) => {
  const bills = open();
  act(() => bills.current.openConfirmStage(stages[0]));
  change('1', changed);
  await act(async () => bills.current.confirmBill());
  expect(sent()).toEqual([]);
  // The dialog tells it as long as it has something to show.
  expect([bills.current.notice, toasts]).toEqual([CHANGED, amount ? [] : [CHANGED]]);
  expect(bills.current.confirmStage && bills.current.confirmSummary.amount).toBe(amount);

  // The new figures count as read by now, so a second press goes through if the dialog is still
  // there.
  await act(async () => bills.current.confirmBill());
  expect(sent()).toEqual(amount ? ['confirm 1'] : []);
});

test('nobody confirms figures that changed just before the press', async () => {
  const bills = open();
  act(() => bills.current.openBatchConfirm());
  change('2', { amount: 300_000 });
  act(() => bills.current.reload());
  // The selection already has the new amount, but the check uses the figures from when the dialog
  // opened and so finds a difference.
  await act(async () => bills.current.batchConfirm(bills.current.confirmableStages));
  expect([bills.current.notice, sent()]).toEqual([CHANGED, []]);
  await act(async () => bills.current.batchConfirm(bills.current.confirmableStages));
  expect(sent()).toEqual(['confirm 1', 'confirm 2', 'confirm 3']);
});

test('without a look at the bills nothing is confirmed', async () => {
  const bills = open();
  act(() => bills.current.openConfirmStage(stages[0]));
  jest.mocked(fetchUserOrderDetail).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await act(async () => bills.current.confirmBill());
  expect([toasts, sent()]).toEqual([['未能核对账单，请稍后重试'], []]);
  // The very same object, as a failed check doesn't replace the order shown.
  expect(bills.current.confirmStage).toBe(stages[0]);
});

test('a bill that went from its dialog opens none when it comes back', async () => {
  const bills = open();
  act(() => bills.current.openConfirmStage(stages[0]));
  // The bill keeps its id on the way back, so the dialog would open again if that id were still
  // remembered.
  for (const status of ['user_rejected', 'pilot_submitted']) {
    change('1', { status });
    act(() => bills.current.reload());
    expect(bills.current.confirmStage).toBeUndefined();
  }
});
