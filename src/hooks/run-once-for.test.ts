/*
 * Starts one run that hangs until `finish` is called, and presses twice more for the same id on a
 * clock set by hand.
 */
import { registerToastHandler } from '@/core/toast';
import { runOnceFor } from './run-once-for';

test('a second press is dropped, and a late one is told why', async () => {
  const told = jest.fn();
  registerToastHandler(told);
  // The run begins at 0, so the press at 300 is within `WONDER_MS` and stays silent, while the one
  // at 5000 is told.
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  let finish = () => {};
  const action = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));

  const first = runOnceFor('7', action);
  now.mockReturnValue(300);
  await runOnceFor('7', action);
  expect(told).not.toHaveBeenCalled();
  now.mockReturnValue(5000);
  await runOnceFor('7', action);
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ title: '正在处理，请稍候' }));

  finish();
  await first;
  expect(action).toHaveBeenCalledTimes(1);
  now.mockRestore();
});
