/*
 * Checks how `isAccountGone` weighs a refused profile request against the stored expiry of the
 * role's session.
 */
import { ApiError, request } from '@/core/http';
import { getRoleStorage } from '@/core/storage';
import { isAccountGone } from './login';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));

test('only tokens that ended before their time tell that the account is gone', async () => {
  const refused = new ApiError(401, '登录已过期');
  getRoleStorage('user').setSession({ token: 'a', refreshToken: 'b', accessExpiresIn: 600 });
  jest.mocked(request).mockResolvedValueOnce({});
  await expect(isAccountGone('user')).resolves.toBe(false);
  jest.mocked(request).mockRejectedValue(refused);
  await expect(isAccountGone('user')).resolves.toBe(true);
  // The clock now stands at or past the 600 seconds of the session, so the same 401 is an ordinary
  // expiry and is rethrown.
  jest.useFakeTimers({ now: Date.now() + 600_000 });
  await expect(isAccountGone('user')).rejects.toBe(refused);
});
