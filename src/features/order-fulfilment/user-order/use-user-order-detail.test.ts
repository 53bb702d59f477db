/*
 * Checks when the hook loads an order, with or without the overlay, and when it asks for the
 * evaluation. The API is mocked, while the change notes and the splash are the real ones.
 */
import { act, renderHook } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { endSplash } from '@/core/splash';
import { type DroneOrderDetail, fetchUserOrderDetail } from '@/services/api/drone-order';
import { useUserOrderDetail } from './use-user-order-detail';

jest.mock('@/services/api/drone-order');

async function open(orderId?: string) {
  const { result } = renderHook(() => useUserOrderDetail({ orderId }));
  // An empty async act lets the first load finish before the test looks at the result.
  await act(async () => {});
  return result;
}

test('only the first load covers the page with its progress', async () => {
  jest.mocked(fetchUserOrderDetail).mockResolvedValue({ orderId: '1' });
  const page = await open('1');
  await act(page.current.refreshDetail);
  expect(jest.mocked(fetchUserOrderDetail).mock.calls).toEqual([
    [{ orderId: '1' }, { showLoading: true }],
    [{ orderId: '1' }, { showLoading: false }],
  ]);
});

test.each([undefined, ''])('without an id (%p) nothing is asked for', async (orderId) => {
  // Drops the calls of earlier tests, which the last check would count.
  jest.mocked(fetchUserOrderDetail).mockReset();
  const page = await open(orderId);
  expect(page.current).toMatchObject({ error: '缺少订单 ID', loading: false });
  expect(fetchUserOrderDetail).not.toHaveBeenCalled();
});

// The first column is the number of requests for an evaluation. A missing parameter, an existing
// evaluationId or unfinished work each bring it to 0.
test.each<[number, DroneOrderDetail, string | undefined]>([
  [2, { status: 'finished' }, '1'],
  [0, { status: 'finished' }, undefined],
  [0, { status: 'finished', evaluationId: '7' }, '1'],
  [0, { status: 'work_done' }, '1'],
])(
  'a load and a pull ask for the evaluation %i times: %j %s',
  async (times, detail, openEvaluation) => {
    // The request waits for the end of the splash and would not come without this.
    endSplash();
    // Each load gives a new object, so a hook that asked again on a mere change of identity would
    // exceed the count.
    jest
      .mocked(fetchUserOrderDetail)
      .mockReset()
      .mockImplementation(async () => ({ ...detail }));
    const onOpenEvaluation = jest.fn();
    const { result } = renderHook(() =>
      useUserOrderDetail({ orderId: '1', openEvaluation, onOpenEvaluation }),
    );
    await act(async () => {});
    await act(result.current.refreshDetail);
    // Whoever has closed it isn't asked again by a load that came by itself.
    await act(async () => noteChange('orders'));
    // The opening, the pull and the noted change each load; in the first row only the first two
    // ask, which makes 2.
    expect(fetchUserOrderDetail).toHaveBeenCalledTimes(3);
    expect(onOpenEvaluation).toHaveBeenCalledTimes(times);
  },
);
