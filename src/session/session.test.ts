/*
 * Runs the session code through login, logout, profile refresh, token refresh and role switch,
 * with real role storage and a mocked server. Both HTTP clients send through `ask`, which hands
 * each request to the `server` mock and turns its result into a response; chat, push and analytics
 * are mocks that the tests inspect. Races are staged with `holdNextCall`: a request is left
 * hanging, the session changes, and then the answer is let go. Storage, clock and mocks are set up
 * anew before each test, so a test only states where it departs from a server that answers 200
 * without data.
 */
import { createHash } from 'node:crypto';
import { pilotHttp, setUnauthorizedHandler, userHttp } from '@/core/http';
import {
  ACCESS_EXPIRES_AT_KEY,
  type AppRole,
  getCurrentRole,
  getRoleStorage,
  setCurrentRole,
} from '@/core/storage';
import { otherWindowsWritten } from '@/platform/other-windows';
import type { HttpRequest } from '@/platform/send-request';
import { trackSignIn, trackSignOut } from '@/services/analytics';
import { loginBySms, sendLoginSms } from '@/services/api/login';
import { toUserInfo } from '@/services/api/login-answers';
import {
  getIMLoginUserId,
  loginIM,
  logoutIM,
  reloginIMAfterRoleSwitch,
  resetIMLoginState,
} from '@/services/im-login';
import { bindPushAliases, unbindPushAliases } from '@/services/push';
import { holdNextCall } from '@/test/hold-next-call';
import {
  changeUserInfo,
  clearRoleSession,
  completeLogin,
  completeLogout,
  getRoleImInfo,
  getRoleUserInfo,
  isRoleLoggedIn,
  refreshAccessTokenIfNeeded,
  refreshUserInfo,
  resolvePushIdentityFromUserInfo,
  saveCurrentUserInfo,
  switchAppRole,
  userModel,
} from '.';

// What im-info exports stays real, so that chat credentials are truly written to the role's
// storage and `getRoleImInfo` can read them back. Just the calls listed below it are mocks.
jest.mock('@/services/im-login', () => ({
  ...jest.requireActual('@/services/im-login/im-info'),
  getIMLoginUserId: jest.fn(),
  loginIM: jest.fn(),
  logoutIM: jest.fn(),
  resetIMLoginState: jest.fn(),
  reloginIMAfterRoleSwitch: jest.fn(),
}));
jest.mock('@/platform/other-windows', () => ({
  otherWindowsWritten: jest.fn(),
  tellLogout: jest.fn(),
}));
jest.mock('@/services/push', () => ({ bindPushAliases: jest.fn(), unbindPushAliases: jest.fn() }));
jest.mock('@/services/analytics', () => ({ trackSignIn: jest.fn(), trackSignOut: jest.fn() }));

const MINUTE = 60_000;
const user = getRoleStorage('user');
const pilot = getRoleStorage('pilot');
/**
 * Plays the app's handler for a session that has ended: it clears that role, and its recorded
 * calls show which role was ended and how often.
 */
const expired = jest.fn((role: AppRole) => clearRoleSession(role));

interface Answer {
  status?: number;
  data?: unknown;
}
const server = jest.fn<Promise<Answer>, [call: Record<string, unknown>]>();

/**
 * Passes on just the parts of a request that the tests compare. A request without a token has
 * `authorization: undefined`, which `toEqual` treats like a missing key, so expected calls can
 * leave it out.
 */
async function ask({ url, headers, body }: HttpRequest) {
  const { status = 200, data = null } = await server({
    path: new URL(url).pathname,
    role: headers['X-App-Role'],
    authorization: headers.Authorization,
    body: typeof body === 'string' ? JSON.parse(body) : undefined,
  });
  // Success has code 0; a failure repeats its status as the code, so `{ status: 401 }` arrives as
  // a 401 with code 401 in its body.
  const text = JSON.stringify({ code: status === 200 ? 0 : status, data });
  return { status, isDone: status === 200, type: 'application/json', text };
}

