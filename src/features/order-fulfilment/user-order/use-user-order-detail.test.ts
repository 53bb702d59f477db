import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { type DroneOrderDetail, fetchUserOrderDetail } from '@/services/api/drone-order';
import { useUserOrderDetail } from './use-user-order-detail';

jest.mock('@/services/api/drone-order');

interface Call {
  orderId: string;
  showLoading?: boolean;
  succeed: (status: string) => Promise<void>;
  fail: (error?: Error) => Promise<void>;
}

const OFFLINE = new ApiError(0, '网络不可用');
let calls: Call[];

beforeEach(() => {
  calls = [];
  jest.mocked(fetchUserOrderDetail).mockImplementation(
    ({ orderId }, options) =>
      new Promise<DroneOrderDetail>((resolve, reject) => {
        calls.push({
          orderId,
          ...options,
          succeed: (status) => act(async () => resolve({ orderId, status })),
          fail: (error = OFFLINE) => act(async () => reject(error)),
        });
      }),
  );
});

const open = (orderId?: string) => renderHook(useUserOrderDetail, { initialProps: { orderId } });

type Page = ReturnType<typeof open>;

/** What the page shows. */
function look({ result }: Page) {
  const { detail, error, loading } = result.current;
  return loading ? '…' : (error ?? detail?.status);
}

/** Starts a reload that tells how it ended. */
function refresh({ result }: Page) {
  let completion!: Promise<boolean>;
  act(() => {
    completion = result.current.refreshDetail();
  });
  return completion;
}

/** A page that shows the order "1" as it was at first. */
async function openLoaded() {
  const page = open('1');
  await calls[0].succeed('旧');
  return page;
}

test('only the first load shows its progress', async () => {
  const page = open('1');
  expect(look(page)).toBe('…');
  await calls[0].succeed('旧');
  const ended = refresh(page);
  expect(look(page)).toBe('旧');
  await calls[1].succeed('新');
  expect(look(page)).toBe('新');
  expect(await ended).toBe(true);
  expect(calls).toMatchObject([
    { orderId: '1', showLoading: true },
    { orderId: '1', showLoading: false },
  ]);
});

test.each([
  ['网络不可用', OFFLINE],
  ['加载订单失败', new TypeError('undefined is not a function')],
])('a failed first load says "%s" in place of the order', async (text, error) => {
  const page = open('1');
  await calls[0].fail(error);
  expect(look(page)).toBe(text);
  expect(page.result.current.detail).toBeUndefined();
});

test.each([undefined, ''])('without an id (%p) nothing is asked for', async (orderId) => {
  const page = open(orderId);
  await act(async () => {});
  expect(look(page)).toBe('缺少订单 ID');
  expect(calls).toEqual([]);
});

test('a failed reload reports itself and leaves the order as it is', async () => {
  const page = await openLoaded();
  const ended = refresh(page);
  await calls[1].fail();
  expect(await ended).toBe(false);
  expect(look(page)).toBe('旧');
});

test('of overlapping reloads the later one is shown, in whatever order they end', async () => {
  const page = await openLoaded();
  refresh(page);
  refresh(page);
  await calls[1].succeed('第二');
  expect(look(page)).toBe('第二');
  await calls[2].succeed('第三');
  expect(look(page)).toBe('第三');

  refresh(page);
  refresh(page);
  await calls[4].succeed('第五');
  await calls[3].succeed('第四');
  expect(look(page)).toBe('第五');
});

test('a reload that failed takes nothing from one that started before it', async () => {
  const page = await openLoaded();
  refresh(page);
  refresh(page);
  await calls[2].fail();
  await calls[1].succeed('新');
  expect(look(page)).toBe('新');
});

test.each<[string, (first: Call) => Promise<void>]>([
  ['succeeds', (first) => first.succeed('旧')],
  ['fails', (first) => first.fail()],
])('a first load that %s after a reload only ends the waiting', async (_name, end) => {
  const page = open('1');
  refresh(page);
  await calls[1].succeed('新');
  expect(look(page)).toBe('…');
  await end(calls[0]);
  expect(look(page)).toBe('新');
});

test('loads of another order neither show nor end the waiting for this one', async () => {
  const page = await openLoaded();
  refresh(page);
  const { refreshDetail: refreshFirst } = page.result.current;
  page.rerender({ orderId: '2' });
  expect(look(page)).toBe('…');
  expect(page.result.current.detail).toBeUndefined();
  page.rerender({ orderId: '3' });
  // Such as after an order was cancelled that the page has left since.
  act(() => void refreshFirst());
  expect(calls.map(({ orderId }) => orderId)).toEqual(['1', '1', '2', '3', '1']);

  await calls[1].succeed('一');
  await calls[2].fail();
  await calls[4].succeed('一');
  expect(look(page)).toBe('…');
  await calls[3].succeed('三');
  expect(look(page)).toBe('三');

  page.rerender({ orderId: '4' });
  page.rerender({ orderId: '' });
  await calls[5].succeed('四');
  expect(look(page)).toBe('缺少订单 ID');
});
