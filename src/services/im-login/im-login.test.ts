import { request } from '@/core/http';
import { getRoleStorage, setCurrentRole, startSessionEpoch } from '@/core/storage';
import { TUIChatEngine, TUILogin } from '@/platform/im';
import { holdNextCall } from '@/test/hold-next-call';
import {
  getIMLoginUserId,
  initIMAutoLogin,
  isIMLoggedIn,
  loginIM,
  logoutIM,
  normalizeImInfo,
  persistImInfo,
  ROLE_IM_INFO_KEY,
  reloginIMAfterRoleSwitch,
  resetIMLoginState,
} from '.';

jest.mock('@/core/http', () => ({ request: jest.fn() }));
jest.mock('@/platform/im', () => ({
  TUILogin: { login: jest.fn(), logout: jest.fn(), getContext: jest.fn() },
  TUIChatEngine: { login: jest.fn() },
}));

const ask = jest.mocked(request);
const kit = jest.mocked(TUILogin);
const engine = jest.mocked(TUIChatEngine);
const storage = getRoleStorage('user');

const MINUTE = 60;
const raw = (userId: string, expireTime = 60 * MINUTE) => ({
  userSig: `signature of ${userId}`,
  userId,
  sdkAppId: 42,
  expireTime,
});
const info = (userId: string) => ({ ...raw(userId), expiresAt: Date.now() + 3_600_000 });
const storedUserId = () => storage.getJSON<{ userId: string }>(ROLE_IM_INFO_KEY)?.userId;

const nextTick = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  jest.restoreAllMocks();
  jest.resetAllMocks();
  for (const level of ['log', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockReturnValue();
  }
  localStorage.clear();
  resetIMLoginState();
  setCurrentRole('user');
  storage.setSession({ token: 't', accessExpiresIn: 600 });
});

test('credentials count only when they are complete', () => {
  const whole = raw('a');
  for (const broken of [
    null,
    'text',
    { ...whole, userSig: '' },
    { ...whole, userId: undefined },
    { ...whole, sdkAppId: '0' },
    { ...whole, sdkAppId: 'abc' },
  ]) {
    expect(normalizeImInfo(broken)).toBeNull();
  }
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  expect(normalizeImInfo({ ...whole, sdkAppId: '42', expireTime: '600' })).toEqual({
    ...whole,
    expireTime: 600,
    expiresAt: 601_000,
  });
  expect(normalizeImInfo({ ...whole, expireTime: undefined })).toEqual({ ...whole, expireTime: 0 });
});

describe('the automatic login', () => {
  test('asks for nothing without a session', async () => {
    persistImInfo('user', raw('a'));
    storage.setSession({ token: '' });
    expect(await initIMAutoLogin()).toBe(false);
    expect(await reloginIMAfterRoleSwitch()).toBe(false);
    expect(ask).not.toHaveBeenCalled();
    expect(kit.login).not.toHaveBeenCalled();
  });

  test.each([
    ['stored for 10 more minutes', 10 * MINUTE, initIMAutoLogin, 0, true],
    ['about to expire', 4 * MINUTE, initIMAutoLogin, 1, false],
    ['without validity', 0, initIMAutoLogin, 1, false],
    ['of the role switched to', 10 * MINUTE, reloginIMAfterRoleSwitch, 1, true],
  ])(
    'with credentials %s, and a server that has none',
    async (_, validity, run, asked, outcome) => {
      persistImInfo('user', raw('a', validity));
      ask.mockResolvedValue({});
      expect(await run()).toBe(outcome);
      expect(ask).toHaveBeenCalledTimes(asked);
      expect(storedUserId()).toBe('a');
    },
  );

  test('runs once for two callers', async () => {
    ask.mockResolvedValue(raw('a'));
    expect(await Promise.all([initIMAutoLogin(), initIMAutoLogin()])).toEqual([true, true]);
    expect(ask).toHaveBeenCalledTimes(1);
    expect(kit.login).toHaveBeenCalledTimes(1);
    expect(storedUserId()).toBe('a');
  });

  test('drops credentials that arrive after the session has changed', async () => {
    const answer = holdNextCall(ask);
    const outcome = initIMAutoLogin();
    startSessionEpoch('user');
    persistImInfo('user', raw('next person'));
    answer(raw('a'));
    expect(await outcome).toBe(false);
    expect(storedUserId()).toBe('next person');
    expect(kit.login).not.toHaveBeenCalled();
  });

  test('after a role switch logs in anew only with another signature', async () => {
    await loginIM(info('a'));
    kit.getContext.mockReturnValue({ ...TUILogin.getContext(), userSig: raw('a').userSig });
    ask.mockResolvedValueOnce(raw('a')).mockResolvedValueOnce(raw('b'));

    expect(await reloginIMAfterRoleSwitch()).toBe(true);
    expect(kit.logout).not.toHaveBeenCalled();
    expect(await reloginIMAfterRoleSwitch()).toBe(true);
    expect(kit.logout).toHaveBeenCalledTimes(1);
    expect(kit.login).toHaveBeenCalledTimes(2);
    expect(getIMLoginUserId()).toBe('b');
  });
});

