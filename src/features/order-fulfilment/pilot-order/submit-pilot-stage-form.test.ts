import { submitPilotStage } from '@/services/api/pilot-order';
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