const account = (userId: string) => ({
  userId,
  loginPhone: `138${userId}`,
  nickname: `用户${userId}`,
});
/**
 * The chat id differs from the person's id, '7' against 'im7', so an expectation shows which of
 * the two records it has found.
 */
const chatAccount = (userId: string) => ({
  userSig: `signature of ${userId}`,
  userId: `im${userId}`,
  sdkAppId: 42,
  expireTime: 3600,
});

/** Logs in by SMS as the login screen does. */
async function login(role: AppRole, userId: string, answer: Record<string, unknown> = {}) {
  // Queued for the next request, which must be the one of `loginBySms`. The token lasts 600
  // seconds, or 10 minutes. Overrides come last, and JSON drops undefined values, so `{ imInfo:
  // undefined }` makes an answer without that field.
  server.mockResolvedValueOnce({
    data: {
      token: `access ${userId}`,
      refreshToken: `refresh ${userId}`,
      accessExpiresIn: 600,
      userInfo: account(userId),
      imInfo: chatAccount(userId),
      ...answer,
    },
  });
  const result = await loginBySms({ appRole: role, mobile: '13800138000', code: '1234', role });
  await completeLogin(role, result);
}

const newTokens = { data: { token: 'new', refreshToken: 'next', accessExpiresIn: 600, role: 'r' } };

beforeEach(() => {
  // Has to come first: a reset takes away implementations and queued answers too, so the defaults
  // below would be lost if it ran after them.
  jest.resetAllMocks();
  // The fixed clock lets the tests hit expiry times to the millisecond. Promises still need a turn
  // to run, which `advanceTimersByTimeAsync(0)` gives them without moving the time.
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  jest.spyOn(console, 'warn').mockReturnValue();
  for (const client of [userHttp, pilotHttp]) client.send = ask;
  localStorage.clear();
  expired.mockImplementation(clearRoleSession);
  setUnauthorizedHandler(async (role) => expired(role));
  // Null means that nobody is in the chat, so a login has no earlier person's chat to leave.
  jest.mocked(getIMLoginUserId).mockReturnValue(null);
  jest.mocked(loginIM).mockResolvedValue(true);
  jest.mocked(logoutIM).mockResolvedValue(true);
  server.mockResolvedValue({});
});

