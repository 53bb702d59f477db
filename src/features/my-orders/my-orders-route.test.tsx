/*
 * Runs the orders page inside a real stack of routes, for both users and pilots, with the order
 * services and the event tracker mocked. `openOrders` sets the role and opens the page with an
 * optional status in the query. The tests then count the fetches as closely as they read the
 * screen, because the list should load again after a return, a payment or a confirmed action, but
 * not when a tab is merely revisited.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { type AppRole, setCurrentRole } from '@/core/storage';
import { AlertHost } from '@/platform/alert';
import { trackEventData } from '@/services/analytics';
import {
  cancelUserOrder,
  fetchUserOrderListPage,
  type OrderListItem,
} from '@/services/api/drone-order';
import { fetchPilotOrderListPage, startPilotWork } from '@/services/api/pilot-order';
import { holdUntilNotice, releasePayment } from '@/services/pay';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { MyOrdersRoute } from './my-orders-route';

jest.mock('@/services/api/drone-order');
jest.mock('@/services/api/pilot-order');
jest.mock('@/services/api/mall-order', () => ({
  ...jest.requireActual('@/services/api/mall-order'),
  // Choosing 购物 mounts the real mall list, which needs an answer to work with.
  fetchMallOrderList: async () => ({ list: [], total: 0 }),
}));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));

const fetchUserPage = jest.mocked(fetchUserOrderListPage);
const fetchPilotPage = jest.mocked(fetchPilotOrderListPage);
/**
 * `hasMore` is false so that no next page is fetched, which would upset the counted calls.
 */
const page = (...list: OrderListItem[]) => ({ list, hasMore: false });
const isShown = (text: string) => screen.queryByText(text) !== null;
const events = () => jest.mocked(trackEventData).mock.calls.map(([, fields]) => fields);
/**
 * Only watches: the real `push` still runs, so the pages do open.
 */
const opened = jest.spyOn(router, 'push');

beforeEach(() => {
  // Clears the calls but keeps the answers, so a lasting `mockResolvedValue` lives on into later
  // tests. Each test therefore sets the answers it needs.
  jest.clearAllMocks();
});

/**
 * The alert host stands beside the route, since the questions to confirm are drawn there.
 */
function Screen() {
  return (
    <>
      <MyOrdersRoute />
      <AlertHost />
    </>
  );
}

async function openOrders(role: AppRole, query = '') {
  // Set before the page mounts, so its first fetch already goes to the service of this role.
  setCurrentRole(role);
  await act(async () =>
    openRoutes(`/profile/my-orders${query}`, {
      './_layout.tsx': Stack,
      './profile/my-orders.tsx': Screen,
      './profile/order-detail.tsx': () => <Text>订单详情</Text>,
    }),
  );
}

test('the rows of a status give way to the failure of the next one', async () => {
  fetchUserPage.mockResolvedValueOnce(page({ orderId: '1', itemName: '果园喷洒' }));
  await openOrders('user', '?status=accepted');
  // 'accepted' isn't a status the user's list can be filtered by, so it falls back to 'all'.
  expect(fetchUserPage).toHaveBeenLastCalledWith('all', 1, 10, false);

  // Keeps the next fetch open, so the old rows can be seen to stay while it runs and to go once it
  // fails.
  const finish = holdNextCall(fetchUserPage);
  await press('待接单', 'tab');
  expect(isShown('果园喷洒')).toBe(true);
  await act(async () => finish(Promise.reject(new Error('没有网络'))));
  expect([isShown('果园喷洒'), isShown('没有网络')]).toEqual([false, true]);

  fetchUserPage.mockResolvedValueOnce(page());
  await press('重试');
  expect(fetchUserPage).toHaveBeenLastCalledWith('pending', 1, 10, false);
  expect(isShown('暂无作业订单')).toBe(true);
  // This tab is already chosen, so the count stays at three: all, the failed pending and its
  // retry. The events follow the chosen status and not the fetches, so the retry adds none.
  await press('待接单', 'tab');
  expect(fetchUserPage).toHaveBeenCalledTimes(3);
  expect(events()).toEqual([{ status_filter: 'all' }, { status_filter: 'pending' }]);
});

