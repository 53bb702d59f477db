import { type AppRole, setCurrentRole } from '@/core/storage';
import { fetchCaacDashboard } from '@/services/api/caac';
import { toUserInfo } from '@/services/api/login-answers';
import { saveRoleSession } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { createCaacApi } from './create-caac-api';

jest.mock('@/services/api/caac');

const send = jest.mocked(fetchCaacDashboard);
const DASHBOARD = {
  estimate: { sampleSize: 0, minSample: 100, description: '' },
  banks: [],
  categories: [],
};

function logIn(role: AppRole, userId: string) {
  setCurrentRole(role);
  saveRoleSession(role, {
    token: 'token',
    refreshToken: 'refresh',
    role,
    userInfo: toUserInfo({ userId }),
  });
}

beforeEach(() => {
  jest.resetAllMocks();
  logIn('user', '7');
});

test('nothing is asked for somebody whose id is unknown', async () => {
  await expect(createCaacApi('user', '').dashboard()).rejects.toThrow('请先登录后查看学习记录');
  expect(send).not.toHaveBeenCalled();
});

test.each<[string, AppRole, string]>([
  ['the other role', 'pilot', '7'],
  ['another person', 'user', '8'],
])('a learner gets no answers once %s is there', async (_, role, userId) => {
  const api = createCaacApi('user', '7');
  const answer = holdNextCall(send);
  const dashboard = api.dashboard();
  logIn(role, userId);
  answer(DASHBOARD);
  await expect(dashboard).rejects.toThrow('登录身份已变化，请重新进入练习');
  await expect(api.dashboard()).rejects.toThrow('登录身份已变化，请重新进入练习');
  expect(send).toHaveBeenCalledTimes(1);

  logIn('user', '7');
  send.mockResolvedValueOnce(DASHBOARD);
  expect(await api.dashboard()).toBe(DASHBOARD);
});
