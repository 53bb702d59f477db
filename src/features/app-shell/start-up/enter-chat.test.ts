/*
 * Drives the real retry loop with a fake clock and a mocked chat login, and counts the login
 * calls. Each test starts online, logged in as a user, with a login that fails.
 */
import { getRoleStorage, setCurrentRole } from '@/core/storage';
import { initIMAutoLogin } from '@/services/im-login';
import { enterChat } from './enter-chat';

jest.mock('@/services/im-login', () => ({ initIMAutoLogin: jest.fn() }));

const login = jest.mocked(initIMAutoLogin);
const onLine = jest.spyOn(navigator, 'onLine', 'get');
/**
 * The async variant also lets promises settle between timers, which the retry needs before it can
 * set its next one.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  login.mockReset().mockResolvedValue(false);
  onLine.mockReturnValue(true);
  setCurrentRole('user');
  getRoleStorage('user').setSession({ token: 't' });
});

afterEach(() => jest.useRealTimers());

test('an app that started without a network gets into the chat once there is one', async () => {
  onLine.mockReturnValue(false);
  enterChat();
  await pass(60);
  // Offline, the timer looks again every 2 seconds without calling the login.
  expect(login).toHaveBeenCalledTimes(1);
  onLine.mockReturnValue(true);
  await pass(2);
  expect(login).toHaveBeenCalledTimes(2);
  login.mockResolvedValue(true);
  // The failed second call doubled the wait from 2 to 4 seconds.
  await pass(4);
  expect(login).toHaveBeenCalledTimes(3);
  await pass(120);
  expect(login).toHaveBeenCalledTimes(3);
});

test('nobody logged in has nothing to wait for', async () => {
  getRoleStorage('user').setSession({ token: '' });
  enterChat();
  await pass(60);
  expect(login).toHaveBeenCalledTimes(1);
});
