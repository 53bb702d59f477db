import { type PayRequest, pay } from '@/services/pay';

/** WeChat's refusal comes as a result; here it is a failure like every other. */
export async function payOrFail(request: PayRequest) {
  const result = await pay(request);
  if (result.status === 'fail') throw new Error(result.message);
  return result;
}
