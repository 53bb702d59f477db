import { userRequest } from '@/core/http';
import { submitUserOrderEvaluation } from './calls';

jest.mock('@/core/http');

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
