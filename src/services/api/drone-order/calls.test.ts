/*
 * Checks what the order calls make of values on their way out and of answers on their way in.
 * `userRequest` is mocked, while the readers behind the calls run for real.
 */
import { userRequest } from '@/core/http';
import { fetchUserOrderDetail, submitUserOrderEvaluation } from './calls';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  userRequest: jest.fn(),
}));

test.each([
  [true, 1],
  [false, 0],
])('an evaluation with anonymous %s is sent with %d', async (anonymous, isAnonymous) => {
  await submitUserOrderEvaluation({ orderId: '7', rating: 5, anonymous });
  expect(userRequest).toHaveBeenLastCalledWith(
    '/api/v1/droneOrder/order/submitEvaluation',
    expect.objectContaining({ data: { orderId: '7', rating: 5, isAnonymous } }),
  );
});

test('an odd member spoils no order, and what has no reader passes on', async () => {
  const sound = { orderId: '7', status: 'progress', meal: 0, contractUrl: '', channel: 'code' };
  // Each member has the wrong form: the number becomes a text, the text a number, the object an
  // empty text, and the null list entry is dropped.
  const odd = { remark: 12, amount: '850', address: {}, stage: [null, { status: 1 }], pilot: null };
  jest.mocked(userRequest).mockResolvedValueOnce({ ...sound, ...odd });
  const order = await fetchUserOrderDetail({ orderId: '7' });
  expect(order).toEqual({
    ...sound,
    remark: '12',
    amount: 850,
    address: '',
    stage: [{ stageId: '', status: '1' }],
  });
  // `toEqual` overlooks a member that is undefined, so this shows that the key itself is gone.
  expect(order).not.toHaveProperty('pilot');
});

// The last answer is a record, but none of its members is one that an order is read from.
test.each([null, 'ok', { code: 0, message: 'ok' }])('%j is no order', async (answer) => {
  jest.mocked(userRequest).mockResolvedValueOnce(answer);
  await expect(fetchUserOrderDetail({ orderId: '7' })).rejects.toThrow('加载订单失败');
});
