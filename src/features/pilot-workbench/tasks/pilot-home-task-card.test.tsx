/*
 * Renders the task card with navigation, orders, links and analytics mocked, and presses its
 * buttons as a user would. The tests follow each press to what it sets off: a tracked event, a
 * call to the page, a chat, a phone call or a toast. They also cover the lookup of a missing
 * contact and the text shown for a price.
 */
import { act, render, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { registerToastHandler } from '@/core/toast';
import { openUrl } from '@/platform/opener';
import { trackEventData } from '@/services/analytics';
import { fetchPilotOrderDetail } from '@/services/api/pilot-order';
import { holdNextCall } from '@/test/hold-next-call';
import { press, pressText } from '@/test/press';
import type { PilotHomeTask } from './pilot-home-task';
import { PilotHomeTaskCard } from './pilot-home-task-card';

jest.mock('@/core/navigation/open-page');
jest.mock('@/services/api/pilot-order');
jest.mock('@/platform/opener', () => ({ openUrl: jest.fn(async () => {}) }));
// The event names stay real, so the tests compare against the actual ones; only the sending is
// replaced.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

const TASK: PilotHomeTask = {
  id: '9',
  orderId: '9',
  title: '水稻飞防',
  status: 'new',
  quantity: '规格：260亩',
  price: '¥12.50',
  dateRange: '',
};

const toasts: string[] = [];
const onTaskAction = jest.fn();
const onPress = jest.fn();
const show = (task: Partial<PilotHomeTask>) =>
  render(<PilotHomeTaskCard {...{ onPress, onTaskAction }} task={{ ...TASK, ...task }} />);
/**
 * Checks the event name and order of each tracked call on the way, then returns the actions in the
 * order they were pressed.
 */
const trackedActions = () =>
  jest.mocked(trackEventData).mock.calls.map(([event, data]) => {
    expect(event).toBe('home_order_hall_interaction');
    expect(data).toMatchObject({ order_id: '9', service_type: '' });
    return data?.action;
  });

// Clearing the mocks does not empty the plain array of toasts, so that is done separately.
beforeEach(() => {
  jest.clearAllMocks();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

// Each button is listed with its label, the tracked event and the action for the page. The last
// two may differ, as with "push_bill" and "bill".
test.each<[Partial<PilotHomeTask>, [label: string, event: string, action: string][]]>([
  [{ status: 'new' }, [['抢单', 'grab', 'grab']]],
  [{ status: 'pending' }, [['已到达作业地点，开始作业', 'start_work', 'start']]],
  [
    { status: 'working', btnVariant: 'double' },
    [
      ['推送账单', 'push_bill', 'bill'],
      ['作业完成', 'end_work', 'complete'],
    ],
  ],
  [{ status: 'working', btnVariant: 'waiting' }, []],
  [{ status: 'working' }, []],
])('%j hands its own actions to the page', async (task, buttons) => {
  show(task);
  for (const [label] of buttons) await press(label);
  expect(trackedActions()).toEqual(buttons.map(([, event]) => event));
  expect(onTaskAction.mock.calls).toEqual(buttons.map(([, , action]) => ['9', action]));
  expect(onPress).not.toHaveBeenCalled();
  // The waiting text has to appear exactly when there are no buttons.
  expect(screen.queryByText('作业完成，等待用户支付') !== null).toBe(buttons.length === 0);
});

test('the user is reached from the card without opening it', async () => {
  // The spaces around both values must be gone from the link and the conversation ID.
  show({ phone: ' 13800000000 ', userId: ' 7 ' });
  await press('联系用户');
  await press('拨打用户电话');
  expect(openPage).toHaveBeenCalledWith({
    pathname: '/chat-demo',
    params: { conversationID: 'C2C7' },
  });
  expect(openUrl).toHaveBeenCalledWith('tel:13800000000');
  expect(trackedActions()).toEqual(['chat', 'call']);
  expect(onPress).not.toHaveBeenCalled();
  // The title belongs to the pressable part, so this press does open the card.
  await pressText('水稻飞防');
  expect(onPress.mock.calls).toEqual([['9']]);
});

test('a card without a user to reach says so', async () => {
  // A new task is not looked up: the missing contact is reported at once, and nothing is tracked.
  show({ phone: ' ' });
  await press('联系用户');
  await press('拨打用户电话');
  expect(toasts).toEqual(['无法获取用户信息', '暂无用户电话']);
  expect(trackedActions()).toEqual([]);
});

test('the user of a pilot’s own task is looked up at the press, once', async () => {
  show({ status: 'pending' });
  const fetchOrder = jest.mocked(fetchPilotOrderDetail);
  // The first lookup fails, which must not keep the next press from trying again.
  fetchOrder.mockRejectedValueOnce(new ApiError(0, '网络连接失败'));
  await press('联系用户');
  expect(toasts).toEqual(['网络连接失败']);

  // While this answer is held back, the two further presses must be ignored, the one on the other
  // icon included.
  const answer = holdNextCall(fetchOrder);
  await press('拨打用户电话');
  await press('拨打用户电话');
  await press('联系用户');
  await act(async () => answer({ user: { userId: '7', loginPhone: '13800000000' } }));
  expect(jest.mocked(openUrl).mock.calls).toEqual([['tel:13800000000']]);
  // Two lookups in all: the failed one and the one that was held.
  expect(fetchOrder.mock.calls).toEqual(Array(2).fill([{ orderId: '9' }]));
  expect(openPage).not.toHaveBeenCalled();
  expect(trackedActions()).toEqual(['call']);
});

// Only an amount above zero is shown as a price; zero and a dash both read 面议.
test.each([
  ['¥0.01', '¥0.01'],
  ['¥0.00', '面议'],
  ['-', '面议'],
])('a price of %s shows as %s', (price, text) => {
  show({ price });
  expect(screen.getByText(text)).toBeTruthy();
});
