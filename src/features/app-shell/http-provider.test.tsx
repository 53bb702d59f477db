/*
 * Checks how HttpProvider ends expired sessions, using the real role storage with a mocked router
 * and a faked clock. Rendering the provider installs its handler, and notifyUnauthorized then
 * plays the part of a failing call.
 */
import { render } from '@testing-library/react';
import { router, usePathname } from 'expo-router';
import { notifyUnauthorized } from '@/core/http';
import { getCurrentRole, getRoleStorage, setCurrentRole } from '@/core/storage';
import { HttpProvider } from './http-provider';

jest.mock('expo-router', () => ({ router: { replace: jest.fn() }, usePathname: jest.fn() }));

const replace = jest.mocked(router.replace);
const logIn = (role: 'user' | 'pilot') => getRoleStorage(role).setSession({ token: role });

/**
 * The path has to be mocked before rendering, since the provider decides by it whether to
 * redirect.
 */
function openAt(path: string) {
  jest.mocked(usePathname).mockReturnValue(path);
  render(<HttpProvider>{null}</HttpProvider>);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  localStorage.clear();
});

test('an expired login leads to the login once, and leaves the other role alone', async () => {
  logIn('user');
  logIn('pilot');
  setCurrentRole('pilot');
  openAt('/user');

  // Two reports at once stand for parallel calls that fail together; the second finds the role
  // already ending and returns.
  await Promise.all([notifyUnauthorized('user'), notifyUnauthorized('user')]);
  expect(replace.mock.calls).toEqual([['/login']]);
  expect(getRoleStorage('user').getAccessToken()).toBeNull();
  expect(getRoleStorage('pilot').getAccessToken()).toBe('pilot');
  expect(getCurrentRole()).toBe('pilot');

  logIn('user');
  // The quiet time is 2000 ms for each role. At 1500 a late report leaves the new user session
  // alone, while pilot has no quiet time running and is ended. A further 1000 makes 2500, and user
  // can be ended again.
  jest.advanceTimersByTime(1500);
  await notifyUnauthorized('user');
  expect(getRoleStorage('user').getAccessToken()).toBe('user');
  await notifyUnauthorized('pilot');
  expect(getRoleStorage('pilot').getAccessToken()).toBeNull();
  jest.advanceTimersByTime(1000);
  await notifyUnauthorized('user');
  expect(getRoleStorage('user').getAccessToken()).toBeNull();
});

// The session is still cleared on a login page; only the redirect is left out.
test('a session that ends while somebody logs in leaves the form alone', async () => {
  logIn('pilot');
  openAt('/login/sms');
  await notifyUnauthorized('pilot');
  expect(getRoleStorage('pilot').getAccessToken()).toBeNull();
  expect(replace).not.toHaveBeenCalled();
});