describe('login', () => {
  test('goes from the SMS code to a full session of that role', async () => {
    await sendLoginSms('13800138000', 'pilot');
    // Computed here with Node's own MD5, so that the id which the app sends is compared with an
    // independent result.
    const logId = createHash('md5').update('13800138000local-sms-salt-1').digest('hex');
    await login('pilot', '7');

    // The whole list is compared, so this also shows that completing the login sends no further
    // request and that neither call carries a token.
    expect(server.mock.calls).toEqual([
      [
        {
          path: '/api/v1/user/login/smsSend',
          role: 'pilot',
          body: { mobile: '13800138000', logId },
        },
      ],
      [
        {
          path: '/api/v1/user/login/sms',
          role: 'pilot',
          body: { mobile: '13800138000', code: '1234', role: 'pilot', platform: 'android' },
        },
      ],
    ]);
    expect(getCurrentRole()).toBe('pilot');
    expect([isRoleLoggedIn('pilot'), isRoleLoggedIn('user')]).toEqual([true, false]);
    expect(userModel.nickname).toBe('用户7');
    expect(loginIM).toHaveBeenCalledWith(expect.objectContaining(chatAccount('7')));
    expect(bindPushAliases).toHaveBeenCalledWith({ userId: '7', phone: '1387' });
    expect(trackSignIn).toHaveBeenCalledWith('7', 'pilot');
  });

  test('counts after an expired session even when the answer names no expiry', async () => {
    await login('user', '7');
    // One minute past the 10 that the token lasts.
    jest.advanceTimersByTime(11 * MINUTE);
    expect(isRoleLoggedIn('user')).toBe(false);
    // Nothing in this answer would overwrite the old expiry. `saveRoleSession` must remove it, or
    // the new login would count as expired from the start.
    await login('user', '7', { accessExpiresIn: undefined });
    expect(isRoleLoggedIn('user')).toBe(true);
  });

  test("without chat credentials uses the person's own stored ones, never another's", async () => {
    await login('user', '7');
    // The same person again, so `saveRoleSession` keeps the stored chat account and the login can
    // use it.
    await login('user', '7', { imInfo: undefined });
    expect(getRoleImInfo('user')?.userId).toBe('im7');

    // Person 8 is not the stored owner 7, so the chat account im7 is removed before the new record
    // is written. No credentials are left, and the login fails instead of entering the chat as
    // somebody else.
    await expect(login('user', '8', { imInfo: undefined })).rejects.toThrow(
      '未获取到 IM 凭证，请重试',
    );
    expect(isRoleLoggedIn('user')).toBe(false);
    expect(getRoleUserInfo('user')).toBeNull();
    // One call for each of the two logins of person 7; the failed one never got as far as the
    // chat.
    expect(loginIM).toHaveBeenCalledTimes(2);
  });

  test("leaves the last person's chat first, and waits 3 seconds for that at most", async () => {
    await login('user', '7');
    expect(logoutIM).not.toHaveBeenCalled();

    jest.mocked(getIMLoginUserId).mockReturnValue('im7');
    // A logout that never ends, so that just the time limit can let the login go on.
    jest.mocked(logoutIM).mockReturnValue(new Promise(() => {}));
    const next = login('user', '8');
    // At 2999 ms the single call is still that of the first login; the next millisecond completes
    // the 3 seconds and frees the second one.
    await jest.advanceTimersByTimeAsync(2999);
    expect(loginIM).toHaveBeenCalledTimes(1);
    await jest.advanceTimersByTimeAsync(1);
    await next;
    expect(resetIMLoginState).toHaveBeenCalledTimes(1);
    expect(loginIM).toHaveBeenLastCalledWith(expect.objectContaining({ userId: 'im8' }));
    // Nobody logged the last person out, whose notifications would come on.
    expect(unbindPushAliases).toHaveBeenCalledWith({ userId: '7', phone: '1387' });
  });

  test('fails without the chat, and then spares a login that came after it', async () => {
    jest.mocked(loginIM).mockResolvedValueOnce(false);
    await expect(login('user', '7')).rejects.toThrow('IM 登录失败，请重试');
    expect(isRoleLoggedIn('user')).toBe(false);

    const endChatLogin = holdNextCall(jest.mocked(loginIM));
    // The expectation is attached before the failure comes, so the rejection is handled from the
    // start; it is awaited once the chat has answered.
    const overtaken = expect(login('user', '7')).rejects.toThrow();
    // Lets the first login reach the held `loginIM`. Without this turn the second login could take
    // the hanging call instead.
    await jest.advanceTimersByTimeAsync(0);
    await login('user', '8');
    // A failed chat login normally clears the role's session, as above. Here the session already
    // belongs to person 8 and must survive.
    endChatLogin(false);
    await overtaken;
    expect(isRoleLoggedIn('user')).toBe(true);
    expect(userModel.userId).toBe('8');
  });

  test('leaves nothing behind when the browser stores only a part of it', async () => {
    const { setItem } = Storage.prototype;
    // Two writes succeed and the third throws, which stops the login between its records. Removals
    // are not limited, so the session can still be cleared.
    let room = 2;
    const write = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(function (
      this: Storage,
      ...entry
    ) {
      room -= 1;
      if (room < 0) throw new DOMException('full', 'QuotaExceededError');
      setItem.apply(this, entry);
    });
    await expect(login('user', '7')).rejects.toThrow();
    write.mockRestore();
    expect(isRoleLoggedIn('user')).toBe(false);
  });
});

