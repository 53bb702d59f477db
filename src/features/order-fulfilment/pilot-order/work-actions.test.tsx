/*
 * Presses through the questions for starting and ending work, with the order API and the tracking
 * call mocked and the alerts drawn by a real AlertHost. Toasts are gathered in one list, so a test
 * can compare exactly what the pilot was told, in order. One table of cases takes every path that
 * leads to a start or end call, and a last test covers what happens with and without a bill that
 * still counts.
 */
import { act, render, screen } from '@testing-library/react';
import { followChanges, noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import { trackEventData } from '@/services/analytics';
import { endPilotWork, startPilotWork } from '@/services/api/pilot-order';
import { holdNextCall } from '@/test/hold-next-call';
import { press } from '@/test/press';
import { confirmEndWork, confirmEndWorkWithBill, confirmStartWork } from './work-actions';

jest.mock('@/services/api/pilot-order');
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));

const toasts: string[] = [];
const onPushBill = jest.fn();
const sent = () => jest.mocked(trackEventData).mock.calls.map(([, fields]) => fields);

beforeEach(() => {
  jest.resetAllMocks();
  toasts.length = 0;
  // Title and message are joined without a gap, and a missing message adds nothing. The expected
  // failure texts below therefore run straight on from title to message.
  registerToastHandler(({ title, message }) => toasts.push([title, message].join('')));
  render(<AlertHost />);
});

const live = { stageId: '1', deletedAt: '' };
const abandoned = { stageId: '2', deletedAt: '2025-03-07 10:00:00' };

test.each([
  {
    label: '开始作业',
    status: 'start',
    call: startPilotWork,
    ask: () => confirmStartWork('7'),
    button: '开始作业',
  },
  {
    label: '结束作业',
    status: 'end',
    call: endPilotWork,
    ask: () => confirmEndWork('7'),
    button: '结束作业',
  },
  {
    label: '结束作业',
    status: 'end',
    call: endPilotWork,
    // The deleted bill stands first, so the search has to look past it to find the one that
    // counts.
    ask: () => confirmEndWorkWithBill('7', [abandoned, live], onPushBill),
    button: '不推送',
  },
])(
  '"$button" runs once, however often it is pressed',
  async ({ label, status, call, ask, button }) => {
    act(ask);
    await press('取消');
    expect(call).not.toHaveBeenCalled();

    // A refusal is told in its own words, while a lost connection leaves the outcome open and
    // sends the pilot to look at the order. Each failure must also free the order, or the next
    // question would not open.
    jest.mocked(call).mockRejectedValueOnce(new ApiError(500, '订单状态已变化'));
    act(ask);
    await press(button);
    jest.mocked(call).mockRejectedValueOnce(new TypeError('Failed to fetch'));
    act(ask);
    await press(button);
    expect(toasts.splice(0)).toEqual([
      '订单状态已变化',
      `${label}失败可能已经${label}，请查看订单的最新状态`,
    ]);
    expect(sent()).toEqual([]);

    // Forgets the two failed calls, so that the single call expected below is that of the held
    // run.
    jest.mocked(call).mockClear();
    const endCall = holdNextCall(jest.mocked(call));
    const refresh = jest.fn();
    // Both the call and the refresh stay open until the test ends them, which gives three moments
    // to ask again: during the call, during the refresh, and not after.
    const endRefresh = holdNextCall(refresh);
    const stop = followChanges('orders', refresh);
    act(ask);
    await press(button);
    act(ask);
    await act(async () => {
      noteChange('orders');
      endCall();
    });
    // What shows is still the old order.
    act(ask);
    await act(async () => endRefresh(true));
    stop();
    // Nor is there a question left, which would be answered now.
    expect(screen.queryByRole('button')).toBeNull();
    // Four questions were asked for since the clearing, counting the one answered, yet one call
    // went out. The toasts show the order: turned away, success, turned away again while the
    // refresh was still running.
    expect(jest.mocked(call).mock.calls).toEqual([[{ orderId: '7' }]]);
    expect(toasts).toEqual(['正在处理，请稍候', `${label}成功`, '正在处理，请稍候']);
    expect(sent()).toEqual([{ status }]);
  },
);

test('the remaining bill is offered where there is one, and needed where there is none', async () => {
  act(() => confirmEndWorkWithBill('7', [live], onPushBill));
  expect(onPushBill).not.toHaveBeenCalled();
  await press('推送账单');
  expect(onPushBill).toHaveBeenCalledTimes(1);

  for (const stages of [undefined, [], [abandoned]]) {
    act(() => confirmEndWorkWithBill('7', stages, onPushBill));
  }
  // One push from the button above plus one for each of the three lists without a bill that counts
  // makes four.
  expect(onPushBill).toHaveBeenCalledTimes(4);
  expect(screen.queryByRole('button')).toBeNull();
  expect(endPilotWork).not.toHaveBeenCalled();
});
