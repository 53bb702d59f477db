/*
 * Renders the hall in a small app of two routes, with the order API mocked, and checks what a
 * pilot reads there. The page loads as soon as it mounts, so each test queues the answer first and
 * then opens the hall. One test follows a list through its first load, a renewal and the way to
 * the detail route; the other follows a failure through its retry.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { fetchPendingOrderListPage } from '@/services/api/open-order';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { PendingOrderHallPage } from './pending-order-hall-page';

jest.mock('@/services/api/open-order');

const fetchPage = jest.mocked(fetchPendingOrderListPage);
/**
 * queryByText gives null for no match but throws for several, so this suits only a text that
 * stands at most once on the screen.
 */
const isShown = (text: string) => screen.queryByText(text) !== null;

async function openHall() {
  await act(async () =>
    openRoutes('/', {
      './index.tsx': PendingOrderHallPage,
      './profile/pending-order-detail.tsx': () => (
        <Text>{`订单${useRouteParams<'/profile/pending-order-detail'>().orderId}`}</Text>
      ),
    }),
  );
}

test('counts all orders that can be taken, and drops one that was', async () => {
  const list = ['7', '8', '7'].map((orderId) => ({ orderId, itemName: `服务${orderId}` }));
  // Order 7 comes twice but must be drawn once, while the header takes 25 from total and not from
  // the rows.
  fetchPage.mockResolvedValueOnce({ list, hasMore: true, total: 25 });
  await openHall();
  expect(isShown('共 25 个待接单任务')).toBe(true);
  // New orders have pushed it to a later page.
  expect(screen.getAllByText('服务7')).toHaveLength(1);

  fetchPage.mockResolvedValueOnce({ list: [list[1]], hasMore: false, total: 1 });
  // The page lists under the same word 'orders', so this note alone makes it fetch again.
  await act(async () => noteChange('orders'));
  expect([isShown('共 1 个待接单任务'), isShown('服务7')]).toEqual([true, false]);
  await press('抢单');
  expect(screen.getByText('订单8')).toBeTruthy();
});

test('a failed load doesn’t read as an empty hall, and can be tried again', async () => {
  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  await openHall();
  expect([isShown('没有网络'), isShown('暂无数据')]).toEqual([true, false]);
  // Without a total the count falls back to the number of items, here 0, which gives the header
  // its 暂无待接单任务.
  fetchPage.mockResolvedValue({ list: [], hasMore: false });
  await press('重试');
  expect([isShown('暂无待接单任务'), isShown('暂无数据')]).toEqual([true, true]);
});