describe('logout', () => {
  test.each([
    ['user', '/api/v1/user/logout', 'pilot'],
    ['pilot', '/auth/logout', 'user'],
  ] as const)('of the %s tells the server with the token', async (role, path, other) => {
    // The tested role logs in last, because a login makes its role the current one. The other
    // role's session has to outlive the logout.
    await login(other, '8');
    await login(role, '7');
    server.mockClear();
    // The server refuses and the chat logout below never ends, yet the logout must complete.
    server.mockResolvedValueOnce({ status: 500 });
    jest.mocked(logoutIM).mockReturnValue(new Promise(() => {}));

    const done = completeLogout(role);
    await jest.advanceTimersByTimeAsync(2999);
    // The server is told after the chat has been left or its 3 seconds are over, so nothing has
    // been sent at 2999 ms.
    expect(server).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    await done;

    // The request still carries the token, so it must be sent before the session is cleared from
    // storage.
    expect(server.mock.calls).toEqual([[{ path, role, authorization: 'Bearer access 7' }]]);
    expect(resetIMLoginState).toHaveBeenCalled();
    expect(unbindPushAliases).toHaveBeenCalledWith({ userId: '7', phone: '1387' });
    expect(trackSignOut).toHaveBeenCalled();
    expect([isRoleLoggedIn(role), isRoleLoggedIn(other)]).toEqual([false, true]);
    expect(getCurrentRole()).toBe(role);
  });

  test('leaves the chat again when a return to the app let the person in meanwhile', async () => {
    await login('user', '7');
    // While the server is being told, the chat reports im7 as logged in again. The logout
    // therefore has to leave the chat a second time after the answer.
    server.mockImplementationOnce(async () => {
      jest.mocked(getIMLoginUserId).mockReturnValue('im7');
      return {};
    });
    await completeLogout('user');
    expect(logoutIM).toHaveBeenCalledTimes(2);
  });

  test('keeps the notifications of who is also logged in under the other role', async () => {
    await login('pilot', '7');
    await login('user', '7');
    // Push aliases belong to the person, not to the role: unbinding them here would silence person
    // 7 as a pilot too. The logout of the last role releases them.
    await completeLogout('user');
    expect(unbindPushAliases).not.toHaveBeenCalled();
    await completeLogout('pilot');
    expect(unbindPushAliases).toHaveBeenCalledTimes(1);
  });

  test("is final for a late profile, which doesn't go to another person's role either", async () => {
    await login('user', '7');
    const profile = { ...userModel.toJSON(), nickname: '新名字' } as Parameters<
      typeof saveCurrentUserInfo
    >[0];
    saveCurrentUserInfo(profile);
    expect(userModel.nickname).toBe('新名字');

    // The current role is now pilot and its owner is 8, so `belongsToAnother` turns the profile of
    // 7 away.
    await login('pilot', '8');
    saveCurrentUserInfo(profile);
    expect(userModel.userId).toBe('8');

    setCurrentRole('user');
    await completeLogout('user');
    // Forgets the bindings of the logins and of the accepted profile, so the last expectation
    // counts just what happens after the logout.
    jest.mocked(bindPushAliases).mockClear();
    saveCurrentUserInfo(profile);
    expect(userModel.toJSON()).toBeNull();
    // With no record stored, the model falls back to its default for each field, so readers get an
    // empty name and not an error.
    expect(userModel.nickname).toBe('');
    expect(bindPushAliases).not.toHaveBeenCalled();
  });
});

test('a profile is stored under the role that asked for it, or not at all', async () => {
  await login('user', '7');
  // The same person under both roles, so a check of the owner would let the answer through. It is
  // the comparison of the role at the start with the current one that drops it.
  await login('pilot', '7');
  const answer = { data: { userInfo: { ...account('7'), nickname: '新名字' } } };

  const late = holdNextCall(server);
  const done = refreshUserInfo();
  // The request must be on its way, with the held answer, before the role changes.
  await jest.advanceTimersByTimeAsync(0);
  setCurrentRole('user');
  late(answer);
  await done;
  expect([getRoleUserInfo('pilot'), getRoleUserInfo('user')]).toMatchObject([
    account('7'),
    account('7'),
  ]);

  server.mockResolvedValueOnce(answer);
  await refreshUserInfo();
  expect(userModel.nickname).toBe('新名字');
});

