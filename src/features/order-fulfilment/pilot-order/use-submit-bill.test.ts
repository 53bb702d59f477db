/*
 * Checks what becomes of a bill whose answer got lost. The submission then looks into the order
 * for the bill, and if that look fails too, the next try looks again before it sends anything. The
 * API is mocked, so each test sets what sending answers and which bills the order holds, then
 * counts the calls to see that nothing is sent twice.
 */
import { renderHook } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import type { OrderStage } from '@/services/api/drone-order';
import {
  fetchPilotOrderDetail,
  submitPilotStage,
  updatePilotStage,
} from '@/services/api/pilot-order';
import { useSubmitBill } from './use-submit-bill';

jest.mock('@/services/api/pilot-order');

const submit = jest.mocked(submitPilotStage);
const update = jest.mocked(updatePilotStage);
/**
 * Status 0 is an error without an answer: the bill may or may not have arrived.
 */
const LOST = new ApiError(0, '请求超时，请稍后重试');
const toasts: string[] = [];

beforeEach(() => {
  jest.resetAllMocks();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

/**
 * The function is taken from one render and called repeatedly, so what it remembers of a lost bill
 * can't depend on a new render.
 */
const open = (stages?: OrderStage[]) => renderHook(() => useSubmitBill('7', stages)).result.current;
const hold = (...stage: OrderStage[]) =>
  jest.mocked(fetchPilotOrderDetail).mockResolvedValue({ stage });

test.each([
  ['8.5', 850],
  ['1.2345', 123],
  [' 120 ', 12_000],
  ['0.005', 1],
  ['0.004', null],
  ['', null],
  ['0', null],
  ['-3', null],
  ['abc', null],
  ['12元', null],
  ['1e999', null],
])('"%s" yuan are %p fen', async (amountYuan, amount) => {
  expect(await open()({ amountYuan })).toBe(amount !== null);
  const sent = submit.mock.calls.map(([bill]) => bill);
  expect(sent).toEqual(amount ? [{ orderId: '7', amount }] : []);
});

/**
 * Reads just like the typed bill, 850 fen and 3吨, yet was there before, so it must not be taken
 * for the lost one.
 */
const older = { stageId: '70', status: 'pilot_submitted', amount: 850, workLog: '3吨' };
/**
 * Its work log has another form than the typed text and must still be recognised as the same.
 */
const arrived = { ...older, stageId: '71', workLog: [{ value: 3, unit: '吨' }] };
const typed = { amountYuan: '8.5', workLog: ' 3吨 ' };

test('a bill whose answer was lost is found in the order and not sent again', async () => {
  const submitBill = open([older]);
  submit.mockRejectedValue(LOST);
  hold(older, arrived);
  expect(await submitBill(typed)).toBe(true);

  // The line is still down when the app asks.
  jest.mocked(fetchPilotOrderDetail).mockRejectedValue(LOST);
  expect(await submitBill(typed)).toBe(false);
  expect(await submitBill(typed)).toBe(false);
  // The first call sent once and so did the second. The third sent nothing, since the fate of the
  // second bill was still unknown.
  expect(submit).toHaveBeenCalledTimes(2);
  hold(older, arrived);
  expect(await submitBill(typed)).toBe(true);
  expect(submit).toHaveBeenCalledTimes(2);
  expect(toasts).toEqual(['账单已提交', LOST.message, LOST.message, '账单已提交']);
});

// The order was read and holds only the older bill, so the first is known not to have arrived and
// sending again makes no duplicate.
test('a bill that got lost itself is sent again', async () => {
  const submitBill = open([older]);
  submit.mockRejectedValueOnce(LOST);
  hold(older);
  expect(await submitBill(typed)).toBe(false);
  expect(await submitBill(typed)).toBe(true);
  expect(submit).toHaveBeenCalledTimes(2);
});

test('a bill that was changed after a lost answer waits for the pilot’s second look', async () => {
  const submitBill = open();
  const changed = { amountYuan: '9' };
  submit.mockRejectedValueOnce(LOST);
  jest.mocked(fetchPilotOrderDetail).mockRejectedValueOnce(LOST);
  await submitBill(typed);
  hold(arrived);
  // The earlier bill turns up only now. The changed one isn't sent along with that news, and the
  // next call sends it as 900 fen.
  expect(await submitBill(changed)).toBe(false);
  expect(toasts.at(-1)).toBe('上次的账单已提交成功');
  expect(submit).toHaveBeenCalledTimes(1);
  expect(await submitBill(changed)).toBe(true);
  expect(submit).toHaveBeenLastCalledWith({ orderId: '7', amount: 900 });
});

// A resubmission keeps its stage ID, so no new bill can show that it arrived; the status of the
// old one has to tell.
test('a rejected bill has arrived again once it isn’t rejected any more', async () => {
  const again = { ...typed, stageId: '70' };
  const submitBill = open([{ ...older, status: 'user_rejected' }]);
  update.mockRejectedValue(LOST);
  hold({ ...older, status: 'user_rejected' });
  expect(await submitBill(again)).toBe(false);
  hold(older);
  expect(await submitBill(again)).toBe(true);
  // The second try found the bill waiting for the user and sent nothing.
  expect(update).toHaveBeenCalledTimes(1);
  expect(toasts.at(-1)).toBe('账单已重新提交');
});
