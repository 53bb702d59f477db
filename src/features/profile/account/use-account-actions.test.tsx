/*
 * Runs the account hook with session, router and alert mocked, while the role storage and the
 * loading state are real. Each case starts as a user with empty storage, so a switch goes to the
 * pilot. The expectations tell which role was asked for, where the router went and whether the
 * loading state is gone.
 */
import { act, renderHook } from '@testing-library/react';
import { router } from 'expo-router';
import { loading } from '@/core/loading';
import { RoleProvider } from '@/core/navigation/role-context';
import { getRoleStorage, setCurrentRole } from '@/core/storage';
import { type AlertButton, showAlert } from '@/platform/alert';
import { completeLogout, switchAppRole } from '@/session';
import { useAccountActions } from './use-account-actions';

jest.mock('expo-router', () => ({ router: { replace: jest.fn() } }));
jest.mock('@/session', () => ({ completeLogout: jest.fn(), switchAppRole: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const openUserTree = () =>
  renderHook(useAccountActions, {
    wrapper: ({ children }) => <RoleProvider initialRole="user">{children}</RoleProvider>,
  }).result;

beforeEach(() => {
  jest.clearAllMocks();
  localStorage.clear();
  setCurrentRole('user');
});

const becomePilot = async () => setCurrentRole('pilot');
const logInPilot = () => getRoleStorage('pilot').setSession({ token: 'token' });

// The third column says whether the pilot has a session beforehand. In the third row the switch
// resolves but the role stays "user", so a stored token alone doesn't lead to the pilot's home.
test.each<[string, () => Promise<void>, boolean, string]>([
  ['works', becomePilot, true, '/pilot'],
  ['leads to a role without a login', becomePilot, false, '/login'],
  ['ends with the expired session', async () => {}, true, '/login'],
  ['fails', () => Promise.reject(new Error('lost')), true, '/login'],
])('a switch that %s', async (_name, switchRole, pilotLoggedIn, target) => {
  if (pilotLoggedIn) logInPilot();
  jest.mocked(switchAppRole).mockImplementation(() => {
    expect(loading.getSnapshot().loadingText).toBe('正在切换中...');
    return switchRole();
  });
  const actions = openUserTree();
  // Both calls come before the first switch has ended. The lists below hold one entry each, so the
  // second call must be dropped.
  await act(async () => {
    actions.current.switchRole();
    actions.current.switchRole();
  });
  expect(jest.mocked(switchAppRole).mock.calls).toEqual([['pilot']]);
  expect(jest.mocked(router.replace).mock.calls).toEqual([[target]]);
  expect(loading.getSnapshot().visible).toBe(false);
});

test('a logout asks once, and only the second answer logs out', async () => {
  const actions = openUserTree();
  const answer = async (choose: (buttons: AlertButton[]) => AlertButton) => {
    await act(async () => {
      actions.current.logOut();
      actions.current.logOut();
    });
    // Skips title and message. The buttons are told apart by position, cancel first.
    const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
    expect(buttons.map(({ style }) => style)).toEqual(['cancel', 'destructive']);
    await act(async () => choose(buttons).onPress?.());
  };

  await answer(([cancel]) => cancel);
  expect(completeLogout).not.toHaveBeenCalled();

  await answer(([, confirm]) => confirm);
  // Four calls in two rounds make two alerts. Cancelling has to free the hook again, or the second
  // round would show none.
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(completeLogout).toHaveBeenCalledWith('user');
  expect(router.replace).toHaveBeenCalledWith('/login');
});
