/*
 * Checks that calls made for one person reach the service and give their answers only while that
 * person is logged in. The service is mocked, so its call count shows what got through, while
 * `logIn` swaps the session beneath an api object that lives on.
 */
import type { AppRole } from '@/core/storage';
import { fetchCaacDashboard } from '@/services/api/caac';
import { holdNextCall } from '@/test/hold-next-call';
import { logIn } from '@/test/log-in';
import { createCaacApi } from './create-caac-api';

jest.mock('@/services/api/caac');

const send = jest.mocked(fetchCaacDashboard);
const DASHBOARD = {
  estimate: { sampleSize: 0, minSample: 100, description: '' },
  banks: [],
  categories: [],
};

beforeEach(() => {
  jest.resetAllMocks();
  logIn();
});

test('nothing is asked for somebody whose id is unknown', async () => {
  await expect(createCaacApi('user', '').dashboard()).rejects.toThrow('请先登录后查看学习记录');
  expect(send).not.toHaveBeenCalled();
});

test.each<[string, AppRole, string]>([
  ['the other role', 'pilot', '7'],
  ['another person', 'user', '8'],
])('a learner gets no answers once %s is there', async (_, role, userId) => {
  // The switch falls between request and answer, so the check after the call rejects. The second
  // request is stopped by the check before it, which keeps the count at one.
  const api = createCaacApi('user', '7');
  const answer = holdNextCall(send);
  const dashboard = api.dashboard();
  logIn(userId, role);
  answer(DASHBOARD);
  await expect(dashboard).rejects.toThrow('登录身份已变化，请重新进入练习');
  await expect(api.dashboard()).rejects.toThrow('登录身份已变化，请重新进入练习');
  expect(send).toHaveBeenCalledTimes(1);

  // The refusal doesn't stick: the session is read anew at each call.
  logIn();
  send.mockResolvedValueOnce(DASHBOARD);
  expect(await api.dashboard()).toBe(DASHBOARD);
});