test.each([
  ['user', fetchUserPage],
  ['pilot', fetchPilotPage],
] as const)('a %s who comes back finds the orders as they are, once', async (role, fetchPage) => {
  fetchPage.mockResolvedValue(page({ orderId: '1' }));
  await openOrders(role);
  // The panes stay mounted when the category changes, so moving between them fetches nothing.
  // Coming back from another page does, and exactly once.
  await press('购物', 'tab');
  await press('作业', 'tab');
  await press('购物', 'tab');
  expect(fetchPage).toHaveBeenCalledTimes(1);
  await act(async () => router.push('/profile/order-detail'));
  await act(async () => {
    router.back();
    // The browser follows later, and would take the next test's page for one to leave.
    await new Promise((done) => window.addEventListener('popstate', done, { once: true }));
  });
  expect(fetchPage).toHaveBeenCalledTimes(2);
});

test('a payment that arrives after its order was left shows in the list', async () => {
  jest.useFakeTimers();
  fetchUserPage.mockResolvedValueOnce(page({ orderId: '1', actionType: 'pay' }));
  // The second answer is what the server says once the order is paid. Nobody touches the list, so
  // the new button can only come from a fetch that the payment sets off.
  fetchUserPage.mockResolvedValueOnce(page({ orderId: '1', actionType: 'evaluation' }));
  await openOrders('user');
  expect(isShown('去支付')).toBe(true);
  const bill = { bizType: 1, bizId: '7' };
  holdUntilNotice(bill);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect([isShown('去支付'), isShown('去评价')]).toEqual([false, true]);
  expect(fetchUserPage).toHaveBeenCalledTimes(2);
  // Lets go of the bill while the fake timers are still in place.
  releasePayment(bill);
  jest.useRealTimers();
});

// The case of the letters doesn't matter: 'Cancelled' filters by 'cancelled', though no status tab
// is marked for it. 'pending' belongs to users, so a pilot gets 'all' instead.
test.each([
  ['?status=Cancelled', 'cancelled', ['作业']],
  ['?status=progress', 'progress', ['作业', '进行中']],
  ['?status=pending', 'all', ['作业', '全部']],
])('a pilot who opens the orders with "%s"', async (query, filter, marked) => {
  fetchPilotPage.mockResolvedValue(page());
  await openOrders('pilot', query);
  expect(fetchPilotPage.mock.calls).toEqual([[filter, 1, 10, false]]);
  const tabs = screen.getAllByRole('tab', { selected: true });
  expect(tabs.map(({ textContent }) => textContent)).toEqual(marked);
});

// An order can name several actions, split by a comma or a bar and in any case. One of them makes
// the button: 'cancel,PAY' gives 去支付 and 'endWork|Submit' gives 提交账单. Only an evaluation adds a
// parameter of its own.
test.each<[AppRole, string, string, object]>([
  ['user', 'evaluation', '去评价', { orderId: '1', openEvaluation: '1' }],
  ['user', 'cancel,PAY', '去支付', { orderId: '1' }],
  ['pilot', 'endWork|Submit', '提交账单', { orderId: '1' }],
])('a %s with the actions "%s" opens the order with %s, once', async (...given) => {
  const [role, actionType, label, params] = given;
  const fetchPage = role === 'user' ? fetchUserPage : fetchPilotPage;
  fetchPage.mockResolvedValue(page({ orderId: '1', actionType }));
  await openOrders(role);
  const button = screen.getByRole('button', { name: label });
  // Both clicks come with nothing awaited between them, as in a hasty double press.
  await act(async () => {
    button.click();
    button.click();
  });
  expect(opened.mock.calls).toEqual([[{ pathname: '/profile/order-detail', params }]]);
  // Opening the page reports the status filter, so the two clicks may add only one event.
  expect(events()).toHaveLength(2);
});

test.each([
  ['user', fetchUserPage, 'cancel', ['取消订单', '确定取消'], cancelUserOrder],
  ['pilot', fetchPilotPage, 'startWork', ['开始作业', '开始作业'], startPilotWork],
] as const)('what a %s has confirmed shows in the list', async (...given) => {
  const [role, fetchPage, actionType, [label, confirm], call] = given;
  fetchPage.mockResolvedValueOnce(page({ orderId: '1', actionType }));
  await openOrders(role);
  await press(label);
  fetchPage.mockResolvedValue(page({ orderId: '1', itemName: '新的状态' }));
  jest.mocked(call).mockImplementationOnce(async () => noteChange('orders'));
  const buttons = screen.getAllByRole('button', { name: confirm });
  // For the pilot the row's button and the one that confirms are both called 开始作业. The alert is
  // drawn after the page, so the last match is the one that confirms.
  await act(async () => buttons.at(-1)?.click());
  expect(call).toHaveBeenCalledWith({ orderId: '1' });
  expect(isShown('新的状态')).toBe(true);
});
