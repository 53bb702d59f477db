/*
 * Checks the submission of a typed bill without any page: first the way from yuan to fen, then the
 * texts after a failure. Input that gives no positive finite amount must send nothing and return
 * false.
 */
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { submitPilotStage, updatePilotStage } from '@/services/api/pilot-order';
import { submitPilotStageForm } from './submit-pilot-stage-form';

jest.mock('@/services/api/pilot-order');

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
  jest.mocked(submitPilotStage).mockReset();
  expect(await submitPilotStageForm('7', { amountYuan })).toBe(amount !== null);
  const sent = jest.mocked(submitPilotStage).mock.calls.map(([bill]) => bill);
  expect(sent).toEqual(amount ? [{ orderId: '7', amount }] : []);
});

test('a failure warns of a second bill where the first may have arrived', async () => {
  const toasts: (string | undefined)[][] = [];
  registerToastHandler(({ title, message }) => toasts.push([title, message]));
  const bill = { amountYuan: '8.5' };
  // The server did answer here, so the bill wasn't stored and no warning is due; status 0 below
  // stands for no answer.
  const refusal = new ApiError(500, '账单金额有误');
  const noAnswer = new ApiError(0, '请求超时，请稍后重试');

  jest.mocked(submitPilotStage).mockRejectedValueOnce(refusal).mockRejectedValueOnce(noAnswer);
  await submitPilotStageForm('7', bill);
  await submitPilotStageForm('7', bill);
  jest.mocked(updatePilotStage).mockRejectedValueOnce(noAnswer);
  await submitPilotStageForm('7', { ...bill, stageId: '71' });
  expect(toasts).toEqual([
    ['账单金额有误', undefined],
    ['请求超时，请稍后重试', expect.stringContaining('请先下拉更新订单查看')],
    ['请求超时，请稍后重试', expect.stringContaining('请先下拉更新订单查看')],
  ]);
});