test('of two refreshes, the later one counts in whatever order they end', async () => {
  await login('user', '7');
  const named = (nickname: string) => ({ data: { userInfo: { ...account('7'), nickname } } });
  const late = holdNextCall(server);
  const first = refreshUserInfo();
  await jest.advanceTimersByTimeAsync(0);
  server.mockResolvedValueOnce(named('新名字'));
  // This refresh has the higher number. If the held one is number 5, this is 6 and sets `stored`
  // to 6; the late answer then fails on 5 < 6 and is dropped.
  await refreshUserInfo();
  late(named('旧名字'));
  await first;
  expect(userModel.nickname).toBe('新名字');
});

test('a refresh that began before a change does not bring the old record back', async () => {
  await login('user', '7');
  const late = holdNextCall(server);
  const refreshed = refreshUserInfo();
  await jest.advanceTimersByTimeAsync(0);
  const rename = (nickname: string) =>
    changeUserInfo(async () => ({ userInfo: toUserInfo({ ...account('7'), nickname }) }));
  // The change takes its number when its answer comes, after that of the waiting refresh, so the
  // refresh is the older one and cannot overwrite the new name.
  await rename('新名字');
  late({ data: { userInfo: account('7') } });
  await refreshed;
  expect(userModel.nickname).toBe('新名字');

  const change = rename('用户');
  // The change has been called but its answer is not yet handled. It was made for the user role,
  // so with pilot current it is stored under neither role.
  setCurrentRole('pilot');
  await change;
  expect(getRoleUserInfo('pilot')).toBeNull();
  expect(getRoleUserInfo('user')).toMatchObject({ nickname: '新名字' });
});

describe('refresh', () => {
  beforeEach(async () => {
    await login('user', '7');
    server.mockClear();
  });

  test('runs once, and not before 5 minutes ahead of the expiry', async () => {
    // Leaves 5 minutes and 1 ms of the token's 10, which is too early. One more millisecond leaves
    // exactly 5 minutes, and that already counts as due.
    jest.advanceTimersByTime(5 * MINUTE - 1);
    await refreshAccessTokenIfNeeded();
    expect(server).not.toHaveBeenCalled();

    jest.advanceTimersByTime(1);
    server.mockResolvedValue(newTokens);
    // The second call is forced and still joins the request that is running. Two requests would
    // send the same refresh token twice.
    await Promise.all([refreshAccessTokenIfNeeded(), refreshAccessTokenIfNeeded(true)]);
    expect(server.mock.calls).toEqual([
      [
        {
          path: '/api/v1/user/login/refresh',
          role: 'user',
          body: { refreshToken: 'refresh 7', role: 'user' },
        },
      ],
    ]);
    expect([user.getAccessToken(), user.getRefreshToken()]).toEqual(['new', 'next']);
    expect(user.getAccessExpiresAt()).toBe(Date.now() + 10 * MINUTE);
  });

  // A refusal, a success without data and a success without a refresh token all end the session.
  // The last one carries a token, to show that the warning does not print the answer.
  test.each([{ status: 401 }, { data: null }, { data: { token: 'secret' } }])(
    'ends the session when it is answered with %j, and logs no token',
    async (answer) => {
      server.mockResolvedValue(answer);
      await expect(refreshAccessTokenIfNeeded(true)).rejects.toThrow();
      expect(expired.mock.calls).toEqual([['user']]);
      expect(isRoleLoggedIn('user')).toBe(false);
      expect(JSON.stringify(jest.mocked(console.warn).mock.calls)).not.toContain('secret');
    },
  );

  test('lost on the network or refused by a server in trouble leaves the session as it is, and is tried again', async () => {
    server.mockRejectedValueOnce(new Error('The request was cut off'));
    // Together with the lost request these make five answers, one for each pass of the loop. Each
    // pass is forced, as the token is not yet due, and a failed one must not keep the next from
    // sending.
    for (const status of [429, 500, 502, 503]) server.mockResolvedValueOnce({ status });
    for (let tries = 0; tries < 5; tries++) {
      await expect(refreshAccessTokenIfNeeded(true)).rejects.toThrow();
      expect(user.getAccessToken()).toBe('access 7');
    }
    expect(expired).not.toHaveBeenCalled();
    server.mockResolvedValue(newTokens);
    await refreshAccessTokenIfNeeded(true);
    expect(user.getAccessToken()).toBe('new');
  });

  test('refused after another window renewed the session leaves it alone', async () => {
    server.mockResolvedValue({ status: 401 });
    // Puts a newer session into the same storage, as another window would. The refusal then
    // concerns a token that is no longer in use, so the call completes without ending anything.
    jest.mocked(otherWindowsWritten).mockImplementation(async () => {
      user.setSession({ token: 'theirs', refreshToken: 'their next', accessExpiresIn: 600 });
    });
    await refreshAccessTokenIfNeeded(true);
    expect(user.getAccessToken()).toBe('theirs');
    expect(expired).not.toHaveBeenCalled();
  });

  test.each([newTokens, { status: 401 }])(
    'neither revives nor ends a session when %j comes late',
    async (answer) => {
      const afterLogout = holdNextCall(server);
      const first = refreshAccessTokenIfNeeded(true);
      await jest.advanceTimersByTimeAsync(0);
      // The session ends while the request hangs. New tokens must not bring it back, and a 401
      // must not report it as expired.
      clearRoleSession('user');
      afterLogout(answer);
      await first;
      expect(user.getAccessToken()).toBeNull();

      await login('user', '7');
      const afterLogin = holdNextCall(server);
      const second = refreshAccessTokenIfNeeded(true);
      // The refresh has to take the held answer first; otherwise it would go to the login of
      // person 8.
      await jest.advanceTimersByTimeAsync(0);
      await login('user', '8');
      afterLogin(answer);
      await second;
      expect(user.getAccessToken()).toBe('access 8');
      expect(expired).not.toHaveBeenCalled();
    },
  );
});

