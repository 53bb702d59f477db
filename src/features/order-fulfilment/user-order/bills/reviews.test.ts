import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { type OrderStage, reviewUserStage } from '@/services/api/drone-order';
import { holdNextCall } from '@/test/hold-next-call';
import { useOrderBillActions } from './use-order-bill-actions';

jest.mock('@/services/api/drone-order');

let stages: OrderStage[];

const toasts: string[] = [];
const onRefresh = jest.fn();
const sent = () => jest.mocked(reviewUserStage).mock.calls.map(([{ stageId }]) => stageId);

beforeEach(() => {
  jest.resetAllMocks();
  stages = ['1', '2', '3'].map((stageId) => ({ stageId, status: 'pilot_submitted' }));
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

function open() {
  return renderHook(() => {
    const [shown, show] = useState(stages);
    const changeStages = (update: (stage: OrderStage) => OrderStage) =>
      show((current) => current.map(update));
    return useOrderBillActions({ stages: shown, changeStages, onRefresh });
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
  act(pressAll);
  act(pressAll);
  expect(bills.current).toMatchObject({ submitting: true, confirmStage: stages[0] });
  await act(async () => refuse(Promise.reject(new ApiError(500, '账单已废弃'))));
  expect(jest.mocked(reviewUserStage).mock.calls).toEqual([[{ stageId: '1', action: 'confirm' }]]);
  expect(bills.current).toMatchObject({ submitting: false, confirmStage: stages[0] });
  expect(onRefresh).not.toHaveBeenCalled();

  await act(async () => bills.current.rejectBill());
  expect(toasts).toEqual(['账单已废弃', '已拒绝账单']);
  expect(bills.current.confirmStage).toBeUndefined();
  expect(onRefresh).toHaveBeenCalledTimes(1);
  // Also before the order is loaded again.
  expect(bills.current.confirmableStages).toEqual(stages.slice(1));
});

test('several bills are answered one after another, past those that fail', async () => {
  const bills = open();
  act(() => bills.current.openBatchConfirm());
  const endFirst = holdNextCall(jest.mocked(reviewUserStage));
  jest.mocked(reviewUserStage).mockRejectedValueOnce(new ApiError(500, '账单已废弃'));
  act(() => void bills.current.batchConfirm(stages));
  expect(sent()).toEqual(['1']);
  await act(async () => endFirst());
  expect(sent()).toEqual(['1', '2', '3']);
  expect(toasts).toEqual(['已确认 2 笔账单']);
  expect(bills.current.batchConfirmVisible).toBe(false);
  expect(bills.current.confirmableStages).toEqual([stages[1]]);
  expect(onRefresh).toHaveBeenCalledTimes(1);

  act(() => bills.current.openBatchConfirm());
  jest.mocked(reviewUserStage).mockRejectedValue(new ApiError(0, '网络异常'));
  await act(async () => bills.current.batchReject(stages));
  expect(toasts.slice(1)).toEqual(['操作失败，请稍后重试']);
  expect(bills.current.batchConfirmVisible).toBe(true);
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
