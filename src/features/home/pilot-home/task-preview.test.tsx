/*
 * Checks the pilot's task preview together with its loading hook, while the order requests and
 * `openPage` are mocked. `Preview` holds the tab as the page does, and `AlertHost` is there so
 * that the confirmation of a work action can be pressed. The tests render through `open`, after
 * `beforeEach` has given both lists a default answer.
 */
import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { noteChange } from '@/core/changes';
import { openPage } from '@/core/navigation/open-page';
import type { PilotHomeTask } from '@/features/pilot-workbench/tasks/pilot-home-task';
import { AlertHost } from '@/platform/alert';
import { fetchPendingOrderList } from '@/services/api/open-order';
import { fetchPilotOrderList, startPilotWork } from '@/services/api/pilot-order';
import { holdNextCall } from '@/test/hold-next-call';
import { press, pressText } from '@/test/press';
import { TaskPreview } from './task-preview';
import { usePilotHomeTasks } from './use-pilot-home-tasks';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/services/api/open-order');
jest.mock('@/services/api/pilot-order');

const fetchOpen = jest.mocked(fetchPendingOrderList);
const fetchOwn = jest.mocked(fetchPilotOrderList);
const START = '已到达作业地点，开始作业';

function Preview() {
  const [tab, setTab] = useState<PilotHomeTask['status']>('new');
  return (
    <>
      <TaskPreview {...usePilotHomeTasks(tab)} onTabChange={setTab} tab={tab} />
      <AlertHost />
    </>
  );
}

beforeEach(async () => {
  // A reset also drops answers that were queued for one call, so none leaks into the next test. It
  // takes the defaults with it, which is why they are set again below.
  jest.resetAllMocks();
  fetchOpen.mockResolvedValue({ list: [{ orderId: '1', itemName: '开放' }], total: 9 });
  // The requested status comes back as the item name, so finding 'accepted' or 'progress' on the
  // screen shows which list was asked for.
  fetchOwn.mockImplementation(async ({ status }) => ({
    list: [{ orderId: '2', itemName: status, actionType: 'submit' }],
    total: 9,
  }));
});

const open = () => act(async () => void render(<Preview />));

const openOrder = { pathname: '/profile/pending-order-detail', params: { orderId: '1' } };
const ownOrder = { pathname: '/profile/order-detail', params: { orderId: '2' } };
const ownOrders = (status: string) => ({ pathname: '/profile/my-orders', params: { status } });

test.each<[tab: string, text: string, page: unknown]>([
  ['新任务', '开放', openOrder],
  ['新任务', '抢单', openOrder],
  ['新任务', '查看更多', '/profile/pending-order-hall'],
  ['待作业', 'accepted', ownOrder],
  ['待作业', '查看更多', ownOrders('accepted')],
  ['作业中', 'progress', ownOrder],
  ['作业中', '推送账单', ownOrder],
  ['作业中', '查看更多', ownOrders('progress')],
])('under %s a double press on "%s" opens one page', async (tab, text, page) => {
  await open();
  await press(tab, 'tab');
  await pressText(text);
  await pressText(text);
  expect(jest.mocked(openPage).mock.calls).toEqual([[page]]);
});

test('tasks that could not be loaded don’t read as none', async () => {
  fetchOpen.mockRejectedValueOnce(new Error());
  await open();
  expect([screen.queryByText('暂无订单'), screen.queryByText('加载任务失败')]).toEqual([
    null,
    expect.anything(),
  ]);
  // Queued for the retry: this answer is truly empty, so the text for no orders may show now.
  fetchOpen.mockResolvedValueOnce({ list: [], total: 0 });
  await press('重试');
  expect(screen.getByText('暂无订单')).toBeTruthy();
});

test('an action refreshes the tab that shows when it ends', async () => {
  await open();
  await press('待作业', 'tab');
  // The start request stays open until `finish`, which leaves time to change the tab in between.
  const finish = holdNextCall(jest.mocked(startPilotWork));
  await press(START);
  await press('开始作业');
  await press('作业中', 'tab');
  expect(screen.getByText('progress')).toBeTruthy();
  // Queued only after the 'progress' list has loaded, so it goes to the refresh that follows the
  // action and not to the tab change.
  fetchOwn.mockResolvedValueOnce({ list: [{ orderId: '2', itemName: '刚开始' }], total: 1 });
  await act(async () => {
    noteChange('orders');
    finish();
  });
  expect(screen.getByText('刚开始')).toBeTruthy();
});
