import { render } from '@testing-library/react';
import { router } from 'expo-router';
import { notifyUnauthorized } from '@/core/http';
import { getCurrentRole, getRoleStorage, setCurrentRole } from '@/core/storage';
import { HttpProvider } from './http-provider';

jest.mock('expo-router', () => ({ router: { replace: jest.fn() } }));

const replace = jest.mocked(router.replace);
const logIn = (role: 'user' | 'pilot') => getRoleStorage(role).setSession({ token: role });

test('an expired login leads to the login once, and leaves the other role alone', async () => {
  jest.useFakeTimers();
  logIn('user');
  logIn('pilot');
  setCurrentRole('pilot');
  render(<HttpProvider>{null}</HttpProvider>);

  await Promise.all([notifyUnauthorized('user'), notifyUnauthorized('user')]);
  expect(replace.mock.calls).toEqual([['/login']]);
  expect(getRoleStorage('user').getAccessToken()).toBeNull();
  expect(getRoleStorage('pilot').getAccessToken()).toBe('pilot');
  expect(getCurrentRole()).toBe('pilot');

  logIn('user');
  jest.advanceTimersByTime(1500);
  await notifyUnauthorized('user');
  expect(getRoleStorage('user').getAccessToken()).toBe('user');
  jest.advanceTimersByTime(1000);
  await notifyUnauthorized('user');
  expect(getRoleStorage('user').getAccessToken()).toBeNull();
});