describe('role switch', () => {
  beforeEach(async () => {
    await login('user', '7');
    server.mockClear();
  });

  test("gives the other role tokens and the account's records", async () => {
    // The role is already current, so `shareLogin` stops before any request.
    await switchAppRole('user');
    expect(server).not.toHaveBeenCalled();

    server.mockResolvedValue(newTokens);
    await switchAppRole('pilot');
    // The header names the role that asks and whose refresh token is sent; the body names the role
    // that the new tokens are for.
    expect(server.mock.calls).toEqual([
      [
        {
          path: '/api/v1/user/login/refresh',
          role: 'user',
          body: { refreshToken: 'refresh 7', role: 'pilot' },
        },
      ],
    ]);
    expect(getCurrentRole()).toBe('pilot');
    expect([pilot.getAccessToken(), user.getAccessToken()]).toEqual(['new', 'access 7']);
    // Pilot had no records of its own, so `copySharedAuthProfile` gave it the person and the chat
    // account of the user role.
    expect(userModel.userId).toBe('7');
    expect(getRoleImInfo('pilot')?.userId).toBe('im7');
    expect(reloginIMAfterRoleSwitch).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['leaves', 600, ['access 8', '8', 'im8']],
    ['replaces, with all its records,', -1, ['new', '7', 'im7']],
  ])("%s another account's login of %d seconds", async (_, seconds, found) => {
    await login('pilot', '8');
    // Moves only the expiry. With 600 the login of 8 is valid and is left untouched; with -1 it
    // ended a second ago, so the role is taken over with new tokens and the records of 7.
    pilot.setItem(ACCESS_EXPIRES_AT_KEY, String(Date.now() + 1000 * seconds));
    setCurrentRole('user');
    server.mockResolvedValue(newTokens);
    await switchAppRole('pilot');
    expect(getCurrentRole()).toBe('pilot');
    const imUserId = getRoleImInfo('pilot')?.userId;
    expect([pilot.getAccessToken(), userModel.userId, imUserId]).toEqual(found);
  });

  test('happens without new tokens when the server fails', async () => {
    await login('pilot', '7');
    setCurrentRole('user');
    // A 500 says nothing about the login, so `shareLogin` warns and goes on, and pilot keeps the
    // tokens it had.
    server.mockResolvedValue({ status: 500 });
    await switchAppRole('pilot');
    expect(getCurrentRole()).toBe('pilot');
    expect([pilot.getAccessToken(), userModel.userId]).toEqual(['access 7', '7']);
  });

  test.each([
    ['the current role', 'refresh 7', 'user'],
    ['the other role, when only that has one', '', 'pilot'],
  ] as const)('ends with the session of %s, whose refresh token expired', async (_, own, ended) => {
    await login('pilot', '7');
    await login('user', '7', { refreshToken: own });
    server.mockResolvedValue({ status: 401 });
    await switchAppRole('pilot');
    // `shareLogin` tries the current role's refresh token first and the other role's second. The
    // session that ends is the one whose token was refused, not always the current one.
    expect(expired.mock.calls).toEqual([[ended]]);
    expect(getCurrentRole()).toBe('user');
    expect(reloginIMAfterRoleSwitch).not.toHaveBeenCalled();
  });

  test.each([newTokens, { status: 401 }, { status: 500 }])(
    'is off when a session ended or began before %j came',
    async (answer) => {
      // The asking session ends, passes to another person, or the wanted role is taken by somebody
      // else. After each of these the answer comes too late to count.
      for (const meanwhile of [
        () => clearRoleSession('user'),
        () => login('user', '8'),
        () => login('pilot', '8'),
      ]) {
        // The passes share one storage, so each starts again from person 7 as user and no pilot
        // session.
        clearRoleSession('pilot');
        await login('user', '7');
        const late = holdNextCall(server);
        const done = switchAppRole('pilot');
        await jest.advanceTimersByTimeAsync(0);
        await meanwhile();
        // Taken after the change in between, so a difference below can only come from the late
        // answer. Comparing the whole store covers tokens and records alike.
        const before = JSON.stringify(localStorage);
        late(answer);
        await done;
        expect(JSON.stringify(localStorage)).toBe(before);
      }
      expect(expired).not.toHaveBeenCalled();
    },
  );

  test.each([
    ['before', [refreshAccessTokenIfNeeded, () => switchAppRole('pilot')]],
    ['after', [() => switchAppRole('pilot'), refreshAccessTokenIfNeeded]],
  ])('sends the token of a refresh that began just %s it', async (_, [first, second]) => {
    // Leaves 4 of the 10 minutes, inside the 5 in which an unforced refresh sends a request.
    jest.advanceTimersByTime(6 * MINUTE);
    const answerFirst = holdNextCall(server);
    server.mockResolvedValue(newTokens);
    const begun = first();
    await jest.advanceTimersByTimeAsync(0);
    const followed = second();
    await jest.advanceTimersByTimeAsync(0);
    answerFirst(newTokens);
    await Promise.all([begun, followed]);

    // Whichever began first, the last request is the switch with the token 'next'. The first
    // answer has replaced 'refresh 7', so that one must not be sent again.
    expect(server).toHaveBeenLastCalledWith(
      expect.objectContaining({ body: { refreshToken: 'next', role: 'pilot' } }),
    );
    expect(getCurrentRole()).toBe('pilot');
    expect(pilot.getAccessToken()).toBe('new');
  });
});

// Values are trimmed, and a blank user id gives way to `id`, where 0 is a real id and becomes '0'.
// A phone given as a number does not count. With neither part left there is no identity at all,
// not an object of nulls.
test.each([
  [null, null],
  [
    { userId: ' ', id: 0, loginPhone: '' },
    { userId: '0', phone: null },
  ],
  [{ loginPhone: ' 138 ' }, { userId: null, phone: '138' }],
  [{ userId: '', loginPhone: 138 }, null],
])('the push identity of %j is %j', (record, identity) => {
  expect(resolvePushIdentityFromUserInfo(record)).toEqual(identity);
});