describe('with another account under each role, the chat follows a role that changes', () => {
  beforeEach(() => {
    persistImInfo('user', raw('a'));
    getRoleStorage('pilot').setSession({ token: 't' });
    persistImInfo('pilot', raw('b'));
  });

  test('for two callers at once', async () => {
    await initIMAutoLogin();
    setCurrentRole('pilot');
    expect(await Promise.all([initIMAutoLogin(), initIMAutoLogin()])).toEqual([true, true]);
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([true, 'b']);
  });

  test('while the login of the last one runs', async () => {
    const finish = holdNextCall(kit.login);
    const last = initIMAutoLogin();
    await nextTick();
    setCurrentRole('pilot');
    const next = initIMAutoLogin();
    finish();
    await Promise.all([last, next]);
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([true, 'b']);
  });

  test('back while it is being left', async () => {
    await initIMAutoLogin();
    setCurrentRole('pilot');
    const finish = holdNextCall(kit.logout);
    const change = initIMAutoLogin();
    await nextTick();
    setCurrentRole('user');
    finish();
    await change;
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([true, 'a']);
  });

  test('while the credentials of the last one are on their way', async () => {
    storage.removeItem(ROLE_IM_INFO_KEY);
    getRoleStorage('pilot').removeItem(ROLE_IM_INFO_KEY);
    const answer = holdNextCall(ask);
    ask.mockResolvedValueOnce(raw('b'));
    const last = initIMAutoLogin();
    setCurrentRole('pilot');
    await initIMAutoLogin();
    answer(raw('a'));
    await last;
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([true, 'b']);
  });
});

describe('the login', () => {
  test('is shared while it runs, kept when it is done, and ended by a logout that works', async () => {
    expect(await loginIM({ ...info('a'), userSig: '' })).toBe(false);
    const first = loginIM(info('a'));
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([false, 'a']);
    expect(await Promise.all([first, loginIM(info('b'))])).toEqual([true, true]);
    expect(await loginIM(info('b'))).toBe(true);
    expect(kit.login).toHaveBeenCalledTimes(1);

    kit.logout.mockRejectedValueOnce(new Error('offline'));
    expect(await logoutIM()).toBe(false);
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([true, 'a']);
    expect(await logoutIM()).toBe(true);
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([false, null]);
  });

  test('fails with the kit core, not with the chat engine', async () => {
    kit.login.mockRejectedValueOnce(new Error('refused'));
    expect(await loginIM(info('a'))).toBe(false);
    expect(getIMLoginUserId()).toBeNull();
    kit.getContext.mockImplementationOnce(() => {
      throw new Error('not ready');
    });
    expect(await loginIM(info('a'))).toBe(true);
    expect(engine.login).not.toHaveBeenCalled();
  });

  test('is undone when it ends after a reset', async () => {
    const finish = holdNextCall(kit.login);
    const late = loginIM(info('a'));
    resetIMLoginState();
    finish();
    expect(await late).toBe(false);
    expect(isIMLoggedIn()).toBe(false);
    expect(kit.logout).toHaveBeenCalledTimes(1);
  });

  test('leaves a newer one alone when it ends late, and so does a late logout', async () => {
    const finishLogin = holdNextCall(kit.login);
    const late = loginIM(info('a'));
    const finishLogout = holdNextCall(kit.logout);
    const lateLogout = logoutIM();
    resetIMLoginState();
    const newer = loginIM(info('b'));
    finishLogin();
    finishLogout();
    expect(await Promise.all([late, lateLogout, newer])).toEqual([false, true, true]);
    expect(kit.logout).toHaveBeenCalledTimes(1);
    expect([isIMLoggedIn(), getIMLoginUserId()]).toEqual([true, 'b']);
  });
});
